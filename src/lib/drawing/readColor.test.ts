import { expect, test } from 'vitest';
import { normalizeHexColor, readColor } from './readColor';

test.each([
  ['#ABC', { r: 170, g: 187, b: 204, a: 1 }],
  [' #01020380 ', { r: 1, g: 2, b: 3, a: 128 / 255 }],
  ['rgb( 300, 10 ,20)', { r: 255, g: 10, b: 20, a: 1 }],
  ['rgba(1, 2, 3, 0.5)', { r: 1, g: 2, b: 3, a: 0.5 }],
  ['rgb(-1, 2, 3)', undefined],
  ['#12345', undefined],
  ['red', undefined],
])('%s reads as %o', (text, color) => {
  expect(readColor(text)).toEqual(color);
});

test.each([
  ['#AbCdEf', '#AbCdEf'],
  ['#abc', '#aabbcc'],
  ['rgba(300, 10, 20, 0.5)', '#ff0a14'],
  ['rgb(-1, 10, 20)', '#000000'],
])('%s becomes %s', (text, hex) => {
  expect(normalizeHexColor(text, '#000000')).toBe(hex);
});
