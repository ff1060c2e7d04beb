import type { ProofSpreadMapping } from '../../types/project';
import type { Spread } from '../../types/spreads';

/** Spread id to the number by which clients know a spread: the cover is 0, the others count from 1 in book order. */
export function numberSpreads(spreads: readonly Pick<Spread, 'id' | 'isCover'>[]): ProofSpreadMapping {
  const inside = spreads.filter(({ isCover }) => !isCover);
  return Object.fromEntries(spreads.map(spread => [spread.id, spread.isCover ? 0 : inside.indexOf(spread) + 1]));
}
