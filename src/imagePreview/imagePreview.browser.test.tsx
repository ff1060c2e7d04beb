import { expect, test } from 'vitest';
import { photo } from '../../test/book';
import { hostAnswers } from '../../test/hostAnswers';
import { createPreview } from './imagePreview';

test('a preview whose drive was slow opens over no dialog that the user has turned to', async () => {
  hostAnswers({ checkFilesExist: async () => [true], getExifData: async () => ({ success: false, error: '' }) });
  const { state, show } = createPreview();
  const dialog = document.body.appendChild(document.createElement('div'));
  dialog.role = 'dialog';
  await show(photo('a'));
  expect(state.getState().preview).toBeNull();
  dialog.remove();
  await show(photo('a'));
  expect(state.getState().preview).not.toBeNull();
});
