import type { Spread } from '../../types/spreads';

/** A book's spreads in their order: the cover first, if there is one, then those inside it. */
interface Book<Listed> {
  readonly spreads: readonly Listed[];
}

export function findCover<Listed extends Pick<Spread, 'isCover'>>({ spreads: [first] }: Book<Listed>): Listed | undefined {
  return first?.isCover ? first : undefined;
}

export function isCoverId(book: Book<Pick<Spread, 'id' | 'isCover'>>, spreadId: string): boolean {
  return findCover(book)?.id === spreadId;
}

export function spreadsInside<Listed extends Pick<Spread, 'isCover'>>({ spreads }: Book<Listed>): Listed[] {
  return spreads.filter(({ isCover }) => !isCover);
}
