import { photoNumbers } from '../spread/photoNumbers';
import type { SpreadPicture } from '../spread/picture';
import type { Surface } from './surface';

/** Pixels from the left and the lower edge of the spread. */
interface PlacedNumber {
  id: string;
  text: string;
  left: number;
  bottom: number;
}

/**
 * The numbers stand in the same corners as in print, but keep their size on screen. So does their distance from the corner, where
 * they may cover a little of a thick border. They stay clear of what will be trimmed off.
 */
export function placeImageNumbers(
  picture: SpreadPicture,
  { pxPerPt, bleedAreaMode, bleedPx }: Pick<Surface, 'pxPerPt' | 'bleedAreaMode' | 'bleedPx'>,
  scale: number,
): PlacedNumber[] {
  const hasTrim = bleedAreaMode !== 'ignore' && bleedPx > 0;
  const insetPx = 4 * scale;
  const insideTrim = (px: number): number => (hasTrim ? Math.max(px, bleedPx + insetPx) : px);
  const besideBorderPx = (borderPt: number): number => (borderPt >= 8 ? Math.min(borderPt * (hasTrim ? 0.5 : 0.6), 15) * scale : 0);
  return photoNumbers(picture, borderPt => (insetPx + besideBorderPx(borderPt)) / pxPerPt).map(({ id, text, leftPt, bottomPt }) => ({
    id,
    text,
    left: insideTrim(leftPt * pxPerPt),
    bottom: insideTrim((picture.heightPt - bottomPt) * pxPerPt),
  }));
}
