/**
 * Follows the pointer over the whole window, from a press until it is released or lost. `abort` of the answer ends that early;
 * its signal is for listeners that belong to the same gesture. A `cursor` shows from the first move on, whatever lies under the pointer.
 */
export function followPointer(onMove: (event: PointerEvent) => void, onEnd?: () => void, cursor?: string): AbortController {
  const gesture = new AbortController();
  const { signal } = gesture;
  if (onEnd) signal.addEventListener('abort', onEnd);
  addEventListener('pointermove', onMove, { signal });
  if (cursor) addEventListener('pointermove', () => holdCursor(cursor, signal), { signal, once: true });
  for (const type of ['pointerup', 'pointercancel', 'blur'] as const) addEventListener(type, () => gesture.abort(), { signal });
  return gesture;
}

function holdCursor(cursor: string, signal: AbortSignal): void {
  const cover = document.createElement('div');
  cover.style.cssText = `position: fixed; inset: 0; z-index: 9999; cursor: ${cursor}`;
  document.body.append(cover);
  signal.addEventListener('abort', () => cover.remove());
}
