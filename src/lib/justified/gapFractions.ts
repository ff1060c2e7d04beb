import { horizontalGapFactor } from '../templates/adjustTemplateForGap';

/** The image gap in fractions of the spread's width and height. */
export function convertGapToFractions(imageGap: number | undefined, pageWidthPt: number, pageHeightPt: number): { gapX: number; gapY: number } {
  const gap = Math.max(0, imageGap ?? 0);
  return {
    gapX: pageWidthPt > 0 ? (gap * horizontalGapFactor) / pageWidthPt : 0,
    gapY: pageHeightPt > 0 ? gap / pageHeightPt : 0,
  };
}
