import { expect, test } from 'vitest';
import type { BookSize } from '../../types/book';
import { customSizeLabel, sizeFamily, withPageSizePt } from './bookSize';
import { findPreset, presetToBookSize, resolveProjectDpi, shapeOfPreset, vendorCatalog } from './vendorCatalog';

test.each<[string, Partial<BookSize>, string]>([
  ['the category of the vendor, whatever the shape', { category: 'horizontal', ratio: '5:4' }, 'horizontal'],
  ['the ratio of a custom size', { ratio: '17:22', widthPt: 900, heightPt: 100 }, 'vertical'],
  ['the points', { ratio: '', widthPt: 720, heightPt: 576 }, 'square'],
  ['the points of 30 × 24 cm, with their rounding', { widthPt: (72 * 30) / 2.54, heightPt: (72 * 24) / 2.54 }, 'square'],
  ['the ratio of 37.5 × 30 cm in inches, rounded too', { ratio: '1476.38:1181.10' }, 'square'],
  ['the text', { dimensions: '12" × 8"' }, 'horizontal'],
  ['nothing', {}, 'square'],
])('the shape comes from %s', (_name, size, family) => expect(sizeFamily(size)).toBe(family));

test('a custom size is named as it was typed, and converted for another unit', () => {
  const size = { sizeEntry: { units: 'cm', width: 30, height: 20 }, widthPt: 850.4, heightPt: 566.9 } as const;
  expect(customSizeLabel(size, 'cm')).toBe('Custom 30 × 20 cm');
  expect(customSizeLabel(size, 'in')).toBe('Custom 11.811″ × 7.874″');
  expect(customSizeLabel({ dimensions: 'A4' }, 'in')).toBe('Custom size');
});

test.each([
  ['8 × 8', 576],
  ['8 by 8', 0],
])('a stored size of "%s" gets a width of %d points', (dimensions, widthPt) => {
  expect(withPageSizePt({ dimensions, widthPt: 0, heightPt: 0 } as BookSize).widthPt).toBe(widthPt);
});

test.each([
  [{ id: 'koy-album-15x15', vendor: 'Koy Lab', dpi: 300 }, 200],
  [{ id: 'koy-album-15x15', vendor: 'A lab that closed', dpi: 240 }, 300],
  [{ id: 'custom-12x8b0s0d250', vendor: '', dpi: 300 }, 250],
  [{ id: 'custom-12x8b0s0d0', vendor: '', dpi: 240 }, 240],
  [{ id: 'custom-12x8', vendor: '', dpi: 0 }, 300],
])('%o prints at %d dpi', (size, dpi) => expect(resolveProjectDpi(size)).toBe(dpi));

test('every size of the catalogue has an id of its own and a page that can be made', () => {
  const presets = [...vendorCatalog.values()].flatMap(vendor => vendor.sizes.map(preset => ({ preset, vendor })));
  expect(new Set(presets.map(({ preset }) => preset.id)).size).toBe(presets.length);
  for (const { preset, vendor } of presets) {
    const { widthPt, heightPt } = presetToBookSize(preset, vendor.name);
    expect(Math.min(widthPt, heightPt), preset.id).toBeGreaterThan(200);
  }
});

test('a size keeps a bleed of 0, and takes the usual values where the vendor states none', () => {
  const sizeOf = (id: string) => {
    const { preset, vendor } = findPreset(id)!;
    return presetToBookSize(preset, vendor.name);
  };
  expect(sizeOf('bay-pacific-8x8')).toMatchObject({ bleed: '0', safetyMargin: '0.17', dpi: 300, vendor: 'Bay Photo', category: 'square' });
  expect(sizeOf('zno-layflat-6x6')).toMatchObject({ bleed: '0.125', safetyMargin: '0.6' });
  expect(sizeOf('instagram-carousel-4-5')).toMatchObject({ isSocialCarousel: true });
});

test('a post is offered under its own shape, not under that of the two pages it is made of', () => {
  const shapes = vendorCatalog.get('Instagram')!.sizes.map(preset => `${preset.title} ${shapeOfPreset(preset)}`);
  expect(shapes.slice(-3)).toEqual(['Single Post 1.91:1 horizontal', 'Single Post 1:1 square', 'Single Post 4:5 vertical']);
});
