import { cleanClientName } from '../../lib/clientName';
import type { ProofDraft } from '../proofingState';
import type { ProofTarget } from '../sending/stages';
import { defaultTemplates } from './emailTemplates';

/** What the dialog starts with: what was written for the same proof before, if it never got there. */
export function draftFor(target: ProofTarget | null, written: ProofDraft | null): ProofDraft {
  const proofId = target?.proofId ?? null;
  if (written?.proofId === proofId) return { ...written, ...(target && { clientName: target.clientName, clientEmail: target.clientEmail }) };
  const { id: templateId, subject: emailSubject, body: emailBody } = defaultTemplates[target ? 'revise' : 'create'];
  return {
    proofId,
    clientName: target?.clientName ?? '',
    clientEmail: target?.clientEmail ?? '',
    clientSecondaryEmail: '',
    ccPhotographer: false,
    templateId,
    emailSubject,
    emailBody,
  };
}

export function isEmail(text: string): boolean {
  return /^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(text);
}

/** Whom a revision goes to is known, and can't be changed. */
export function isComplete({ proofId, clientName, clientEmail, clientSecondaryEmail }: ProofDraft): boolean {
  if (proofId !== null) return true;
  return cleanClientName(clientName) !== '' && isEmail(clientEmail) && (clientSecondaryEmail.trim() === '' || isEmail(clientSecondaryEmail));
}
