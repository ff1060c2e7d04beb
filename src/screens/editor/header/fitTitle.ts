/** Pixels. */
interface TitleRoom {
  available: number;
  icon: number;
  name: number;
  /** " • " and the place in the book. */
  position: number;
}

export type TitleFit = 'full' | 'name' | 'short' | 'icon' | 'none';

export const titleGapPx = 8;
/** A name is never cut shorter than this. */
const shortestPx = 60;

/** How much of the title there is room for. */
export function fitTitle({ available, icon, name, position }: TitleRoom): TitleFit {
  const start = icon + titleGapPx;
  if (start + name + position <= available) return 'full';
  if (start + name <= available) return 'name';
  if (start + shortestPx <= available) return 'short';
  return icon + 4 <= available ? 'icon' : 'none';
}
