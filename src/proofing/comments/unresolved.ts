import type { ProofComment } from '../../types/proofs';

export interface Unresolved {
  /** Spreads with a client's comment that waits, and spreads with any. */
  open: number;
  commented: number;
  previous: Neighbour | undefined;
  next: Neighbour | undefined;
}

export interface Neighbour {
  spreadNumber: number;
  /** Round the end of the book. */
  isLoop: boolean;
}

/** Where clients still wait for an answer, seen from a spread. */
export function unresolvedFrom(comments: readonly ProofComment[], spreadNumber: number): Unresolved {
  const open = openSpreads(comments);
  const neighbour = (near: number | undefined, far: number | undefined): Neighbour | undefined => {
    if (near !== undefined) return { spreadNumber: near, isLoop: false };
    return far === undefined || far === spreadNumber ? undefined : { spreadNumber: far, isLoop: true };
  };
  return {
    open: open.length,
    commented: numbersOf(comments.filter(isClients)).length,
    previous: neighbour(
      open.findLast(number => number < spreadNumber),
      open.at(-1),
    ),
    next: neighbour(
      open.find(number => number > spreadNumber),
      open[0],
    ),
  };
}

/** The numbers of the spreads with a client's comment that waits. */
export function openSpreads(comments: readonly ProofComment[]): number[] {
  return numbersOf(comments.filter(comment => isClients(comment) && !comment.is_resolved));
}

function isClients({ author_role }: ProofComment): boolean {
  return author_role === 'client';
}

function numbersOf(comments: readonly ProofComment[]): number[] {
  return [...new Set(comments.map(comment => comment.spread_number))].sort((a, b) => a - b);
}
