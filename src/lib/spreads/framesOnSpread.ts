import type { BookSize } from '../../types/book';
import type { Spread } from '../../types/spreads';
import type { AdjustedBox } from '../../types/templates';
import { sizeFamily } from '../bookSizes/bookSize';
import { dimensionToClassification } from '../templates/classification';
import { applyFitTransformToBox, computeFitModeTransform, type FitModeTransform, getDesignSpreadAspect, getSpreadAspect } from '../templates/fitMode';
import { isJustifiedSpread } from './pageMode';

/** A frame where it is drawn and printed, in points of the whole spread: both pages side by side. */
export interface FramePlace {
  id: string;
  xPt: number;
  yPt: number;
  widthPt: number;
  heightPt: number;
}

/** The frames of a spread, whose boxes lie over both pages. A template that keeps its own proportions is laid between free bands. */
export function framesOnSpread(boxes: readonly AdjustedBox[], spread: Spread, bookSize: BookSize): FramePlace[] {
  const { widthPt, heightPt } = bookSize;
  if (!(widthPt > 0 && heightPt > 0)) return [];
  const fit = fitOnSpread(spread, bookSize);
  return boxes.map(({ id, adjustedX_pt, adjustedY_pt, adjustedWidth_pt, adjustedHeight_pt }) => {
    const box = applyFitTransformToBox(adjustedX_pt, adjustedY_pt, adjustedWidth_pt, adjustedHeight_pt, fit, 2 * widthPt, heightPt);
    return { id, xPt: box.x, yPt: box.y, widthPt: box.width, heightPt: box.height };
  });
}

/** A layout that was made for its photos was made for this very spread. */
export function fitOnSpread(spread: Spread, bookSize: BookSize): FitModeTransform {
  const designAspect = getDesignSpreadAspect(dimensionToClassification(sizeFamily(bookSize)));
  return computeFitModeTransform(designAspect, getSpreadAspect(bookSize.widthPt, bookSize.heightPt), isJustifiedSpread(spread) ? undefined : spread.fitMode);
}
