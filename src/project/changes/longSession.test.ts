import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openBook, spread } from '../../../test/book';
import { allSpreadTemplates } from '../../lib/templates/catalogue';
import { findOverlappingPlaceholders } from '../../lib/templates/overlaps';
import { getPageTemplatesByCount } from '../../lib/templates/pageTemplates';
import { coversRotatedFrame, largestZoom, turnedCrop } from '../../lib/turnedPhoto';
import type { Placement, Spread } from '../../types/spreads';
import { photoOf, placedOn } from '../derived';
import { updatePhotoRecords } from '../photoFiles/movedFiles';
import type { ProjectStore } from '../projectStore';
import { framePlaces, slotsOf } from '../spreadLayouts';
import { addPhotosToSpread, movePhotosHere, placePhotosOnPage } from './addPhotos';
import { applyTemplate } from './applyTemplate';
import { toggleGutterGap } from './gutterGap';
import { changeImageGap, refitLayouts } from './imageGap';
import { choosePage, cyclePageTemplate } from './pageTemplates';
import { movePhoto, swapPhotos, withCrop } from './placements';
import { type RemoveMode, removePhotos } from './removePhotos';
import { justifiedTemplates } from './suggestLayouts';

let seed: number;
const random = (): number => (seed = (seed * 48271) % 2147483647) / 2147483647;
const pick = <Item>(list: readonly Item[]): Item => list[Math.floor(random() * list.length)]!;

beforeEach(() => void vi.spyOn(Math, 'random').mockImplementation(random));
afterEach(() => void vi.restoreAllMocks());

const library = Array.from({ length: 60 }, (_, i) => (i % 3 ? 'l' : 'p') + i);

/** What goes on after some changes. */
let rest: Promise<void> | undefined;

/** Each session has habits of its own, for some faults need the same few changes again and again. */
let habits: { changes: readonly boolean[]; removing: RemoveMode | undefined };

const placedIn = ({ project }: ProjectStore): string[] => project.spreads.flatMap(one => placedOn(project, one).map(({ imageId }) => imageId!));

/** Answers the photos that left the book though nothing was to leave it. */
function changeSomething(store: ProjectStore): string[] {
  const one = pick(store.project.spreads);
  const { id, images } = one;
  const photos = images.filter(({ imageId }) => imageId);
  const [first, second] = [pick(photos), pick(photos)];
  const frames = { spreadId: id, placeholderIds: first ? [first.placeholderId] : [] };
  const side = pick(['left', 'right'] as const);
  const roomy = allSpreadTemplates.filter(template => template.images.length >= photos.length && template.images.length < photos.length + 3);
  const keepAll = [
    () => addPhotosToSpread(store, id, { photoIds: [pick(library), pick(library), pick(library)].slice(pick([0, 2])) }),
    () => placePhotosOnPage(store, id, side, { photoIds: [pick(library), pick(library)] }),
    () => movePhotosHere(store, id, { photoIds: [...new Set([pick(library), pick(library), pick(library)])] }),
    () => cyclePageTemplate(store, side, pick(['next', 'previous'] as const), id),
    () => first && placePhotosOnPage(store, id, side, { photoIds: [first.imageId!], from: [frames] }),
    () => first && second && swapPhotos(store, id, first.placeholderId, second.placeholderId),
    () => turnAll(store, one),
    () => toggleGutterGap(store, id),
    () => {
      store.showSpread(id);
      for (const gap of [3, 17, 40]) changeImageGap(store, gap + Math.floor(10 * random()));
      rest = refitLayouts(store);
    },
    () => {
      const changed = new Set(photos.map(({ imageId }) => imageId));
      const naturalWidth = pick([3000, 5000, 9000]);
      updatePhotoRecords(store, photo => (changed.has(photo.id) ? { ...photo, naturalWidth } : photo));
    },
  ];
  const changes = [
    () => applyTemplate(store, pick(roomy) ?? allSpreadTemplates[0]!, id),
    () => first && removePhotos(store, frames, habits.removing),
    ...keepAll,
    () => choosePage(store, pick(getPageTemplatesByCount('horizontal', side, pick([1, 2, 3, 4]))), side, id),
    () => first && movePhoto(store, id, first.placeholderId, pick(images).placeholderId),
    () => applyTemplate(store, pick(justifiedTemplates(store, one)) ?? allSpreadTemplates[0]!, id),
    () => store.undo(),
  ];
  const before = placedIn(store);
  const change = pick(changes.filter((_, index) => habits.changes[index]));
  change();
  const after = new Set(placedIn(store));
  return keepAll.includes(change) ? before.filter(photoId => !after.has(photoId)) : [];
}

