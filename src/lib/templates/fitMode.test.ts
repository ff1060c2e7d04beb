import { expect, test } from 'vitest';
import { applyFitTransformToBox, applyFitTransformToSlots, computeFitModeTransform, sameLayout, type FitMode } from './fitMode';

test.each<{ name: string; design: number; spread: number; mode?: FitMode; box: number[]; clips: boolean }>([
  { name: 'almost the same shape', design: 3, spread: 2.97, mode: 'expand', box: [0.2, 0.4, 0.5, 0.6], clips: false },
  { name: 'stretched', design: 3, spread: 2, box: [0.2, 0.4, 0.5, 0.6], clips: false },
  { name: 'a wide template contained', design: 3, spread: 2, mode: 'contain', box: [0.2, 1 / 6 + 0.8 / 3, 0.5, 0.4], clips: false },
  { name: 'a narrow template contained', design: 4 / 3, spread: 2, mode: 'contain', box: [1 / 6 + 0.4 / 3, 0.4, 1 / 3, 0.6], clips: false },
  { name: 'a wide template expanded', design: 3, spread: 2, mode: 'expand', box: [0.05, 0.4, 0.75, 0.6], clips: true },
  { name: 'a narrow template expanded', design: 4 / 3, spread: 2, mode: 'expand', box: [0.2, 0.35, 0.5, 0.9], clips: true },
])('$name', ({ design, spread, mode, box, clips }) => {
  const fit = computeFitModeTransform(design, spread, mode);
  const [slot] = applyFitTransformToSlots([{ id: 'img4', x: 0.2, y: 0.4, width: 0.5, height: 0.6 }], fit);
  const [x, y, width, height] = box.map(value => expect.closeTo(value, 9) as number);
  expect(slot).toEqual({ id: 'img4', x, y, width, height });
  expect(fit.needsClipping).toBe(clips);

  const inPoints = applyFitTransformToBox(200, 280, 500, 420, fit, 1000, 700);
  expect([inPoints.x / 1000, inPoints.y / 700, inPoints.width / 1000, inPoints.height / 700]).toEqual([x, y, width, height]);
});

test('layouts are the same whatever the order and names of their slots', () => {
  const layout = [
    { id: 'a', x: 0, y: 0.1, width: 0.3, height: 0.4 },
    { id: 'b', x: 0.5, y: 0.2, width: 0.3, height: 0.4 },
  ];
  const renamed = layout.toReversed().map(slot => ({ ...slot, id: `${slot.id}2` }));
  expect(sameLayout(layout, renamed)).toBe(true);
  expect(sameLayout(layout, [renamed[0]!, { ...renamed[1]!, y: 0.1002 }])).toBe(false);
  expect(sameLayout([layout[0]!, layout[0]!], layout)).toBe(false);
});
