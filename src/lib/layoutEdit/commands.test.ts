import { expect, test } from 'vitest';
import type { PlaceholderRect } from '../../types/templates';
import { layoutPages } from '../templates/fold';
import { addCopies, addPlaceholder, setPlaceholderAspect } from './addPlaceholders';
import { aspectPresets, nearestAspectLabel } from './aspectPresets';
import { alignPlaceholders, distributePlaceholders, flipLayout, matchPlaceholderSize } from './arrange';
import { gridLines, rulerTicks } from './gridAndRulers';
import { placePhotosInLayout } from './placePhotosInLayout';

const slot = (id: string, x: number, y: number, width: number, height: number): PlaceholderRect => ({ id, x, y, width, height });
const text = (layout: readonly PlaceholderRect[]): string =>
  layout.map(({ id, x, y, width, height }) => [id, ...[x, y, width, height].map(value => Math.round(value * 1e6) / 1e6)].join(' ')).join(', ');

const row = [slot('a', 0.1, 0.1, 0.2, 0.4), slot('b', 0.35, 0.3, 0.1, 0.2), slot('c', 0.7, 0.05, 0.2, 0.1)];

test.each([
  ['left', 'a 0.1 0.1 0.2 0.4, b 0.1 0.3 0.1 0.2'],
  ['right', 'a 0.25 0.1 0.2 0.4, b 0.35 0.3 0.1 0.2'],
  ['center-h', 'a 0.2 0.1 0.2 0.4, b 0.25 0.3 0.1 0.2'],
  ['top', 'a 0.1 0.1 0.2 0.4, b 0.35 0.1 0.1 0.2'],
  ['bottom', 'a 0.1 0.1 0.2 0.4, b 0.35 0.3 0.1 0.2'],
  ['center-v', 'a 0.1 0.15 0.2 0.4, b 0.35 0.25 0.1 0.2'],
] as const)('two placeholders aligned at: %s', (alignment, expected) => {
  expect(text(alignPlaceholders(row, ['a', 'b'], alignment).slice(0, 2))).toBe(expected);
});

test('selections that are too small, or partly gone, change nothing', () => {
  expect(alignPlaceholders(row, ['a', 'gone'], 'right')).toBe(row);
  expect(distributePlaceholders(row, ['a', 'b', 'gone'], 'horizontal')).toBe(row);
  expect(matchPlaceholderSize(row, ['gone', 'a'])).toBe(row);
});

test('distributing moves only what lies between', () => {
  expect(text(distributePlaceholders(row, ['c', 'a', 'b'], 'horizontal'))).toBe('a 0.1 0.1 0.2 0.4, b 0.45 0.3 0.1 0.2, c 0.7 0.05 0.2 0.1');
});

test('the first selected placeholder gives its size, the others keep their centres', () => {
  expect(text(matchPlaceholderSize(row, ['b', 'a', 'c']))).toBe('a 0.15 0.2 0.1 0.2, b 0.35 0.3 0.1 0.2, c 0.75 0 0.1 0.2');
});

test('a page is mirrored without the other', () => {
  expect(text(flipLayout(row, 'left', 'horizontal'))).toBe('a 0.2 0.1 0.2 0.4, b 0.05 0.3 0.1 0.2, c 0.7 0.05 0.2 0.1');
  expect(text(flipLayout(row, 'right', 'horizontal').slice(2))).toBe('c 0.6 0.05 0.2 0.1');
  expect(text(flipLayout(row, 'spread', 'vertical').slice(2))).toBe('c 0.7 0.85 0.2 0.1');
  expect(text(flipLayout([slot('across', 0.3, 0, 0.3, 1), slot('a', 0, 0, 0.2, 1)], 'left', 'horizontal'))).toBe('across 0.3 0 0.3 1, a 0.3 0 0.2 1');
});

test.each([
  ['16:9', undefined, '0.425 0.373438 0.15 0.253125'],
  ['9:16', undefined, '0.485938 0.425 0.028125 0.15'],
  ['3:2', { x: 0.99, y: 0.99 }, '0.85 0.7 0.15 0.3'],
] as const)('a new placeholder of %s', (aspect, center, expected) => {
  const { added, layout } = addPlaceholder(row, { aspect, spreadAspect: 3, ...(center && { center }) });
  expect(text([{ ...added, id: '' }]).trim()).toBe(expected);
  expect(layout.at(-1)).toBe(added);
});

