import { isRecord, textOr, type UnknownRecord } from '../../src/lib/records';
import type { BrandColors, ProofAnswer, ProofComment, ProofList, ProofVersion } from '../../src/types/proofs';
import { isId } from './sendProofs';
import { type Call, type ServiceCalls, unexpected } from './serviceCalls';
import { readComment, readList, readSummary, readVersion } from './serviceRecords';

const longestComment = 5000;

/** The photographer's proofs and what clients say of them, as the service has them now. */
export function createProofReader({ call }: ServiceCalls) {
  async function listProofs(): Promise<ProofList> {
    const asked = await call({ name: 'listProofs', method: 'GET', path: '/proofs', phrase: 'Failed to load proofs' });
    if (asked.error !== undefined) return asked.code === 'signedOut' ? { ...asked, error: 'not_authenticated' } : asked;
    const body = isRecord(asked.answer) ? asked.answer : {};
    const list = listIn(asked.answer, 'proofs');
    const proofs = readList(list ?? [], readSummary);
    return {
      proofs,
      ...(proofs.length !== list?.length && { isIncomplete: true }),
      logoUrl: textOr(body.logo_url, ''),
      ...(isRecord(body.brand_colors) && { brandColors: brandColorsOf(body.brand_colors) }),
    };
  }

  async function getVersions({ proofId }: { proofId: number }): Promise<ProofAnswer<{ versions: ProofVersion[] }>> {
    if (!isId(proofId)) return { error: 'Invalid proof ID' };
    const asked = await call({ name: 'getVersions', method: 'GET', path: `/proofs/${proofId}/versions`, phrase: 'Failed to load versions' });
    return asked.error === undefined ? { versions: readList(listIn(asked.answer, 'versions') ?? [], readVersion) } : asked;
  }

  async function getComments({ proofId, spreadNumber }: { proofId: number; spreadNumber?: number | null }): Promise<ProofAnswer<{ comments: ProofComment[] }>> {
    if (!isId(proofId)) return { error: 'Invalid proof ID' };
    const hasSpread = spreadNumber !== undefined && spreadNumber !== null;
    if (hasSpread && !isSpreadNumber(spreadNumber)) return { error: 'Invalid spread number' };
    const path = `/comments?proof_id=${proofId}${hasSpread ? `&spread_number=${spreadNumber}` : ''}`;
    const asked = await call({ name: 'getComments', method: 'GET', path, phrase: 'Failed to load comments' });
    return asked.error === undefined ? { comments: readList(listIn(asked.answer, 'comments') ?? [], readComment) } : asked;
  }

  async function createComment({ proofId, spreadNumber, content }: { proofId: number; spreadNumber: number; content: string }): CommentAnswer {
    if (!isId(proofId)) return { error: 'Invalid proof ID' };
    if (!isSpreadNumber(spreadNumber)) return { error: 'Invalid spread number' };
    if (!isComment(content)) return badComment;
    const body = { proof_id: proofId, spread_number: spreadNumber, content: content.trim() };
    return changeComment({ name: 'createComment', method: 'POST', path: '/comments', phrase: 'Failed to create comment', body });
  }

  async function resolveComment({ commentId, status }: { commentId: number; status: 'resolved' | 'pending' }): CommentAnswer {
    if (!isId(commentId)) return { error: 'Invalid comment ID' };
    if (status !== 'resolved' && status !== 'pending') return { error: 'Status must be "resolved" or "pending"' };
    return changeComment({
      name: 'resolveComment',
      method: 'PUT',
      path: `/comments/${commentId}/resolve`,
      phrase: 'Failed to update comment',
      body: { status },
    });
  }

  async function editComment({ commentId, content }: { commentId: number; content: string }): CommentAnswer {
    if (!isId(commentId)) return { error: 'Invalid comment ID' };
    if (!isComment(content)) return badComment;
    return changeComment({
      name: 'editComment',
      method: 'PUT',
      path: `/comments/${commentId}`,
      phrase: 'Failed to edit comment',
      body: { content: content.trim() },
    });
  }

  async function deleteComment({ commentId }: { commentId: number }): Promise<ProofAnswer<{ deleted: true }>> {
    if (!isId(commentId)) return { error: 'Invalid comment ID' };
    const asked = await call({ name: 'deleteComment', method: 'DELETE', path: `/comments/${commentId}`, phrase: 'Failed to delete comment', isBare: true });
    return asked.error === undefined ? { deleted: true } : asked;
  }

  async function changeComment(change: Call): CommentAnswer {
    const asked = await call(change);
    if (asked.error !== undefined) return asked;
    const { answer } = asked;
    const comment = readComment(isRecord(answer) && answer.comment ? answer.comment : answer);
    return comment ? { comment } : { error: unexpected };
  }

  return { listProofs, getVersions, getComments, createComment, resolveComment, editComment, deleteComment };
}

type CommentAnswer = Promise<ProofAnswer<{ comment: ProofComment }>>;

const badComment = { error: 'Comment content must be between 1 and 5000 characters' };

/** The service sends a list bare or under its name. */
function listIn(answer: unknown, name: string): readonly unknown[] | undefined {
  const list = isRecord(answer) ? answer[name] : answer;
  return Array.isArray(list) ? list : undefined;
}

function brandColorsOf({ button_color, accent_color, background_color, footer_color }: UnknownRecord): BrandColors {
  return {
    buttonColor: textOr(button_color, ''),
    accentColor: textOr(accent_color, ''),
    backgroundColor: textOr(background_color, null),
    footerColor: textOr(footer_color, null),
  };
}

function isSpreadNumber(value: unknown): boolean {
  return Number.isInteger(value) && Number(value) >= 0;
}

function isComment(content: unknown): content is string {
  return typeof content === 'string' && content.trim() !== '' && content.length <= longestComment;
}
