import { useState } from 'react';
import type { FramePlace } from '../lib/spreads/framesOnSpread';
import { framePlaces } from '../project/spreadLayouts';
import { useProject } from '../project/useProject';
import { keepEqualParts } from '../spread/keepEqualParts';
import type { Spread } from '../types/spreads';

/** Where the frames of a spread lie. One that hasn't moved is the same record as before, so it isn't drawn again. */
export function useFramePlaces(spread: Spread): readonly FramePlace[] {
  const places = useProject(project => framePlaces(project, spread));
  const [steady] = useState(createSteadyPlaces);
  return steady(places);
}

function createSteadyPlaces() {
  let last: readonly FramePlace[] = [];
  return (places: readonly FramePlace[]): readonly FramePlace[] => (last = keepEqualParts(last, places));
}
