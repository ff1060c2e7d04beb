import type { ProofComment } from '../../types/proofs';

export interface CommentChange {
  comment: ProofComment;
  /** It was just written; else it was settled, or wasn't after all. */
  isNew: boolean;
}

const listeners = new Set<(change: CommentChange) => void>();

/** For those who show comments that they have asked for themselves. The answer stops it. */
export function onCommentChange(listener: (change: CommentChange) => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function tellCommentChange(change: CommentChange): void {
  for (const listener of listeners) listener(change);
}
