import { expect, test } from 'vitest';
import type { CoverConfig } from '../../types/cover';
import { coverShape, coverTypeForSize, estimateSpineWidth, getSpineWidth, isFullBleedFrontImage } from './coverGeometry';

test.each([
  { pages: 40, coverType: 'hardcover', pageWidthIn: 10, inches: 0.88 },
  { pages: 40, coverType: 'hardcover', pageWidthIn: 8.5, inches: 0.856 },
  { pages: 400, coverType: 'hardcover', pageWidthIn: 10, inches: 3 },
  { pages: 40, coverType: 'softcover', pageWidthIn: 10, inches: 0.296 },
  { pages: 0, coverType: 'softcover', pageWidthIn: 10, inches: 0.04 },
] as const)('a $coverType of $pages pages, $pageWidthIn inches wide, has a spine of $inches inches', ({ pages, coverType, pageWidthIn, inches }) => {
  expect(estimateSpineWidth(pages, coverType, pageWidthIn)).toBe(inches);
});

test('a spine that makes no sense is brought within bounds; without one it follows the pages', () => {
  expect([100, -1, 0, null].map(spineWidthIn => getSpineWidth({ spineWidthIn }, 20))).toEqual([3, 0, 0, 0.88]);
});

test.each([
  { title: '8 × 8 Soft Cover', id: 'a', type: 'softcover' },
  { title: 'Album', id: 'small-paperback', type: 'softcover' },
  { title: 'Hardcover', id: 'b', type: 'hardcover' },
])('"$title" ($id) is a $type', ({ type, ...size }) => expect(coverTypeForSize(size)).toBe(type));

const size = { id: 'a', title: '10 × 8', widthPt: 720 };
const material = (textureId: string): CoverConfig => ({ texture: { kind: 'builtin', textureId, color: '#4a3020' } });

test.each([
  { name: 'leather', config: material('leather-grain'), crease: 'groove' },
  { name: 'cloth', config: material('bookcloth'), crease: 'double' },
  { name: 'smooth paper', config: material('silk'), crease: 'flush' },
  { name: 'a plain colour', config: { texture: { kind: 'color', color: '#ffffff' } } as CoverConfig, crease: 'groove' },
  { name: 'leather with a scored spine', config: { ...material('leather'), spineStyle: 'softcover' } as CoverConfig, crease: 'scored' },
  { name: 'leather with a crease of its own', config: { ...material('leather'), creaseStyle: 'flush' } as CoverConfig, crease: 'flush' },
])('the crease of $name is $crease', ({ config, crease }) => expect(coverShape(size, config, 20).creaseStyle).toBe(crease));

test('the front board begins beside the spine, and photos keep clear of the crease', () => {
  const shape = coverShape(size, { spineWidthIn: 1, creaseStyle: 'groove' }, 20);
  expect(shape).toMatchObject({ spineFraction: 0.05, frontEdge: 0.525 });
  expect(shape.frontHinge).toBeCloseTo(0.54); // 0.02 + 0.28 inches of 20
  expect(coverShape({ ...size, widthPt: 72 }, { spineWidthIn: 3 }, 20)).toMatchObject({ spineFraction: 0.9, frontHinge: 0.99 }); // pages of one inch
  expect([0.52, 0.53].map(x => isFullBleedFrontImage({ x, y: 0, width: 1 - x, height: 1 }, 0.51))).toEqual([true, false]);
});
