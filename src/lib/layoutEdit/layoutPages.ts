import type { PageSide, PlaceholderRect } from '../../types/templates';

const tolerance = 1e-6;

/** The placeholders that lie wholly on each page, and whether any lies on both. */
export function layoutPages(layout: readonly PlaceholderRect[]): Record<PageSide, PlaceholderRect[]> & { crossesFold: boolean } {
  return {
    left: layout.filter(({ x, width }) => x + width <= 0.5 + tolerance),
    right: layout.filter(({ x }) => x >= 0.5 - tolerance),
    crossesFold: layout.some(({ x, width }) => x < 0.5 - tolerance && x + width > 0.5 + tolerance),
  };
}
