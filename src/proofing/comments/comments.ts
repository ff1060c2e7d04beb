import { timeId } from '../../lib/timeId';
import type { ProofAnswer, ProofComment } from '../../types/proofs';
import { hostBridge } from '../../window/hostBridge';
import { notify } from '../../window/notify';
import { orProblem } from '../loadProofs';
import type { ProofingStore } from '../proofingState';
import { tellCommentChange } from './commentChanges';

export type Comments = ReturnType<typeof createComments>;

/** The comments of the linked proof: what the service has, and what the photographer is changing of it. */
export function createComments(state: ProofingStore, linkedProof: () => number | null) {
  let changesRunning = 0;
  /** Goes up when a change begins and when it ends: a list that was asked for in between may know nothing of it. */
  let changes = 0;

  /** A list that a change has overtaken is dropped; the next one is asked for when the change ends. */
  async function load(): Promise<ProofAnswer<object>> {
    const proofId = linkedProof();
    if (proofId === null) return {};
    const before = changes;
    const answer = await orProblem(hostBridge().proofingGetComments({ proofId }), 'Failed to load comments');
    if (proofId !== linkedProof() || before !== changes || changesRunning > 0) return answer;
    if (answer.error === undefined) state.setState({ comments: answer.comments, commentsProblem: null });
    else if (answer.code === 'signedOut' || !state.getState().comments) state.setState({ commentsProblem: answer });
    return answer;
  }

  async function change<Answer extends object>(asked: Promise<ProofAnswer<Answer>>, phrase: string): Promise<ProofAnswer<Answer>> {
    changes++;
    changesRunning++;
    const answer = await orProblem(asked, phrase);
    changesRunning--;
    changes++;
    return answer;
  }

  function update(edit: (comments: readonly ProofComment[]) => readonly ProofComment[]): void {
    state.setState(({ comments }) => ({ comments: edit(comments ?? []) }));
  }

  function setDraft(spreadNumber: number, text: string): void {
    state.setState(({ commentDrafts }) => ({ commentDrafts: { ...commentDrafts, [spreadNumber]: text } }));
  }

  /** Sends what is written for a spread. If that fails, the text comes back before anything typed since. */
  async function send(spreadNumber: number): Promise<void> {
    const proofId = linkedProof();
    const typed = state.getState().commentDrafts[spreadNumber] ?? '';
    const content = typed.trim();
    if (!content || proofId === null) return;
    const known = new Set(state.getState().comments?.map(({ id }) => id));
    const own: ProofComment = {
      id: -timeId(),
      content,
      author_name: 'You',
      author_role: 'photographer',
      spread_number: spreadNumber,
      is_resolved: false,
      version_number: 0,
      created_at: new Date().toISOString(),
    };
    update(comments => [...comments, own]);
    setDraft(spreadNumber, '');
    const countSending = (by: number): void => state.setState(({ commentsBeingSent }) => ({ commentsBeingSent: commentsBeingSent + by }));
    countSending(1);
    const answer = await change(hostBridge().proofingCreateComment({ proofId, spreadNumber, content }), 'Failed to create comment');
    countSending(-1);
    if (proofId !== linkedProof()) return;
    if (answer.error === undefined) {
      update(comments => comments.filter(({ id }) => id !== answer.comment.id).map(comment => (comment.id === own.id ? answer.comment : comment)));
      tellCommentChange({ comment: answer.comment, isNew: true });
    } else {
      update(comments => comments.filter(({ id }) => id !== own.id));
      await load(); // it may have arrived, and only the answer was lost
      const isThere = state
        .getState()
        .comments?.some(
          ({ id, ...comment }) =>
            !known.has(id) && comment.author_role === 'photographer' && comment.spread_number === spreadNumber && comment.content.trim() === content,
        );
      if (isThere) return;
      const since = state.getState().commentDrafts[spreadNumber] ?? '';
      setDraft(spreadNumber, since ? `${typed} ${since}` : typed);
      notify('error', answer.error);
    }
  }

  /** The client's wish was met, or wasn't after all. */
  async function setResolved({ id: commentId }: ProofComment, isResolved: boolean): Promise<void> {
    const set = (changed: Partial<ProofComment>): void =>
      update(comments => comments.map(comment => (comment.id === commentId ? { ...comment, ...changed } : comment)));
    set({ is_resolved: isResolved });
    const answer = await change(hostBridge().proofingResolveComment({ commentId, status: isResolved ? 'resolved' : 'pending' }), 'Failed to update comment');
    if (answer.error === undefined) {
      const comment = { ...answer.comment, is_resolved: isResolved };
      set(comment);
      tellCommentChange({ comment, isNew: false });
    } else {
      set({ is_resolved: !isResolved });
      notify('error', answer.error);
    }
    if (changesRunning === 0) void load();
  }

  return { load, send, setDraft, setResolved };
}
