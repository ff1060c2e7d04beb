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
  const fromClients = comments.filter(({ author_role }) => author_role === 'client');
  const numbersOf = (some: readonly ProofComment[]): number[] => [...new Set(some.map(comment => comment.spread_number))].sort((a, b) => a - b);
  const open = numbersOf(fromClients.filter(({ is_resolved }) => !is_resolved));
  const neighbour = (near: number | undefined, far: number | undefined): Neighbour | undefined => {
    if (near !== undefined) return { spreadNumber: near, isLoop: false };
    return far === undefined || far === spreadNumber ? undefined : { spreadNumber: far, isLoop: true };
  };
  return {
    open: open.length,
    commented: numbersOf(fromClients).length,
    previous: neighbour(open.findLast(number => number < spreadNumber), open.at(-1)),
    next: neighbour(open.find(number => number > spreadNumber), open[0]),
  };
}
