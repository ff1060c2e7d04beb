import { isRecord } from '../lib/records';
import type { UpdateMessage } from '../types/updates';

/** What the user has seen already of the maker's news: the version whose highlights were shown, and messages by their ids. */
const versionKey = 'kestrolia-whats-new-last-seen-version';
const messagesKey = 'kestrolia-promo-seen-ids';
const keptIds = 20;

export function hasSeenVersion(version: string): boolean {
  return localStorage.getItem(versionKey) === version;
}

export function markVersionSeen(version: string): void {
  store(versionKey, version);
}

export function markMessageSeen({ id }: UpdateMessage): void {
  store(messagesKey, JSON.stringify([...seenIds().filter(seen => seen !== id), id].slice(-keptIds)));
}

/** The message, if it is whole, meant for this user, still true and new to him. */
export function acceptMessage(message: unknown, { isSignedIn, now = Date.now() }: { isSignedIn: boolean; now?: number }): UpdateMessage | undefined {
  if (!isRecord(message)) return undefined;
  const { id, title, body, expires, audience, cta_url, cta_label } = message;
  if (!isText(id) || !isText(title) || !isText(body)) return undefined;
  if (expires !== undefined && expires !== null && !(typeof expires === 'string' && Date.parse(expires) > now)) return undefined;
  if (audience !== 'all' && audience !== (isSignedIn ? 'signed-in' : 'signed-out')) return undefined;
  if (seenIds().includes(id)) return undefined;
  return { id, title, body, ...(isText(cta_url) && { cta_url }), ...(isText(cta_label) && { cta_label }) };
}

function seenIds(): string[] {
  try {
    const ids: unknown = JSON.parse(localStorage.getItem(messagesKey) ?? '[]');
    return Array.isArray(ids) ? ids.filter(id => typeof id === 'string') : [];
  } catch {
    return [];
  }
}

function store(key: string, text: string): void {
  try {
    localStorage.setItem(key, text);
  } catch {
    // it is shown once more
  }
}

function isText(value: unknown): value is string {
  return typeof value === 'string' && value !== '';
}
