import type { BookSize } from '../../types/book';
import type { Spread } from '../../types/spreads';
import type { AdjustedBox } from '../../types/templates';
import { sizeFamily } from '../bookSizes/bookSize';
import { dimensionToClassification } from '../templates/classification';
import { applyFitTransformToFractionBox, computeFitModeTransform, getDesignSpreadAspect, getSpreadAspect } from '../templates/fitMode';

/** A frame where it is drawn and printed, in points of the whole spread: both pages side by side. */
export interface FramePlace {
  id: string;
  xPt: number;
  yPt: number;
  widthPt: number;
  heightPt: number;
}

/**
 * Where the frames of a spread lie. The boxes come from `surfaceBoxesOf`, whose x runs over ONE page width;
 * a template that keeps its own proportions is laid between free bands.
 */
export function framesOnSpread(boxes: readonly AdjustedBox[], { fitMode }: Pick<Spread, 'fitMode'>, bookSize: BookSize): FramePlace[] {
  const { widthPt, heightPt } = bookSize;
  if (!(widthPt > 0 && heightPt > 0)) return [];
  const designAspect = getDesignSpreadAspect(dimensionToClassification(sizeFamily(bookSize)));
  const fit = computeFitModeTransform(designAspect, getSpreadAspect(widthPt, heightPt), fitMode);
  return boxes.map(({ id, adjustedX_pt, adjustedY_pt, adjustedWidth_pt, adjustedHeight_pt }) => {
    const { x, y, width, height } = applyFitTransformToFractionBox(
      adjustedX_pt / widthPt,
      adjustedY_pt / heightPt,
      adjustedWidth_pt / widthPt,
      adjustedHeight_pt / heightPt,
      fit,
    );
    return { id, xPt: x * 2 * widthPt, yPt: y * heightPt, widthPt: width * 2 * widthPt, heightPt: height * heightPt };
  });
}
