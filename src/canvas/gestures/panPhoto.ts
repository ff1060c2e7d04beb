import { effectiveFocalPoint } from '../../lib/photoInFrame';
import type { ImageTransform } from '../../types/spreads';
import type { GestureSurface } from '../canvas';
import type { ShownPhoto } from '../shownPhoto';

/** The photo follows the pointer until the button is released or the pointer leaves the frame. */
export function startPan({ draft }: GestureSurface, photo: ShownPhoto, press: PointerEvent, frame: HTMLElement): void {
  const gesture = draft.begin(photo.at);
  const listening = new AbortController();
  const cursorBefore = frame.style.cursor;
  frame.style.cursor = 'grabbing';

  function follow(event: PointerEvent): void {
    const isOn = gesture.show(panned(photo, { x: event.clientX - press.clientX, y: event.clientY - press.clientY }));
    if (!isOn || event.buttons === 0) stop();
  }

  function stop(): void {
    listening.abort();
    frame.style.cursor = cursorBefore;
    gesture.end();
  }

  const { signal } = listening;
  frame.addEventListener('pointermove', follow, { signal });
  for (const end of ['pointerup', 'pointerleave', 'pointercancel'] as const) frame.addEventListener(end, stop, { signal });
}

/** The crop after the photo was dragged, in pixels of the screen. The photo stops where one of its edges would come into the frame. */
function panned({ crop, base, frame, photo }: ShownPhoto, drag: { x: number; y: number }): ImageTransform {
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
