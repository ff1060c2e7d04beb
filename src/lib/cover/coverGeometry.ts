import type { BookSize } from '../../types/book';
import type { CoverConfig } from '../../types/cover';
import type { Spread } from '../../types/spreads';
import { clamp, isFiniteNumber } from '../records';

/** The id of the cover spread, and the key of its photo boxes among the custom layouts. */
export const coverSpreadId = 'cover';

const maxSpineWidthIn = 3;
const minSpineWidthIn = { hardcover: 0.25, softcover: 0.04 };

export const defaultCoverConfig: CoverConfig = {
  texture: { kind: 'builtin', textureId: 'leather', color: '#4a3020' },
  textureIntensity: 3.4,
  imageCornerRadiusPt: 0,
  imageCutoutEffect: true,
};

export function defaultCoverSpread(overrides: Partial<CoverConfig> = {}): Spread {
  return { id: coverSpreadId, templateId: '__blank__', images: [], isCover: true, coverConfig: { ...defaultCoverConfig, ...overrides } };
}

export function coverTypeForSize(size: Pick<BookSize, 'id' | 'title'>): 'hardcover' | 'softcover' {
  return /soft[ -]?cover|paperback/i.test(`${size.title} ${size.id}`) ? 'softcover' : 'hardcover';
}

/** Inches: the width that the user set, else an estimate from the pages. */
export function getSpineWidth(
  config: CoverConfig | undefined,
  spreadCount: number,
  pageWidthIn = 10,
  coverType: 'hardcover' | 'softcover' = config?.coverType ?? 'hardcover',
): number {
  if (isFiniteNumber(config?.spineWidthIn)) return clamp(config.spineWidthIn, 0, maxSpineWidthIn);
  const pages = 2 * spreadCount;
  const estimate = coverType === 'hardcover' ? 2 * (0.2 + 0.008 * pageWidthIn + 0.004 * pages) : 2 * (0.02 + 0.0032 * pages);
  return Math.round(clamp(estimate, minSpineWidthIn[coverType], maxSpineWidthIn) * 1000) / 1000;
}

/** The cover laid out flat, back board to front board, in points and in fractions of the whole wrap. */
export function coverBands(boardWidthPt: number, heightPt: number, spineIn: number) {
  const spineWidthPt = 72 * spineIn;
  const totalWidthPt = 2 * boardWidthPt + spineWidthPt;
  const spineFraction = totalWidthPt > 0 ? spineWidthPt / totalWidthPt : 0;
  const board = (1 - spineFraction) / 2;
  return {
    totalWidthPt,
    totalHeightPt: heightPt,
    spineWidthPt,
    spineFraction,
    backBand: { x: 0, width: board },
    spineBand: { x: board, width: spineFraction },
    frontBand: { x: board + spineFraction, width: board },
  };
}
