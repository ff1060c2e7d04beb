import { expect, test } from 'vitest';
import { colourProfileText } from './imagePreview';

test.each([
  ['srgb', 'RGB 8-bit', 'sRGB • RGB 8-bit'],
  ['rgb16', 'RGB 16-bit', 'sRGB • RGB 16-bit'],
  ['b-w', 'Grayscale 8-bit', 'Grayscale 8-bit'],
  ['cmyk', 'CMYK 8-bit', 'CMYK 8-bit'],
  ['Display P3', 'RGB 8-bit', 'Display P3 • RGB 8-bit'],
])('the colours of a photo that the decoder calls "%s"', (colorProfile, ColorSpaceData, text) => {
  expect(colourProfileText({ colorProfile, raw: { icc: { ColorSpaceData } } })).toBe(text);
});
