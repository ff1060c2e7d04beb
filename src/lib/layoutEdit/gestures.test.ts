import { describe, expect, test } from 'vitest';
import type { PlaceholderRect } from '../../types/templates';
import { finishedLayout } from './finishedLayout';
import { coversOthers, moveSlots } from './moveSlots';
import { type Drag, dragSharedEdge, resizeGroup, resizeSlot } from './resizeSlots';
import { seamsAmong, seamsOnLine } from './sharedEdges';

const slot = (id: string, x: number, y: number, width: number, height: number): PlaceholderRect => ({ id, x, y, width, height });
const drag = (layout: readonly PlaceholderRect[], dx: number, dy: number, more: Partial<Drag> = {}): Drag => ({
  layout,
  dx,
  dy,
  isShiftHeld: false,
  switches: null,
  leftLimit: 0,
  ...more,
});
const text = (layout: readonly PlaceholderRect[]): string[] =>
  layout.map(({ id, x, y, width, height }) => [id, ...[x, y, width, height].map(value => Math.round(value * 1e4) / 1e4)].join(' '));

describe('one placeholder', () => {
  const layout = [slot('a', 0.2, 0.3, 0.3, 0.4), slot('b', 0.7, 0.1, 0.1, 0.1)];
  test.each([
    { name: 'left edge stops 0.05 before the right one', handle: 'left', by: [0.9, 0], expected: 'a 0.45 0.3 0.05 0.4' },
    { name: 'right edge leaves a width of 0.05', handle: 'right', by: [-0.9, 0], expected: 'a 0.2 0.3 0.05 0.4' },
    { name: 'corner dragged mostly sideways follows the width', handle: 'bottom-right', by: [0.15, 0.02], expected: 'a 0.2 0.3 0.45 0.6' },
    { name: 'corner dragged diagonally follows the height', handle: 'top-left', by: [-0.1, -0.1], expected: 'a 0.125 0.2 0.375 0.5' },
    { name: 'corner stops where the placeholder reaches the spread', handle: 'bottom-right', by: [0.6, 0], expected: 'a 0.2 0.3 0.525 0.7' },
    { name: 'corner with Shift is free', handle: 'top-right', by: [0.1, 0.2], shift: true, expected: 'a 0.2 0.5 0.4 0.2' },
    { name: 'corner dragged past the other side keeps the least size', handle: 'bottom-right', by: [-0.7, 0], expected: 'a 0.2 0.3 0.05 0.0667' },
  ] as const)('$name', ({ handle, by, expected, ...more }) => {
    const resized = resizeSlot(drag(layout, by[0], by[1], { isShiftHeld: 'shift' in more }), 'a', handle);
    expect(text(resized.layout)).toEqual([expected, 'b 0.7 0.1 0.1 0.1']);
  });

  test('on a cover it stays right of the hinge', () => {
    const cover = [slot('a', 0.6, 0.2, 0.3, 0.5)];
    expect(text(resizeSlot(drag(cover, -0.3, 0, { leftLimit: 0.55 }), 'a', 'left').layout)).toEqual(['a 0.55 0.2 0.35 0.5']);
    expect(text(moveSlots(drag(cover, -0.3, 0, { leftLimit: 0.55 }), ['a'], 'a').layout)).toEqual(['a 0.55 0.2 0.3 0.5']);
  });
});

describe('a group', () => {
  const layout = [slot('a', 0.1, 0.2, 0.1, 0.2), slot('b', 0.2, 0.2, 0.3, 0.2), slot('c', 0.7, 0.7, 0.2, 0.2)];
  const snapping = { gutterEdge: true, center: true, gutter: true, canvas: true, placeholder: true, equalSpacing: true };

  test('scales in its proportions', () => {
    expect(text(resizeGroup(drag(layout, 0.2, 0.2), ['a', 'b'], 'bottom-right').layout)).toEqual([
      'a 0.1 0.2 0.15 0.3',
      'b 0.25 0.2 0.45 0.3',
      'c 0.7 0.7 0.2 0.2',
    ]);
  });

  test.each(['bottom-right', 'top-left', 'left', 'bottom'] as const)('keeps its least size and the spread, whatever %s snaps to', handle => {
    for (const [dx, dy] of [
      [0.9, 0.9],
      [-0.9, -0.9],
      [0.395, 0.01],
      [-0.39, -0.19],
      [0.5, -0.5],
    ] as const) {
      const resized = resizeGroup(drag(layout, dx, dy, { switches: snapping }), ['a', 'b'], handle).layout;
      for (const { x, y, width, height } of resized) {
        expect(Math.min(width, height), `${dx} ${dy}`).toBeGreaterThan(0.0049);
        expect(Math.min(x, y, 1 - x - width, 1 - y - height), `${dx} ${dy}`).toBeGreaterThan(-1e-9);
      }
    }
  });

  test('moved against a side, each placeholder stops by itself', () => {
    expect(text(moveSlots(drag(layout, -0.15, 0), ['a', 'b'], 'b').layout)).toEqual(['a 0 0.2 0.1 0.2', 'b 0.05 0.2 0.3 0.2', 'c 0.7 0.7 0.2 0.2']);
  });
});

test('seams on one line move together and stop before the smallest placeholder', () => {
  const layout = [slot('a', 0, 0, 0.5, 1), slot('b', 0.503, 0, 0.3, 0.5), slot('c', 0.5, 0.5, 0.4, 0.5), slot('d', 0.9, 0.5, 0.1, 0.5)];
  const seams = seamsAmong(layout);
  const grabbed = seams.find(seam => seam.rightOrBottomId === 'b')!;
  const line = seamsOnLine(seams, grabbed);
  expect(line.map(seam => `${seam.leftOrTopId} ${seam.rightOrBottomId}`)).toEqual(['a b', 'a c']);
  expect(text(dragSharedEdge(drag(layout, 0.1, 0), line).layout)).toEqual(['a 0 0 0.6 1', 'b 0.6 0 0.203 0.5', 'c 0.6 0.5 0.3 0.5', 'd 0.9 0.5 0.1 0.5']);
  expect(text(dragSharedEdge(drag(layout, 0.9, 0), line).layout)[0]).toBe('a 0 0 0.753 1');

  const thin = [slot('a', 0, 0, 0.04, 1), slot('b', 0.04, 0, 0.04, 1)];
  expect(dragSharedEdge(drag(thin, 0.03, 0), seamsAmong(thin)).layout).toBe(thin); // neither may grow at the other's cost
});

test('a click changes nothing; a drag ends with its edges tidied, and with Shift as it is', () => {
  const layout = [slot('a', 0.1, 0.2, 0.2, 0.3), slot('b', 0.305, 0.2, 0.2, 0.3)];
  expect(finishedLayout(layout, moveSlots(drag(layout, 0, 0), ['a'], 'a').layout, false)).toBeNull();
  const dragged = moveSlots(drag(layout, 0.001, 0), ['a'], 'a').layout;
  expect(finishedLayout(layout, dragged, true)).toBe(dragged);
  expect(text(finishedLayout(layout, dragged, false)!)).toEqual(['a 0.101 0.2 0.202 0.3', 'b 0.303 0.2 0.202 0.3']);
});

test('placeholders may touch where none may lie on another', () => {
  const layout = [slot('a', 0.1, 0.1, 0.2, 0.2), slot('b', 0.3, 0.1, 0.2, 0.2)];
  expect([coversOthers(layout, ['a']), coversOthers(moveSlots(drag(layout, 0.01, 0), ['a'], 'a').layout, ['a'])]).toEqual([false, true]);
});
