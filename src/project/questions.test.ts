import { expect, test, vi } from 'vitest';
import { asked, openBook, press, spread } from '../../test/book';
import { ask, okButton, openDialog, openDialogInTurn } from './questions';

test('a dialog opens when all questions that were there before it are answered, and stays open beneath later ones', async () => {
  const store = openBook([]);
  const shown = () => store.view.getState().dialog?.type;
  for (const title of ['First?', 'Second?']) void ask(store, { title, text: '', buttons: [okButton] });
  openDialog(store, { type: 'missingFiles' });
  await press(store, 'OK');
  expect([asked(store), shown()]).toEqual(['Second?', undefined]);
  await press(store, 'OK');
  expect(shown()).toBe('missingFiles');
  void ask(store, { title: 'Third?', text: '', buttons: [okButton] });
  expect([asked(store), shown()]).toEqual(['Third?', 'missingFiles']);
});

test('a dialog that opens by itself waits for the question on screen, and comes once however often it was asked for', async () => {
  const store = openBook([spread('one', '1-1')], { settings: { hasCompletedOnboarding: true } });
  const shown = () => store.view.getState().dialog?.type;
  void ask(store, { title: 'First?', text: '', buttons: [okButton] });
  openDialogInTurn(store, { type: 'missingFiles' });
  openDialogInTurn(store, { type: 'missingFiles' });
  openDialogInTurn(store, { type: 'whatsNew' });
  expect([asked(store), shown()]).toEqual(['First?', undefined]);
  await press(store, 'OK');
  await vi.waitFor(() => expect(shown()).toBe('missingFiles'));
  store.view.setState({ dialog: null });
  await vi.waitFor(() => expect(shown()).toBe('whatsNew'));
  store.view.setState({ dialog: null });
  await new Promise(resolve => setTimeout(resolve));
  expect(shown()).toBeUndefined();
});
