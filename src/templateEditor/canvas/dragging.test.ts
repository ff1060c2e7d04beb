import { describe, expect, test } from 'vitest';
import type { PlaceholderRect } from '../../types/templates';
import { type Handle, noGuides } from '../editorState';
import { type Drag, movePlaceholders } from './movePlaceholders';
import { resizePlaceholders } from './resizePlaceholders';
import { buildGroupSnapTargets, buildSnapTargets } from './snapTargets';

const slot = (id: string, x: number, y: number, width: number, height: number): PlaceholderRect => ({ id, x, y, width, height });
const drag = (atPress: PlaceholderRect[], indices: number[], dx: number, dy: number, snaps = false): Drag => ({
  atPress,
  indices,
  movement: { dx, dy },
  targets: !snaps ? undefined : indices.length > 1 ? buildGroupSnapTargets(atPress, indices) : buildSnapTargets(atPress, indices[0]!),
});
const text = (placeholders: readonly PlaceholderRect[]): string[] =>
  placeholders.map(({ id, x, y, width, height }) => [id, ...[x, y, width, height].map(value => Math.round(value * 1e4) / 1e4)].join(' '));

describe('a moved placeholder', () => {
  const other = (x: number, width: number) => slot('b', x, 0.61, width, 0.11);
  test.each([
    { name: 'has its centre on the fold before an edge on a nearer line', to: 0.405, others: [other(0.404, 0.02)], expected: 0.4, guides: { x: [0.5] } },
    { name: 'takes the first of two lines, not the nearer one', to: 0.262, others: [other(0.27, 0.41)], expected: 0.25, guides: { x: [0.25] } },
    { name: 'ends where another one begins', to: 0.118, others: [other(0.33, 0.04)], expected: 0.13, guides: { x: [0.33] } },
    { name: 'mirrors an edge of one that is well clear of the fold', to: 0.09, others: [other(0.6, 0.3)], expected: 0.1, guides: { symmetricX: [0.1] } },
    { name: 'takes the margin of one near the fold', to: 0.27, others: [other(0.53, 0.004)], expected: 0.266, guides: { x: [0.466] } },
    {
      name: 'repeats a distance between two others',
      to: 0.675,
      width: 0.11,
      others: [other(0.05, 0.06), slot('c', 0.17, 0.81, 0.44, 0.1)],
      expected: 0.67,
      guides: { x: [0.67] },
    },
    { name: 'stays free beyond their reach', to: 0.07, others: [], expected: 0.07, guides: noGuides },
  ])('$name', ({ to, width = 0.2, others, expected, guides }) => {
    const dragged = movePlaceholders(drag([slot('a', 0.7, 0.14, width, 0.2), ...others], [0], to - 0.7, 0, true));
    expect(dragged.placeholders[0]!.x).toBe(expected);
    expect(dragged.guides).toMatchObject(guides);
  });

  test('follows the pointer without snapping, stops at the template and keeps a size below the least', () => {
    expect(text(movePlaceholders(drag([slot('a', 0.3, 0.2, 0.2, 0.04)], [0], 0.101, 0.9)).placeholders)).toEqual(['a 0.401 0.96 0.2 0.04']);
  });
});

describe('a resized placeholder', () => {
  const a = slot('a', 0.3, 0.2, 0.2, 0.4);
  test.each([
    { name: 'top handle moves the top edge alone', handle: 'resize-n', by: [0.3, 0.1], expected: 'a 0.3 0.3 0.2 0.3' },
    { name: 'edge stops before the opposite one', handle: 'resize-w', by: [0.9, 0], expected: 'a 0.45 0.2 0.05 0.4' },
    { name: 'corner follows the side that changed more', handle: 'resize-se', by: [0.1, 0.04], expected: 'a 0.3 0.2 0.3 0.6' },
    { name: 'corner leaves the opposite one where it is', handle: 'resize-nw', by: [-0.01, -0.1], expected: 'a 0.25 0.1 0.25 0.5' },
    { name: 'corner stops where its proportions meet the template', handle: 'resize-ne', by: [0.5, 0], expected: 'a 0.3 0 0.3 0.6' },
    { name: 'corner keeps proportions at the least size', handle: 'resize-se', by: [-0.9, -0.9], expected: 'a 0.3 0.2 0.05 0.1' },
    {
      name: 'edge snaps to that of another one',
      handle: 'resize-e',
      by: [0.102, 0],
      others: [slot('b', 0.61, 0.7, 0.1, 0.1)],
      expected: 'a 0.3 0.2 0.31 0.4',
      guides: { x: [0.61] },
    },
    {
      name: 'edge takes the margin on the other side',
      handle: 'resize-e',
      by: [0.192, 0],
      others: [],
      expected: 'a 0.3 0.2 0.4 0.4',
      guides: { x: [0.7], marginRefX: [0] },
    },
    {
      name: 'edge passes over a line that would leave too little',
      handle: 'resize-e',
      by: [-0.14, 0],
      others: [slot('b', 0.347, 0.7, 0.015, 0.1)],
      expected: 'a 0.3 0.2 0.062 0.4',
      guides: { x: [0.362] },
    },
  ] as const)('$name', ({ handle, by, expected, ...more }) => {
    const others = 'others' in more ? more.others : [];
    const dragged = resizePlaceholders(drag([a, ...others], [0], by[0], by[1], 'others' in more), handle);
    expect(text(dragged.placeholders)[0]).toBe(expected);
    expect(dragged.guides).toMatchObject('guides' in more ? more.guides : noGuides);
  });
});

describe('a group', () => {
  const layout = [slot('a', 0.1, 0.2, 0.1, 0.2), slot('b', 0.2, 0.2, 0.3, 0.2), slot('c', 0.72, 0.7, 0.2, 0.2)];

  test('moves as one, to the lines of the others and never past the template', () => {
    const snapped = movePlaceholders(drag(layout, [0, 1], 0.23, 0.9, true));
    expect(text(snapped.placeholders)).toEqual(['a 0.32 0.8 0.1 0.2', 'b 0.42 0.8 0.3 0.2', 'c 0.72 0.7 0.2 0.2']);
    expect(snapped.guides).toMatchObject({ x: [0.72], y: [1] });
  });

  test.each<{ name: string; handle: Handle; by: [number, number]; expected: string[] }>([
    { name: 'scales in its proportions at a corner', handle: 'resize-se', by: [0.2, 0], expected: ['a 0.1 0.2 0.15 0.3', 'b 0.25 0.2 0.45 0.3'] },
    { name: 'stretches along one axis at an edge', handle: 'resize-n', by: [0.3, -0.1], expected: ['a 0.1 0.1 0.1 0.3', 'b 0.2 0.1 0.3 0.3'] },
    { name: 'stops together where one of its sides meets the template', handle: 'resize-ne', by: [0.9, 0], expected: ['a 0.1 0 0.2 0.4', 'b 0.3 0 0.6 0.4'] },
    {
      name: 'stops together when its smallest member is as small as it may be',
      handle: 'resize-sw',
      by: [0.9, 0],
      expected: ['a 0.3 0.2 0.05 0.1', 'b 0.35 0.2 0.15 0.1'],
    },
  ])('$name', ({ handle, by, expected }) => {
    expect(text(resizePlaceholders(drag(layout, [0, 1], ...by), handle).placeholders)).toEqual([...expected, 'c 0.72 0.7 0.2 0.2']);
  });
});
