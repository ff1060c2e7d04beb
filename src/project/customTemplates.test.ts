import { expect, test } from 'vitest';
import { openBook, photosOn, spread } from '../../test/book';
import { hostAnswers } from '../../test/hostAnswers';
import type { CustomPageTemplate, CustomTemplate } from '../types/templates';
import { chooseSpreadTemplate, findTemplate } from './changes/applyTemplate';
import { choosePage, findPageTemplate } from './changes/pageTemplates';
import { deleteCustomTemplate, loadCustomTemplates, renameCustomTemplate, saveCustomTemplate } from './customTemplates';
import { slotsOf } from './spreadLayouts';

/** Keeps what pages save, as the host does. */
function keepTemplates() {
  const file: { templates: unknown[]; pageTemplates?: unknown[] } = { templates: [] };
  hostAnswers({
    loadCustomTemplates: async () => structuredClone(file),
    saveCustomTemplate: async template => {
      file.templates = [template];
      return { success: true, template };
    },
    saveCustomPageTemplate: async template => {
      file.pageTemplates = [template];
      return { success: true, template };
    },
    deleteCustomTemplate: async id => {
      file.templates = file.templates.filter(template => (template as CustomTemplate).id !== id);
      return { success: true };
    },
    renameCustomTemplate: async () => ({ success: false, error: 'Template not found' }),
  });
  return file;
}

const slots = [
  { id: 'img1', x: 0.05, y: 0.1, width: 0.3, height: 0.7 },
  { id: 'img2', x: 0.6, y: 0.2, width: 0.35, height: 0.6 },
];

test("a layout of the user's own is saved, found, applied and deleted", async () => {
  const file = keepTemplates();
  await saveCustomTemplate({ name: 'Mine', layout: slots, classification: 'SQUARE', authoredRatio: Number.NaN });
  const [saved] = file.templates as CustomTemplate[];
  expect(saved).toEqual({ id: expect.any(String), name: 'Mine', layout: slots, classification: 'SQUARE' });

  const template = findTemplate(`custom-${saved!.id}`)!;
  const store = openBook([spread('one', '3-0-v', ['a', 'b'])]);
  await chooseSpreadTemplate(store, template);
  const [laidOut] = store.project.spreads;
  expect(
    slotsOf(laidOut!)
      .map(({ x, width }) => ({ x, width }))
      .toSorted((a, b) => a.x - b.x),
  ).toEqual([
    { x: 0.05, width: 0.3 },
    { x: 0.6, width: 0.35 },
  ]);
  expect(photosOn(store, 'one').toSorted()).toEqual(['a', 'b']);

  expect(await renameCustomTemplate(template.id, 'x')).toEqual({ success: false, error: 'Template not found' });
  await deleteCustomTemplate(template.id);
  expect(findTemplate(template.id)).toBeUndefined();
});

test('a page layout counts its own slots and is applied to its page', async () => {
  const file = keepTemplates();
  await saveCustomTemplate({ name: 'Mine', layout: slots.slice(0, 1), classification: 'SQUARE', authoredRatio: 1.25, pageSide: 'right' });
  const [saved] = file.pageTemplates as CustomPageTemplate[];
  expect(saved).toMatchObject({ imageCount: 1, pageSide: 'right', authoredRatio: 1.25 });
  const store = openBook([spread('one', '1-1', ['a', 'b'])]);
  await choosePage(store, findPageTemplate(`custom-page-${saved!.id}`)!, 'right');
  expect(slotsOf(store.project.spreads[0]!).some(({ x, width }) => Math.abs(x - 0.525) < 1e-9 && width === 0.15)).toBe(true);
});

test('layouts that can not be laid out are not offered', async () => {
  const file = keepTemplates();
  const [slot] = slots;
  const layouts = { none: [], far: [{ ...slot, x: 1e9 }], flat: [{ ...slot, height: 0 }], twice: [slot, slot], text: 'x', good: [slot] };
  file.templates = [null, ...Object.entries(layouts).map(([id, layout]) => ({ id, layout }))];
  await loadCustomTemplates();
  expect(Object.keys(layouts).filter(id => findTemplate(`custom-${id}`))).toEqual(['good']);
});
