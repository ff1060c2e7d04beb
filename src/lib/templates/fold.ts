import type { PageSide, PlaceholderRect } from '../../types/templates';

/** The fold of a spread lies at x 0.5. */
type Across = Pick<PlaceholderRect, 'x' | 'width'>;

/** By its centre, whatever part of it reaches over the fold. */
export function isOnLeftHalf({ x, width }: Across): boolean {
  return x + width / 2 < 0.5;
}

/** By more than a hair: the frames of layouts that are made for their photos don't meet the fold exactly. */
export function liesAcrossFold({ x, width }: Across): boolean {
  return x < 0.499 && x + width > 0.501;
}

/** A slot that only just reaches over the fold lies on both pages. */
export function isPlaceholderOnLeftPage(slot: Across): boolean {
  const { x, width } = slot;
  return isOnLeftHalf(slot) || (x + width <= 0.55 && x < 0.5);
}

export function isPlaceholderOnRightPage(slot: Across): boolean {
  const { x, width } = slot;
  return !isOnLeftHalf(slot) || (x >= 0.45 && x + width > 0.5);
}

/** Whether a slot reaches far into both pages, so that they can't be laid out one by one. */
export function placeholderSpansGutter({ x, width }: Across): boolean {
  return 0.5 - x > 0.05 && x + width - 0.5 > 0.05;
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

/** From fractions of the spread to fractions of the page on that side, and back. */
export function spreadSlotToPage<Slot extends Across>(slot: Slot, side: PageSide): Slot {
  return { ...slot, x: 2 * (side === 'left' ? slot.x : slot.x - 0.5), width: 2 * slot.width };
}

export function pageSlotToSpread<Slot extends Across>(slot: Slot, side: PageSide): Slot {
  return { ...slot, x: (side === 'left' ? 0 : 0.5) + slot.x / 2, width: slot.width / 2 };
}
