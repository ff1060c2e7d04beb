import { expect, test } from 'vitest';
import type { ImageFile } from '../types/photos';
import { folderDisplayName, type LibraryOrder, photoFolderName, sortLibraryImages } from './photoSorting';

const byName: LibraryOrder = { sortBy: 'name', direction: 'asc', groupByFolder: false };

function sorted(photos: readonly Partial<ImageFile>[], order: Partial<LibraryOrder> = {}): string[] {
  const records = photos.map((photo, index) => ({ id: String(index), name: '', originalPath: '', ...photo }));
  return sortLibraryImages(records, { ...byName, ...order }).map(({ id, name }) => name || id);
}

test.each([
  { name: 'by the value of their digits, whatever the case', names: 'IMG_10.jpg img_9.jpg img1 img', expected: 'img img1 img_9.jpg IMG_10.jpg' },
  {
    name: 'also with more digits than a number holds',
    names: '92233720368547758079 92233720368547758078',
    expected: '92233720368547758078 92233720368547758079',
  },
  { name: 'equal ones as they came', names: 'b.jpg Photo.jpg photo.jpg', expected: 'b.jpg Photo.jpg photo.jpg' },
])('names sort $name', ({ names, expected }) => {
  expect(sorted(names.split(' ').map(name => ({ name })))).toEqual(expected.split(' '));
});

test('a photo without its own date sorts by the day it was added, and 0 is a date', () => {
  const photos = [{ dateTaken: 50 }, { dateTaken: null, dateAdded: 40 }, { dateTaken: 0, dateAdded: 90 }, {}];
  expect(sorted(photos, { sortBy: 'timeTaken', direction: 'desc' })).toEqual(['0', '1', '2', '3']);
});

test('grouped photos lie in ascending folders, and in the chosen direction within each', () => {
  const photos = ['/w/Day 10/a', '/w/Day 2/b', '/w/Day 2/c', 'd'].map(path => ({ name: path.at(-1)!, originalPath: path }));
  expect(sorted(photos, { groupByFolder: true, direction: 'desc' })).toEqual(['d', 'c', 'b', 'a']);
});

test.each([
  ['C:\\Trips\\Rome\\a.jpg', 'Rome'],
  ['/Trips//Rome//a.jpg', 'Rome'],
  ['photo.jpg', 'No folder'],
  ['/photo.jpg', 'No folder'],
])('the folder of %s is %s', (originalPath, folder) => {
  expect(folderDisplayName(photoFolderName({ originalPath }))).toBe(folder);
  expect(folderDisplayName(photoFolderName({ originalPath: '/edited/b.jpg', sourcePath: originalPath }))).toBe(folder);
});
