import type { PlaceholderRect } from '../../../types/templates';

/**
 * How much two pages look alike, 0..1. Their photos are compared in order; a photo of another size tells two pages
 * apart much sooner than one of the same size that stands a little further left.
 */
export function pageLayoutSimilarity(page: readonly PlaceholderRect[], other: readonly PlaceholderRect[]): number {
  if (page.length !== other.length) return 0;
  let difference = 0;
  page.forEach((slot, index) => {
    const twin = other[index] ?? slot;
    const size = Math.abs(slot.width - twin.width) + Math.abs(slot.height - twin.height);
    const place = Math.abs(slot.x + slot.width / 2 - twin.x - twin.width / 2) + Math.abs(slot.y + slot.height / 2 - twin.y - twin.height / 2);
    difference += 1.7 * size + place;
  });
  return Math.max(0, 1 - difference / Math.max(1, page.length));
}

/**
 * Puts pages of one photo count in order, best first: photos that fill the page, stand in its middle and run from edge
 * to edge are offered before small ones at a side.
 */
export function pageLayoutQuality(page: readonly PlaceholderRect[]): number {
  const left = Math.min(...page.map(slot => slot.x));
  const right = Math.max(...page.map(slot => slot.x + slot.width));
  const top = Math.min(...page.map(slot => slot.y));
  const bottom = Math.max(...page.map(slot => slot.y + slot.height));
  const coverage = page.reduce((sum, slot) => sum + slot.width * slot.height, 0);
  const offCentre = Math.hypot((left + right) / 2 - 0.5, (top + bottom) / 2 - 0.5);
  const reachesEdges = right - left > 0.999 || bottom - top > 0.999;
  return coverage - 0.7 * offCentre + (reachesEdges ? 0.01 : 0);
}
