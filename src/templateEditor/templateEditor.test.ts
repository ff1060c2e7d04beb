import { afterEach, beforeEach, expect, test } from 'vitest';
import { hostAnswers } from '../../test/hostAnswers';
import { allSpreadTemplates } from '../lib/templates/catalogue';
import type { PageTemplateInfo, PlaceholderRect } from '../types/templates';
import { onNotice } from '../window/notify';
import type { TemplateEditor } from './editorState';
import { type ShownSpread, startEditing } from './startEditing';
import { describeTemplate } from './templateInfo';
import { browse, searchTemplateById, stepTemplate } from './templateList';
import { applyJsonChanges, applyOriginId, discardEdits, exportMirror, incrementTemplateId } from './textCommands';
import { overwriteTemplateOnDisk } from './writeTemplate';

const slots: readonly PlaceholderRect[] = [
  { id: 'left', x: 0, y: 0, width: 0.4, height: 1 },
  { id: 'img7', x: 0.5, y: 0.1, width: 0.3, height: 0.3 },
  { id: 'img2', x: 0.5, y: 0.5, width: 0.3, height: 0.2 },
];
const spread = (templateId: string, placeholders = slots): ShownSpread => ({ dimension: 'square', templateId, imageCountFilter: '2', placeholders });
const page: PageTemplateInfo = {
  id: '1-71-left',
  name: '1-71 (Left)',
  imageCount: 1,
  images: [{ id: 'img1', x: 0, y: 0, width: 1, height: 1 }],
  classification: ['VERTICAL', 'SQUARE'],
  sourceSpreadId: '1-71',
  pageSide: 'left',
};

let notices: string[] = [];
let written: { path: string; id: string; record: { id: string; images: PlaceholderRect[]; classification: string[] } }[] = [];
let mayReplaceOther = false;
let stop: () => void;

beforeEach(() => {
  [notices, written] = [[], []];
  stop = onNotice(({ text }) => notices.push(text));
  mayReplaceOther = false;
  hostAnswers({
    confirmDialog: async () => (mayReplaceOther ? 1 : 0),
    updateTemplateInFile: async (path, id, record) => {
      written.push({ path, id, record: JSON.parse(record) as (typeof written)[number]['record'] });
      return { success: true, path };
    },
  });
});
afterEach(() => {
  stop();
});

const info = ({ state }: TemplateEditor) => describeTemplate(state.getState());
const typed = ({ state }: TemplateEditor) => JSON.parse(state.getState().templateJsonText) as { id: string; images: PlaceholderRect[] };

test('the layout of a spread is written over the template that it comes from, which keeps its name and its books', async () => {
  const editor = startEditing(spread('3-0'), null);
  expect(info(editor)).toMatchObject({ id: '3-0', status: 'From Spread' });
  expect(allSpreadTemplates.map(({ id }) => id)).not.toContain(typed(editor).id);
  editor.edit(editor.displayedPlaceholders().map(slot => ({ ...slot, height: 0.25 })));
  await overwriteTemplateOnDisk(editor);
  expect(written).toMatchObject([
    { path: 'src/lib/templates/layouts/3-image.ts', id: '3-0', record: { id: '3-0', classification: ['HORIZONTAL', 'VERTICAL', 'SQUARE'] } },
  ]);
  expect(written[0]!.record.images).toEqual(slots.map((slot, index) => ({ ...slot, id: `img${index + 1}`, height: 0.25 })));
  applyOriginId(editor);
  expect(typed(editor).id).toBe('3-0');
});

test.each([
  ['of no built-in template', 'combined-17', slots],
  ['with another number of photos than its template', '3-0', slots.slice(1)],
])('a layout %s replaces none', async (_, templateId, placeholders) => {
  const editor = startEditing(spread(templateId, placeholders), null);
  await overwriteTemplateOnDisk(editor);
  expect(written).toEqual([]);
  expect(notices).toEqual([expect.stringContaining('comes from a spread')]);
  const layout = typed(editor);
  discardEdits(editor);
  await overwriteTemplateOnDisk(editor);
  expect(written.map(({ id }) => id)).toEqual([editor.state.getState().templates[0]!.id]); // as it stands in the catalogue
  editor.undo();
  expect(typed(editor)).toEqual(layout);
});

test('a spread has its photos in an order of its own; its template keeps the numbers that it had', async () => {
  const template = allSpreadTemplates.find(({ id }) => id === '3-0H')!;
  const [first, second, third] = template.images as [PlaceholderRect, PlaceholderRect, PlaceholderRect];
  const editor = startEditing(
    spread('3-0H', [
      { ...third, id: 'img1' },
      { ...first, id: 'img2' },
      { ...second, id: 'img3' },
    ]),
    null,
  );
  expect(typed(editor).images).toEqual(template.images);
  const moved = startEditing(spread('3-0H', [third, { ...first, height: 0.5 }, second]), null);
  expect(typed(moved).images).toEqual([{ ...first, height: 0.5 }, second, third]);
});

