import { effectiveFocalPoint } from '../../lib/photoInFrame';
import type { ImageTransform } from '../../types/spreads';
import type { CropGesture } from '../cropDraft';
import type { ShownPhoto } from '../shownPhoto';

/** What a photo is dragged by. */
export type PannedPhoto = Omit<ShownPhoto, 'at'>;

/** The photo follows the pointer until the button is released or the pointer leaves the frame. */
export function startPan(gesture: CropGesture, photo: PannedPhoto, press: PointerEvent, frame: HTMLElement): void {
  const listening = new AbortController();
  const cursorBefore = frame.style.cursor;
  frame.style.cursor = 'grabbing';

  function follow({ type, clientX, clientY, buttons }: PointerEvent): void {
    const isOn = gesture.show(panned(photo, { x: clientX - press.clientX, y: clientY - press.clientY }));
    if (!isOn || buttons === 0 || type === 'pointerleave') stop(); // a quick hand is out of the frame at its first move
  }

  function stop(): void {
    listening.abort();
    frame.style.cursor = cursorBefore;
    gesture.end();
  }

  const { signal } = listening;
  for (const type of ['pointermove', 'pointerup', 'pointerleave'] as const) frame.addEventListener(type, follow, { signal });
  frame.addEventListener('pointercancel', stop, { signal });
}

/** The crop after the photo was dragged, in pixels of the screen. The photo stops where one of its edges would come into the frame. */
function panned({ crop, base, frame, photo }: PannedPhoto, drag: { x: number; y: number }): ImageTransform {
  if (drag.x === 0 && drag.y === 0) return crop; // its subject may lie where no focal point can be shown
  const start = effectiveFocalPoint(photo, frame, crop);
  const angle = (-crop.rotation * Math.PI) / 180;
  const across = crop.flipH ? -drag.x : drag.x;
  const alongX = across * Math.cos(angle) - drag.y * Math.sin(angle);
  const alongY = across * Math.sin(angle) + drag.y * Math.cos(angle);
  const target = {
    ...crop,
    focalX: start.focalX - alongX / (base.width * crop.scale),
    focalY: start.focalY - alongY / (base.height * crop.scale),
  };
  return { ...target, ...effectiveFocalPoint(photo, frame, target) };
}
