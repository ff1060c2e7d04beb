import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { createFakeHost } from '../../test/fakeHost';
import { compareVersions } from './compareVersions';
import { registerUpdates } from './updates';

test.each([
  ['1.4.1-beta.2', '1.4.1', -1],
  ['1.4.1', '1.4.1-beta.2', 1],
  ['1.4', '1.4.0', 0],
  ['1.4.0.9', '1.4.0', 0],
  ['1.4.10', '1.4.9', 1],
  ['2.0.0-beta-2', '2.0.0-beta-3', 0],
  ['2.0.0-beta.10', '2.0.0-beta.2', -1],
])('%s against %s: %i', (a, b, expected) => {
  expect(Math.sign(compareVersions(a, b))).toBe(expected);
});

/** A version service on this machine; it says what `answer` holds. */
async function startService(answer: { status?: number; body: unknown }) {
  const asked: { path: string; headers: Record<string, unknown> }[] = [];
  const server = createServer((request, response) => {
    asked.push({ path: request.url ?? '', headers: request.headers });
    response.writeHead(answer.status ?? 200).end(JSON.stringify(answer.body));
  });
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  onTestFinished(() => void server.close());
  return { asked, address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/version` };
}

afterEach(() => vi.useRealTimers());

test('a newer version is announced once the page listens, and later ones at once', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'setInterval', 'clearTimeout', 'clearInterval'] });
  const host = createFakeHost({ platform: 'linux' });
  const answer = { body: { version: '1.3.0', releaseNotes: 'Faster export', message: 'no record', downloadUrl: 'https://elsewhere.test' } };
  const { asked, address } = await startService(answer);
  onTestFinished(registerUpdates(host, { address, intervalHours: 24, getDeviceId: () => 'device' }));

  vi.advanceTimersByTime(5000);
  const found = { updateAvailable: true, currentVersion: '1.2.3', latestVersion: '1.3.0', releaseNotes: 'Faster export', message: null };
  await vi.waitFor(() => expect(host.logLines.join()).toContain('1.2.3 -> 1.3.0'));
  expect(host.events).toEqual([]);
  expect(await host.request('updates:take-notice')).toEqual(found);
  expect(await host.request('updates:take-notice')).toBeNull();
  expect(asked).toMatchObject([
    {
      path: '/version?platform=win',
      headers: { 'x-kestrolia-version': '1.2.3', 'x-kestrolia-reason': 'launch', 'x-kestrolia-install': expect.stringMatching(/^[0-9a-f]{16}$/) },
    },
  ]);

  vi.advanceTimersByTime(24 * 60 * 60 * 1000);
  await vi.waitFor(() => expect(host.events).toEqual([{ channel: 'updates:available', payload: found }]));
});

test('a service that fails, or is not there, is no update', async () => {
  const host = createFakeHost();
  const failed = { updateAvailable: false, currentVersion: '1.2.3', error: 'Failed to check for updates' };
  const { asked, address } = await startService({ status: 503, body: { version: '9.0.0' } });
  const check = async (at: string) => {
    onTestFinished(registerUpdates(host, { address: at, intervalHours: 24, getDeviceId: () => 'device' }));
    return host.request('updates:check');
  };
  expect(await check(address)).toEqual(failed);
  expect(host.logLines.at(-1)).toBe('[Update] Failed to fetch version info: HTTP 503: Service Unavailable');
  expect(asked).toHaveLength(1);
  expect(await check('')).toEqual(failed);
  expect(asked).toHaveLength(1);
});