test.each([
  ['off the sheet', [{ ...slots[0]!, x: 0.7 }, slots[1]!, slots[2]!]],
  ['without width', [{ ...slots[0]!, width: 0 }, slots[1]!, slots[2]!]],
  ['too thin to be seen', [{ ...slots[0]!, width: 0.004 }, slots[1]!, slots[2]!]],
  ['missing', []],
])('a layout with frames %s is not written', async (_, images) => {
  const editor = startEditing(spread('3-0'), null);
  editor.edit(images);
  await overwriteTemplateOnDisk(editor);
  expect([written, notices.length]).toEqual([[], 1]);
});

test('what is written goes by the id in the text: a mirror image over the mirror, if that is meant, and a new id nowhere', async () => {
  const editor = startEditing(spread('', []), null);
  browse(editor, { searchText: '3-36', templateIndex: 0 });
  expect(info(editor)?.id).toBe('3-36');
  exportMirror(editor, 'horizontally');
  await overwriteTemplateOnDisk(editor);
  expect(written).toEqual([]);
  mayReplaceOther = true;
  await overwriteTemplateOnDisk(editor);
  const mirror = allSpreadTemplates.find(({ id }) => id === '3-36-r')!;
  expect(written).toMatchObject([{ id: '3-36-r', record: { images: mirror.images } }]);
  exportMirror(editor, 'horizontally');
  await overwriteTemplateOnDisk(editor);
  expect(notices.at(-1)).toContain("3-36-r-r isn't in the catalogue yet");
  editor.state.setState({ templateJsonText: '{"id":"4-99-r","images":[]}' });
  incrementTemplateId(editor);
  expect(typed(editor).id).toBe('4-100-r');
  expect(written).toHaveLength(1);
});

test('two presses keep their order, and whoever comes back to a written template finds it as it was written', async () => {
  const [editor, pageEditor] = [startEditing(undefined, null), startEditing(undefined, page)];
  browse(editor, { searchText: '3-37' });
  const [first, ...others] = editor.displayedPlaceholders();
  for (const height of [0.3, 0.4]) {
    editor.edit([{ ...first!, height }, ...others]);
    void overwriteTemplateOnDisk(editor);
  }
  pageEditor.edit([{ ...page.images[0]!, height: 0.5 }]);
  await overwriteTemplateOnDisk(pageEditor);
  expect(written.map(({ path, record }) => [path, record.images[0]!.height])).toEqual([
    ['src/lib/templates/layouts/3-image.ts', 0.3],
    ['src/lib/templates/layouts/3-image.ts', 0.4],
    ['src/lib/templates/pages/vertical/1-left.ts', 0.5],
  ]);
  browse(editor, { searchText: '' });
  browse(editor, { searchText: '3-37' });
  discardEdits(pageEditor);
  expect([editor, pageEditor].map(each => each.displayedPlaceholders()[0]!.height)).toEqual([0.4, 0.5]);
});

test('edits go with the template that they were made on', () => {
  const editor = startEditing(undefined, null);
  expect(info(editor)).toMatchObject({ id: '__blank__', count: 0 });
  stepTemplate(editor, -1);
  expect([notices, info(editor)?.id]).toEqual([['Reached beginning of templates, wrapping to end'], allSpreadTemplates.at(-1)!.id]);

  browse(editor, { imageCountFilter: '3' });
  editor.saveState();
  editor.edit(slots);
  expect(typed(editor).images).toEqual(slots);
  browse(editor, { classificationFilter: 'HORIZONTAL' }); // another first template
  expect(editor.state.getState()).toMatchObject({ modifiedPlaceholders: null, undoSteps: [] });
  expect(typed(editor).id).toBe(info(editor)?.id);
});

test('a search leads to the template of that id, else to all whose names hold the text', () => {
  const editor = startEditing(undefined, null);
  for (const searchText of ['3-0h', '-41-H', 'none']) {
    browse(editor, { searchText });
    searchTemplateById(editor);
  }
  expect(notices).toEqual(['Found: 3-0H', 'Showing matches for "-41-H"', 'No template found matching "none"']);
  browse(editor, { searchText: '3-0' });
  searchTemplateById(editor);
  expect(info(editor)?.id).toBe('3-0');
});

test.each([
  ['{', 'Invalid JSON format'],
  ['{"id":"a"}', 'Invalid template format: Must have an "images" array'],
  ['{"images":[{"id":"img1","x":0,"y":0,"width":"1","height":1}]}', 'Invalid template format: All images must have id, x, y, width, and height properties'],
  ['{"images":[{"id":"img1","x":0,"y":0,"width":0,"height":1}]}', 'Invalid template format: All images must have id, x, y, width, and height properties'],
])('the text %s is not applied', (templateJsonText, complaint) => {
  const editor = startEditing(undefined, page);
  editor.state.setState({ templateJsonText });
  applyJsonChanges(editor);
  expect(notices).toEqual([complaint]);
  expect(editor.displayedPlaceholders()).toEqual(page.images);
});
