import { clamp } from '../lib/records';
import type { PageSide } from '../types/templates';
import type { PhotoNumber } from './photoNumbers';

/** How the number of a photo is printed, in points. */
export const numberLabel = { fontSize: 12, height: 20.8, minWidth: 24, padding: 8, cornerRadius: 6, opacity: 0.75 };

/** Whether a label lies on the page, and not only in what is shown of the other one. */
export function isOnPage({ leftPt }: PhotoNumber, labelWidthPt: number, page: PageSide | undefined, foldPt: number): boolean {
  return page === undefined || (page === 'left' ? leftPt < foldPt : leftPt + labelWidthPt > foldPt);
}

const marginPt = 4;

/** Where a label goes so that it lies whole on its page, clear of outer edges of this width. */
export function labelInside(
  { leftPt, bottomPt }: Pick<PhotoNumber, 'leftPt' | 'bottomPt'>,
  labelWidthPt: number,
  page: PageSide,
  { widthPt, heightPt }: { widthPt: number; heightPt: number },
  edgePt: number,
): { leftPt: number; bottomPt: number } {
  const [left, right] = page === 'left' ? [edgePt, widthPt / 2] : [widthPt / 2, widthPt - edgePt];
  return {
    leftPt: clamp(leftPt, left + marginPt, right - marginPt - labelWidthPt),
    bottomPt: clamp(bottomPt, edgePt + marginPt + numberLabel.height, heightPt - edgePt - marginPt),
  };
}
