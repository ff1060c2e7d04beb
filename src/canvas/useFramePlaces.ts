import { useState } from 'react';
import { framesOnSpread, type FramePlace } from '../lib/spreads/framesOnSpread';
import { surfaceBoxesOf } from '../project/spreadLayouts';
import { useProject } from '../project/useProject';
import type { Spread } from '../types/spreads';

/** Where the frames of a spread lie. One that hasn't moved is the same record as before, so it isn't drawn again. */
export function useFramePlaces(spread: Spread): readonly FramePlace[] {
  const boxes = useProject(project => surfaceBoxesOf(project, spread));
  const bookSize = useProject(project => project.bookSize);
  const [steady] = useState(createSteadyPlaces);
  return steady(framesOnSpread(boxes, spread, bookSize));
}

function createSteadyPlaces() {
  let last: readonly FramePlace[] = [];
  return (places: readonly FramePlace[]): readonly FramePlace[] => {
    const next = places.map((place, index) => (isSamePlace(last[index], place) ? last[index]! : place));
    if (next.length !== last.length || next.some((place, index) => place !== last[index])) last = next;
    return last;
  };
}

function isSamePlace(place: FramePlace | undefined, other: FramePlace): boolean {
  return place !== undefined && (['id', 'xPt', 'yPt', 'widthPt', 'heightPt'] as const).every(field => place[field] === other[field]);
}
