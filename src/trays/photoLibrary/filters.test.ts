import { expect, test } from 'vitest';
import type { PhotoFilters } from '../../project/editorView';
import type { ImageFile } from '../../types/photos';
import { filterPhotos, foldersOf, noFilters, noMatchText, offeredFilters } from './filters';

const photos: ImageFile[] = [
  { id: 'kiss', name: 'Kiss_356.jpg', originalPath: '/Ceremony/Kiss_356.jpg', rating: 4, colorLabel: 'Green' },
  { id: 'rings', name: 'rings.jpg', originalPath: '/Ceremony/rings.jpg', colorLabel: 'Blue' },
  { id: 'cake', name: 'cake.jpg', originalPath: '/Party 356/cake.jpg', rating: 2, colorLabel: null },
  { id: 'scan', name: 'scan.jpg', originalPath: 'scan.jpg', rating: 5 },
  { id: 'buffet', name: 'Bu\u0308ffet.jpg', originalPath: 'Bu\u0308ffet.jpg' }, // as macOS stores an "ü"
];

test.each<{ filters: Partial<PhotoFilters>; shown: string }>([
  { filters: {}, shown: 'kiss rings cake scan buffet' },
  { filters: { display: 'used' }, shown: 'kiss cake' },
  { filters: { display: 'unused' }, shown: 'rings scan buffet' },
  { filters: { minRating: 2 }, shown: 'kiss cake scan' },
  { filters: { labels: ['Red', 'Blue'] }, shown: 'rings' },
  { filters: { folders: ['', 'Party 356'] }, shown: 'cake scan buffet' },
  { filters: { search: ' 356 ' }, shown: 'kiss cake' },
  { filters: { search: 'CEREMONY', display: 'unused' }, shown: 'rings' },
  { filters: { search: 'b\u00fcffet' }, shown: 'buffet' },
])('$filters shows "$shown"', ({ filters, shown }) => {
  const visible = filterPhotos(photos, { ...noFilters, ...filters }, new Set(['kiss', 'cake']));
  expect(visible.map(({ id }) => id).join(' ')).toBe(shown);
});

test('folders are listed with their photos, and an empty result names what hides them', () => {
  expect(foldersOf(photos)).toEqual([
    { folder: '', count: 2 },
    { folder: 'Ceremony', count: 2 },
    { folder: 'Party 356', count: 1 },
  ]);
  expect(noMatchText({ ...noFilters, display: 'unused', search: 'Bride', folders: ['Party'] })).toBe(
    'No unused images found matching "Bride" in the selected folders with current filters.',
  );
  expect(noMatchText(noFilters)).toBe('No images found with current filters.');
});

test('a filter ends with its control', () => {
  const filters: PhotoFilters = { ...noFilters, display: 'unused', minRating: 3, labels: ['Red'], folders: ['Ceremony', 'Gone'] };
  const folders = foldersOf(photos);
  expect(offeredFilters(filters, { hasRatings: false, hasLabels: true, folders })).toEqual({ ...filters, minRating: 0, folders: ['Ceremony'] });
  expect(offeredFilters(filters, { hasRatings: true, hasLabels: false, folders: folders.slice(0, 1) })).toEqual({ ...filters, labels: [], folders: [] });
});
