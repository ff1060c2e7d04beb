import { numberSpreads } from '../../lib/spreads/numberSpreads';
import type { Project } from '../../types/openProject';
import type { Spread } from '../../types/spreads';

/** How the client's proof numbers the spread on screen; undefined when the proof doesn't have it. */
export function spreadNumberOf({ project, currentSpreadId }: { project: Project; currentSpreadId: string }): number | undefined {
  return (project.proofSpreadMapping ?? numberSpreads(project.spreads))[currentSpreadId];
}

/** The spread that the client means, wherever it stands by now. */
export function spreadWithNumber({ spreads, proofSpreadMapping }: Project, number: number): Spread | undefined {
  const present = numberSpreads(spreads);
  const numberIn = proofSpreadMapping ?? present;
  return spreads.find(({ id }) => numberIn[id] === number);
}
