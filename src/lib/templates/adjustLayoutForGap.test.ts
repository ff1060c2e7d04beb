import { expect, test } from 'vitest';
import type { PlaceholderRect } from '../../types/templates';
import { adjustCustomLayoutForGap } from './adjustCustomLayoutForGap';
import { adjustLayoutForGap, getPlaceholderPageSide, hasGutterGap, snapGutterEdges } from './adjustLayoutForGap';

const slot = (id: string, x: number, width: number): PlaceholderRect => ({ id, x, y: 0.1, width, height: 0.6 });

test('a template opens gaps by its own function, which knows no removed gutter gap', () => {
  const template = {
    images: [slot('a', 0, 0.3)],
    adjustForGap: (slots: readonly PlaceholderRect[]) =>
      slots.map(({ id }) => ({ id, adjustedX_pt: 7, adjustedY_pt: 8, adjustedWidth_pt: 9, adjustedHeight_pt: 10 })),
  };
  expect(adjustLayoutForGap(template, 5, 1000, 500, true)).toEqual([{ id: 'a', adjustedX_pt: 7, adjustedY_pt: 8, adjustedWidth_pt: 9, adjustedHeight_pt: 10 }]);
  expect(adjustLayoutForGap(template.images, 5, 1000, 500)[0]?.adjustedWidth_pt).toBe(300);
});

test("a spread's own row keeps the proportions and margins that the user gave it", () => {
  const layout = [slot('a', 0.05, 0.45), slot('b', 0.5, 0.2)];
  const boxes = (removed: boolean) =>
    adjustCustomLayoutForGap(layout, { horizontal: 8, vertical: 0 }, 1000, 500, removed).map(box => [box.adjustedX_pt, box.adjustedWidth_pt]);
  expect(boxes(false)).toEqual([
    [50, 446],
    [504, 196],
  ]);
  expect(boxes(true)).toEqual([
    [50, 450],
    [500, 200],
  ]);
});

test('a custom layout with a gap downwards alone has no seams to cover', () => {
  const layout = [slot('a', 0.1, 0.3), { ...slot('b', 0.1, 0.3), y: 0.7, height: 0.2 }];
  const sizes = (vertical: number) =>
    adjustCustomLayoutForGap(layout, { horizontal: 0, vertical }, 1000, 500).map(box => [box.adjustedWidth_pt, box.adjustedHeight_pt]);
  expect(sizes(6)).toEqual([
    [300, 297],
    [300, 97],
  ]);
  expect(sizes(0)).toEqual([
    [300.5, 300.5],
    [300.5, 100.5],
  ]);
});

test.each([
  [0, 500, 'left'],
  [0, 500.5, 'left'],
  [499.995, 100, 'right'],
  [400, 200, 'both'],
])('a box from %f, %f wide, beside pages of 500 points is on: %s', (x, width, side) => {
  expect(getPlaceholderPageSide(x, width, 500)).toBe(side);
});

test('edges near the fold snap onto it', () => {
  const slots = [slot('a', 0, 0.49), slot('b', 0.51, 0.49), slot('c', 0.495, 0.01), slot('d', 0.2, 0.1)];
  expect(snapGutterEdges(slots, 4).map(({ x, width }) => [x, width])).toEqual([
    [0, 0.5],
    [0.5, 0.5],
    [0.495, 0.01],
    [0.2, 0.1],
  ]);
  expect(snapGutterEdges(slots, { horizontal: 0, vertical: 4 })).toBe(slots);
  expect([hasGutterGap(slots, 4), hasGutterGap(slots, 0), hasGutterGap([slots[0]!, slots[3]!], 4)]).toEqual([true, false, false]);
});
