import { describe, expect, test } from 'vitest';
import type { PlaceholderRect } from '../../types/templates';
import { moveSeamToFold } from './foldSeam';
import { convertGapToFractions } from './gapFractions';
import { generateJustifiedLayouts } from './generateLayouts';
import { cropAmount, imageAspect, type PhotoDimensions } from './layoutCandidate';
import { seededRandom } from './treeSearch';

const shapes = [3 / 2, 2 / 3, 3 / 2, 3 / 2, 2 / 3, 1, 2.6, 3 / 4];
const photosOf = (count: number, first = 0): PhotoDimensions[] =>
  Array.from({ length: count }, (_, i) => ({ naturalWidth: 4000 * shapes[(first + i) % shapes.length]!, naturalHeight: 4000 }));
const variantsOf = (photos: PhotoDimensions[]): string[] => generateJustifiedLayouts(photos, 3).map(({ variant }) => variant);

describe.each([
  { book: 'horizontal', pageWidthPt: 864, pageHeightPt: 576 },
  { book: 'square', pageWidthPt: 720, pageHeightPt: 720 },
  { book: 'vertical', pageWidthPt: 576, pageHeightPt: 864 },
])('in a $book book', ({ pageWidthPt, pageHeightPt }) => {
  test.each([0, 8, 20])('photos keep their shapes and a gap of %d points on the spread', gap => {
    const aspect = (2 * pageWidthPt) / pageHeightPt;
    const { gapX, gapY } = convertGapToFractions(gap, pageWidthPt, pageHeightPt);
    for (const count of [1, 2, 3, 4, 5, 6, 7, 9, 12, 17, 26]) {
      const photos = photosOf(count, count);
      const layouts = generateJustifiedLayouts(photos, aspect, gapX, gapY);
      expect(layouts.length, `${count} photos`).toBeGreaterThan(1);
      for (const { variant, cells } of layouts) {
        const what = `${variant} of ${count}`;
        const crops = cells.map((cell, i) => cropAmount(imageAspect(photos[i]!), (cell.width * aspect) / cell.height));
        expect(Math.max(...crops), what).toBeLessThan(0.081);
        expect(Math.min(...cells.flatMap(({ x, y, width, height }) => [x, y, 1 - x - width, 1 - y - height])), what).toBeGreaterThan(-1e-6);
        const distances = neighbourDistances(cells);
        expect(Math.min(1, ...distances.across), what).toBeGreaterThan(gapX - 1e-6);
        expect(Math.min(1, ...distances.down), what).toBeGreaterThan(gapY - 1e-6);
      }
    }
  });
});

/** How far apart cells lie that stand side by side, and one above the other. */
function neighbourDistances(cells: readonly PlaceholderRect[]): { across: number[]; down: number[] } {
  const distances = { across: [] as number[], down: [] as number[] };
  cells.forEach((a, i) =>
    cells.slice(i + 1).forEach(b => {
      const across = Math.max(a.x - b.x - b.width, b.x - a.x - a.width);
      const down = Math.max(a.y - b.y - b.height, b.y - a.y - a.height);
      if (down < -1e-6) distances.across.push(across);
      if (across < -1e-6) distances.down.push(down);
    }),
  );
  return distances;
}

test('few photos give few layouts, too many give none', () => {
  expect(variantsOf(photosOf(1))).toEqual(['standard', 'gallery']);
  expect(variantsOf(photosOf(2))).not.toContain('mosaicA');
  expect(variantsOf(photosOf(26))).not.toHaveLength(0);
  expect(variantsOf(photosOf(27))).toEqual([]);
  expect(variantsOf([])).toEqual([]);
});

test.each([
  { book: 'panoramas among many photos', aspects: [0.7, 0.7, 0.7, 1, 0.7, 6, 1.5, 0.7, 3, 1.5, 1, 1.5], sizePt: [576, 864], gap: 20, isPage: false },
  { book: 'a row narrower than the one above', aspects: [2, 0.1, 0.1], sizePt: [1296, 2592], gap: 20, isPage: true },
  { book: 'rows with wide gaps', aspects: [1.5, 1.5, 1.5, 1.5, 0.7, 0.7, 1.5, 1.5], sizePt: [720, 720], gap: 60, isPage: false },
  { book: 'gaps that leave no room', aspects: [6, 1, 0.7, 0.1, 3, 1, 1, 0.1, 0.1, 3, 6, 6, 0.7, 0.7, 0.1], sizePt: [288, 216], gap: 50, isPage: false },
] as const)('no photo is too thin to be seen or lies off the spread: $book', ({ aspects, sizePt: [widthPt, heightPt], gap, isPage }) => {
  const { gapX, gapY } = convertGapToFractions(gap, widthPt, heightPt);
  const photos = aspects.map(aspect => ({ naturalWidth: 4000 * aspect, naturalHeight: 4000 }));
  const cells = generateJustifiedLayouts(photos, (2 * widthPt) / heightPt, gapX, gapY, undefined, undefined, isPage).flatMap(layout => layout.cells);
  expect(Math.min(1, ...cells.flatMap(({ width, height }) => [(2 * widthPt * width) / heightPt, height]))).toBeGreaterThan(0.019);
  expect(Math.min(0, ...cells.flatMap(({ x, y, width, height }) => [x, y, 1 - x - width, 1 - y - height]))).toBeGreaterThan(-1e-3);
});

test('the last twelve lists are kept', () => {
  const first = generateJustifiedLayouts(photosOf(2), 2.5);
  for (let i = 1; i <= 11; i++) generateJustifiedLayouts(photosOf(2), 2.5 + i / 100);
  expect(generateJustifiedLayouts(photosOf(2), 2.5)).toBe(first);
  generateJustifiedLayouts(photosOf(2), 3.5);
  expect(generateJustifiedLayouts(photosOf(2), 2.5)).not.toBe(first);
});

test('a set of photos draws the same mosaics in every version of the program', () => {
  const random = seededRandom([1.5, 2 / 3, 1]);
  expect([random(), random(), random()]).toEqual([0.7645854174625129, 0.5538221399765462, 0.46074906294234097]);
});

test('photos that meet just beside the fold meet on it, with the same gap', () => {
  const beside = [
    { x: 0, y: 0, width: 0.51, height: 1 },
    { x: 0.52, y: 0, width: 0.48, height: 0.3 },
    { x: 0.52, y: 0.32, width: 0.48, height: 0.68 },
  ];
  const shapes = beside.map(({ width, height }) => width / height);
  const gaps = { gapX: 0.01, gapY: 0.02 };
  const moved = moveSeamToFold(beside, shapes, gaps, 0.08)!.cells;
  expect(moved.map(({ x, width }) => [x, x + width].map(edge => edge.toFixed(4)))).toEqual([
    ['0.0000', '0.4950'],
    ['0.5050', '1.0000'],
    ['0.5050', '1.0000'],
  ]);
  expect(moved[2]!.y - moved[1]!.height).toBeCloseTo(0.02);
  expect(moveSeamToFold(moved, shapes, gaps, 0.08)).toBeNull();
  expect(moveSeamToFold(beside, shapes, gaps, 0.01)).toBeNull();
});
