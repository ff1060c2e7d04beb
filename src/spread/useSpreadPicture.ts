import { useState } from 'react';
import { useProject } from '../project/useProject';
import type { Project } from '../types/openProject';
import type { Spread } from '../types/spreads';
import { keepEqualParts } from './keepEqualParts';
import type { SpreadPicture } from './picture';
import { backdrop, spreadPicture } from './spreadPicture';

/** What a spread shows. Layers that didn't change stay the same objects, so they aren't drawn again. */
export function useSpreadPicture(spread: Spread): SpreadPicture {
  return useSteady(spreadPicture, spread);
}

/** What lies behind the frames of a spread. */
export function useBackdrop(spread: Spread): ReturnType<typeof backdrop> {
  return useSteady(backdrop, spread);
}

function useSteady<Value>(workOut: (project: Project, spread: Spread) => Value, spread: Spread): Value {
  const [steady] = useState(() => steadily(workOut));
  return useProject(project => steady(project, spread));
}

function steadily<Value>(workOut: (project: Project, spread: Spread) => Value) {
  let last: { project: Project; spread: Spread; value: Value } | undefined;
  return (project: Project, spread: Spread): Value => {
    if (last?.project !== project || last.spread !== spread) {
      last = { project, spread, value: keepEqualParts(last?.value, workOut(project, spread)) };
    }
    return last.value;
  };
}
