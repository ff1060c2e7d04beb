import type { ProofComment, ProofSummary } from '../types/proofs';
import { type StatusColour, StatusText } from '../ui/StatusText';

/** Who has the next move. */
export function ProofStatus({ proof: { approval_status, pending_comments } }: { proof: Pick<ProofSummary, 'approval_status' | 'pending_comments'> }) {
  if (approval_status === 'approved') return <StatusText colour="green">Approved</StatusText>;
  if (approval_status === 'changes_requested' || pending_comments > 0) return <StatusText colour="red">Awaiting Your Feedback</StatusText>;
  return <StatusText colour="yellow">Awaiting Client Feedback</StatusText>;
}

/** The same for the linked proof, from its comments as they are now; undefined as long as nothing is known. */
export function linkedProofStatus(
  { proofs, comments }: { proofs: readonly ProofSummary[] | null; comments: readonly ProofComment[] | null },
  proofId: number | null,
): StatusColour | undefined {
  if (proofId === null) return undefined;
  if (proofs?.find(({ id }) => id === proofId)?.approval_status === 'approved') return 'green';
  if (!comments) return undefined;
  return comments.some(({ author_role, is_resolved }) => author_role === 'client' && !is_resolved) ? 'red' : 'yellow';
}
