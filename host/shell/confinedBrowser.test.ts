import { existsSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { createFakeHost } from '../../test/fakeHost';
import { endUnlessAnswering, findProfile } from './confinedBrowser';

test('who changes to a confined browser and back keeps what pages stored', () => {
  const { folders } = createFakeHost();
  const first = findProfile(folders, false);
  mkdirSync(join(first, 'Default'), { recursive: true });
  const confined = findProfile(folders, true);
  expect(confined).toBe(join(folders.home, 'snap/chromium/common/Kestrolia')); // the only place where it may write
  expect(existsSync(join(confined, 'Default'))).toBe(true);
  expect(findProfile(folders, false)).toBe(first);
  expect(existsSync(join(first, 'Default'))).toBe(true);
});

const never = 1000;

test.each([
  { name: 'that needs long until it runs', runsAfter: 40, answersAfter: 45, endsAfter: undefined },
  { name: 'that runs and hears nothing', runsAfter: 20, answersAfter: never, endsAfter: 30 },
  { name: 'that never runs', runsAfter: never, answersAfter: never, endsAfter: 70 },
])('a confined browser $name is ended after so many seconds: $endsAfter', async ({ runsAfter, answersAfter, endsAfter }) => {
  vi.useFakeTimers({ now: 0 });
  onTestFinished(() => void vi.useRealTimers());
  const after = (seconds: number) => new Promise<never>(resolve => setTimeout(resolve, seconds * 1000));
  let endedAfter: number | undefined;
  void endUnlessAnswering({ send: () => after(answersAfter), ended: after(never), kill: () => void (endedAfter = Date.now() / 1000) }, after(runsAfter));
  await vi.advanceTimersByTimeAsync(100_000);
  expect(endedAfter).toBe(endsAfter);
});
