import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { createFakeHost, type FakeHost } from '../../test/fakeHost';
import type { CoverPreset } from '../../src/types/cover';
import type { CustomPageTemplate, CustomTemplate } from '../../src/types/templates';
import { registerDesigns } from './designs';

function start(stored?: string): FakeHost & { file: string } {
  const host = createFakeHost();
  const file = join(host.folders.userData, 'custom-templates.json');
  if (stored !== undefined) writeFileSync(file, stored);
  registerDesigns(host);
  return Object.assign(host, { file });
}

const spreadLayout = (id: string, name = id): CustomTemplate => ({ id, name, layout: [], classification: 'SQUARE' });
const pageLayout = (id: string): CustomPageTemplate => ({ ...spreadLayout(id), imageCount: 0, pageSide: 'left' });
const contentOf = (file: string) => JSON.parse(readFileSync(file, 'utf8'));

test('layouts of spreads and pages lie in one file, whose version rises with the first page', async () => {
  const host = start();
  expect(await host.request('templates:loadCustom')).toEqual({ version: 1, templates: [] });
  expect(await host.request('templates:renameCustom', 'a', 'b')).toEqual({ success: false, error: 'No templates file exists' });
  await host.request('templates:saveCustom', spreadLayout('a'));
  await host.request('templates:saveCustom', spreadLayout('b'));
  const { createdAt } = contentOf(host.file).templates[0];
  expect([contentOf(host.file).version, createdAt]).toEqual([1, expect.stringMatching(/^\d{4}-\d\d-\d\dT[\d:.]+Z$/)]);

  await host.request('templates:saveCustomPage', pageLayout('p'));
  const again = await host.request('templates:saveCustom', { ...spreadLayout('a', 'New name'), createdAt: 'now' });
  expect(again).toMatchObject({ success: true, template: { name: 'New name', createdAt } });
  expect(await host.request('templates:renameCustom', 'b', '')).toMatchObject({ success: true, template: { id: 'b', name: '' } });
  expect(await host.request('templates:renameCustomPage', 'b', 'x')).toEqual({ success: false, error: 'Page template not found' });
  expect(await host.request('templates:loadCustom')).toMatchObject({
    version: 2,
    templates: [{ id: 'a' }, { id: 'b', name: '' }],
    pageTemplates: [{ id: 'p' }],
  });

  expect(await host.request('templates:deleteCustomPage', 'p')).toEqual({ success: true });
  expect(await host.request('templates:deleteCustom', 'unknown')).toEqual({ success: true });
  expect(contentOf(host.file)).toMatchObject({ version: 2, templates: [{ id: 'a' }, { id: 'b' }], pageTemplates: [] });
});

test.each(['{ "version": 1, "templates": [{ "id"', '{ "version": 1, "templates": "none" }'])(
  'a damaged file is set aside when something new is saved: %s',
  async stored => {
    const host = start(stored);
    await host.request('templates:loadCustom');
    await host.request('templates:deleteCustom', 'a');
    expect(readFileSync(host.file, 'utf8')).toBe(stored);
    expect(await host.request('templates:saveCustomPage', pageLayout('p'))).toMatchObject({ success: true });
    expect(contentOf(host.file)).toMatchObject({ version: 2, templates: [], pageTemplates: [{ id: 'p' }] });
    const aside = readdirSync(host.folders.userData).find(name => name.startsWith('custom-templates.damaged-'));
    expect(readFileSync(join(host.folders.userData, aside!), 'utf8')).toBe(stored);
  },
);

test('a file of a newer version is shown and left as it is', async () => {
  const stored = JSON.stringify({ version: 3, templates: [spreadLayout('a')] });
  const host = start(stored);
  expect(await host.request('templates:loadCustom')).toMatchObject({ templates: [{ id: 'a' }] });
  const refusal = { success: false, error: expect.stringContaining('newer version') };
  expect(await host.request('templates:saveCustom', spreadLayout('b'))).toEqual(refusal);
  expect(await host.request('templates:deleteCustom', 'a')).toEqual(refusal);
  expect(readFileSync(host.file, 'utf8')).toBe(stored);
});

test('what can not be read is left as it is', async () => {
  const host = start();
  mkdirSync(host.file);
  expect(await host.request('templates:loadCustom')).toEqual({ version: 1, templates: [] });
  const refusal = { success: false, error: "Your saved layouts can't be read. This is a folder, not a file." };
  expect(await host.request('templates:saveCustom', spreadLayout('a'))).toEqual(refusal);
});

test('cover designs saved at once are all there', async () => {
  const host = start();
  const design = (id: string): CoverPreset => ({ id, name: id, coverConfig: {}, layout: [], textOverlays: [] });
  await Promise.all(['a', 'b', 'c'].map(id => host.request('coverPresets:save', design(id))));
  await host.request('coverPresets:delete', 'b');
  expect(await host.request('coverPresets:load')).toMatchObject({ version: 1, presets: [{ id: 'a' }, { id: 'c' }] });
});
