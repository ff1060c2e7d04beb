import { readFileSync } from 'node:fs';
import { request as send, type RequestOptions } from 'node:https';
import type { Log } from '../context';

export interface WebAnswer {
  statusCode: number;
  body: string;
}

export type WebRequest = (
  method: 'GET' | 'POST' | 'PUT' | 'DELETE',
  address: string,
  headers?: Record<string, string>,
  body?: Uint8Array | string,
) => Promise<WebAnswer>;

interface Needs {
  /** Nothing is sent to any other host. */
  isAllowed(hostname: string): boolean;
  log: Log;
  /** For services on this machine. */
  connection?: Pick<RequestOptions, 'ca' | 'lookup'> | undefined;
  idleMs?: number;
}

/** Far above any list of proofs or comments. */
const longestAnswerBytes = 20 * 1024 * 1024;

/** One request to the proofing service or its storage, over HTTPS alone. Any status is an answer, redirects too: they aren't followed. */
export function createWebRequest({ isAllowed, log, connection = {}, idleMs = 120_000 }: Needs): WebRequest {
  return (method, address, headers = {}, body) =>
    new Promise((resolve, reject) => {
      const { protocol, hostname } = new URL(address);
      if (protocol !== 'https:') throw new Error('Proofing HTTP requests must use HTTPS');
      if (!isAllowed(hostname)) {
        log.error('[Proofing] HTTP request blocked — hostname not in allowlist:', hostname);
        throw Object.assign(new Error('Request blocked: hostname not allowed'), { code: 'blocked' });
      }
      const request = send(address, { method, headers, timeout: idleMs, ...connection }, response => {
        const pieces: Buffer[] = [];
        let size = 0;
        response.on('data', (piece: Buffer) => {
          size += piece.length;
          if (size > longestAnswerBytes) response.destroy(new Error('The answer is too long.'));
          else pieces.push(piece);
        });
        response.on('error', reject);
        response.on('end', () => resolve({ statusCode: response.statusCode ?? 0, body: Buffer.concat(pieces).toString('utf8') }));
      });
      request.on('timeout', () => request.destroy(Object.assign(new Error('Request timed out'), { code: 'timedOut' })));
      request.on('error', reject);
      request.end(body);
    });
}

/** Buckets are subdomains of the storage's: of its regions, "<bucket>.s3.<region>.<domain>" or "<bucket>.s3-<region>.<domain>", or "<bucket>.s3.<domain>". */
export function isBucketHost(hostname: string, storageDomain: string): boolean {
  const bucket = hostname.endsWith(`.${storageDomain}`) ? hostname.slice(0, -storageDomain.length) : '';
  return /^.+\.s3[.-]/.test(bucket);
}

/** The certificate is the only one that counts, and every name is this machine. */
export function localConnection(certificateFile: string): Needs['connection'] {
  return {
    ca: readFileSync(certificateFile),
    lookup: (_hostname, options, answer) => (options.all ? answer(null, [{ address: '127.0.0.1', family: 4 }]) : answer(null, '127.0.0.1', 4)),
  };
}
