import type { Spread } from '../../types/spreads';

/** The number by which the user knows a spread. The cover has none: it is called "Cover". */
export function spreadNumberLabel(index: number, spreads: readonly Spread[]): number {
  return spreads[0]?.isCover ? index : index + 1;
}

/** "Spread 4"; the cover counts as 0. */
export function spreadName(number: number): string {
  return number === 0 ? 'Cover' : `Spread ${number}`;
}
