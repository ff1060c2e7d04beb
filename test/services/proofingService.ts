import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { createServer } from 'node:https';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Services } from '../../host/config';

interface Comment {
  id: number;
  proof_id: number;
  spread_number: number;
  content: string;
  author_name: string;
  author_role: 'client' | 'photographer';
  is_resolved: 'resolved' | 'pending';
  version_number: number;
  created_at: string;
}

interface Proof {
  id: number;
  /** The photographer's permanent id. */
  owner: string;
  client_name: string;
  client_email: string;
  approval_status: string;
  versions: { folder: string; pageCount: number; hasCover: boolean }[];
}

export interface ProofingServer {
  settings: Required<
    Pick<Services, 'proofingApi' | 'proofingSiteDomain' | 'proofingDashboardUrl' | 'objectStorageDomain' | 'objectStoragePort' | 'localCertificate'>
  >;
  proofs: Proof[];
  comments: Comment[];
  /** Uploaded pages by "<folder>/<file name>". */
  pages: Map<string, Buffer>;
  mails: { to: string; subject: string; body: string }[];
  /** "GET /proofs", in their order. */
  asked: string[];
  /** What the next request of this kind gets in place of an answer. "lost": the work is done, but the line breaks before the answer. */
  failNext: Map<string, { status: number; body?: string } | 'lost'>;
  /** What a client does in the browser. */
  comment(proofId: number, spreadNumber: number, content: string): void;
  close(): void;
}

interface Request {
  sub: string;
  path: string;
  query: URLSearchParams;
  body: Record<string, unknown>;
}

const names = { api: 'proofing.localhost', site: 'clients.proofs.localhost', bucket: 'pages.s3.storage.localhost' };

