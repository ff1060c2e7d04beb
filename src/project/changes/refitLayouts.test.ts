import { expect, test } from 'vitest';
import { openBook, spread } from '../../../test/book';
import type { ProjectStore } from '../projectStore';
import { framePlaces } from '../spreadLayouts';
import { applyTemplate } from './applyTemplate';
import { changeBookLook } from './bookLook';
import { refitLayouts } from './refitLayouts';
import { findSpread } from './spreadRecords';
import { justifiedTemplates } from './suggestLayouts';

/** Points between the first two photos, which lie side by side. */
function distance(store: ProjectStore): number {
  const [first, second] = framePlaces(store.project, findSpread(store.project, 'a')!);
  return Math.round(second!.xPt - first!.xPt - first!.widthPt);
}

function openJustified(): ProjectStore {
  const store = openBook([spread('a', '3-0H', ['p1', 'l2', 'l3'])], { imageGap: 8 });
  const byPage = justifiedTemplates(store, store.project.spreads[0]!).find(({ id }) => id === 'fit-generated-pages');
  applyTemplate(store, byPage!, 'a');
  expect(distance(store)).toBe(8);
  return store;
}

test('a justified layout takes a new gap once it is chosen, in the same undo step', async () => {
  const store = openJustified();
  for (const gap of [20, 33]) changeBookLook(store, 'imageGap', gap);
  await refitLayouts(store);
  expect(distance(store)).toBe(33);
  store.undo();
  expect([store.project.imageGap, distance(store)]).toEqual([8, 8]);
  store.redo();
  expect([store.project.imageGap, distance(store)]).toEqual([33, 33]);
});
