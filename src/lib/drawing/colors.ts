/** Channels 0..255, alpha 0..1. */
export interface RgbaColor {
  r: number;
  g: number;
  b: number;
  a: number;
}

export const hexColorPattern = /^#[0-9a-f]{6}$/i;

const rgbaPattern = /^rgba?\((\d+),\s*(\d+),\s*(\d+)(?:,\s*(\d*\.?\d+|\d+\.))?\)$/i;

/** Text that can't be read is opaque black. */
export function parseRgbaColor(text: string): RgbaColor {
  const [, r = 0, g = 0, b = 0, a = 1] = rgbaPattern.exec(text) ?? [];
  return { r: Number(r), g: Number(g), b: Number(b), a: Number(a) };
}

export function rgbaToHex(text: string): string {
  const { r, g, b } = parseRgbaColor(text);
  return rgbToHex(r, g, b);
}

export function hexToRgba(hex: string): string {
  const channel = (start: number) => Number.parseInt(hex.slice(start, start + 2), 16);
  return `rgba(${channel(1)},${channel(3)},${channel(5)},1)`;
}

export function rgbToHex(r: number, g: number, b: number): string {
  return `#${[r, g, b].map(channel => channel.toString(16).padStart(2, '0')).join('')}`;
}

export function colorToCss({ r, g, b, a }: RgbaColor): string {
  return a >= 1 ? rgbToHex(r, g, b) : `rgba(${r}, ${g}, ${b}, ${Number(a.toFixed(3))})`;
}
