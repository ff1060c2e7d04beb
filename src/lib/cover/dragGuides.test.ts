import { expect, test } from 'vitest';
import { coverShape } from './coverGeometry';
import { creaseWidthAt, outerCornerAt, spineWidthAt } from './dragGuides';

/** 20 inches wide, its spine estimated at 0.88 inches. */
const shape = coverShape({ id: 'a', title: '10 × 8', widthPt: 720 }, {}, 20);

test.each([
  { name: 'the estimate', dragged: 0.87, inches: 0.88 },
  { name: 'eighths of an inch', dragged: 0.622, inches: 0.625 },
  { name: 'nothing in between', dragged: 0.6, inches: 0.6 },
  { name: 'the smallest width', dragged: 0, inches: 0.05 },
  { name: 'the largest width', dragged: 20, inches: 3 },
])('a dragged spine snaps to $name', ({ dragged, inches }) => {
  expect(spineWidthAt(0.5 + dragged / 40, shape)).toBeCloseTo(inches, 6);
  expect(spineWidthAt(0.5 - dragged / 40, shape)).toBeCloseTo(inches, 6);
});

test.each([
  { crease: 'double', dragged: 0.265, inches: 0.24 },
  { crease: 'double', dragged: 0.27, inches: 0.25 },
  { crease: 'flush', dragged: 0.1, inches: 0.2 },
  { crease: 'groove', dragged: 2, inches: 0.6 },
] as const)('a $crease crease dragged $dragged inches from the spine is $inches inches wide', ({ crease, dragged, inches }) => {
  const creased = { ...shape, creaseStyle: crease };
  expect(creaseWidthAt(shape.frontEdge + dragged / 20, creased)).toBeCloseTo(inches, 6);
});

test("the cover's corners are square near the edge, and never rounder than they can be made", () => {
  expect([1, 5, 90].map(pt => outerCornerAt({ fromRightPt: pt, fromTopPt: pt + 2 }, 36))).toEqual([0, 6, 36]);
});
