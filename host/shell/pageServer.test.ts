import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { pictureAddress } from '../../src/lib/pictureAddress';
import { openingAddress, pageOrigin, startPageServer, type PageServer } from './pageServer';

/** Windows has no question marks in names. */
const photoName = process.platform === 'win32' ? '50%25 off.JPG' : '50%25 off?.JPG';
const folder = mkdtempSync(join(tmpdir(), 'kestrolia-server-'));
const pages = join(folder, 'pages');
const warnings: unknown[][] = [];
let server: PageServer;

beforeAll(async () => {
  mkdirSync(join(folder, 'Smith #2'));
  mkdirSync(pages);
  writeFileSync(join(folder, 'Smith #2', photoName), 'a photo');
  writeFileSync(join(folder, 'secret.txt'), 'a secret');
  writeFileSync(join(pages, 'index.html'), '<html><body class="x"><div id="root">');
  const log = { info: () => undefined, error: () => undefined, warn: (...values: unknown[]) => void warnings.push(values) };
  server = await startPageServer({
    pages,
    log,
    splash: '<b>splash</b>',
    theme: () => 'dark',
    developmentServer: undefined,
    onUnknownPage: () => undefined,
    onPage: () => undefined,
    onWorker: () => undefined,
  });
});

afterAll(() => {
  server.close();
  rmSync(folder, { recursive: true });
});

interface Answer {
  status: number | undefined;
  headers: Record<string, unknown>;
  text: string;
}

function ask(path: string, headers: Record<string, string> = {}): Promise<Answer> {
  const ours = { host: new URL(pageOrigin).host, cookie: `other=1; ${server.cookie.name}=${server.cookie.value}` };
  return new Promise((resolve, reject) => {
    request({ port: server.port, path, headers: { ...ours, ...headers } }, answer => {
      let text = '';
      answer.on('data', (part: Buffer) => (text += part.toString()));
      answer.on('end', () => resolve({ status: answer.statusCode, headers: answer.headers, text }));
    })
      .on('error', reject)
      .end();
  });
}

const photo = (): string => pictureAddress(`safe-file://${join(folder, 'Smith #2', photoName)}?t=17`);

test('a photo with a difficult name arrives with its type, and is not sent again while it stays the same', async () => {
  const answer = await ask(photo());
  expect(answer).toMatchObject({ status: 200, text: 'a photo', headers: { 'content-type': 'image/jpeg' } });
  expect(await ask(photo(), { 'if-none-match': String(answer.headers.etag) })).toMatchObject({ status: 304, text: '' });
});

test.each([
  { name: 'without our cookie', headers: { cookie: 'kestrolia=' } },
  { name: 'with a made-up cookie', headers: { cookie: `kestrolia=${'0'.repeat(64)}` } },
  { name: 'from a page of another site', headers: { origin: 'https://elsewhere.example' } },
  { name: 'under another name', headers: { host: 'localhost' } },
])('nothing is served to a request $name', async ({ headers }) => {
  for (const path of ['/', photo()]) expect(await ask(path, headers)).toMatchObject({ status: 403, text: '' });
  const upgrade = { connection: 'Upgrade', upgrade: 'websocket', 'sec-websocket-version': '13', 'sec-websocket-key': 'AAAAAAAAAAAAAAAAAAAAAA==' };
  await expect(ask('/bridge?window=project', { origin: pageOrigin, ...upgrade, ...headers })).rejects.toThrow('socket hang up');
});

test('a new window gets its opening page before it has our cookie, and the server tells of it', async () => {
  const opening = server.nextOpening();
  expect(await ask(new URL(openingAddress).pathname, { cookie: '' })).toMatchObject({ status: 200 });
  await opening;
});

test.each([
  { name: 'an address that is none', lines: ['GET // HTTP/1.1', 'Host: x'], answer: /^HTTP\/1.1 400 / },
  { name: 'an upgrade at such an address', lines: ['GET // HTTP/1.1', 'Host: x', 'Connection: Upgrade', 'Upgrade: websocket'], answer: /^$/ },
  {
    name: 'a cookie of other letters',
    lines: [
      'GET /bridge HTTP/1.1',
      `Host: ${new URL(pageOrigin).host}`,
      `Origin: ${pageOrigin}`,
      `Cookie: kestrolia=${'é'.repeat(64)}`,
      'Connection: Upgrade',
      'Upgrade: websocket',
    ],
    answer: /^$/,
  },
])('a stranger with $name is refused, and the connection closed', async ({ lines, answer }) => {
  const socket = connect(server.port, '127.0.0.1');
  socket.write(Buffer.from(`${lines.join('\r\n')}\r\n\r\n`, 'latin1'));
  expect(await text(socket)).toMatch(answer);
});

test.each([
  { name: 'a file that is no picture', path: () => pictureAddress(`safe-file://${join(folder, 'secret.txt')}`), warning: 'Blocked read attempt' },
  { name: 'a missing photo', path: () => pictureAddress(`safe-file://${join(folder, 'gone.jpg')}`), warning: 'Not found or not readable' },
  { name: 'a file outside the pages', path: () => '/..%2fsecret.txt', warning: '' },
])('$name is not found', async ({ path, warning }) => {
  warnings.length = 0;
  expect(await ask(path())).toMatchObject({ status: 404, text: 'Not found' });
  expect(String(warnings[0]?.[0] ?? '')).toContain(warning);
});

test('the splash covers the first page alone, and all begin in the chosen theme', async () => {
  expect((await ask('/')).text).toBe('<html class="dark"><body class="x"><b>splash</b><div id="root">');
  const second = await ask('/');
  expect(second.text).toBe('<html class="dark"><body class="x"><div id="root">');
  expect(second.headers['content-security-policy']).toContain("object-src 'none'");
});
