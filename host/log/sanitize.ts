import { homedir } from 'node:os';
import { isRecord } from '../../src/lib/records';

/** What a packaged build takes out of its log, so that a user can send it in without giving away more than he means to. */

const userHome = homedir();

/** The home folder becomes "~", also as it stands in the addresses of stack lines. */
export function sanitizePath(text: string, home = userHome): string {
  return [home, home.replaceAll('\\', '/'), encodeURI(home.replaceAll('\\', '/'))].reduce((rest, form) => rest.replaceAll(form, '~'), text);
}

/** Origin and path: no query, fragment, user name or password. */
export function sanitizeUrl(address: string): string {
  if (address === '') return address;
  if (!URL.canParse(address)) return '[invalid URL]';
  const { origin, pathname } = new URL(address);
  return origin + pathname;
}

export function sanitizeError(error: unknown, home = userHome): string {
  if (typeof error === 'string') return sanitizeText(error, home);
  if (!(error instanceof Error)) return `Unknown error (${typeof error})`;
  const lines = error.stack?.split('\n    at ').slice(1) ?? []; // the message before them may have several lines
  return sanitizeText([`${error.name || 'Error'}: ${error.message}`, ...lines.map(line => `    at ${line}`)].join('\n'), home);
}

/** Errors of a page arrive as plain records; of these the message is kept. */
export function sanitizeLogArgs(values: readonly unknown[], home = userHome): unknown[] {
  return values.map(value => {
    if (typeof value === 'string') return sanitizeText(value, home);
    if (value instanceof Error) return sanitizeError(value, home);
    return isRecord(value) && typeof value.message === 'string' && value.message ? sanitizeText(value.message, home) : value;
  });
}

function sanitizeText(text: string, home: string): string {
  return sanitizePath(text.replace(/\b(?:https?|wss?):\/\/[^\s"'<>()]+/g, sanitizeUrl), home).replace(/[\w.+-]+@[\w-]+(?:\.[\w-]+)+/g, '[e-mail]');
}
