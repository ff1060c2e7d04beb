import type { SpreadPicture } from '../../spread/picture';

/** Clients look at pages on a screen. */
export const proofDpi = 150;

/** All that the worker needs to paint a book's pages: the book as it was when the proof was begun. */
export interface PageJob {
  sendingId: number;
  /** In book order. */
  spreads: readonly JobSpread[];
  /** What the binding's knife takes away at the outer edges. */
  bleedPt: number;
  /** Where the project keeps the previews of its photos. */
  projectFolder: string | null;
}

export interface JobSpread {
  picture: SpreadPicture;
  /** As clients know it: the cover is 0. */
  number: number;
}

export interface PagesDone {
  /** Photos that were drawn from a smaller copy. */
  fromCopies: number;
  /** Photos that can't be seen in the proof, by their spread's number. */
  missing: readonly MissingPhoto[];
}

export interface MissingPhoto {
  number: number;
  name: string;
}

/** "spread-007-L.jpg" */
export function pageNames({ number }: Pick<JobSpread, 'number'>): [left: string, right: string] {
  const spread = `spread-${String(number).padStart(3, '0')}`;
  return [`${spread}-L.jpg`, `${spread}-R.jpg`];
}
