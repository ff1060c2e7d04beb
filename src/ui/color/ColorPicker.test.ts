import { expect, test, vi } from 'vitest';
import { onNotice } from '../../window/notify';
import { pickScreenColor } from './ColorPicker';

test.each([
  { name: 'a desktop that shows no program its screen', openMs: 0, told: ["Colors can't be picked from the screen on this desktop."] },
  { name: 'a user who thinks better of it', openMs: 1000, told: [] },
])('no colour is picked: $name', async ({ openMs, told }) => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'performance'] });
  class GivesUp {
    open = () => new Promise<never>((_, reject) => setTimeout(() => reject(new DOMException('The user canceled the selection.', 'AbortError')), openMs));
  }
  vi.stubGlobal('EyeDropper', GivesUp);
  const notices: string[] = [];
  const stop = onNotice(({ text }) => notices.push(text));
  const picked = pickScreenColor();
  await vi.runAllTimersAsync();
  expect(await picked).toBeUndefined();
  expect(notices).toEqual(told);
  stop();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});
