import { describe, expect, test } from 'vitest';
import type { AdjustedBox, PlaceholderRect } from '../../types/templates';
import { adjustTemplateForGap } from './adjustTemplateForGap';

type Numbers = [x: number, y: number, width: number, height: number];

const gap = { horizontal: 8, vertical: 6 };
const third = 1 / 3;

function slots(...rects: Numbers[]): PlaceholderRect[] {
  return rects.map(([x, y, width, height], index) => ({ id: `img${index + 1}`, x, y, width, height }));
}

/** Boxes as text, such as "img1 0 0 572 576": short enough to compare whole layouts. */
function shown(boxes: AdjustedBox[]): string[] {
  return boxes.map(box =>
    [box.id, ...[box.adjustedX_pt, box.adjustedY_pt, box.adjustedWidth_pt, box.adjustedHeight_pt].map(value => Number(value.toFixed(2)))].join(' '),
  );
}

describe('adjustTemplateForGap on a spread of 1152 x 576 points, 8 across and 6 down', () => {
  test.each<{ name: string; layout: PlaceholderRect[]; expected: string[] }>([
    {
      name: 'a row of unequal photos becomes even',
      layout: slots([0, 0.25, 0.6667, 0.5], [0.6667, 0.25, 0.3333, 0.5]),
      expected: ['img1 0 144 572 288', 'img2 580 144 572 288'],
    },
    {
      name: 'a column fills the height',
      layout: slots([0.25, 0.04556, 0.5, 0.45444], [0.25, 0.5, 0.5, 0.45444]),
      expected: ['img1 288 0 576 285', 'img2 288 291 576 285'],
    },
    {
      name: 'quarters',
      layout: slots([0, 0, 0.5, 0.5], [0.5, 0, 0.5, 0.5], [0, 0.5, 0.5, 0.5], [0.5, 0.5, 0.5, 0.5]),
      expected: ['img1 0 0 572 285', 'img2 580 0 572 285', 'img3 0 291 572 285', 'img4 580 291 572 285'],
    },
    {
      name: 'a half page beside a block',
      layout: slots([0, 0, 0.5, 1], [0.5, 0, 0.25, 0.5], [0.75, 0, 0.25, 0.5], [0.5, 0.5, 0.25, 0.5], [0.75, 0.5, 0.25, 0.5]),
      expected: ['img1 0 0 572 576', 'img2 580 0 282 285', 'img3 870 0 282 285', 'img4 580 291 282 285', 'img5 870 291 282 285'],
    },
    {
      name: 'a block beside a half page',
      layout: slots([0.5, 0, 0.5, 1], [0, 0, 0.25, 0.5], [0.25, 0, 0.25, 0.5], [0, 0.5, 0.25, 0.5], [0.25, 0.5, 0.25, 0.5]),
      expected: ['img1 580 0 572 576', 'img2 0 0 282 285', 'img3 290 0 282 285', 'img4 0 291 282 285', 'img5 290 291 282 285'],
    },
    {
      name: 'a half page beside a stack of four keeps all four apart',
      layout: slots([0, 0, 0.5, 1], [0.5, 0, 0.5, 0.25], [0.5, 0.25, 0.5, 0.25], [0.5, 0.5, 0.5, 0.25], [0.5, 0.75, 0.5, 0.25]),
      expected: ['img1 0 0 572 576', 'img2 580 0 572 141', 'img3 580 147 572 138', 'img4 580 291 572 138', 'img5 580 435 572 141'],
    },
    {
      name: 'a stack of three beside a whole page',
      layout: slots([0.5, 0, 0.5, 1], [0, 2 * third, 0.5, third], [0, 0, 0.5, third], [0, third, 0.5, third]),
      expected: ['img1 580 0 572 576', 'img3 0 0 572 188', 'img4 0 194 572 188', 'img2 0 388 572 188'],
    },
    {
      name: 'three over four',
      layout: slots(
        [0, 0, 0.4, 0.5],
        [0.4, 0, 0.3, 0.5],
        [0.7, 0, 0.3, 0.5],
        [0, 0.5, 0.25, 0.5],
        [0.25, 0.5, 0.25, 0.5],
        [0.5, 0.5, 0.25, 0.5],
        [0.75, 0.5, 0.25, 0.5],
      ),
      expected: [
        'img1 0 0 378.67 285',
        'img2 386.67 0 378.67 285',
        'img3 773.33 0 378.67 285',
        'img4 0 291 282 285',
        'img5 290 291 282 285',
        'img6 580 291 282 285',
        'img7 870 291 282 285',
      ],
    },
    {
      name: 'a tall centre with nothing on its right',
      layout: slots([0.6, 0, 0.4, 1], ...[0, 1, 2, 3, 4, 5].map((row): Numbers => [0.1, row / 6, 0.25, 1 / 6])),
      expected: ['img1 695.2 0 452.8 576', ...[0, 1, 2, 3, 4, 5].map(row => `img${row + 2} 115.2 ${row * 97} 284 91`)],
    },
    {
      name: 'two centre photos between columns',
      layout: slots(
        [0.3, 0, 0.4, 0.5],
        [0.3, 0.5, 0.4, 0.5],
        [0, 0, 0.3, third],
        [0, third, 0.3, third],
        [0, 2 * third, 0.3, third],
        [0.7, 0, 0.3, third],
        [0.7, third, 0.3, third],
        [0.7, 2 * third, 0.3, third],
      ),
      expected: [
        'img1 349.6 0 452.8 285',
        'img2 349.6 291 452.8 285',
        'img3 0 0 341.6 188',
        'img4 0 194 341.6 188',
        'img5 0 388 341.6 188',
        'img6 810.4 0 341.6 188',
        'img7 810.4 194 341.6 188',
        'img8 810.4 388 341.6 188',
      ],
    },
    {
      name: 'six side by side are a row, not a grid',
      layout: slots(...[0, 1, 2, 3, 4, 5].map((column): Numbers => [column / 6, 0.25, 1 / 6, 0.5])),
      expected: [0, 580 / 3, 1160 / 3, 580, 2320 / 3, 2900 / 3].map((x, index) => `img${index + 1} ${Number(x.toFixed(2))} 144 185.33 288`),
    },
    {
      name: 'photos that touch give way, corners and free edges do not',
      layout: slots([0.1, 0.1, 0.3, 0.6], [0.4, 0.2, 0.2, 0.3], [0.6, 0.5, 0.3, 0.4]),
      expected: ['img1 115.2 57.6 341.6 345.6', 'img2 464.8 115.2 226.4 172.8', 'img3 691.2 288 345.6 230.4'],
    },
  ])('$name', ({ layout, expected }) => {
    expect(shown(adjustTemplateForGap(layout, gap, 1152, 576))).toEqual(expected);
  });

  test('without a gap across every box covers the seam to its neighbours', () => {
    const pair = slots([0, 0, 0.5, 1], [0.5, 0, 0.5, 1]);
    expect(shown(adjustTemplateForGap(pair, { horizontal: 0, vertical: 6 }, 1152, 576))).toEqual(['img1 0 0 576.5 576.5', 'img2 576 0 576.5 576.5']);
  });

  test('with the gutter gap removed only the edges at the fold stay in place', () => {
    const layout = slots([0.1, 0, 0.2, 0.5], [0.3, 0, 0.22, 0.5], [0.52, 0, 0.3, 0.7], [0.3, 0.5, 0.22, 0.3]);
    expect(shown(adjustTemplateForGap(layout, gap, 1152, 576, true))).toEqual([
      'img1 115.2 0 226.4 288',
      'img2 349.6 0 249.44 285',
      'img3 599.04 0 345.6 403.2',
      'img4 345.6 291 253.44 169.8',
    ]);
  });

  test('a gap wider than a photo leaves an empty box', () => {
    const layout = slots([0, 0, 0.4, 1], [0.4, 0.2, 0.01, 0.4], [0.41, 0, 0.4, 1]);
    expect(adjustTemplateForGap(layout, 20, 1152, 576)[1]?.adjustedWidth_pt).toBe(0);
  });
});

test('the editor, which draws a spread one page wide, shows the gaps of the printed spread', () => {
  const layout = slots([0, 0, 0.3, 0.6], [0.3, 0, 0.5, 0.4], [0.3, 0.4, 0.5, 0.2]);
  const printed = adjustTemplateForGap(layout, 14, 1200, 500);
  const onScreen = adjustTemplateForGap(layout, { horizontal: 7, vertical: 14 }, 600, 500);
  const doubled = onScreen.map(box => ({ ...box, adjustedX_pt: box.adjustedX_pt * 2, adjustedWidth_pt: box.adjustedWidth_pt * 2 }));
  expect(shown(doubled)).toEqual(shown(printed));
});
