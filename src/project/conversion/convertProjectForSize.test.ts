import { expect, onTestFinished, test } from 'vitest';
import { openBook } from '../../../test/book';
import { hostAnswers } from '../../../test/hostAnswers';
import { fail } from '../../types/results';
import { onNotice } from '../../window/notify';
import { createProjectSession } from '../projectSession';
import { convertProjectForSize } from './convertProjectForSize';

test.each([
  { answer: fail('It is there.', 'folderExists'), told: [] }, // the host has shown a message of its own
  { answer: fail('The disk is full.'), told: ["Couldn't create the duplicate: The disk is full."] },
])('a copy that fails with "$answer.error" is told once', async ({ answer, told }) => {
  const notices: string[] = [];
  onTestFinished(onNotice(({ kind, text }) => void (kind === 'error' && notices.push(text))));
  hostAnswers({ projectSaveFile: async (_data, filePath) => ({ success: true, filePath }), duplicateProjectForSize: async () => answer });
  const store = openBook([]);
  const session = createProjectSession({ store, filePath: '/a.ks', onSavedAs: () => undefined, onLeave: () => undefined, onOpenProject: () => undefined });
  await convertProjectForSize({ store, session }, store.project.bookSize, 'Copy');
  expect(notices).toEqual(told);
});
