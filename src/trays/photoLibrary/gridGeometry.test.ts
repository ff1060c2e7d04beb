import { expect, test } from 'vitest';
import { columnCount, gridGeometry, type LibraryPlace, photosWithin } from './gridGeometry';

test.each<[LibraryPlace, number, number, number]>([
  ['left', 2.25, 190, 2],
  ['left', 2.25, 480, 2],
  ['left', 0.5, 256, 5],
  ['bottom', 1.7, 900, 6],
  ['bottom', 4, 200, 1],
  ['fullscreen', 0.5, 1000, 11],
  ['fullscreen', 0.5, 3000, 20],
  ['fullscreen', 4, 1000, 3],
  ['fullscreen', 2.25, 200, 3],
])('%s, size %d: a grid of %i pixels has %i columns', (place, thumbnailSize, widthPx, columns) => {
  expect(columnCount({ place, thumbnailSize, widthPx, scrollbarPx: 0 })).toBe(columns);
});

/** Seven photos in three columns of 100 pixels, with names below them. */
const grid = gridGeometry({ place: 'bottom', thumbnailSize: 1.25, widthPx: 310, heightPx: 250, scrollbarPx: 0, showNames: true, showFolders: false });

test.each([
  { name: 'one picture', area: { left: 20, right: 30, top: 20, bottom: 30 }, photos: [0] },
  { name: 'the gap between two rows, names included', area: { left: 0, right: 99, top: 83, bottom: 103 }, photos: [] },
  { name: 'across a corner', area: { left: 90, right: 110, top: 80, bottom: 106 }, photos: [0, 1, 3, 4] },
  { name: 'the whole library and more', area: { left: -50, right: 900, top: -50, bottom: 900 }, photos: [0, 1, 2, 3, 4, 5, 6] },
])('an area over $name touches $photos', ({ area, photos }) => {
  expect(photosWithin(area, grid, 7)).toEqual(photos);
});
