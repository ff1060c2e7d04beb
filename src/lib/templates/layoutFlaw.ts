import type { PlaceholderRect } from '../../types/templates';

/** Edges may lie so far beyond the sheet after sums of rounded numbers. */
const tolerance = 1e-6;

/** Why a layout must not stand in the catalogue; nothing when it may. */
export function layoutFlaw(images: readonly PlaceholderRect[]): string | undefined {
  if (images.length === 0) return 'A layout needs at least one frame.';
  for (const { id, x, y, width, height } of images) {
    if (width <= 0 || height <= 0) return `${id} has no size.`;
    if (Math.min(x, y) < -tolerance || Math.max(x + width, y + height) > 1 + tolerance) return `${id} reaches off the sheet.`;
  }
  return undefined;
}
