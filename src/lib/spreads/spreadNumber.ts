import type { ProofSpreadMapping } from '../../types/project';
import type { Spread } from '../../types/spreads';
import { findCover } from './coverAndInside';

export const coverNumber = 0;

/** The number by which the user knows a spread: from 1 inside the cover, which is 0 and called "Cover". */
export function spreadNumberLabel(index: number, spreads: readonly Pick<Spread, 'isCover'>[]): number {
  return findCover({ spreads }) ? index : index + 1;
}

/** Spread id to that number, as clients get it. */
export function numberSpreads(spreads: readonly Pick<Spread, 'id' | 'isCover'>[]): ProofSpreadMapping {
  return Object.fromEntries(spreads.map(({ id }, index) => [id, spreadNumberLabel(index, spreads)]));
}

/** "Spread 4" */
export function spreadName(number: number): string {
  return number === coverNumber ? 'Cover' : `Spread ${number}`;
}
