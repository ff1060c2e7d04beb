import { expect, test, vi } from 'vitest';
import type { DesktopDialog, DialogAnswer } from '../../src/types/desktop';
import type { Bridge, PageWindow } from '../context';
import { createDialogs } from './dialogs';
import type { ShellWindow } from './shellWindow';

function start({ calledFrom }: { calledFrom?: ShellWindow } = {}) {
  const sent: [channel: string, payload: unknown][] = [];
  const window = { isOpen: true, send: (...event: (typeof sent)[number]) => void sent.push(event) } as unknown as PageWindow;
  let answer: (page: PageWindow, given: DialogAnswer) => void = () => undefined;
  const bridge = { listen: (_channel: string, listener: typeof answer) => (answer = listener) } as unknown as Bridge;
  const dialogs = createDialogs(bridge, { getMainWindow: () => undefined, callUserTo: async () => calledFrom });
  return { dialogs, window, sent, answer };
}

test('whoever clicks again before the picker is there gets one picker, and may open another one later', async () => {
  const { dialogs, window, sent, answer } = start();
  const pick = () => dialogs.showOpenDialog(window, {});
  const first = pick();
  expect(await pick()).toEqual({ canceled: true, filePaths: [] });
  answer(window, { id: (sent[0]![1] as DesktopDialog).id, answer: ['/photos'] });
  expect(await first).toEqual({ canceled: false, filePaths: ['/photos'] });
  void pick();
  expect(sent).toHaveLength(2);
});

test('a question that has settled itself goes, and counts as cancelled', async () => {
  const { dialogs, window, sent } = start();
  const end = new AbortController();
  const choice = dialogs.showMessageBox(window, { title: 'Wait?', cancelId: 3 }, end.signal);
  end.abort();
  expect([await choice, dialogs.isAnyOpen, sent.at(-1)]).toEqual([3, false, ['desktop:hide-dialog', (sent[0]![1] as DesktopDialog).id]]);
});

test('a picker goes with the project that it was opened for, and a question stays', async () => {
  const { dialogs, window, sent } = start();
  const photos = dialogs.showOpenDialog(window, {});
  void dialogs.showMessageBox(window, { title: 'Save?' });
  dialogs.cancelPickers();
  expect([await photos, sent.at(-1)]).toEqual([{ canceled: true, filePaths: [] }, ['desktop:hide-dialog', (sent[0]![1] as DesktopDialog).id]]);
  expect(dialogs.isAnyOpen).toBe(true);
});

test("after the last of several pickers the user is in the window again that he came from, such as the library's own", async () => {
  const bringForward = vi.fn(async () => undefined);
  const { dialogs, window, sent, answer } = start({ calledFrom: { bringForward } as unknown as ShellWindow });
  const answerLast = () => answer(window, { id: (sent.at(-1)![1] as DesktopDialog).id, answer: [] });
  const folder = dialogs.showOpenDialog(window, {});
  answerLast();
  await folder;
  void dialogs.showSaveDialog(window, {});
  await new Promise(resolve => setTimeout(resolve, 250));
  expect(bringForward).not.toHaveBeenCalled();
  answerLast();
  await expect.poll(() => bringForward.mock.calls.length).toBe(1);
});
