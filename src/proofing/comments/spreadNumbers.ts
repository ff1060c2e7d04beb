import { numberSpreads } from '../../lib/spreads/numberSpreads';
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

/**
 * The comments on spreads that the latest version of the proof still has, by its numbers. The client wrote those of earlier
 * versions when the spreads may have stood elsewhere.
 */
export function withPresentNumbers(
  comments: readonly ProofComment[],
  { proofSpreadMapping: present, earlierProofMappings: earlier }: Pick<Project, 'proofSpreadMapping' | 'earlierProofMappings'>,
): readonly ProofComment[] {
  if (!present || !earlier) return comments;
  return comments.flatMap(comment => {
    const then = earlier[comment.version_number];
    if (!then) return comment;
    const spreadId = Object.keys(then).find(id => then[id] === comment.spread_number);
    const number = spreadId === undefined ? undefined : present[spreadId];
    return number === undefined ? [] : { ...comment, spread_number: number };
  });
}
