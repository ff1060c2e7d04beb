import type { ColorFill } from '../../types/spreads';
import { hexColorPattern } from './colors';

/** Whether a placeholder's fill can be drawn. Anything else counts as no fill. */
export function isValidColorFill(value: unknown): value is ColorFill {
  if (typeof value !== 'object' || value === null) return false;
  const { type, color, color2 } = value as Record<string, unknown>;
  return isHexColor(color) && (type === 'solid' || (type === 'linear' && isHexColor(color2)));
}

function isHexColor(value: unknown): boolean {
  return typeof value === 'string' && hexColorPattern.test(value);
}

/** Degrees from 0 up to 360, clockwise from straight up. */
export function colorFillAngle({ angle }: ColorFill): number {
  return Number.isFinite(angle) ? ((angle! % 360) + 360) % 360 : 180;
}

export function colorFillCss(fill: ColorFill): string {
  return fill.type === 'linear' && fill.color2 ? `linear-gradient(${colorFillAngle(fill)}deg, ${fill.color}, ${fill.color2})` : fill.color;
}

/** Whether a fill may show through a photo of this file type, and so must be painted under it. */
export function mayHaveTransparency(path: string): boolean {
  return /\.(png|webp|gif|tiff?|avif)(\?.*)?$/i.test(path);
}
