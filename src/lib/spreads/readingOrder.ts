import type { FramePlace } from './framesOnSpread';

/** The order in which frames are numbered: the left page first, then from top to bottom, then from left to right. */
export function inReadingOrder<Placed extends { place: FramePlace }>(frames: readonly Placed[], spreadWidthPt: number): Placed[] {
  const page = ({ place }: Placed) => (place.xPt + place.widthPt / 2 < spreadWidthPt / 2 ? 0 : 1);
  return frames.toSorted((a, b) => page(a) - page(b) || a.place.yPt - b.place.yPt || a.place.xPt - b.place.xPt);
}
