import { expect, test } from 'vitest';
import { externalEditorName } from './externalEditors';

test.each([
  ['C:\\Programs\\Editor.EXE', 'Editor'],
  ['/Applications/Some Editor.app', 'Some Editor'],
  ['/Applications/Some Editor.app/', 'Some Editor'],
  ['/usr/bin/retouch', 'retouch'],
  ['', 'Photoshop'],
])('%s is called %s', (path, name) => {
  expect(externalEditorName(path)).toBe(name);
});
