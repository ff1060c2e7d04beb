import type { CoverConfig, CoverTexture } from '../../types/cover';
import { rgbToHex } from '../drawing/colors';
import type { EdgeFlags } from '../drawing/frameEdges';
import { readColor } from '../drawing/readColor';
import { clamp, isFiniteNumber } from '../records';
import type { CoverBox } from './coverGeometry';

const defaultWallColor = '#cfc8ba';

export function isCutoutEnabled(config: CoverConfig | undefined): boolean {
  return config?.imageCutoutEffect !== false;
}

export function getCutoutDepth(config: CoverConfig | undefined): number {
  return isFiniteNumber(config?.imageCutoutDepth) ? clamp(config.imageCutoutDepth, 0, 1) : 0.5;
}

/** The colour that the user chose, else a duller and darker tone of the material. */
export function resolveCutoutWallColor(texture: CoverTexture | undefined, wallColor: string | undefined): string {
  const chosen = readHex(wallColor);
  if (chosen) return hexOf(chosen);
  const material = readHex(texture?.kind === 'custom' ? texture.underlayColor : texture?.color);
  if (!material) return defaultWallColor;
  const [r, g, b] = material;
  const luma = 0.299 * r + 0.587 * g + 0.114 * b;
  return hexOf(material.map(channel => 0.9 * (channel + 0.15 * (luma - channel))));
}

/** A side of the photo that reaches the cover's edge has no wall. */
export function cutoutWallEdges({ x, y, width, height }: CoverBox, tolerance = 0.012): EdgeFlags {
  return { top: y > tolerance, right: x + width < 1 - tolerance, bottom: y + height < 1 - tolerance, left: x > tolerance };
}

/** How a photo that lies deeper than the material around it looks. Lengths in pixels. */
export interface CutoutRecessModel {
  /** The width of the walls. */
  bPx: number;
  wall: Record<'base' | keyof EdgeFlags, string>;
  /** The shadow that the material throws onto the photo. */
  castX: number;
  castY: number;
  castBlur: number;
  castA: number;
  /** The soft shadow in all corners. */
  aoBlur: number;
  aoA: number;
  /** The black veil over the whole photo. */
  dimA: number;
}

/** `coverHeightPx`: the recess grows with the cover, not with the photo. */
export function cutoutRecessModel(depth: number, coverHeightPx: number, wallColor: string): CutoutRecessModel {
  const d = clamp(depth, 0, 1);
  const width = Math.max(1.5, coverHeightPx * (0.004 + 0.012 * d));
  const base = readHex(wallColor) ?? readHex(defaultWallColor)!;
  const toward = (end: number, share: number): string => hexOf(base.map(channel => channel + share * (end - channel)));
  const [shade, shine] = [0.28 + 0.22 * d, 0.15 + 0.12 * d];
  return {
    bPx: width,
    wall: { base: hexOf(base), top: toward(0, shade), left: toward(0, 0.55 * shade), bottom: toward(255, shine), right: toward(255, 0.55 * shine) },
    castX: 0.55 * width,
    castY: width,
    castBlur: 2.2 * width,
    castA: 0.3 + 0.25 * d,
    aoBlur: 1.2 * width,
    aoA: 0.1 + 0.1 * d,
    dimA: 0.03 + 0.05 * d,
  };
}

/** The walls around a round opening, in fractions of a turn clockwise from the top: each side's colour blends into the next. */
export function wallRingStops({ wall }: CutoutRecessModel): [at: number, color: string][] {
  // oxfmt-ignore
  const sides = [[0, wall.top], [1, wall.top], [2, wall.right], [4, wall.right], [5, wall.bottom], [7, wall.bottom], [8, wall.left], [10, wall.left], [11, wall.top], [12, wall.top]] as const;
  return sides.map(([twelfth, color]) => [twelfth / 12, color]);
}

function readHex(text: string | undefined): [r: number, g: number, b: number] | undefined {
  const digits = /^#?([\da-f]{3}|[\da-f]{6})$/i.exec(text?.trim() ?? '')?.[1];
  const color = digits === undefined ? undefined : readColor(`#${digits}`);
  return color && [color.r, color.g, color.b];
}

function hexOf(channels: readonly number[]): string {
  const [r, g, b] = channels.map(channel => Math.round(clamp(channel, 0, 255))) as [number, number, number];
  return rgbToHex(r, g, b);
}
