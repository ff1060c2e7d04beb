import { expect, onTestFinished, test, vi } from 'vitest';
import { openBook } from '../../test/book';
import { hostAnswers } from '../../test/hostAnswers';
import { onNotice } from '../window/notify';
import { followOthersVersion } from './othersVersion';
import { openDialog } from './questions';

test('that the project was saved elsewhere is told to whoever comes back, and again when an export begins', async () => {
  const page = new EventTarget();
  vi.stubGlobal('addEventListener', page.addEventListener.bind(page));
  vi.stubGlobal('removeEventListener', page.removeEventListener.bind(page));
  onTestFinished(() => void vi.unstubAllGlobals());
  const notices: string[] = [];
  onTestFinished(onNotice(({ text }) => void notices.push(text)));
  hostAnswers({ isSavedElsewhere: async () => true });
  const store = openBook([]);
  const stop = followOthersVersion(store);

  page.dispatchEvent(new Event('focus'));
  await vi.waitFor(() => expect(notices).toEqual([expect.stringContaining('has been saved since you opened it')]));
  openDialog(store, { type: 'export' });
  await vi.waitFor(() => expect(notices).toHaveLength(2));
  stop();
  page.dispatchEvent(new Event('focus'));
  await new Promise(resolve => setTimeout(resolve));
  expect(notices).toHaveLength(2);
});
