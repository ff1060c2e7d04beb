import type { BookSize } from '../../types/book';
import type { CoverConfig, CoverTexture, CreaseStyle, SpineStyle } from '../../types/cover';
import type { Spread } from '../../types/spreads';
import { clamp, isFiniteNumber } from '../records';
import { clothTextureIds, defaultCoverTexture, leatherTextureIds } from './materials';

/** The id of the cover spread, and the key of its photo boxes among the custom layouts. */
export const coverSpreadId = 'cover';

export type CoverType = 'hardcover' | 'softcover';

export const spineLimitsIn = { smallest: 0.05, largest: 3 };
export const creaseLimitsIn = { smallest: 0.02, largest: 0.6 };
export const defaultSpineShadingDepth = 0.5;

const minSpineWidthIn = { hardcover: 0.25, softcover: 0.04 };
/** Where a groove or a double crease begins, from the spine's edge onto the board. */
export const creaseOffsetIn = 0.02;
export const defaultCreaseWidth: Readonly<Record<CreaseStyle, number>> = { flush: 0.06, scored: 0.09, double: 0.24, groove: 0.28 };

export const defaultCoverConfig: CoverConfig = {
  texture: defaultCoverTexture,
  textureIntensity: 3.4,
  imageCornerRadiusPt: 0,
  imageCutoutEffect: true,
};

export function defaultCoverSpread(overrides: Partial<CoverConfig> = {}): Spread {
  return { id: coverSpreadId, templateId: '__blank__', images: [], isCover: true, coverConfig: { ...defaultCoverConfig, ...overrides } };
}

export function coverTypeForSize(size: Pick<BookSize, 'id' | 'title'>): CoverType {
  return /soft[ -]?cover|paperback/i.test(`${size.title} ${size.id}`) ? 'softcover' : 'hardcover';
}

/** Inches, from the pages and the binding. */
export function estimateSpineWidth(pages: number, coverType: CoverType, pageWidthIn = 10): number {
  const [count, width] = [Math.max(0, pages), Math.max(0, pageWidthIn)];
  const estimate = coverType === 'hardcover' ? 2 * (0.2 + 0.008 * width + 0.004 * count) : 2 * (0.02 + 0.0032 * count);
  return Math.round(clamp(estimate, minSpineWidthIn[coverType], spineLimitsIn.largest) * 1000) / 1000;
}

/** Inches: the width that the user set, else an estimate from the pages. */
export function getSpineWidth(
  config: CoverConfig | undefined,
  spreadCount: number,
  pageWidthIn = 10,
  coverType: CoverType = config?.coverType ?? 'hardcover',
): number {
  if (isFiniteNumber(config?.spineWidthIn)) return clamp(config.spineWidthIn, 0, spineLimitsIn.largest);
  return estimateSpineWidth(2 * spreadCount, coverType, pageWidthIn);
}

function resolveSpineStyle(style: CoverConfig['spineStyle'], coverType: CoverType): SpineStyle {
  if (style && style !== 'auto') return style;
  return coverType === 'softcover' ? 'softcover' : 'square';
}

/** Without a choice the crease suits the binding, then the material. */
function resolveCreaseStyle(config: CoverConfig | undefined, spineStyle: SpineStyle, texture: CoverTexture | undefined): CreaseStyle {
  const chosen = config?.creaseStyle;
  if (chosen && chosen !== 'auto') return chosen;
  if (spineStyle === 'softcover') return 'scored';
  if (texture?.kind !== 'builtin' || leatherTextureIds.has(texture.textureId)) return 'groove';
  return clothTextureIds.has(texture.textureId) ? 'double' : 'flush';
}

function getCreaseWidth(config: CoverConfig | undefined, style: CreaseStyle): number {
  return isFiniteNumber(config?.creaseWidthIn) ? clamp(config.creaseWidthIn, creaseLimitsIn.smallest, creaseLimitsIn.largest) : defaultCreaseWidth[style];
}

/** Inches from the spine's edge onto the board. Flush and scored creases lie on that edge. */
function creaseExtentIn(widthIn: number, style: CreaseStyle): number {
  return style === 'flush' || style === 'scored' ? widthIn / 2 : creaseOffsetIn + widthIn;
}

/** The cover laid out flat, back board to front board. Its spine lies in the middle and takes its width out of both boards. Fractions of the whole. */
export interface CoverShape {
  /** Of both boards together. */
  widthIn: number;
  coverType: CoverType;
  /** What the spine is when the user sets nothing. */
  estimatedSpineIn: number;
  spineWidthIn: number;
  spineStyle: SpineStyle;
  creaseStyle: CreaseStyle;
  creaseWidthIn: number;
  spineFraction: number;
  /** Where the spine ends and the front board begins. */
  frontEdge: number;
  /** Where the crease ends on the front board: photos and texts keep right of it. */
  frontHinge: number;
}

/** `spreadCount` leaves the cover out. */
export function coverShape(bookSize: Pick<BookSize, 'id' | 'title' | 'widthPt'>, config: CoverConfig | undefined, spreadCount: number): CoverShape {
  const pageWidthIn = (bookSize.widthPt > 0 ? bookSize.widthPt : 792) / 72;
  const widthIn = 2 * pageWidthIn;
  const coverType = coverTypeForSize(bookSize);
  const spineWidthIn = getSpineWidth(config, spreadCount, pageWidthIn, coverType);
  const spineStyle = resolveSpineStyle(config?.spineStyle, coverType);
  const creaseStyle = resolveCreaseStyle(config, spineStyle, config?.texture);
  const creaseWidthIn = getCreaseWidth(config, creaseStyle);
  const spineFraction = Math.min(0.9, spineWidthIn / widthIn);
  const frontEdge = 0.5 + spineFraction / 2;
  const frontHinge = Math.min(0.99, frontEdge + creaseExtentIn(creaseWidthIn, creaseStyle) / widthIn);
  const estimatedSpineIn = estimateSpineWidth(2 * spreadCount, coverType, pageWidthIn);
  return { widthIn, coverType, estimatedSpineIn, spineWidthIn, spineStyle, creaseStyle, creaseWidthIn, spineFraction, frontEdge, frontHinge };
}

/** The middle of what can be used of the front board. That of the back board lies as far from the other side. */
export function frontMiddle({ frontHinge }: CoverShape): number {
  return (1 + frontHinge) / 2;
}

/** Whether a text lies on the spine that has its middle at `x`, in percent of the cover. One in the very middle does, however thin the spine. */
export function isOnSpine(x: number, { frontEdge }: CoverShape): boolean {
  return Math.abs(x - 50) < 100 * (frontEdge - 0.5) + 0.01;
}

/** A box in fractions of the cover. */
export interface CoverBox {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The photo covers the whole front board. */
export function isFullBleedFrontImage({ x, y, width, height }: CoverBox, frontEdge: number): boolean {
  const near = 0.015;
  return x <= frontEdge + near && x + width >= 1 - near && y <= near && y + height >= 1 - near;
}