/** The proofing service with its storage on this machine, over TLS. */
export async function startProofingService(): Promise<ProofingServer> {
  const folder = mkdtempSync(join(tmpdir(), 'kestrolia-services-'));
  const [key, certificate] = createCertificate(folder);
  let lastId = 6;

  const answers: [method: string, path: RegExp, answer: (request: Request, id: number) => unknown][] = [
    [
      'GET',
      /^\/proofs\/presigned-url$/,
      ({ query }) => {
        const path = `${query.get('folder') ?? `sending-${++lastId}`}`;
        return { upload_url: `https://${names.bucket}:${port()}/${path}/${query.get('filename')}?signature=x`, s3_path: path };
      },
    ],
    [
      'POST',
      /^\/proofs\/create$/,
      ({ sub, body }) => {
        const proof: Proof = {
          id: ++lastId,
          owner: sub,
          client_name: String(body.client_name),
          client_email: String(body.client_email),
          approval_status: 'pending',
          versions: [versionOf(body)],
        };
        server.proofs.push(proof);
        mail(proof, body);
        return { page_id: String(proof.id), client_id: '3', proofing_url: addressOf(proof), email_sent: true };
      },
    ],
    [
      'PUT',
      /^\/proofs\/(\d+)\/revise$/,
      ({ body }, id) => {
        const proof = proofWith(id);
        proof.versions.push(versionOf(body));
        proof.approval_status = 'pending';
        mail(proof, body);
        return { proofing_url: addressOf(proof), version_number: proof.versions.length };
      },
    ],
    [
      'GET',
      /^\/proofs$/,
      ({ sub }) => ({ proofs: server.proofs.filter(({ owner }) => owner === sub).map(summaryOf), logo_url: `https://${names.bucket}:${port()}/logo.svg` }),
    ],
    [
      'GET',
      /^\/proofs\/(\d+)\/versions$/,
      (_request, id) => ({
        versions: proofWith(id).versions.map(({ folder: s3_path, pageCount }, index, { length }) => {
          const comments = server.comments.filter(({ proof_id, version_number }) => proof_id === id && version_number === index + 1);
          return {
            version: index + 1,
            is_current: index + 1 === length,
            s3_path,
            page_count: pageCount,
            comment_count: comments.length,
            created_at: '2026-12-22',
            comments,
          };
        }),
      }),
    ],
    ['GET', /^\/comments$/, ({ query }) => server.comments.filter(({ proof_id }) => proof_id === Number(query.get('proof_id')))],
    ['POST', /^\/comments$/, ({ body }) => ({ comment: addComment(Number(body.proof_id), Number(body.spread_number), String(body.content), 'photographer') })],
    [
      'PUT',
      /^\/comments\/(\d+)\/resolve$/,
      ({ body }, id) =>
        Object.assign(
          server.comments.find(comment => comment.id === id)!,
          { is_resolved: body.status },
        ),
    ],
  ];

  const port = (): number => (https.address() as AddressInfo).port;
  const proofWith = (id: number): Proof => server.proofs.find(proof => proof.id === id)!;
  const addressOf = ({ id }: Proof): string => `https://${names.site}:${port()}/proof/${id}`;
  const versionOf = (body: Request['body']) => ({ folder: String(body.s3_path), pageCount: Number(body.page_count), hasCover: body.has_cover === true });

  function summaryOf(proof: Proof): object {
    const { id, client_name, client_email, approval_status, versions } = proof;
    const pending = server.comments.filter(
      ({ proof_id, author_role, is_resolved }) => proof_id === id && author_role === 'client' && is_resolved === 'pending',
    );
    return {
      id,
      client_name,
      client_email,
      approval_status,
      client_id: '3',
      pending_comments: pending.length,
      version_number: versions.length,
      modified_date: '2026-12-22',
      proofing_url: addressOf(proof),
    };
  }

  function mail({ client_email: to }: Proof, { email_subject, email_body }: Request['body']): void {
    server.mails.push({ to, subject: String(email_subject), body: String(email_body) });
  }

  function addComment(proofId: number, spread_number: number, content: string, author_role: Comment['author_role']): Comment {
    const { client_name, versions } = proofWith(proofId);
    const comment: Comment = {
      id: ++lastId,
      proof_id: proofId,
      spread_number,
      content,
      author_role,
      author_name: author_role === 'client' ? client_name : 'Mara Holm',
      is_resolved: 'pending',
      version_number: versions.length,
      created_at: '2026-12-22T10:00:00Z',
    };
    server.comments.push(comment);
    return comment;
  }

  const https = createServer({ key, cert: certificate }, (request, response) => {
    void readBody(request).then(bytes => {
      const { hostname, pathname, searchParams } = new URL(request.url!, `https://${request.headers.host}`);
      if (hostname === names.bucket) {
        if (request.method === 'PUT') server.pages.set(pathname.slice(1), bytes);
        const isLogo = pathname === '/logo.svg';
        return response.writeHead(200, isLogo ? { 'Content-Type': 'image/svg+xml' } : {}).end(isLogo ? logo : '');
      }
      const path = pathname.replace('/wp-json/kestrolia/v1', '');
      const sub = subOf(request.headers.authorization);
      if (!sub) return response.writeHead(401).end('{}');
      const kind = `${request.method} ${path}`;
      server.asked.push(kind);
      const failure = server.failNext.get(kind);
      server.failNext.delete(kind);
      if (failure && failure !== 'lost') return response.writeHead(failure.status).end(failure.body ?? '');
      const [, pattern, answer] = answers.find(([method, candidate]) => method === request.method && candidate.test(path))!;
      const result = answer(
        { sub, path, query: searchParams, body: bytes.length > 0 ? (JSON.parse(bytes.toString()) as Request['body']) : {} },
        Number(pattern.exec(path)![1]),
      );
      if (failure === 'lost') return response.destroy();
      return response.end(JSON.stringify(result));
    });
  });
  https.keepAliveTimeout = 0; // a busy machine may hold up the test for longer than a connection would wait
  await new Promise<void>(listening => https.listen(0, '127.0.0.1', listening));

  const server: ProofingServer = {
    settings: {
      proofingApi: `https://${names.api}:${port()}/wp-json/kestrolia/v1`,
      proofingSiteDomain: 'proofs.localhost',
      proofingDashboardUrl: `https://${names.site}:${port()}/dashboard`,
      objectStorageDomain: 'storage.localhost',
      objectStoragePort: port(),
      localCertificate: join(folder, 'certificate.pem'),
    },
    proofs: [],
    comments: [],
    pages: new Map(),
    mails: [],
    asked: [],
    failNext: new Map(),
    comment: (proofId, spreadNumber, content) => void addComment(proofId, spreadNumber, content, 'client'),
    close() {
      https.close();
      https.closeAllConnections();
      rmSync(folder, { recursive: true, force: true });
    },
  };
  return server;
}

const logo = '<svg xmlns="http://www.w3.org/2000/svg" width="120" height="40"><circle cx="20" cy="20" r="18" fill="#a85e48"/></svg>';

/** For the names of this machine's services alone, and only for a day. */
function createCertificate(folder: string): [key: Buffer, certificate: Buffer] {
  const [key, certificate] = [join(folder, 'key.pem'), join(folder, 'certificate.pem')];
  const alternatives = Object.values(names)
    .map(name => `DNS:${name}`)
    .join(',');
  execFileSync(
    'openssl',
    [
      'req',
      '-x509',
      '-newkey',
      'ec',
      '-pkeyopt',
      'ec_paramgen_curve:prime256v1',
      '-nodes',
      '-days',
      '1',
      '-subj',
      '/CN=localhost',
      '-addext',
      `subjectAltName=${alternatives}`,
      '-keyout',
      key,
      '-out',
      certificate,
    ],
    { stdio: 'pipe' },
  );
  return [readFileSync(key), readFileSync(certificate)];
}

/** Whoever the token names, as long as it is good. */
function subOf(authorization = ''): string | undefined {
  const [, claims] = authorization.replace('Bearer ', '').split('.');
  if (!claims) return undefined;
  const { sub, exp } = JSON.parse(Buffer.from(claims, 'base64url').toString()) as { sub: string; exp: number };
  return exp * 1000 > Date.now() ? sub : undefined;
}

async function readBody(request: IncomingMessage): Promise<Buffer> {
  const pieces: Buffer[] = [];
  for await (const piece of request) pieces.push(piece as Buffer);
  return Buffer.concat(pieces);
}
