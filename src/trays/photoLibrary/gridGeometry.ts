import { clamp } from '../../lib/records';

/** Where the library stands: at an edge of the editor, or over the whole window. */
export type LibraryPlace = 'left' | 'bottom' | 'fullscreen';

export const thumbnailSizes = { min: 0.5, max: 4, left: 2.25, bottom: 1.7 };

interface GridSettings {
  place: LibraryPlace;
  /** 0.5 to 4; larger pictures make fewer columns. */
  thumbnailSize: number;
  widthPx: number;
  heightPx: number;
  scrollbarPx: number;
  showNames: boolean;
  showFolders: boolean;
}

export interface GridGeometry {
  columns: number;
  cellWidthPx: number;
  rowHeightPx: number;
  /** The room that a picture has. */
  pictureHeightPx: number;
  /** Below the picture: its margin and the lines of text. */
  captionPx: number;
  /** Whether names, folders and numbers can be read at this size; else the picture has the whole cell. */
  hasText: boolean;
  widthPx: number;
  heightPx: number;
}

const marginPx = 4;
/** Around a selected picture. */
const outlinePx = 3;
const nameLinePx = 14;
const folderLinePx = 17;
const smallestWithTextPx = 50;

export function gridGeometry({ showNames, showFolders, ...settings }: GridSettings): GridGeometry {
  const { widthPx, heightPx, scrollbarPx } = settings;
  const columns = columnCount(settings);
  const cellWidthPx = Math.max(0, widthPx - Math.max(10, scrollbarPx + 4)) / columns;
  const hasText = cellWidthPx >= smallestWithTextPx;
  const folderPx = hasText && showFolders ? folderLinePx : 0;
  const rowHeightPx = cellWidthPx + folderPx;
  const linesPx = folderPx + (hasText && showNames ? nameLinePx : 0);
  const captionPx = linesPx > 0 ? marginPx + linesPx : 2 * marginPx;
  return {
    columns,
    cellWidthPx,
    rowHeightPx,
    pictureHeightPx: rowHeightPx - marginPx - captionPx - outlinePx,
    captionPx,
    hasText,
    widthPx,
    heightPx,
  };
}

export function columnCount({ place, thumbnailSize, widthPx, scrollbarPx }: Omit<GridSettings, 'heightPx' | 'showNames' | 'showFolders'>): number {
  const usablePx = widthPx - scrollbarPx;
  if (place === 'fullscreen') return Math.max(3, Math.min(wantedColumns(thumbnailSize), Math.floor(usablePx / 90)));
  if (place === 'bottom') return clamp(Math.floor(usablePx / (80 * thumbnailSize)), 1, 20);
  return 1 + [3.1, 1.9, 1.3, 0.9].filter(size => thumbnailSize < size).length;
}

/** Over the whole window: from 20 columns at the smallest size to 3. */
function wantedColumns(thumbnailSize: number): number {
  const share = (thumbnailSize - thumbnailSizes.min) / (thumbnailSizes.max - thumbnailSizes.min);
  if (share >= 0.5) return share >= 0.75 ? 3 : 4;
  return Math.round(20 - 30 * share);
}

/** In pixels of the grid's whole content, not of the part in view. */
export interface GridArea {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** The places of the photos that an area touches, of `count` photos in all. */
export function photosWithin({ left, right, top, bottom }: GridArea, { columns, cellWidthPx, rowHeightPx, captionPx }: GridGeometry, count: number): number[] {
  if (cellWidthPx <= 0) return [];
  const firstRow = Math.max(0, Math.ceil((top + captionPx) / rowHeightPx) - 1);
  const lastRow = Math.min(Math.ceil(count / columns) - 1, Math.floor((bottom - marginPx) / rowHeightPx));
  const firstColumn = Math.max(0, Math.ceil(left / cellWidthPx) - 1);
  const lastColumn = Math.min(columns - 1, Math.floor(right / cellWidthPx));
  const touched: number[] = [];
  for (let row = firstRow; row <= lastRow; row++) {
    for (let column = firstColumn; column <= lastColumn; column++) {
      if (row * columns + column < count) touched.push(row * columns + column);
    }
  }
  return touched;
}
