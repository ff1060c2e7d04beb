import { errorCode, messageOf } from '../../src/lib/errors';
import { isRecord, textOr } from '../../src/lib/records';
import type { Log } from '../context';
import type { WebRequest } from './webRequest';

interface Needs {
  request: WebRequest;
  /** Every request carries the photographer's token. */
  ensureValidToken(): Promise<{ idToken: string }>;
  baseUrl: string;
  log: Log;
  isPackaged: boolean;
}

export interface Call {
  /** As the log names it. */
  name: string;
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  path: string;
  body?: object;
  /** What has failed, in words for the user: "Failed to load proofs". */
  phrase: string;
  isSuccess?: (status: number) => boolean;
  /** The answer has nothing to read. */
  isBare?: boolean;
  /** Work that is done even if the answer can't be read: it is then undefined. */
  isDoneAnyhow?: boolean;
}

/** `cause` is there when nothing came back. `isRefused`: the service has said no, so nothing was done. */
type Answer = { answer: unknown; error?: undefined; isRefused?: undefined } | { answer?: undefined; error: string; cause?: unknown; isRefused?: true };

export const expired = 'Authentication expired. Please sign in again.';
export const unexpected = 'Unexpected response. Please contact support.';

export type ServiceCalls = ReturnType<typeof createServiceCalls>;

/** Calls to the proofing service. What goes wrong comes back as a sentence for the user. */
export function createServiceCalls({ request, ensureValidToken, baseUrl, log, isPackaged }: Needs) {
  async function call({ name, method, path, body, phrase, isSuccess = isFine, isBare, isDoneAnyhow }: Call): Promise<Answer> {
    try {
      const { idToken } = await ensureValidToken();
      const text = body && JSON.stringify(body);
      const headers = { Authorization: `Bearer ${idToken}`, ...(text && { 'Content-Type': 'application/json', 'Content-Length': String(Buffer.byteLength(text)) }) };
      const { statusCode, body: answer } = await request(method, baseUrl + path, headers, text);
      if (statusCode === 401) return { error: expired, isRefused: true };
      if (!isSuccess(statusCode)) {
        log.error(`[Proofing] ${name} failed:`, statusCode, ...(isPackaged ? [] : [answer]));
        return { error: refusal(phrase, statusCode, answer), ...(isClientError(statusCode) && { isRefused: true }) };
      }
      if (isBare) return { answer: undefined };
      const parsed = parse(answer);
      if (parsed !== undefined) return { answer: parsed };
      log.error(`[Proofing] Invalid ${name} response body`);
      return isDoneAnyhow ? { answer: undefined } : { error: unexpected };
    } catch (cause) {
      log.error(`[Proofing] ${name} error:`, messageOf(cause));
      return { error: failureText(phrase, cause), cause };
    }
  }
  return { call, request };
}

export function isFine(status: number): boolean {
  return status >= 200 && status <= 299;
}

/** 408 says that the service gave up waiting, not that it did nothing. */
function isClientError(status: number): boolean {
  return status >= 400 && status <= 499 && status !== 408;
}

/** The service's own words, if it has any. */
function refusal(phrase: string, status: number, body: string): string {
  const answer = parse(body);
  const message = isRecord(answer) ? textOr(answer.message, textOr(answer.error, '')) : '';
  return message ? `${phrase}: ${message}` : `${phrase} (HTTP ${status}). Please try again.`;
}

/** Why nothing came back at all. */
export function failureText(phrase: string, cause: unknown): string {
  const message = messageOf(cause);
  if (isSignedOut(cause)) return expired;
  if (message.includes('timed out')) return 'Connection timed out. Please check your internet and try again.';
  if (message.includes('hostname not allowed')) return 'Network configuration error. Please contact support.';
  if (/^(ENOTFOUND|EAI_AGAIN|ECONN|ETIMEDOUT|EHOSTUNREACH|ENETUNREACH|ENETDOWN|EPIPE)/.test(errorCode(cause) ?? '') || message.includes('socket hang up')) {
    return 'Connection problem — check your internet connection and try again.';
  }
  return `${phrase}: ${message || 'Unknown error'}`;
}

export function isSignedOut(cause: unknown): boolean {
  return /Not authenticated|Token refresh failed/.test(messageOf(cause));
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
