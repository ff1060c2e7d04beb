import type { PageSide, PlaceholderRect } from '../../types/templates';
import { closeCellGaps } from '../templates/cellGaps';
import type { Cell, LayoutArea } from './cells';

/** The size of one page of the book and its image gap, in points. */
export interface PageGeometry {
  pageWidthPt: number;
  pageHeightPt: number;
  imageGap: number | undefined;
}

/**
 * One page for justified layouts. Half an image gap beside the fold stays free; the rest is the page's box.
 * All but the aspect are fractions of the page.
 */
export interface PageFitFrame {
  pageAR: number;
  gapX: number;
  gapY: number;
  foldReserve: number;
  boxFrac: number;
}

export function pageFitFrame({ pageWidthPt, pageHeightPt, imageGap }: PageGeometry): PageFitFrame | null {
  if (!(pageWidthPt > 0) || !(pageHeightPt > 0)) return null;
  const gap = Math.max(0, imageGap ?? 0);
  const foldReserve = gap / 2 / pageWidthPt;
  return { pageAR: pageWidthPt / pageHeightPt, gapX: gap / pageWidthPt, gapY: gap / pageHeightPt, foldReserve, boxFrac: 1 - foldReserve };
}

/** The page's box as an area of its own, for the generators that lay out a whole spread. */
export const pageBoxArea = ({ pageAR, gapX, gapY, boxFrac }: PageFitFrame): LayoutArea => ({
  spreadAspectRatio: pageAR * boxFrac,
  gapX: gapX / boxFrac,
  gapY,
});

export function pageBoxToPage<C extends Cell>(cell: C, side: PageSide, { foldReserve, boxFrac }: PageFitFrame): C {
  return { ...cell, x: (side === 'right' ? foldReserve : 0) + cell.x * boxFrac, width: cell.width * boxFrac };
}

/** Cells that meet each other and the fold, as the slots of page templates do; the gaps open again when the spread is drawn. */
export function closePageCellGaps(cells: readonly PlaceholderRect[], side: PageSide, geometry: PageGeometry): PlaceholderRect[] {
  const frame = pageFitFrame(geometry);
  if (!frame) return [...cells];
  const isAt = (a: number, b: number): boolean => Math.abs(a - b) < 2e-4;
  return closeCellGaps(cells, frame).map(cell => {
    const right = cell.x + cell.width;
    if (side === 'left' && isAt(right, 1 - frame.foldReserve)) return { ...cell, width: 1 - cell.x };
    if (side === 'right' && isAt(cell.x, frame.foldReserve)) return { ...cell, x: 0, width: right };
    return cell;
  });
}
