import type { PageSide, PlaceholderRect } from '../../types/templates';

/** The fold of a spread lies at x 0.5. */
type Across = Pick<PlaceholderRect, 'x' | 'width'>;

/** By its centre, whatever part of it reaches over the fold. */
export function isOnLeftHalf({ x, width }: Across): boolean {
  return x + width / 2 < 0.5;
}

/** Lies on both sides of the fold by more than a hair, as a layout that was made for its photos may. */
export function liesAcrossFold({ x, width }: Across): boolean {
  return x < 0.499 && x + width > 0.501;
}

const tolerance = 1e-6;

/** The slots that lie wholly on each page, and whether any lies on both. */
export function layoutPages(layout: readonly PlaceholderRect[]): Record<PageSide, PlaceholderRect[]> & { crossesFold: boolean } {
  return {
    left: layout.filter(({ x, width }) => x + width <= 0.5 + tolerance),
    right: layout.filter(({ x }) => x >= 0.5 - tolerance),
    crossesFold: layout.some(({ x, width }) => x < 0.5 - tolerance && x + width > 0.5 + tolerance),
  };
}
