import { expect, test } from 'vitest';
import { asked, openBook, press, spread } from '../../../test/book';
import { hostAnswers } from '../../../test/hostAnswers';
import type { CustomPageTemplate, CustomTemplate } from '../../types/templates';
import { onNotice } from '../../window/notify';
import type { ProjectStore } from '../projectStore';
import { saveAsTemplate } from './saveAsTemplate';

/** Keeps what is saved, as the host does; mirrored page layouts can be refused. */
function keepTemplates(refusedSide?: string) {
  const file = { templates: [] as CustomTemplate[], pageTemplates: [] as CustomPageTemplate[] };
  hostAnswers({
    loadCustomTemplates: async () => structuredClone(file),
    saveCustomTemplate: async template => {
      file.templates.push(template);
      return { success: true, template };
    },
    saveCustomPageTemplate: async template => {
      if (template.pageSide === refusedSide) return { success: false, error: 'The disk is full.' };
      file.pageTemplates.push(template);
      return { success: true, template };
    },
  });
  return file;
}

/** The right page's slot comes first, and the left page's lower one before its upper one. */
const layout = [
  { id: 'r', x: 0.6, y: 0.1, width: 0.3, height: 0.7 },
  { id: 'low', x: 0.05, y: 0.55, width: 0.4, height: 0.4 },
  { id: 'high', x: 0.1, y: 0.05, width: 0.25, height: 0.35 },
];

function openLayout(): ProjectStore {
  const images = layout.map(({ id }) => ({ placeholderId: id, imageId: `photo-${id}`, transform: { scale: 1, focalX: 0.5, focalY: 0.5 } }));
  return openBook([{ ...spread('one', '__blank__'), layout, images }]);
}

async function save(store: ProjectStore, part: 'spread' | 'left'): Promise<string> {
  let notice = '';
  const stop = onNotice(({ text }) => (notice = text));
  const saving = saveAsTemplate(store, part);
  await press(store, 'Save Template');
  await saving;
  stop();
  return notice;
}

test('a spread is saved under the next free name, its frames in reading order, and its photos stay in them', async () => {
  const file = keepTemplates();
  const store = openLayout();
  expect(await save(store, 'spread')).toBe('Custom template saved');
  await save(store, 'spread');
  expect(file.templates.map(({ name }) => name)).toEqual(['Custom 3-up', 'Custom 3-up (2)']);
  expect(file.templates[0]).toMatchObject({
    classification: 'HORIZONTAL',
    authoredRatio: 3,
    layout: [
      { id: 'img1', y: 0.05 },
      { id: 'img2', y: 0.55 },
      { id: 'img3', x: 0.6 },
    ],
  });
  const [saved] = store.project.spreads;
  const placeOf = (photoId: string) => saved!.layout!.find(({ id }) => id === saved!.images.find(({ imageId }) => imageId === photoId)!.placeholderId)!;
  expect([placeOf('photo-r').x, placeOf('photo-low').y, placeOf('photo-high').y]).toEqual([0.6, 0.55, 0.05]);
  expect(store.isUnsaved).toBe(false);
});

test("a page's layout is saved for the other page too, mirrored; what fails is said", async () => {
  const file = keepTemplates();
  expect(await save(openLayout(), 'left')).toBe('Custom page template saved (available on both pages)');
  expect(file.pageTemplates.map(({ name, pageSide, layout: [first] }) => [name, pageSide, first!.x, first!.width])).toEqual([
    ['Custom 2-up (left)', 'left', 0.2, 0.5],
    ['Custom 2-up (right)', 'right', expect.closeTo(0.3), 0.5],
  ]);
  keepTemplates('right');
  expect(await save(openLayout(), 'left')).toBe('Saved left page template, but mirror copy failed: The disk is full.');
});

test.each([
  { name: 'an untouched template', layout: undefined, title: 'Save to Template Library' },
  { name: 'overlaps', layout: [layout[0]!, { ...layout[0]!, id: 'over', y: 0.2 }], title: 'Cannot Continue with Overlapping Placeholders' },
])('$name can not be saved', async ({ layout: own, title }) => {
  const file = keepTemplates();
  const store = openBook([{ ...spread('one', '3-0'), ...(own && { layout: own }) }]);
  const saving = saveAsTemplate(store, 'spread');
  expect(asked(store)).toBe(title);
  await press(store, own ? 'Fix Layout' : 'OK');
  expect([await saving, file.templates]).toEqual([false, []]);
});
