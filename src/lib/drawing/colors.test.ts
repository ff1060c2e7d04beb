import { expect, test } from 'vitest';
import { colorFillCss, isValidColorFill, mayHaveTransparency } from './colorFill';
import { colorToCss, hexToRgba, parseRgbaColor, rgbaToHex } from './colors';

test.each([
  ['rgba(10,20,30,0.5)', { r: 10, g: 20, b: 30, a: 0.5 }],
  ['RGB(10, 20, 30)', { r: 10, g: 20, b: 30, a: 1 }],
  ['rgba( 10,20,30,0.5)', { r: 0, g: 0, b: 0, a: 1 }],
  ['#0a141e', { r: 0, g: 0, b: 0, a: 1 }],
])('%s reads as %o', (text, color) => {
  expect(parseRgbaColor(text)).toEqual(color);
});

test('colours change their form and stay the same', () => {
  expect(rgbaToHex('rgb(255, 0, 16)')).toBe('#ff0010');
  expect(hexToRgba('#Ff0010')).toBe('rgba(255,0,16,1)');
  expect(parseRgbaColor(colorToCss({ r: 1, g: 22, b: 133, a: 0.25 }))).toEqual({ r: 1, g: 22, b: 133, a: 0.25 });
  expect(colorToCss({ r: 1, g: 22, b: 133, a: 1 })).toBe('#011685');
});

test.each([
  [{ type: 'solid', color: '#aAbB01' }, true],
  [{ type: 'solid', color: '#abc' }, false],
  [{ type: 'linear', color: '#000000' }, false],
  [{ type: 'linear', color: '#000000', color2: '#ffffff' }, true],
  [{ type: 'radial', color: '#000000', color2: '#ffffff' }, false],
  [null, false],
])('%o is a fill: %s', (value, expected) => {
  expect(isValidColorFill(value)).toBe(expected);
});

test.each([
  [-90, 270],
  [undefined, 180],
  [360, 0],
  [450, 90],
])('a fill at an angle of %s runs at %i degrees', (angle, degrees) => {
  const fill = { type: 'linear', color: '#102030', color2: '#405060', ...(angle !== undefined && { angle }) } as const;
  expect(colorFillCss(fill)).toBe(`linear-gradient(${degrees}deg, #102030, #405060)`);
});

test.each([
  ['a/b.PNG?v=3', true],
  ['b.tif', true],
  ['b.jpg', false],
  ['b.png.jpg', false],
  ['', false],
])('%s may be transparent: %s', (path, expected) => {
  expect(mayHaveTransparency(path)).toBe(expected);
});
