import type { PlaceholderRect } from '../../types/templates';
import { cleanUpLayoutEdges } from './cleanUpLayoutEdges';

/**
 * What a gesture leaves behind when it ends, to be written once. Nothing when it moved nothing: a mere click mustn't
 * tidy up what was placed exactly. Shift at the end keeps every edge where it was dragged.
 */
export function finishedLayout(
  before: readonly PlaceholderRect[],
  dragged: readonly PlaceholderRect[],
  isShiftHeld: boolean,
): readonly PlaceholderRect[] | null {
  const hasMoved = dragged.some((slot, index) => {
    const from = before[index];
    return !from || slot.x !== from.x || slot.y !== from.y || slot.width !== from.width || slot.height !== from.height;
  });
  if (!hasMoved) return null;
  return isShiftHeld ? dragged : cleanUpLayoutEdges(dragged);
}
