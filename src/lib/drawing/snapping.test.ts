import { expect, test } from 'vitest';
import { findOverlappingPlaceholders } from '../templates/overlaps';
import { getImageFilter, getImageFilterOrNone } from './imageFilter';
import { nearestSnapTarget, normalizeRotation } from './snapping';

test.each([
  [49, [25, 50, 75], 2, 50],
  [37.5, [25, 50], 12.5, 50],
  [40, [25, 50], 5, undefined],
])('%f snaps to one of %o within %f: %s', (value, targets, threshold, expected) => {
  expect(nearestSnapTarget(value, targets, threshold)).toBe(expected);
});

test.each([
  [-180, false, 180],
  [22, false, 22],
  [22, true, 15],
  [-173, true, 180],
  [-4, true, 0],
])('a rotation of %i (snapping: %s) is stored as %i', (rotation, snaps, expected) => {
  expect(normalizeRotation(rotation, snaps)).toBe(expected);
});

test('slots that touch or overlap by less than a hair are apart', () => {
  const slot = (id: string, x: number, y: number) => ({ id, x, y, width: 0.3, height: 0.4 });
  expect(findOverlappingPlaceholders([slot('a', 0, 0), slot('b', 0.29995, 0), slot('c', 0.299, 0.399), slot('d', 0.6, 0.1)])).toEqual([
    ['a', 'c'],
    ['b', 'c'],
  ]);
});

test('black and white and exposure make one filter', () => {
  expect(getImageFilter({ grayscale: true, exposure: -2 }, false)).toBe('grayscale(100%) brightness(0.250)');
  expect(getImageFilterOrNone({ exposure: 0.5 }, true)).toBe('grayscale(100%) brightness(1.414)');
  expect([getImageFilter(undefined, false), getImageFilterOrNone(undefined, false)]).toEqual([undefined, 'none']);
});
