import type { CreatedProof, ProofAnswer, RevisedProof, UnansweredProof } from '../../types/proofs';
import type { Problem } from '../../types/results';
import { hostBridge } from '../../window/hostBridge';
import { type LoadProofs, orProblem } from '../loadProofs';
import type { ProofDraft } from '../proofingState';
import type { ProofTarget } from './stages';
import type { Unanswered } from './unanswered';
import type { Work } from './work';

/** The proof that is with the client now. */
interface Made {
  proofId: number;
  versionNumber?: number | undefined;
  isShown: boolean;
  mailProblem?: string | undefined;
}

export interface MadeProof {
  made: Made;
  asked: UnansweredProof;
}

/** `canRetry`: with the pages that are there. */
type NotMade = Problem & { canRetry: boolean };

const mailMissing = 'The proof was created, but its email could not be sent. Please send your client the link from your dashboard.';
const unconfirmed = 'The proofing service did not confirm this. Please try again: what is with your client by then will not be sent twice.';
const earlierArrived = 'The attempt before this one had worked after all. To send your client this book too, please close this dialog and start again.';

interface Needs {
  loadProofs: LoadProofs;
  unanswered: Unanswered;
}

/**
 * Asks the service to make the proof. Whatever it was asked for before and may have made is looked up first: the client gets one mail.
 * Undefined: the user has given it up meanwhile.
 */
export async function makeProof(own: Work, draft: ProofDraft, { loadProofs, unanswered }: Needs): Promise<MadeProof | NotMade | undefined> {
  if (own.end.signal.aborted) return undefined;
  const list = await loadProofs();
  if (list.error !== undefined) return { ...list, canRetry: true };
  const before = await unanswered.read();
  const made = before && (await unanswered.findMade(before, list.proofs));
  if (made && before.sendingId !== own.id) {
    await unanswered.settle(before, made.id);
    return { error: earlierArrived, canRetry: false };
  }
  if (made) {
    const mailProblem = own.target ? undefined : wrongAddress(before.clientEmail, draft);
    return { made: { proofId: made.id, versionNumber: made.version_number, isShown: false, mailProblem }, asked: before };
  }

  const asked: UnansweredProof = {
    sendingId: own.id,
    user: own.user ?? '',
    askedAt: Date.now(),
    proofId: own.target?.proofId ?? null,
    clientEmail: draft.clientEmail.trim().toLowerCase(),
    versionsBefore: Object.fromEntries(list.proofs.map(({ id, version_number }) => [id, version_number])),
    mapping: own.mapping,
  };
  await unanswered.note(own.filePath, asked);
  if (own.end.signal.aborted) {
    await unanswered.note(own.filePath, null);
    return undefined;
  }
  own.isAsked = true;
  const answer = await (own.target ? revise(own, own.target, draft) : createNew(own, draft));
  if (answer.error !== undefined) {
    own.isAsked = !answer.isRefused;
    if (answer.isRefused) await unanswered.note(own.filePath, null);
    return { ...answer, canRetry: true };
  }
  if (answer.made) return { made: answer.made, asked };

  const now = await loadProofs(); // it said nothing that tells how it went
  const found = now.error === undefined && (await unanswered.findMade(asked, now.proofs));
  if (found) return { made: { proofId: found.id, versionNumber: found.version_number, isShown: false }, asked };
  return { ...(now.error === undefined ? { error: unconfirmed } : now), canRetry: true };
}

/** `made` is missing when the service has answered, but said nothing of the proof. */
type Creation = ProofAnswer<{ made?: Made | undefined }>;

async function createNew(own: Work, { clientName, clientEmail, clientSecondaryEmail, ...draft }: ProofDraft): Promise<Creation> {
  const asked = hostBridge().proofingCreateProof({ ...sentPages(own, draft), clientName, clientEmail, clientSecondaryEmail, sendEmail: true });
  const answer = await orProblem<CreatedProof>(asked, 'Failed to create proof');
  if (answer.error !== undefined) return answer;
  const { proofId, proofingUrl, emailSent } = answer;
  return {
    made: proofId === undefined ? undefined : { proofId, isShown: proofingUrl !== undefined, mailProblem: emailSent === false ? mailMissing : undefined },
  };
}

async function revise(own: Work, { proofId }: ProofTarget, draft: ProofDraft): Promise<Creation> {
  const answer = await orProblem<RevisedProof>(
    hostBridge().proofingReviseProof({ ...sentPages(own, draft), proofId, notifyClient: true }),
    'Failed to upload revision',
  );
  if (answer.error !== undefined) return answer;
  const { versionNumber, proofingUrl } = answer;
  return { made: versionNumber === undefined && proofingUrl === undefined ? undefined : { proofId, versionNumber, isShown: proofingUrl !== undefined } };
}

function sentPages(
  { folder, job: { spreads } }: Work,
  { ccPhotographer, emailSubject, emailBody }: Pick<ProofDraft, 'ccPhotographer' | 'emailSubject' | 'emailBody'>,
) {
  return {
    s3Path: folder!,
    pageCount: 2 * spreads.length,
    hasCover: spreads.some(({ number }) => number === 0),
    ccPhotographer,
    emailSubject: emailSubject.trim() || undefined,
    emailBody: hasWords(emailBody) ? emailBody : undefined, // the service has a text of its own
  };
}

/** An emptied editor still holds a paragraph. */
function hasWords(html: string): boolean {
  return html.replace(/<[^>]*>|&nbsp;/g, '').trim() !== '';
}

/** The address was corrected after an attempt that had worked. */
function wrongAddress(reached: string, { clientEmail }: ProofDraft): string | undefined {
  const wanted = clientEmail.trim();
  if (reached === wanted.toLowerCase()) return undefined;
  return `The first attempt had already sent this proof to ${reached}. ${wanted} got no email: please correct the address on your dashboard.`;
}
