import { expect, test, vi } from 'vitest';
import { openBook, spread } from '../../test/book';
import { defaultCoverSpread } from '../lib/cover/coverGeometry';
import { updateImageTransform } from './changes/placements';
import { deleteSpreads, navigateSpread } from './changes/spreadList';
import { currentSpreadNumber, digitalExportInfo, imageSpreadNumberMap, recommendedInnerBleedTotalIn } from './derived';
import { saveOnSpreadTurn } from './saveOnSpreadTurn';

const at = { spreadId: 'one', placeholderId: 'img1' };
const crop = { scale: 2, focalX: 0.5, focalY: 0.5 };

test('photos know their first spread, and a crop changes nothing about that', () => {
  const cover = { ...defaultCoverSpread(), images: [{ placeholderId: 'img1', imageId: 'c' }] };
  const store = openBook([cover, spread('one', '2-0', ['a', 'b']), spread('two', '2-0', ['c', 'a'])], { library: 'unused' });
  const numbers = imageSpreadNumberMap(store.project);
  expect([...numbers]).toEqual([
    ['c', 0],
    ['a', 1],
    ['b', 1],
  ]);
  updateImageTransform(store, at, crop);
  expect(imageSpreadNumberMap(store.project)).toBe(numbers);
  expect(['cover', 'two'].map(currentSpreadId => currentSpreadNumber({ project: store.project, currentSpreadId }))).toEqual([0, 2]);
});

test('turning the page saves what is unsaved, once, if the user wants that', () => {
  const saves = (autosaveOnSpreadTurn: boolean): number => {
    const store = openBook([spread('one', '1-1', ['a']), spread('two', '1-1')], { settings: { autosaveOnSpreadTurn } });
    const save = vi.fn(async () => {
      store.markSaved(store.state.getState().revision);
      return true;
    });
    saveOnSpreadTurn(store, save);
    navigateSpread(store, 'next');
    updateImageTransform(store, at, crop);
    navigateSpread(store, 'prev');
    navigateSpread(store, 'next');
    deleteSpreads(store, ['two']);
    return save.mock.calls.length;
  };
  expect([saves(true), saves(false)]).toEqual([1, 0]);
});

test('a carousel is exported page by page, a printed book has no such advice', () => {
  expect(digitalExportInfo({ id: 'instagram-carousel-4-5' })).toMatchObject({ mode: 'pages', pixelDimensions: expect.stringContaining('1080') });
  expect([digitalExportInfo({ id: 'custom-12x8' }), recommendedInnerBleedTotalIn({ id: 'custom-12x8' })]).toEqual([undefined, 0]);
});
