import { expect, test } from 'vitest';
import type { DesktopDialog, DialogAnswer } from '../../src/types/desktop';
import type { Bridge, PageWindow } from '../context';
import { createDialogs } from './dialogs';

test('whoever clicks again before the picker is there gets one picker, and may open another one later', async () => {
  const shown: DesktopDialog[] = [];
  const window = { isOpen: true, send: (_channel: string, dialog: DesktopDialog) => void shown.push(dialog) } as unknown as PageWindow;
  let answer: (page: PageWindow, given: DialogAnswer) => void = () => undefined;
  const bridge = { listen: (_channel: string, listener: typeof answer) => (answer = listener) } as unknown as Bridge;
  const dialogs = createDialogs(bridge, { getMainWindow: () => undefined, callUserTo: async () => undefined });

  const pick = () => dialogs.showOpenDialog(window, {});
  const first = pick();
  expect(await pick()).toEqual({ canceled: true, filePaths: [] });
  answer(window, { id: shown[0]!.id, answer: ['/photos'] });
  expect(await first).toEqual({ canceled: false, filePaths: ['/photos'] });
  void pick();
  expect(shown).toHaveLength(2);
});
