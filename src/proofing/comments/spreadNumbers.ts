import { numberSpreads } from '../../lib/spreads/spreadNumber';
import type { Project } from '../../types/openProject';
import type { ProofComment } from '../../types/proofs';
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

export interface PlacedComments {
  /** On spreads of this book, by the numbers of the latest version. */
  present: readonly ProofComment[];
  /** On spreads that have left the book since, by the numbers that the client saw. */
  deleted: readonly ProofComment[];
}

/** Finds the spread that each comment means: clients wrote those of earlier versions when the spreads may have stood elsewhere. */
export function placeComments(
  comments: readonly ProofComment[],
  { spreads, proofSpreadMapping, earlierProofMappings: earlier }: Pick<Project, 'spreads' | 'proofSpreadMapping' | 'earlierProofMappings'>,
): PlacedComments {
  const latest = proofSpreadMapping ?? numberSpreads(spreads);
  const present: ProofComment[] = [];
  const deleted: ProofComment[] = [];
  for (const comment of comments) {
    const then = earlier?.[comment.version_number] ?? latest;
    const spread = spreads.find(({ id }) => then[id] === comment.spread_number);
    const number = spread && latest[spread.id];
    if (number === undefined) deleted.push(comment);
    else present.push(number === comment.spread_number ? comment : { ...comment, spread_number: number });
  }
  return { present, deleted };
}
