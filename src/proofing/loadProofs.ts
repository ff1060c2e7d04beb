import { signedInUser } from '../account/account';
import { messageOf } from '../lib/errors';
import type { ProofAnswer, ProofList, ProofSummary } from '../types/proofs';
import { hostBridge } from '../window/hostBridge';
import type { ProofingStore } from './proofingState';

const signedOut = { error: 'Please sign in again.', code: 'signedOut' } as const;

export type LoadProofs = () => Promise<ProofAnswer<{ proofs: readonly ProofSummary[]; isIncomplete?: true }>>;

/** Asks for the proofs of whoever is signed in. An answer that was overtaken by a later one, or is for somebody else, changes nothing. */
export function createProofLoader(state: ProofingStore): LoadProofs {
  let lastAsked = 0;
  let lastShown = 0;
  return async () => {
    const asked = ++lastAsked;
    const user = signedInUser();
    const answer = await listProofs();
    if (answer.error !== undefined) return answer;
    if (user !== signedInUser()) return signedOut;
    const { proofs, isIncomplete, logoUrl, brandColors } = answer;
    if (asked > lastShown) {
      lastShown = asked;
      state.setState({ proofs, ...(logoUrl && { logoUrl }), ...(brandColors && { brandColors }) });
    }
    return { proofs, ...(isIncomplete && { isIncomplete }) };
  };
}

/** The host has no sentence for a list that needs a sign-in. */
export async function listProofs(): Promise<ProofList> {
  const answer = await orProblem(hostBridge().proofingListProofs(), 'Failed to load proofs');
  return answer.code === 'signedOut' ? signedOut : answer;
}

/** What the host answers, or why it couldn't. */
export async function orProblem<Answer extends object>(asked: Promise<ProofAnswer<Answer>>, phrase: string): Promise<ProofAnswer<Answer>> {
  try {
    return await asked;
  } catch (cause) {
    return { error: messageOf(cause) || phrase };
  }
}
