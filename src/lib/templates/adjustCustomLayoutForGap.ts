import type { AdjustedBox, GapValue, PlaceholderRect } from '../../types/templates';
import { boxesWithoutGap, gapsOf, insetTouchingEdges } from './adjustTemplateForGap';

/**
 * Opens the image gap in a spread's own layout. Nothing is rearranged: each photo stays where the user put it
 * and gives way by half a gap on the sides where it touches another.
 */
export function adjustCustomLayoutForGap(
  layout: readonly PlaceholderRect[],
  gap: GapValue,
  widthPt: number,
  heightPt: number,
  gutterGapRemoved = false,
): AdjustedBox[] {
  const { horizontal, vertical } = gapsOf(gap);
  if (horizontal <= 0 && vertical <= 0) return boxesWithoutGap(layout, widthPt, heightPt);
  return insetTouchingEdges(layout, gap, widthPt, heightPt, gutterGapRemoved);
}
