import { describe, expect, test } from 'vitest';
import type { PlaceholderRect } from '../../types/templates';
import { findEqualSpacingGroups } from './equalSpacing';
import { snapGroupEdge } from './snapGroupEdge';
import { noGuides, type SnapScene, type SnapSwitches } from './snapGuides';
import { snapMovePosition } from './snapMovePosition';
import { snapResizeEdge } from './snapResizeEdge';

const allOn: SnapSwitches = { gutterEdge: true, center: true, gutter: true, canvas: true, placeholder: true, equalSpacing: true };
const slot = (id: string, x: number, width: number, y = 0.1, height = 0.3): PlaceholderRect => ({ id, x, y, width, height });
const scene = (others: PlaceholderRect[], switches: SnapSwitches | null = allOn, leftLimit = 0): SnapScene => ({ others, switches, leftLimit });
const rounded = (value: unknown): unknown =>
  JSON.parse(JSON.stringify(value, (_, each: unknown) => (typeof each === 'number' ? Math.round(each * 1e6) / 1e6 : each)));

describe('the right edge of a placeholder on the left page', () => {
  const resized = slot('a', 0.1, 0.2);
  test.each([
    { name: 'goes to the fold before a nearer photo', at: 0.48, others: [slot('b', 0.47, 0.1)], expected: [0.5, 'gutterEdge'] },
    { name: 'goes to the middle of the page', at: 0.27, others: [slot('b', 0.28, 0.1)], expected: [0.25, 'center'] },
    { name: 'mirrors an edge across the fold', at: 0.385, others: [slot('b', 0.6, 0.33)], expected: [0.4, 'gutter'] },
    {
      name: 'takes the first of two edges at the same distance',
      at: 0.34,
      others: [slot('b', 0.35, 0.02), slot('c', 0.2, 0.13)],
      expected: [0.35, 'placeholder'],
    },
    { name: 'stays free 0.021 from an edge', at: 0.339, others: [slot('b', 0.36, 0.09)], expected: [0.339, null] },
    { name: 'leaves the gap that lies on the other side', at: 0.352, others: [slot('b', 0, 0.06), slot('c', 0.4, 0.1)], expected: [0.36, 'equalSpacing'] },
  ])('$name', ({ at, others, expected }) => {
    const { value, kind } = snapResizeEdge('x', at, resized, scene(others));
    expect([rounded(value), kind]).toEqual(expected);
  });
});

test('with Shift, or with snapping off, nothing snaps and no line shows', () => {
  const off = scene([slot('b', 0.3, 0.2)], null);
  const unchanged = { value: 0.499, kind: null, guides: noGuides };
  expect(snapResizeEdge('x', 0.499, slot('a', 0.1, 0.2), off)).toEqual(unchanged);
  expect(snapMovePosition(0.499, 'x', { width: 0.1, height: 0.1, grabbed: slot('a', 0.1, 0.1), isGroup: false }, off)).toEqual(unchanged);
  expect(snapGroupEdge(0.499, 'x', off)).toEqual(unchanged);
});

describe('a moving box', () => {
  const move = (start: number, others: PlaceholderRect[], { width = 0.2, isGroup = false, leftLimit = 0 } = {}) =>
    snapMovePosition(start, 'x', { width, height: 0.3, grabbed: slot('a', 0.05, width), isGroup }, scene(others, allOn, leftLimit));

  test.each([
    { name: "stays at the spread's side though a photo is nearer", start: 0.012, others: [slot('b', 0.013, 0.37, 0.5)], expected: [0, 'canvas'] },
    { name: 'ends at the fold', start: 0.31, others: [], expected: [0.3, 'gutterEdge'] },
    { name: 'goes to the middle of a gap', start: 0.12, others: [slot('b', 0.02, 0.04), slot('c', 0.36, 0.1)], expected: [0.11, 'equalSpacing'] },
  ])('$name', ({ start, others, expected }) => {
    const { value, kind } = move(start, others);
    expect([rounded(value), kind]).toEqual(expected);
  });

  test('a group reaches further for the edges of others than a single placeholder', () => {
    const others = [slot('b', 0.061, 0.02, 0.6)];
    expect([move(0.04, others, { width: 0.13 }).value, rounded(move(0.04, others, { width: 0.13, isGroup: true }).value)]).toEqual([0.04, 0.061]);
  });

  test('on a cover it takes the middle of the front board', () => {
    expect(rounded(move(0.66, [], { leftLimit: 0.54 }))).toEqual({ value: 0.67, kind: 'center', guides: { ...noGuides, vertical: [0.77] } });
  });
});

test.each([
  { second: 0.104, labels: 2 },
  { second: 0.106, labels: 0 },
])('gaps of 0.1 and $second show $labels labels', ({ second, labels }) => {
  const layout = [slot('a', 0.22, 0.15), slot('b', 0.02, 0.1), slot('c', 0.37 + second, 0.1), slot('below', 0.37, 0.1, 0.5)];
  expect(findEqualSpacingGroups(layout, 'a').flatMap(group => group.gaps)).toHaveLength(labels);
});

test("a group's side on another photo's edge shows its mirror image too, while that kind is on", () => {
  const others = [slot('b', 0.05, 0.11)];
  expect(rounded(snapGroupEdge(0.17, 'x', scene(others)).guides)).toEqual({ ...noGuides, gutterVertical: [0.5, 0.16, 0.84] });
  expect(rounded(snapGroupEdge(0.17, 'x', scene(others, { ...allOn, gutter: false })).guides)).toEqual({ ...noGuides, vertical: [0.16] });
});
