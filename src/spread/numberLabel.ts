import type { PageSide } from '../types/templates';
import type { PhotoNumber } from './photoNumbers';

/** How the number of a photo is printed, in points. */
export const numberLabel = { fontSize: 12, height: 20.8, minWidth: 24, padding: 8, cornerRadius: 6, opacity: 0.75 };

/** Whether a label lies on the page, and not only in what is shown of the other one. */
export function isOnPage({ leftPt }: PhotoNumber, labelWidthPt: number, page: PageSide | undefined, foldPt: number): boolean {
  return page === undefined || (page === 'left' ? leftPt < foldPt : leftPt + labelWidthPt > foldPt);
}
