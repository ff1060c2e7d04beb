import { mkdirSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { expect, test } from 'vitest';
import { buildPageTemplateModuleSource } from '../../src/lib/templates/extraction/pageTemplateSources';
import { allPageTemplates } from '../../src/lib/templates/pages/allPageTemplates';
import { createFakeHost } from '../../test/fakeHost';
import { registerTemplateFiles } from './templateFiles';

const table = 'src/lib/templates/layouts/2-image.ts';
const slots = [
  { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
  { id: 'img2', x: 0.5, y: 1e-7, width: 0.33333, height: 1 },
];
const record = { id: '2-1', name: "Two o'clock", images: slots, classification: ['SQUARE'] };

function start({ isPackaged = false, text = '' } = {}) {
  const host = createFakeHost({ isPackaged });
  const root = join(host.folder, 'sources');
  const pathOf = (path: string) => join(root, path);
  const put = (path: string, content: string) => {
    mkdirSync(dirname(pathOf(path)), { recursive: true });
    writeFileSync(pathOf(path), content);
  };
  put(table, text);
  registerTemplateFiles(host, root);
  const update = (template: object, path = table, id = '2-1') => host.request('file:updateTemplate', path, id, JSON.stringify(template));
  return { host, root, pathOf, put, update, read: (path = table) => readFileSync(pathOf(path), 'utf8') };
}

const block = `{
    id: '2-1',
    name: 'Two o\\'clock',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.5, height: 1 },
      { id: 'img2', x: 0.5, y: 1e-7, width: 0.33333, height: 1 }
    ],
    classification: ['SQUARE']
  }`;

test.each([
  ['braces in texts and comments', "{ name: 'a } b', /* } */ id: '2-1', // {\n images: [{ id: 'img1' }] }"],
  ['double quotes', '{ id: "2-1", images: [] }'],
  ['JSON', '{ "name": "}", "id" : "2-1" }'],
])('replaces one record and no byte beside it: %s', async (_, old) => {
  const before = "\uFEFFimport type { X } from 'x';\n// id: '2-1'\nexport const layouts = [\n  { id: '2-10', name: '2-1' },\n  ";
  const after = ",\n  { id: '2-1-r' }  \n];";
  const { update, read, pathOf } = start({ text: before + old + after });
  expect(await update(record)).toEqual({ success: true, path: pathOf(table) });
  expect(read()).toBe(before + block + after);
});

test('line ends stay those of the file', async () => {
  const { update, read } = start({ text: "[\r\n  {\r\n    id: '2-1'\r\n  }\r\n]\r\n" });
  await update(record);
  expect(read()).toBe(`[\r\n  ${block.replaceAll('\n', '\r\n')}\r\n]\r\n`);
});

test('a text can never become code', async () => {
  const { update, read } = start({ text: "[{ id: '2-1' }]" });
  const name = "a'\n\\', evil: alert(1), \u2028\u0000 // \"${b}`\u{1F600}";
  expect(await update({ ...record, name })).toMatchObject({ success: true });
  expect(read()).not.toContain('\u2028');
  expect(new Function(`return ${read()}`)()).toEqual([{ ...record, name }]);
});

test('templates that the program could not read are refused, and nothing is written', async () => {
  const text = "[{ id: '2-1' }, { id: '2-2'";
  const { update, read, host } = start({ text });
  const wrong = [
    { ...record, images: [{ ...slots[0], x: '0, y: alert(1)' }] },
    { ...record, images: [slots[1], slots[0]] },
    { ...record, images: [] },
    { ...record, images: [slots[0], { ...slots[1], x: 0.7 }] },
    { ...record, images: [{ ...slots[0], width: 0 }, slots[1]] },
    { ...record, classification: ['ROUND'] },
    { ...record, name: ' ' },
    { ...record, imageCount: 3 },
    { ...record, id: '2-2' },
    [],
  ];
  for (const template of wrong) expect(await update(template)).toMatchObject({ success: false });
  expect(await host.request('file:updateTemplate', table, '2-1', '{')).toMatchObject({ success: false, error: expect.stringContaining('JSON') });
  expect(await update({ ...record, id: '9-9' }, table, '9-9')).toEqual({ success: false, error: 'Template with ID "9-9" not found in file' });
  expect(await update({ ...record, id: 'id' }, table, 'id')).toEqual({ success: false, error: 'Could not find template start' });
  expect(await update({ ...record, id: '2-2' }, table, '2-2')).toEqual({ success: false, error: 'Could not find template end' });
  expect(read()).toBe(text);
});

test.skipIf(process.platform === 'win32')('only tables of templates can be written, wherever a path or a link leads', async () => {
  const { host, root, update, put, pathOf } = start();
  put('../sources-2/src/lib/templates/layouts/2-image.ts', "[{ id: '2-1' }]");
  put('src/main.ts', "[{ id: '2-1' }]");
  symlinkSync(pathOf('src/main.ts'), pathOf('src/lib/templates/layouts/3-image.ts'));
  symlinkSync(join(root, '../sources-2/src/lib/templates/layouts'), pathOf('src/lib/templates/pages'));
  const outside = { success: false, error: 'Path traversal attempt detected' };
  expect(await update(record, '../sources-2/src/lib/templates/layouts/2-image.ts')).toEqual(outside);
  expect(await update(record, 'src/lib/templates/pages/2-image.ts')).toEqual(outside);
  expect(await update(record, '.')).toMatchObject({ success: false });
  for (const path of ['src/main.ts', 'src/lib/templates/layouts/3-image.ts']) {
    expect(await update(record, path)).toEqual({ success: false, error: "src/main.ts isn't a table of templates" });
    expect(await host.request('file:write', path, '')).toMatchObject({ success: false });
  }
  expect(await update(record, 'src/lib/templates/layouts/4-image.ts')).toEqual({
    success: false,
    error: `File not found: ${pathOf('src/lib/templates/layouts/4-image.ts')}`,
  });
});

test('records written at the same time all stay', async () => {
  const ids = Array.from({ length: 20 }, (_, index) => `2-${index}`);
  const { update, read } = start({ text: `[\n${ids.map(id => `  { id: '${id}' }`).join(',\n')}\n]` });
  await Promise.all(ids.map(id => update({ ...record, id }, table, id)));
  expect(new Function(`return ${read()}`)()).toEqual(ids.map(id => ({ ...record, id })));
});

test('a table of page templates is written whole, and nothing else as one', async () => {
  const { host, read } = start();
  const path = 'src/lib/templates/pages/horizontal/3-left.ts';
  const pages = allPageTemplates.filter(page => page.id.endsWith('-left') && page.imageCount === 3 && page.classification.includes('HORIZONTAL'));
  const text = buildPageTemplateModuleSource(pages.slice(1), 'horizontal', 'left', 3);
  expect(await host.request('file:write', path, text)).toMatchObject({ success: true });
  expect(read(path)).toBe(text);
  expect(await host.request('file:readPageTemplates', path)).toEqual({ success: true, templates: pages.slice(1) });
  for (const wrong of [`${text}alert(1);\n`, text.replace("id: '", "id: alert(1) + '"), text.replace('Left3', 'Left4'), '']) {
    expect(await host.request('file:write', path, wrong)).toMatchObject({ success: false });
  }
  const empty = buildPageTemplateModuleSource([], 'horizontal', 'left', 3);
  expect(await host.request('file:write', path, empty)).toMatchObject({ success: true });
});

test('a program that users get writes nothing', async () => {
  const { host, update, read } = start({ isPackaged: true, text: "[{ id: '2-1' }]" });
  const refusal = { success: false, error: 'Developer tool not available in production' };
  expect([await update(record), await host.request('file:write', 'src/lib/templates/pages/square/1-left.ts', '')]).toEqual([refusal, refusal]);
  expect(read()).toBe("[{ id: '2-1' }]");
  expect(host.logLines).toContain('[Security] file:write IPC blocked in production build');
});
