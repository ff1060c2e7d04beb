import { clamp } from '../records';
import { type CoverShape, creaseLimitsIn, creaseOffsetIn, defaultCreaseWidth, spineLimitsIn } from './coverGeometry';

/** A spine that is nearly as wide as estimated, or as some eighths of an inch, becomes just that. */
export function snapSpine(inches: number, estimateIn: number): number {
  if (Math.abs(inches - estimateIn) <= 0.015) return estimateIn;
  const eighths = Math.round(8 * inches) / 8;
  return eighths >= spineLimitsIn.smallest && Math.abs(inches - eighths) <= 0.008 ? eighths : inches;
}

/** A crease that is nearly as wide as is usual becomes so. */
export function snapCrease(inches: number, usualIn: number): number {
  return Math.abs(inches - usualIn) <= 0.008 ? usualIn : inches;
}

/** The spine's width when one of its edges is dragged to this fraction of the cover: the other edge goes with it. */
export function spineWidthAt(x: number, { widthIn, estimatedSpineIn }: CoverShape): number {
  return clamp(snapSpine(2 * Math.abs(x - 0.5) * widthIn, estimatedSpineIn), spineLimitsIn.smallest, spineLimitsIn.largest);
}

/** The crease's width when its end on the front board is dragged to this fraction of the cover. */
export function creaseWidthAt(x: number, { widthIn, frontEdge, creaseStyle }: CoverShape): number {
  const fromSpineIn = (x - frontEdge) * widthIn;
  const width = creaseStyle === 'flush' || creaseStyle === 'scored' ? 2 * fromSpineIn : fromSpineIn - creaseOffsetIn;
  return clamp(snapCrease(width, defaultCreaseWidth[creaseStyle]), creaseLimitsIn.smallest, creaseLimitsIn.largest);
}

/** Points: the corner follows the pointer inwards from the cover's upper right corner. */
export function outerCornerAt({ fromRightPt, fromTopPt }: { fromRightPt: number; fromTopPt: number }, largestPt: number): number {
  const radius = (fromRightPt + fromTopPt) / 2;
  return radius <= 2 ? 0 : Math.min(largestPt, radius);
}
