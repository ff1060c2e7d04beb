import { expect, test } from 'vitest';
import type { PlaceholderRect } from '../types/templates';
import { cleanUpEdges, mirrored, normalizeSizes, pageOf, reorderByPage, reorderLeftToRight, snapToGutter, snapToMidline } from './placeholderTools';

type Numbers = [x: number, y: number, width: number, height: number];

const placeholders = (...boxes: Numbers[]): PlaceholderRect[] => boxes.map(([x, y, width, height], index) => ({ id: `img${index + 1}`, x, y, width, height }));
const numbers = (list: readonly PlaceholderRect[]): Numbers[] => list.map(({ x, y, width, height }) => [x, y, width, height]);

// oxfmt-ignore
test.each<[string, (list: readonly PlaceholderRect[]) => PlaceholderRect[], Numbers[], Numbers[]]>([
  ['numbers go from top to bottom, then from left to right', reorderLeftToRight, [[0.6, 0, 0.2, 0.4], [0.1, 0.5, 0.2, 0.4], [0.1, 0, 0.2, 0.4]], [[0.1, 0, 0.2, 0.4], [0.6, 0, 0.2, 0.4], [0.1, 0.5, 0.2, 0.4]]],
  ['the left page comes first', reorderByPage, [[0.6, 0, 0.2, 0.4], [0.1, 0.5, 0.2, 0.4], [0.1, 0, 0.2, 0.4]], [[0.1, 0, 0.2, 0.4], [0.1, 0.5, 0.2, 0.4], [0.6, 0, 0.2, 0.4]]],
  ['edges that nearly meet do so halfway, at the fold too', cleanUpEdges, [[0.1, 0.2, 0.399, 0.3], [0.503, 0.2, 0.3, 0.3]], [[0.1, 0.2, 0.401, 0.3], [0.501, 0.2, 0.302, 0.3]]],
  ['edges near a side of the spread reach it', cleanUpEdges, [[0.005, 0.004, 0.2, 0.99]], [[0, 0, 0.205, 1]]],
  ['edges further apart stay apart', cleanUpEdges, [[0.1, 0.2, 0.2, 0.3], [0.312, 0.2, 0.2, 0.3]], [[0.1, 0.2, 0.2, 0.3], [0.312, 0.2, 0.2, 0.3]]],
  ['a hair beside the fold becomes the fold', snapToGutter, [[0.1, 0, 0.3995, 1], [0.5005, 0, 0.2, 1], [0.51, 0, 0.2, 1]], [[0.1, 0, 0.4, 1], [0.5, 0, 0.2, 1], [0.51, 0, 0.2, 1]]],
  ['the midline moves a top edge and stretches to a bottom one', snapToMidline, [[0, 0.505, 0.5, 0.3], [0.5, 0.1, 0.5, 0.395]], [[0, 0.5, 0.5, 0.3], [0.5, 0.1, 0.5, 0.4]]],
  ['the right page alone, moved onto it', list => pageOf(list, 'right'), [[0, 0, 0.5, 1], [0.49, 0.1, 0.2, 0.3], [0.5, 0.5, 0.5, 0.4]], [[0, 0.1, 0.4, 0.3], [0, 0.5, 1, 0.4]]],
  ['a mirror image', list => mirrored(list, 'horizontally'), [[0, 0.1, 0.3, 0.2]], [[0.7, 0.1, 0.3, 0.2]]],
])('%s', (_, tool, before, after) => {
  const changed = tool(placeholders(...before));
  expect(numbers(changed)).toEqual(after);
  expect(changed.map(({ id }) => id)).toEqual(after.map((_box, index) => `img${index + 1}`));
});

test('sizes are compared with the first of their group, and each placeholder keeps its centre', () => {
  const { placeholders: changed, members, groups } = normalizeSizes(placeholders([0.1, 0, 0.3, 0.2], [0.4, 0, 0.305, 0.2], [0.6, 0.5, 0.31, 0.2]), 0.02);
  expect([members, groups]).toEqual([2, 1]);
  expect(numbers(changed)).toEqual([
    [0.09875, 0, 0.3025, 0.2],
    [0.40125, 0, 0.3025, 0.2],
    [0.6, 0.5, 0.31, 0.2],
  ]);
});
