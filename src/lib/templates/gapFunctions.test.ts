import { describe, expect, test } from 'vitest';
import type { AdjustedBox, PlaceholderRect } from '../../types/templates';
import { adjustLayoutForGap } from './adjustLayoutForGap';
import { adjustTemplateForGap } from './adjustTemplateForGap';
import { allSpreadTemplates } from './catalogue';
import { distributeFiveColumnsForGap, distributeRowForGap, distributeRowWithMarginsForGap, gapFunctions } from './gapFunctions';

const ownGapTemplates = allSpreadTemplates.filter(template => template.adjustForGap);

function row(y: number, ...spans: [x: number, width: number][]): PlaceholderRect[] {
  return spans.map(([x, width], index) => ({ id: `img${index + 1}`, x, y, width, height: 0.5 }));
}

function rounded(boxes: AdjustedBox[]): [id: string, ...numbers: number[]][] {
  return boxes.map(box => [
    box.id,
    ...[box.adjustedX_pt, box.adjustedY_pt, box.adjustedWidth_pt, box.adjustedHeight_pt].map(value => Number(value.toFixed(2))),
  ]);
}

test.each([
  { name: 'keeps proportions', adjust: distributeRowForGap, slots: row(0.2, [0, 0.75], [0.75, 0.25]), x: [0, 752.5], widths: [742.5, 247.5] },
  {
    name: 'keeps margins',
    adjust: distributeRowWithMarginsForGap,
    slots: row(0.2, [0.1, 0.2], [0.3, 0.3], [0.6, 0.3]),
    x: [100, 305, 607.5],
    widths: [195, 292.5, 292.5],
  },
  {
    name: 'shares five columns',
    adjust: distributeFiveColumnsForGap,
    slots: row(0.2, [0, 0.25], [0.25, 0.25], [0.5, 1 / 6], [4 / 6, 1 / 6], [5 / 6, 1 / 6]),
    x: [0, 250, 500, 670, 840],
    widths: [240, 240, 160, 160, 160],
  },
])('a row $name', ({ adjust, slots, x, widths }) => {
  const boxes = adjust(slots, { horizontal: 10, vertical: 3 }, 1000, 500);
  expect(rounded(boxes)).toEqual(slots.map((slot, index) => [slot.id, x[index], 100, widths[index], 250]));
});

describe('templates with a gap function of their own', () => {
  test('are all in the catalogue', () => {
    expect(ownGapTemplates.map(template => template.id).toSorted()).toEqual(Object.keys(gapFunctions).toSorted());
  });

  test.each([
    {
      id: '5-61',
      expected: [
        ['img1', 0, 74.82, 576, 426.02],
        ['img3', 731.97, 74.82, 420.03, 426.02],
        ['img2', 584, 74.82, 139.97, 136.67],
        ['img4', 584, 219.49, 139.97, 136.67],
        ['img5', 584, 364.16, 139.97, 136.67],
      ],
    },
    {
      id: '5-11-h',
      expected: [
        ['img1', 0, 0, 576, 576],
        ['img2', 701.27, 70.66, 325.46, 278.65],
        ['img3', 701.27, 357.31, 103.15, 158.73],
        ['img4', 812.42, 357.31, 103.15, 158.73],
        ['img5', 923.58, 357.31, 103.15, 158.73],
      ],
    },
  ])('$id at a gap of 8', ({ id, expected }) => {
    const template = ownGapTemplates.find(candidate => candidate.id === id)!;
    expect(rounded(adjustLayoutForGap(template, 8, 1152, 576))).toEqual(expected);
  });

  test.each(ownGapTemplates)('$id keeps its design: gaps between neighbours, every photo near its slot', template => {
    const gap = { horizontal: 9, vertical: 5 };
    const boxes = adjustLayoutForGap(template, gap, 1300, 700);
    expect(boxes.map(box => box.id).toSorted()).toEqual(template.images.map(slot => slot.id).toSorted());
    for (const slot of template.images) {
      const box = boxes.find(candidate => candidate.id === slot.id)!;
      expect(Math.abs(box.adjustedX_pt - slot.x * 1300), `${slot.id} x`).toBeLessThan(20);
      expect(Math.abs(box.adjustedY_pt - slot.y * 700), `${slot.id} y`).toBeLessThan(10);
      for (const other of boxes) {
        if (other.id <= box.id) continue;
        const [left, right] = box.adjustedX_pt < other.adjustedX_pt ? [box, other] : [other, box];
        const [top, bottom] = box.adjustedY_pt < other.adjustedY_pt ? [box, other] : [other, box];
        const across = right.adjustedX_pt - left.adjustedX_pt - left.adjustedWidth_pt;
        const down = bottom.adjustedY_pt - top.adjustedY_pt - top.adjustedHeight_pt;
        expect(across > 8.99 || down > 4.99, `${slot.id} and ${other.id} are ${across} across and ${down} down apart`).toBe(true);
      }
    }
  });

  test.each(ownGapTemplates)('$id fits slots that are not its own like any other layout', ({ adjustForGap }) => {
    const foreign: PlaceholderRect[] = [
      { id: 'img1', x: 0.1, y: 0, width: 0.3, height: 0.4 },
      { id: 'img5', x: 0.1, y: 0.4, width: 0.6, height: 0.5 },
    ];
    expect(adjustForGap!(foreign, 8, 1152, 576)).toEqual(adjustTemplateForGap(foreign, 8, 1152, 576));
  });
});
