import { expect, test } from 'vitest';
import { hasStrip, marginFlaws } from './pageMargins';

const full = { x: 0.5, y: 0, width: 0.5, height: 1 };

test.each([
  { name: 'half an inch above photos that run across the page', left: { x: 0, y: 0.0625, width: 0.5, height: 0.875 }, isStrip: true },
  { name: 'half an inch beside photos that run down the page', left: { x: 0, y: 0, width: 0.48, height: 1 }, isStrip: true },
  { name: 'a margin that trimming may eat', left: { x: 0.0125, y: 0.1, width: 0.45, height: 0.8 }, isStrip: true },
  { name: 'half an inch around a photo', left: { x: 0.0209, y: 0.0625, width: 0.4582, height: 0.875 }, isStrip: false },
  { name: 'wide white above and below', left: { x: 0, y: 0.2, width: 0.5, height: 0.6 }, isStrip: false },
  { name: 'an image gap at the fold', left: { x: 0, y: 0, width: 0.497, height: 1 }, isStrip: false },
])('a strip of white on pages of 12 x 8 inches: $name ($isStrip)', ({ left, isStrip }) => {
  expect(hasStrip([left, full], { widthIn: 12, heightIn: 8 })).toBe(isStrip);
  expect(hasStrip([full], { widthIn: 12, heightIn: 8 })).toBe(false);
});

test('a low row of photos across a page speaks against a layout, a high one does not', () => {
  const beside = (height: number): number => marginFlaws([full, { x: 0, y: (1 - height) / 2, width: 0.5, height }], { widthIn: 8, heightIn: 12 });
  expect(beside(0.3)).toBeGreaterThan(0);
  expect(beside(0.5)).toBe(0);
});
