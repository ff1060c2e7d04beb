import { expect, test } from 'vitest';
import { sizeAfterDrag, sizeWhileDragging, trayLimits } from './trayLimits';

test.each([
  { name: 'a slow pull below the smallest width', tray: 'photos', side: 'left', asked: 150, speed: 0.1, size: 190 },
  { name: 'a quick flick below it', tray: 'photos', side: 'left', asked: 180, speed: 0.9, size: 'closed' },
  { name: 'a long pull below it', tray: 'photos', side: 'left', asked: 120, speed: 0.1, size: 'closed' },
  { name: 'more than the largest width', tray: 'photos', side: 'left', asked: 700, speed: 0.1, size: 480 },
  { name: 'close to the smallest height', tray: 'spreads', side: 'bottom', asked: 110, speed: 0.1, size: 96 },
  { name: 'more than a third of the window', tray: 'spreads', side: 'bottom', asked: 390, speed: 0.1, size: 300 },
] as const)('$name gives the $tray tray $size', ({ tray, side, asked, speed, size }) => {
  expect(sizeWhileDragging(asked, speed, tray, trayLimits(tray, side, 900))).toBe(size);
});

test.each([
  [210, 190],
  [220, 220],
])('let go at %i, the photo tray takes %i', (at, size) => {
  expect(sizeAfterDrag(at, trayLimits('photos', 'left', 900))).toBe(size);
});
