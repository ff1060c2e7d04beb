import { expect, test } from 'vitest';
import { asked, openBook, photo, photosOn, press, spread } from '../../../test/book';
import { maxTemplateSize } from '../../project/spreadLayouts';
import { movePlacedPhotos, placeDroppedPhotos } from './dropPhotos';

test('a photo that has left its frame during the drag changes nothing', () => {
  const store = openBook([spread('one', '2-0', ['a', 'b'])], { library: 'c' });
  const dragged = { photo: photo('c'), spreadId: 'one', placeholderId: 'img1', page: 'left' as const };
  movePlacedPhotos(store, 'one', [dragged], { type: 'swap', placeholderId: 'img2' });
  expect([photosOn(store, 'one'), store.isUnsaved]).toEqual([['a', 'b'], false]);
});

test('a used photo is placed again only after a yes; a drop that waits for its answer holds up no other', async () => {
  const store = openBook([spread('one', '3-0-v', ['a'])], { library: 'b' });
  const asked = placeDroppedPhotos(store, 'one', [photo('a')], { type: 'spread' });
  await placeDroppedPhotos(store, 'one', [photo('b')], { type: 'fill', placeholderId: 'img2' });
  expect(photosOn(store, 'one')).toEqual(['a', 'b']);
  await press(store, 'Use Again');
  await asked;
  expect(photosOn(store, 'one')).toEqual(['a', 'b', 'a']);
});

test('photos that were imported for a spread come to it, but the user who has turned to another one meanwhile goes on there', async () => {
  const store = openBook([spread('one', '1-0'), spread('two', '1-0')], { library: 'a b', settings: { navigateAfterDrop: true } });
  store.showSpread('two');
  store.view.setState({ selectedPhotoIds: ['b'] });
  await placeDroppedPhotos(store, 'one', [photo('a')], { type: 'spread' }, { areImported: true });
  expect([photosOn(store, 'one'), store.currentSpreadId]).toEqual([['a'], 'two']);
  expect(store.view.getState().selectedPhotoIds).toEqual(['b']);
  store.undo();
  expect([photosOn(store, 'one'), store.currentSpreadId]).toEqual([[], 'one']); // where one sees it
  store.redo();
  expect([photosOn(store, 'one'), store.currentSpreadId]).toEqual([['a'], 'one']);
});

test('too many photos that come in late for another spread are asked about where the user works by now', async () => {
  const names = Array.from({ length: maxTemplateSize + 1 }, (_, index) => `late${index}`);
  const settings = { navigateAfterDrop: true, hasCompletedOnboarding: true };
  const store = openBook([spread('one', '1-0'), spread('two', '1-0')], { library: names.join(' '), settings });
  store.showSpread('two');
  await placeDroppedPhotos(store, 'one', names.map(photo), { type: 'spread' }, { areImported: true });
  await expect.poll(() => asked(store)).toBe('Too Many Images for Current Spread');
  expect(store.currentSpreadId).toBe('two');
});
