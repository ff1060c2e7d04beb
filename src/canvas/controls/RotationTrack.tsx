import { clsx } from 'clsx';
import { useState, type PointerEvent } from 'react';
import { flipAdjustedRotation } from '../../lib/drawing/flippedImage';
import { normalizeRotation } from '../../lib/drawing/snapping';
import { clamp } from '../../lib/records';
import type { Placement } from '../../types/spreads';
import { followPointer } from '../../ui/followPointer';
import { useCanvas } from '../canvas';
import { startTurning } from '../gestures/turnPhoto';
import { useShownCrop } from '../useShownCrop';

/** A vertical track above its button, from 180 degrees at the top to -180 at the bottom. */
export function RotationTrack({ placement, heightPx }: { placement: Placement; heightPx: number }) {
  const canvas = useCanvas();
  const { rotation, flipH } = useShownCrop(placement);
  const [hint, setHint] = useState<string>();
  const degrees = flipAdjustedRotation(rotation, flipH);

  function startDrag(press: PointerEvent<HTMLElement>): void {
    press.preventDefault();
    const turning = startTurning(canvas, placement.placeholderId);
    const track = press.currentTarget.parentElement!.getBoundingClientRect();
    if (!turning) return;
    let lastY = press.clientY;
    let value = degrees;
    let isFine = false; // once Alt was held, until the release

    function follow(event: globalThis.PointerEvent): void {
      isFine ||= event.altKey;
      value = isFine
        ? clamp(value + 0.1 * (lastY - event.clientY), -180, 180)
        : 180 - 360 * clamp((event.clientY - track.top) / track.height, 0, 1);
      lastY = event.clientY;
      showHint(event);
      if (!turning!.to(normalizeRotation(Math.round(value), event.shiftKey))) gesture.abort();
    }

    function showHint({ shiftKey }: Pick<KeyboardEvent, 'shiftKey'>): void {
      setHint(shiftKey ? 'Snapping 15°' : isFine ? 'Fine adjust' : undefined);
    }

    function onKey(event: KeyboardEvent): void {
      isFine ||= event.altKey;
      showHint(event);
    }

    function end(): void {
      document.documentElement.style.cursor = '';
      setHint(undefined);
      turning!.end();
    }

    document.documentElement.style.cursor = 'ns-resize';
    const gesture = followPointer(follow, end);
    const { signal } = gesture;
    for (const type of ['keydown', 'keyup'] as const) addEventListener(type, onKey, { signal });
    document.documentElement.addEventListener('pointerleave', () => gesture.abort(), { signal });
  }

  return (
    <div className="absolute bottom-full left-1/2 mb-2 w-8 -translate-x-1/2 rounded-md bg-black/70 text-xs text-white" style={{ height: heightPx }}>
      {[180, 0, -180].map(mark => (
        <span key={mark} className="absolute right-full mr-1 -translate-y-1/2 rounded-sm bg-black/70 px-1" style={{ top: `${at(mark)}%` }}>
          {mark > 0 ? `+${mark}` : mark}°
        </span>
      ))}
      <div className="absolute inset-x-0 inset-y-3">
        <div className="absolute inset-y-0 left-1/2 w-0.5 -translate-x-1/2 rounded-full bg-white/40" />
        <div
          role="slider"
          aria-label="Rotation"
          aria-valuemin={-180}
          aria-valuemax={180}
          aria-valuenow={Math.round(degrees)}
          onPointerDown={startDrag}
          className={clsx(
            'absolute left-1/2 size-4 -translate-1/2 cursor-ns-resize rounded-full border-2 border-white',
            Math.abs(degrees) <= 1 ? 'bg-white' : 'bg-accent',
          )}
          style={{ top: `${at(degrees)}%` }}
        />
      </div>
      <span className={clsx('absolute top-3/4 right-full mr-1 rounded-sm px-1 whitespace-nowrap', hint ? 'bg-accent' : 'bg-black/70')}>
        {hint ?? '⇧ snap 15° · ⌥ fine'}
      </span>
    </div>
  );
}

function at(degrees: number): number {
  return ((180 - degrees) / 360) * 100;
}
