import { expect, test, vi } from 'vitest';
import { type Notice, onNotice } from '../../window/notify';
import { showJustifiedDropNotice } from './justifiedDropNotice';

test('the notice about justified layouts comes no more once it was read', () => {
  const stored = new Map<string, string>();
  vi.stubGlobal('localStorage', { getItem: (key: string) => stored.get(key) ?? null, setItem: (key: string, value: string) => stored.set(key, value) });
  const notices: Notice[] = [];
  const stop = onNotice(notice => notices.push(notice));
  showJustifiedDropNotice();
  notices[0]?.onRead?.();
  showJustifiedDropNotice();
  stop();
  expect(notices).toEqual([expect.objectContaining({ id: 'fit-justified-drop', durationMs: 5000 })]);
});