/** The photo as it lies in its frame. */
function inFrame({ project }: ProjectStore, one: Spread, placement: Placement) {
  const { widthPt, heightPt } = framePlaces(project, one).find(({ id }) => id === placement.placeholderId)!;
  const { naturalWidth, naturalHeight } = photoOf(project, placement)!;
  return { frame: { width: widthPt, height: heightPt }, photo: { width: naturalWidth!, height: naturalHeight! }, crop: placement.transform! };
}

function turnAll(store: ProjectStore, one: Spread): void {
  const crops = placedOn(store.project, one).map(placement => ({
    at: { spreadId: one.id, placeholderId: placement.placeholderId },
    crop: turnedCrop(inFrame(store, one, placement), pick([-4, 3, 11])),
  }));
  store.change('Turn', project => crops.reduce((turned, { at, crop }) => withCrop(turned, at, crop), project));
}

function isBare(store: ProjectStore, one: Spread, placement: Placement): boolean {
  const { crop, ...sizes } = inFrame(store, one, placement);
  const { scale, focalX, focalY, rotation = 0 } = crop;
  return scale < largestZoom - 1e-6 && !coversRotatedFrame({ ...sizes, fit: 'cover', focalX, focalY }, scale, rotation);
}

function faultsOf(store: ProjectStore, one: Spread): string[] {
  const { project } = store;
  const slots = slotsOf(one);
  const slotIds = slots.map(({ id }) => id);
  const frames = one.images.map(({ placeholderId }) => placeholderId);
  const [placed, lost] = [true, false].map(has => placedOn(project, one).filter(({ placeholderId }) => slotIds.includes(placeholderId) === has));
  return [
    ...(new Set(slotIds).size < slots.length || new Set(frames).size < frames.length ? ['an id used twice'] : []),
    ...lost!.map(({ imageId }) => `${imageId} without a frame`),
    ...placed!.filter(placement => isBare(store, one, placement)).map(({ imageId }) => `paper beside ${imageId}`),
    ...findOverlappingPlaceholders(slots).map(pair => `${pair.join(' over ')}`),
  ];
}

// 427 has found frames that shared an id, 411 and 426 photos that left their spread with others
test.each(Array.from({ length: 30 }, (_, index) => index + 400))(
  'in session %i every photo keeps a frame of its own and covers it, and undo leads all the way back',
  async session => {
    seed = session;
    const share = pick([0.2, 0.4, 1]);
    habits = {
      changes: Array.from({ length: 20 }, (_, index) => index < 3 || random() < share),
      removing: pick([undefined, 'page-only', 'spread', 'keep-placeholder']),
    };
    const spreads = [spread('one', '4-4', library.slice(0, 4)), spread('two', '2-0', library.slice(4, 6)), spread('three', '__blank__')];
    const settings = {
      layoutFitPolicy: pick(['best', 'off'] as const),
      pageRemovalBehavior: pick(['replace-spread', 'preserve-opposite'] as const),
      autoSwitchTemplateOnRemove: pick([true, false]),
      resetImageTransformsOnTemplateSwitch: pick([true, false]),
      resetTransformsOnImageSwap: pick([true, false]),
    };
    const store = openBook(spreads, { library: library.join(' '), settings });
    for (let step = 0; step < 60; step++) {
      expect(changeSomething(store), 'photos that left the book').toEqual([]);
      await rest;
      expect(store.project.spreads.flatMap(one => faultsOf(store, one))).toEqual([]);
    }
    while (store.undo());
    expect(store.project.spreads).toEqual(spreads);
  },
);