test('a second new placeholder lies beside the first, which it would hide', () => {
  const { layout } = addPlaceholder(row, { aspect: '3:2', spreadAspect: 3 });
  expect(text([{ ...addPlaceholder(layout, { aspect: '3:2', spreadAspect: 3 }).added, id: '' }]).trim()).toBe('0.445 0.37 0.15 0.3');
});

test('copies lie beside their originals, on the spread, under ids of their own', () => {
  const { added } = addCopies(row, [slot('a', 0.1, 0.1, 0.2, 0.4), slot('d', 0.8, 0.9, 0.2, 0.1)]);
  expect(added.map(({ x, y }) => [x, y].map(value => value.toFixed(2)).join(' '))).toEqual(['0.12 0.12', '0.80 0.90']);
  expect(new Set(added.map(({ id }) => id)).size).toBe(2);
});

test.each([
  ['3:1', slot('a', 0.4, 0.05, 0.1, 0.9), 'a 0 0.05 0.9 0.9'],
  ['1:3', slot('a', 0.4, 0.05, 0.1, 0.9), 'a 0.4 0.05 0.1 0.9'],
  ['3:1', slot('a', 0.1, 0, 0.6, 1), 'a 0 0 1 1'],
  ['1:3', slot('a', 0.4, 0.35, 0.1, 0.3), 'a 0.425 0.275 0.05 0.45'],
] as const)('%s keeps the height where it can', (aspect, before, expected) => {
  expect(text(setPlaceholderAspect([before], ['a'], aspect, 3))).toBe(expected);
});

test('photos get the placeholder shape that is nearest to theirs', () => {
  expect(aspectPresets.map(({ label, value }) => nearestAspectLabel(1000 * value, 1000) === label)).not.toContain(false);
  expect([nearestAspectLabel(6000, 4000), nearestAspectLabel(3, 2.02), nearestAspectLabel(1, 9)]).toEqual(['3:2', '3:2', '1:3']);
});

test('dropped photos fill the target, then empty placeholders, then new ones up to the limit', () => {
  const layout = Array.from({ length: 39 }, (_, index) => slot(`p${index}`, 0, 0, 0.1, 0.1));
  const photos = ['1', '2', '3', '4', '5'].map(id => ({ id, naturalWidth: 2000, naturalHeight: 3000 }));
  const filledIds = new Set(layout.slice(3).map(({ id }) => id));
  const drop = { photos, targetId: 'p1', filledIds, spreadAspect: 3 };
  const placed = placePhotosInLayout(layout, drop);
  expect(placed.seats.map(seat => (seat.isNew ? 'new' : seat.placeholderId))).toEqual(['p1', 'p0', 'p2', 'new']);
  expect([placed.leftOver, placed.layout.length]).toEqual([1, 40]);
  expect(placePhotosInLayout(layout, { photos: photos.slice(0, 1), filledIds, spreadAspect: 3 }).seats[0]?.isNew).toBe(true);
});

test('a page can be saved by itself unless a placeholder crosses the fold', () => {
  const layout = [slot('a', 0.1, 0, 0.4000005, 1), slot('b', 0.5, 0, 0.2, 1)];
  const pages = layoutPages(layout);
  expect([pages.left.length, pages.right.length, pages.crossesFold]).toEqual([1, 1, false]);
  expect(layoutPages([slot('a', 0.4, 0, 0.2, 1)])).toEqual({ left: [], right: [], crossesFold: true });
});

test('rulers show as many ticks as there is room for', () => {
  const millimetres = rulerTicks(304.8, 1200, 'mm');
  expect(millimetres.slice(0, 4)).toEqual([
    { at: 0, isMajor: true },
    { at: expect.closeTo(19.7, 1) as number, isMajor: false },
    { at: expect.closeTo(39.4, 1) as number, isMajor: true, label: '10' },
    { at: expect.closeTo(59.1, 1) as number, isMajor: false },
  ]);
  const inches = rulerTicks(12, 1200, 'in');
  expect([inches.length, inches[4], inches.at(-1)?.label]).toEqual([49, { at: 100, isMajor: true, label: '1' }, '12']);
  expect(gridLines(new Set(['quarters', 'eighths'])).map(({ at }) => at)).toEqual([0.5, 0.25, 0.75, 0.125, 0.375, 0.625, 0.875]);
});
