/**
 * Follows the pointer over the whole window, from a press until it is released or lost. `abort` of the answer ends that early;
 * its signal is for listeners that belong to the same gesture.
 */
export function followPointer(onMove: (event: PointerEvent) => void, onEnd: () => void): AbortController {
  const gesture = new AbortController();
  const { signal } = gesture;
  signal.addEventListener('abort', onEnd);
  addEventListener('pointermove', onMove, { signal });
  for (const type of ['pointerup', 'pointercancel', 'blur'] as const) addEventListener(type, () => gesture.abort(), { signal });
  return gesture;
}
