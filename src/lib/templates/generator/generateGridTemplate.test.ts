import { expect, test } from 'vitest';
import { generateGridTemplate } from './generateGridTemplate';
import { generateSpreadTemplate } from './generateSpreadTemplate';

test.each([
  { name: 'one photo fills a landscape page', count: 1, left: false, shape: 'HORIZONTAL', boxes: [[0.5, 0, 0.5, 1]] },
  {
    name: 'four photos of 3:2 fill it in two rows',
    count: 4,
    left: true,
    shape: 'HORIZONTAL',
    boxes: [
      [0, 0, 0.25, 0.5],
      [0.25, 0, 0.25, 0.5],
      [0, 0.5, 0.25, 0.5],
      [0.25, 0.5, 0.25, 0.5],
    ],
  },
  {
    name: 'two are stacked on a square page',
    count: 2,
    left: true,
    shape: 'SQUARE',
    boxes: [
      [0.0625, 0, 0.375, 0.5],
      [0.0625, 0.5, 0.375, 0.5],
    ],
  },
] as const)('$name', ({ count, left, shape, boxes }) => {
  const { images } = generateGridTemplate(count, left, 0.5, 1, shape);
  expect(images).toHaveLength(boxes.length);
  boxes.forEach(([x, y, width, height], index) => {
    expect(images[index]?.x).toBeCloseTo(x);
    expect(images[index]?.y).toBeCloseTo(y);
    expect(images[index]?.width).toBeCloseTo(width);
    expect(images[index]?.height).toBeCloseTo(height);
  });
});

test('fifteen photos on a square page: four rows of four squares, the last with three', () => {
  const { images } = generateGridTemplate(15, true, 0.5, 1, 'SQUARE');
  expect(images[14]).toMatchObject({ x: 0.25, y: 0.75, width: 0.125, height: 0.25 });
});

test('a page that is not generated keeps its slots, and all are numbered afresh', () => {
  const current = [
    { id: 'img1', x: 0.6, y: 0.1, width: 0.2, height: 0.3 },
    { id: 'img2', x: 0.05, y: 0.2, width: 0.4, height: 0.5 },
  ];
  const settings = { shape: 'VERTICAL', totalImages: 2, leftImages: 1, generateLeft: false, generateRight: true, variation: 0 } as const;
  const { name, images } = generateSpreadTemplate(settings, current);
  expect(name).toBe('Generated 2-image VERTICAL');
  expect(images[0]).toEqual({ id: 'img1', x: 0.05, y: 0.2, width: 0.4, height: 0.5 });
  expect(images[1]).toMatchObject({ id: 'img2', x: 0.5, width: 0.5 });
});
