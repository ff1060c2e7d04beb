import type { BookDimension, LayoutClass, PageSide, PlaceholderRect, SpreadTemplate } from '../../types/templates';
import { closeCellGaps, snapCellEdges } from '../templates/cellGaps';
import { dimensionToClassification } from '../templates/classification';
import { sameLayout } from '../templates/fitMode';
import { isOnLeftHalf } from '../templates/fold';
import { slotId } from '../templates/numberedSlots';

/** A starred layout that was made for its photos. Its id holds the layout itself, so it outlives them. */
export interface FavoriteLayout extends Omit<SpreadTemplate, 'adjustForGap'> {
  /** The shape of the book in which it was starred, in upper case. */
  dimension: string;
}

export interface FavoritePageLayout extends FavoriteLayout {
  side: PageSide;
}

type Cell = Omit<PlaceholderRect, 'id'>;

/** Favourites that differ by less look the same. */
const sameLook = 0.01;

const layoutPrefix = 'fav-layout:';
const pagePrefix = 'fav-page:';

export function isFavoriteLayoutId(id: unknown): id is string {
  return typeof id === 'string' && id.startsWith(layoutPrefix);
}

function isFavoritePageLayoutId(id: unknown): id is string {
  return typeof id === 'string' && id.startsWith(pagePrefix);
}

/** Nothing for an id that holds no usable layout. */
export function parseFavoriteLayout(id: unknown): FavoriteLayout | null {
  if (!isFavoriteLayoutId(id)) return null;
  const text = id.slice(layoutPrefix.length);
  const colon = text.indexOf(':');
  const images = colon > 0 && parseCells(text.slice(colon + 1));
  return images ? favorite(id, `Favorite ${images.length}-up`, text.slice(0, colon), images) : null;
}

export function parseFavoritePageLayout(id: unknown): FavoritePageLayout | null {
  if (!isFavoritePageLayoutId(id)) return null;
  const [dimension, side, cells, ...rest] = id.slice(pagePrefix.length).split(':');
  if (dimension === undefined || cells === undefined || rest.length > 0 || (side !== 'left' && side !== 'right')) return null;
  const images = parseCells(cells);
  return images ? { ...favorite(id, `Favorite page ${images.length}-up`, dimension, images), side } : null;
}

/**
 * The favourite id of a generated spread layout. One that is already starred and looks the same gives its stored id,
 * so that its star shows as set. `gaps`: the image gap in fractions, which a favourite leaves out.
 */
export function favoriteLayoutId(
  cells: readonly Cell[],
  dimension: BookDimension,
  favorites: readonly string[],
  gaps?: { gapX: number; gapY: number },
): string {
  const ordered = favoriteLayoutCells(cells, gaps);
  const bookClass = dimensionToClassification(dimension);
  const stored = favorites.find(id => {
    const layout = parseFavoriteLayout(id);
    return layout?.dimension === bookClass && sameLayout(layout.images, ordered, sameLook);
  });
  return stored ?? `${layoutPrefix}${bookClass}:${cellsText(ordered)}`;
}

/** The same for a generated layout of one page. */
export function favoritePageLayoutId(cells: readonly Cell[], dimension: BookDimension, side: PageSide, favorites: readonly string[]): string {
  const ordered = cells.toSorted(readingOrder);
  const bookClass = dimensionToClassification(dimension);
  const stored = favorites.find(id => {
    const layout = parseFavoritePageLayout(id);
    return layout?.dimension === bookClass && layout.side === side && sameLayout(layout.images, ordered, sameLook);
  });
  return stored ?? `${pagePrefix}${bookClass}:${side}:${cellsText(ordered)}`;
}

/** The cells of a spread as they are stored: left page first, then from the top. */
function favoriteLayoutCells(cells: readonly Cell[], gaps?: { gapX: number; gapY: number }): Cell[] {
  const page = (cell: Cell) => (isOnLeftHalf(cell) ? 0 : 1);
  const closed = gaps ? closeCellGaps(cells, gaps) : cells;
  return closed.toSorted((a, b) => page(a) - page(b) || readingOrder(a, b));
}

function roundTo5Decimals(value: number): number {
  return Math.round(value * 1e5) / 1e5;
}

function readingOrder(a: Cell, b: Cell): number {
  return Math.abs(a.y - b.y) > 1e-4 ? a.y - b.y : a.x - b.x;
}

function cellsText(cells: readonly Cell[]): string {
  return cells.map(({ x, y, width, height }) => [x, y, width, height].map(roundTo5Decimals).join(',')).join(';');
}

function parseCells(text: string): PlaceholderRect[] | null {
  const cells = text.split(';').map((cell, index) => {
    const [x = NaN, y = NaN, width = NaN, height = NaN] = cell.split(',').map(field => (field.trim() === '' ? NaN : Number(field)));
    return { id: slotId(index), x, y, width, height };
  });
  const areUsable = cells.every(({ x, y, width, height }) => [x, y, width, height].every(Number.isFinite) && width > 0 && height > 0);
  return areUsable ? cells : null;
}

function favorite(id: string, name: string, dimension: string, images: readonly PlaceholderRect[]): FavoriteLayout {
  return { id, name, images: snapCellEdges(images), classification: [dimension as LayoutClass], dimension };
}
