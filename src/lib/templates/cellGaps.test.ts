import { expect, test } from 'vitest';
import { closeCellGaps, snapCellEdges } from './cellGaps';

test('closes exactly the image gap, and only between cells that face each other', () => {
  const cells = [
    { x: 0, y: 0, width: 0.4, height: 0.5 },
    { x: 0.41, y: 0.1, width: 0.3, height: 0.3 },
    { x: 0.72, y: 0.52, width: 0.2, height: 0.4 },
  ];
  const [left, middle, apart] = closeCellGaps(cells, { gapX: 0.01, gapY: 0.02 });
  expect(left!.width).toBeCloseTo(0.405, 9);
  expect([middle!.x, middle!.x + middle!.width]).toEqual([expect.closeTo(0.405, 9), expect.closeTo(0.71, 9)]);
  expect(apart).toEqual(cells[2]);
  expect(closeCellGaps(cells, { gapX: 0.02, gapY: 0 })).toEqual(cells);
});

test('edges snap to the first of a group, not to their neighbours', () => {
  const cells = [0.1, 0.10002, 0.10004].map(x => ({ x, y: 0, width: 0.5, height: 1 }));
  expect(snapCellEdges(cells).map(cell => cell.x)).toEqual([0.1, 0.1, 0.10004]);
});
