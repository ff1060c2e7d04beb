import type { PlaceholderRect } from '../../types/templates';

/** Edges may lie so far beyond the sheet after sums of rounded numbers. */
const tolerance = 1e-6;
/** Of the sheet; less is a slip of the hand. The thinnest frame of the catalogue takes up four times as much. */
const thinnest = 0.01;

/** Why a layout must not stand in the catalogue; nothing when it may. */
export function layoutFlaw(images: readonly PlaceholderRect[]): string | undefined {
  if (images.length === 0) return 'A layout needs at least one frame.';
  for (const { id, x, y, width, height } of images) {
    if (Math.min(width, height) < thinnest) return `${id} is too thin to be seen.`;
    if (Math.min(x, y) < -tolerance || Math.max(x + width, y + height) > 1 + tolerance) return `${id} reaches off the sheet.`;
  }
  return undefined;
}
