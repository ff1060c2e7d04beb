import type { MissingPhoto, NumberedSpread } from '../../spread/photoSource';

/** Clients look at pages on a screen. */
export const proofDpi = 150;

/** All that the worker needs to paint a book's pages: the book as it was when the proof was begun. */
export interface PageJob {
  sendingId: number;
  /** In book order. */
  spreads: readonly NumberedSpread[];
  /** What the binding's knife takes away at the outer edges. */
  bleedPt: number;
  /** Where the project keeps the previews of its photos. */
  projectFolder: string | null;
}

export interface PagesDone {
  /** Photos that were drawn from a smaller copy. */
  fromCopies: number;
  missing: readonly MissingPhoto[];
}

/** "spread-007-L.jpg" */
export function pageNames({ number }: Pick<NumberedSpread, 'number'>): [left: string, right: string] {
  const spread = `spread-${String(number).padStart(3, '0')}`;
  return [`${spread}-L.jpg`, `${spread}-R.jpg`];
}
