import { expect, test } from 'vitest';
import type { PageTemplate } from '../../../types/templates';
import { bookDimensions } from '../extraction/extractPageTemplates';
import { getMaxPageTemplateSize, getPageTemplatesByCount } from '../pageTemplates';
import { allPageTemplates } from './allPageTemplates';

/** Spread templates whose left pages are offered first to horizontal books; projects and habits rely on this order. */
const firstSources = `
  1-1 2-24 2-H10 1-19 2-23 2-14 2-11 13-75 1-40 1-32 1-35 25-235 1-H3 2-17 10-021-h 1-38 1-H6 16-157 2-22 19-177 1-H9 1-H74 1-25 2-21
  2-H4 2-H8 2-34-r 1-27 1-28 1-H10 2-H12 4-21 4-21-bac 21-179 9-89 20-187 4-39 5-18 14-153 18-171 6-01-H-sm-r 21-178 3-02H 7-81 7-82
  13-137 4-21-b 9-88 17-141 5-41-h-sm 9-90 26-259 4-40-r 12-124 3-2H 22-206 3-41B-r 4-0 11-110 3-16-r 4-6 3-1H 3-000-hr 10-21-h-sm
  5-35-h 4-48-r 6-16 6-28 23-208 6-2 6-2-r 6-39-h-r 12-132 20-193 17-144 19-188 6-39-h 11-115 13-140 17-146 21-183 8-97 9-94 19-186
  22-209 25-247 7-87 9-92 14-160 16-166 5-41-h-sm-r 23-205 16-164 8-98 24-222 4-53-r 5-24-h 4-17 4-19 4-00-r 7-86 6-10 4-9
  5-38-h-reversed 5-37-h-reversed 6-11
`;

test('horizontal left pages begin in their known order', () => {
  const expected = firstSources
    .trim()
    .split(/\s+/)
    .map(id => `${id}-left`);
  expect(allPageTemplates.slice(0, expected.length).map(page => page.id)).toEqual(expected);
  expect(allPageTemplates.find(page => page.id === '5-37-h-reversed-left')?.images[0]).toEqual({
    id: 'img1',
    x: 0,
    y: 0.33271,
    width: 0.3325,
    height: 0.33312667,
  });
});

test('a left page takes as many photos as a right one, and every number below that', () => {
  for (const dimension of bookDimensions) {
    const counts = (['left', 'right'] as const).map(side => {
      const most = getMaxPageTemplateSize(dimension, side);
      const missing = Array.from({ length: most }, (_, index) => index + 1).filter(count => getPageTemplatesByCount(dimension, side, count).length === 0);
      return { most, missing };
    });
    expect(counts, dimension).toEqual([{ most: dimension === 'horizontal' ? 24 : 15, missing: [] }, counts[0]]);
  }
});

test.each(bookDimensions)('a single photo may fill a page of a %s book', dimension => {
  const isFull = ({ images: [slot] }: PageTemplate) => slot!.width === 1 && slot!.height === 1;
  expect((['left', 'right'] as const).map(side => getPageTemplatesByCount(dimension, side, 1).filter(isFull).length)).toEqual([1, 1]);
});

test.each(allPageTemplates.map(page => [page.id, page] as const))('%s is sound', (id, { images, imageCount, classification, sourceSpreadId }) => {
  expect([`${sourceSpreadId}-left`, `${sourceSpreadId}-right`]).toContain(id);
  expect(images.map(slot => slot.id)).toEqual(Array.from({ length: imageCount }, (_, index) => `img${index + 1}`));
  expect(classification).toHaveLength(1);
  for (const { x, y, width, height } of images) {
    expect(Math.min(x, y)).toBeGreaterThanOrEqual(0);
    expect(Math.min(width, height)).toBeGreaterThan(0);
    expect(Math.max(x + width, y + height)).toBeLessThanOrEqual(1 + 1e-9);
  }
});
