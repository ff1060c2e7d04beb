import { signedInUser } from '../account/account';
import { notify } from '../window/notify';
import type { Comments } from './comments/comments';
import type { LoadProofs } from './loadProofs';
import { isOwner, rememberOwner } from './proofOwner';

interface Needs {
  proofId: number;
  loadProofs: LoadProofs;
  loadComments: Comments['load'];
  /** The proof is no longer among its owner's. */
  onGone(): void;
}

const everyMs = 30_000;
/** After so many refusals in a row, the service is asked more seldom. */
const patience = 3;
const seldom = 5;
/** One list may be wrong. */
const listsWithout = 2;

/** Keeps what is known of the linked proof current, until it is stopped. */
export function followProofs({ proofId, loadProofs, loadComments, onGone }: Needs): () => void {
  let ticks = 0;
  let refusals = 0;
  let missing = 0;
  let isStopped = false;

  async function ask(): Promise<void> {
    ticks++;
    if (refusals >= patience && ticks % seldom !== 0) return;
    const user = signedInUser();
    const [comments, list] = await Promise.all([loadComments(), loadProofs()]);
    if (isStopped || user !== signedInUser()) return;
    if ([comments, list].some(({ code }) => code === 'signedOut')) {
      if (++refusals === patience) notify('error', 'Proof updates are paused. Please sign in to resume them.', { durationMs: 8000, unasked: 'inTurn' });
      return;
    }
    refusals = 0;
    if (list.error !== undefined) return;
    if (list.proofs.some(({ id }) => id === proofId)) {
      missing = 0;
      rememberOwner(proofId, user);
    } else if (!list.isIncomplete && isOwner(proofId, user) && ++missing === listsWithout) onGone();
  }

  void ask();
  const timer = setInterval(() => void ask(), everyMs);
  return () => {
    isStopped = true;
    clearInterval(timer);
  };
}
