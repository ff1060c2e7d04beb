import { hexColorPattern, type RgbaColor, rgbToHex } from './colors';
import { clamp } from '../records';

const rgbPattern = /^rgba?\(\s*([\d.]+)\s*,\s*([\d.]+)\s*,\s*([\d.]+)\s*(?:,\s*([\d.]+)\s*)?\)$/i;

/** Reads "#abc", "#aabbcc", "#aabbccdd", "rgb(…)" and "rgba(…)"; nothing for any other text. */
export function readColor(text: string): RgbaColor | undefined {
  const [, digits] = /^#([\da-f]{3}|[\da-f]{6}|[\da-f]{8})$/i.exec(text.trim()) ?? [];
  if (digits) {
    const pairs = digits.length === 3 ? [...digits].map(digit => digit + digit) : digits.match(/../g)!;
    const [r = 0, g = 0, b = 0, a = 255] = pairs.map(pair => Number.parseInt(pair, 16));
    return { r, g, b, a: a / 255 };
  }
  const numbers = rgbPattern
    .exec(text.trim())
    ?.slice(1)
    .map(number => (number === undefined ? 1 : Number.parseFloat(number)));
  if (!numbers || numbers.some(Number.isNaN)) return undefined;
  const [r = 0, g = 0, b = 0] = numbers.map(channel => Math.round(clamp(channel, 0, 255)));
  return { r, g, b, a: clamp(numbers[3] ?? 1, 0, 1) };
}

/** "#rrggbb" for colour fills and borders, which keep no other form. */
export function normalizeHexColor(text: string, fallback: string): string {
  if (hexColorPattern.test(text)) return text;
  const color = readColor(text);
  return color ? rgbToHex(color.r, color.g, color.b) : fallback;
}
