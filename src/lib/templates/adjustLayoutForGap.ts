import type { AdjustedBox, GapFunction, GapValue, PageSide, PlaceholderRect } from '../../types/templates';
import { adjustTemplateForGap, gapsOf, seamOverlapPt } from './adjustTemplateForGap';

interface Layout {
  images: readonly PlaceholderRect[];
  adjustForGap?: GapFunction;
}

/**
 * A template's boxes in points after the image gap was opened. A spread with a layout of its own
 * goes through `adjustCustomLayoutForGap` instead.
 */
export function adjustLayoutForGap(
  template: Layout | readonly PlaceholderRect[],
  gap: GapValue,
  widthPt: number,
  heightPt: number,
  gutterGapRemoved = false,
): AdjustedBox[] {
  const layout: Layout = 'images' in template ? template : { images: template };
  if (layout.adjustForGap) return layout.adjustForGap(layout.images, gap, widthPt, heightPt);
  return adjustTemplateForGap(layout.images, gap, widthPt, heightPt, gutterGapRemoved);
}

/** The page on which a box of a printed spread lies. Photos on the left page may reach over the fold by the seam overlap. */
export function getPlaceholderPageSide(xPt: number, widthPt: number, pageWidthPt: number): PageSide | 'both' {
  if (xPt + widthPt <= pageWidthPt + seamOverlapPt + 0.01) return 'left';
  if (xPt >= pageWidthPt - 0.01) return 'right';
  return 'both';
}

/** Moves slot edges that lie near the fold onto it, so that photos meet there once the gutter gap is removed. */
export function snapGutterEdges(slots: readonly PlaceholderRect[], gap: GapValue): readonly PlaceholderRect[] {
  if (gapsOf(gap).horizontal <= 0 || !slots.some(slot => isNearFold(slot.x) || isNearFold(slot.x + slot.width))) return slots;
  return slots.map(slot => {
    const right = slot.x + slot.width;
    if (isNearFold(slot.x) === isNearFold(right)) return slot;
    return isNearFold(right) ? { ...slot, width: 0.5 - slot.x } : { ...slot, x: 0.5, width: right - 0.5 };
  });
}

/** Whether photos meet at the fold from both pages with a gap between them. */
export function hasGutterGap(slots: readonly PlaceholderRect[], gap: GapValue): boolean {
  return gapsOf(gap).horizontal > 0 && slots.some(slot => isNearFold(slot.x + slot.width)) && slots.some(slot => isNearFold(slot.x));
}

function isNearFold(x: number): boolean {
  return x >= 0.49 && x <= 0.51;
}
