import { isRecord } from '../../lib/records';

/** A mail to the client, kept for the next one. The service puts the client's name in place of "{CLIENT_NAME}". */
export interface EmailTemplate {
  id: string;
  name: string;
  subject: string;
  /** HTML */
  body: string;
}

export const clientNamePlaceholder = '{CLIENT_NAME}';
const defaultTemplateId = '__default__';
export const mostTemplates = 10;

const paragraphs = (...texts: string[]): string => texts.map(text => `<p>${text}</p>`).join('');

export const defaultTemplates = {
  create: {
    id: defaultTemplateId,
    name: 'Kestrolia Default',
    subject: 'Your Album Proof is Ready!',
    body: paragraphs(
      `Hi ${clientNamePlaceholder},`,
      'Your album proof is ready for review. Open it with the button below, look through every page, and leave a comment wherever you would like a change.',
      "I'm looking forward to hearing what you think!",
    ),
  },
  revise: {
    id: defaultTemplateId,
    name: 'Kestrolia Default (Revision)',
    subject: 'Your Updated Album Proof is Ready for Review!',
    body: paragraphs(
      `Hi ${clientNamePlaceholder},`,
      'An updated version of your album, based on your feedback, is ready. The button below opens the latest version.',
      "I'm looking forward to your thoughts!",
    ),
  },
} satisfies Record<string, EmailTemplate>;

/** The photographer's own templates. */
export function readTemplates(user: string | undefined): EmailTemplate[] {
  if (!user) return [];
  try {
    const stored: unknown = JSON.parse(localStorage.getItem(keyOf(user)) ?? '[]');
    return Array.isArray(stored) ? stored.filter(isTemplate).slice(0, mostTemplates) : [];
  } catch {
    return []; // whatever lies there is none of ours
  }
}

export function writeTemplates(user: string, templates: readonly EmailTemplate[]): void {
  try {
    localStorage.setItem(keyOf(user), JSON.stringify(templates.slice(0, mostTemplates)));
  } catch {
    // a full storage: the templates hold until the window closes
  }
}

export function newTemplateId(): string {
  return Date.now().toString(36) + Math.random().toString(36).slice(2, 6);
}

function keyOf(user: string): string {
  return `proofingEmailTemplates_${user}`;
}

function isTemplate(value: unknown): value is EmailTemplate {
  return isRecord(value) && ['id', 'name', 'subject', 'body'].every(key => typeof value[key] === 'string');
}
