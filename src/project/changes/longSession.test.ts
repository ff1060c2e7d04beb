import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openBook, spread } from '../../../test/book';
import { allSpreadTemplates } from '../../lib/templates/catalogue';
import { findOverlappingPlaceholders } from '../../lib/templates/overlaps';
import { getPageTemplatesByCount } from '../../lib/templates/pageTemplates';
import type { Spread } from '../../types/spreads';
import { placedOn } from '../derived';
import type { ProjectStore } from '../projectStore';
import { slotsOf } from '../spreadLayouts';
import { addPhotosToSpread, movePhotosHere, placePhotosOnPage } from './addPhotos';
import { applyTemplate } from './applyTemplate';
import { choosePage, cyclePageTemplate } from './pageTemplates';
import { movePhoto, swapPhotos } from './placements';
import { removePhotos } from './removePhotos';

let seed: number;
const random = (): number => (seed = (seed * 48271) % 2147483647) / 2147483647;
const pick = <Item>(list: readonly Item[]): Item => list[Math.floor(random() * list.length)]!;

beforeEach(() => void vi.spyOn(Math, 'random').mockImplementation(random));
afterEach(() => void vi.restoreAllMocks());

const library = Array.from({ length: 60 }, (_, i) => (i % 3 ? 'l' : 'p') + i);

function changeSomething(store: ProjectStore): void {
  const { id, images } = pick(store.project.spreads);
  const photos = images.filter(({ imageId }) => imageId);
  const [first, second] = photos;
  const frames = { spreadId: id, placeholderIds: first ? [first.placeholderId] : [] };
  const side = pick(['left', 'right'] as const);
  const roomy = allSpreadTemplates.filter(template => template.images.length >= photos.length && template.images.length < photos.length + 3);
  const changes = [
    () => addPhotosToSpread(store, id, { photoIds: [pick(library), pick(library), pick(library)] }),
    () => placePhotosOnPage(store, id, side, { photoIds: [pick(library), pick(library)] }),
    () => movePhotosHere(store, id, { photoIds: [pick(library)] }),
    () => applyTemplate(store, pick(roomy) ?? allSpreadTemplates[0]!, id),
    () => choosePage(store, pick(getPageTemplatesByCount('horizontal', side, pick([1, 2, 3, 4]))), side, id),
    () => cyclePageTemplate(store, side, pick(['next', 'previous'] as const), id),
    () => first && placePhotosOnPage(store, id, side, { photoIds: [first.imageId!], from: [frames] }),
    () => first && movePhoto(store, id, first.placeholderId, pick(images).placeholderId),
    () => first && removePhotos(store, frames, pick([undefined, 'page-only', 'spread', 'keep-placeholder'] as const)),
    () => second && swapPhotos(store, id, first!.placeholderId, second.placeholderId),
  ];
  pick(changes)();
}

function faultsOf({ project }: ProjectStore, one: Spread): string[] {
  const slots = slotsOf(one);
  const slotIds = slots.map(({ id }) => id);
  const frames = one.images.map(({ placeholderId }) => placeholderId);
  return [
    ...(new Set(slotIds).size < slots.length || new Set(frames).size < frames.length ? ['an id used twice'] : []),
    ...placedOn(project, one)
      .filter(({ placeholderId }) => !slotIds.includes(placeholderId))
      .map(({ imageId }) => `${imageId} without a frame`),
    ...findOverlappingPlaceholders(slots).map(pair => `${pair.join(' over ')}`),
  ];
}

test.each([1, 2, 3, 4, 5, 6, 7, 8])('in session %i every photo keeps a frame of its own, and undo leads all the way back', session => {
  seed = session;
  const spreads = [spread('one', '4-4', library.slice(0, 4)), spread('two', '2-0', library.slice(4, 6)), spread('three', '__blank__')];
  const layoutFitPolicy = pick(['best', 'off'] as const);
  const pageRemovalBehavior = pick(['replace-spread', 'preserve-opposite'] as const);
  const store = openBook(spreads, { library: library.join(' '), settings: { layoutFitPolicy, pageRemovalBehavior } });
  for (let step = 0; step < 60; step++) {
    changeSomething(store);
    expect(store.project.spreads.flatMap(one => faultsOf(store, one))).toEqual([]);
  }
  while (store.undo());
  expect(store.project.spreads).toEqual(spreads);
});
