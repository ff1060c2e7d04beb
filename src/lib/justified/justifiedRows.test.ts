import { expect, test } from 'vitest';
import { buildJustifiedRows, type RowOptions } from './justifiedRows';
import { buildSpreadRows } from './spreadRows';

const area = { spreadAspectRatio: 1, gapX: 0.01, gapY: 0.02 };

function rowSizes(aspects: number[], options: RowOptions): number[] {
  const tops = buildJustifiedRows(aspects, { ...area, ...options }).map(({ y }) => y.toFixed(4));
  return [...new Set(tops)].map(top => tops.filter(other => other === top).length);
}

test.each<{ name: string; options: RowOptions; sizes: number[] }>([
  { name: 'even rows', options: { forceRows: 3 }, sizes: [3, 4, 3] },
  { name: 'rows with a smaller first one', options: { forceRows: 3, breakShift: -1 }, sizes: [2, 5, 3] },
  { name: 'rows with a smaller last one', options: { forceRows: 3, breakShift: 1 }, sizes: [3, 5, 2] },
  { name: 'rows of which none is empty, however far a break moves', options: { forceRows: 2, breakShift: -20 }, sizes: [1, 9] },
])('ten photos in $name', ({ options, sizes }) => {
  expect(rowSizes(Array<number>(10).fill(1.5), options)).toEqual(sizes);
});

test('rows that would be far too high for the spread become fewer', () => {
  expect(rowSizes([1, 1, 1, 1], { forceRows: 4 }).length).toBeLessThan(4);
});

test('a page of few photos is as wide as the full page beside it', () => {
  const cells = buildSpreadRows([2 / 3, 1.5, 1.5, 1.5], { ...area, perPage: true });
  const widthOf = (onPage: typeof cells): number => Math.max(...onPage.map(({ x, width }) => x + width)) - Math.min(...onPage.map(({ x }) => x));
  const left = cells.filter(({ x }) => x < 0.5);
  const right = cells.filter(({ x }) => x > 0.5);
  expect(widthOf(left)).toBeCloseTo(widthOf(right), 2);
});
