import { mkdirSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { createFakeHost } from '../../test/fakeHost';
import { registerDialogRequests } from './dialogRequests';

test('opens folders, photos, PDFs and projects, and no programs', async () => {
  const host = createFakeHost({ platform: 'darwin' });
  registerDialogRequests(host);
  const inFolder = (name: string): string => join(host.folder, name);
  for (const name of ['Export', 'Other.app']) mkdirSync(inFolder(name));
  symlinkSync(inFolder('Other.app'), inFolder('Harmless'));

  const names = ['Export', 'Book.PDF', 'Smith.ks', 'Other.app', 'Harmless', 'run.sh', 'notes.txt'];
  for (const name of names) await host.request('shell:openPath', inFolder(name));
  expect(host.opened).toEqual(['Export', 'Book.PDF', 'Smith.ks'].map(inFolder));
});

test.each([
  { url: '', error: 'Invalid URL' },
  { url: 'no address', error: 'Invalid URL format' },
  { url: 'file:///etc/passwd', error: 'Only https and http URLs are allowed' },
])('refuses to open "$url"', async ({ url, error }) => {
  const host = createFakeHost();
  registerDialogRequests(host);
  expect(await host.request('shell:openExternal', url)).toEqual({ success: false, error });
  expect(host.opened).toEqual([]);
});

test('a dismissed dialog answers its cancel value', async () => {
  const host = createFakeHost();
  registerDialogRequests(host);
  host.choices = [null, null, null];
  expect(await host.request('dialog:confirm', { buttons: ['Save', "Don't Save", 'Cancel'], defaultId: 0, cancelId: 2 })).toBe(2);
  expect(await host.request('dialog:showSaveDialog', {})).toBeNull();
  expect(await host.request('dialog:showOpenDialog', {})).toEqual({ canceled: true, filePaths: [] });
});
