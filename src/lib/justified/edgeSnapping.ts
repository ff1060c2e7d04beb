import { isOnLeftHalf } from '../templates/fold';
import { boundsOf, type Cell, type LayoutArea } from './cells';
import type { FitTuning } from './fitTuning';
import { cropAmount } from './layoutCandidate';
import { fitCellGroup } from './layoutTree';

/** The stretch of the area that a group of cells may fill; a side towards the fold never attracts them. */
interface Stretch {
  left: number;
  right: number;
  outerLeft: boolean;
  outerRight: boolean;
}

export interface SnapOptions {
  area: LayoutArea;
  /** Each page for itself. */
  byPage: boolean;
  tuning: FitTuning;
  /** The most that closing a margin may crop a photo. */
  cropLimit: number;
}

interface Snapped<C> {
  cells: C[];
  /** One for each cell. */
  crops: number[];
}

/**
 * A sliver of background between a layout and the edge of the spread looks like a mistake. Closes such margins by
 * enlarging the layout, or, where that would crop too much, shrinks it until the margin looks meant.
 */
export function snapLayoutToEdges<C extends Cell>(cells: readonly C[], options: SnapOptions): Snapped<C> {
  if (!options.byPage) return snapGroup(cells, { left: 0, right: 1, outerLeft: true, outerRight: true }, options);
  const halfGap = options.area.gapX / 2;
  const pages = {
    left: snapGroup(cells.filter(isOnLeftHalf), { left: 0, right: 0.5 - halfGap, outerLeft: true, outerRight: false }, options),
    right: snapGroup(
      cells.filter(cell => !isOnLeftHalf(cell)),
      { left: 0.5 + halfGap, right: 1, outerLeft: false, outerRight: true },
      options,
    ),
  };
  const next = { left: 0, right: 0 };
  const snapped: Snapped<C> = { cells: [], crops: [] };
  for (const cell of cells) {
    const side = isOnLeftHalf(cell) ? 'left' : 'right';
    const position = next[side]++;
    snapped.cells.push(pages[side].cells[position]!);
    snapped.crops.push(pages[side].crops[position]!);
  }
  return snapped;
}

function snapGroup<C extends Cell>(cells: readonly C[], stretch: Stretch, { area, tuning, cropLimit }: SnapOptions): Snapped<C> {
  const unchanged = { cells: [...cells], crops: cells.map(() => 0) };
  if (cells.length === 0) return unchanged;

  const bounds = boundsOf(cells);
  const isSliver = (margin: number, limit: number): boolean => margin > 1e-4 && margin < limit;
  const hasSliverAcross = (left: number, right: number): boolean =>
    (stretch.outerLeft && isSliver(left - stretch.left, tuning.edgeSnapX)) || (stretch.outerRight && isSliver(stretch.right - right, tuning.edgeSnapX));
  const snapsAcross = hasSliverAcross(bounds.left, bounds.right);
  const snapsDown = isSliver(bounds.top, tuning.edgeSnapY) || isSliver(1 - bounds.bottom, tuning.edgeSnapY);
  if (!snapsAcross && !snapsDown) return unchanged;

  const width = bounds.right - bounds.left;
  const height = bounds.bottom - bounds.top;
  const stretchWidth = stretch.right - stretch.left;
  const middle = { x: (stretch.left + stretch.right) / 2, y: 0.5 };
  const centre = {
    x: snapsAcross ? middle.x : (bounds.left + bounds.right) / 2,
    y: snapsDown ? middle.y : (bounds.top + bounds.bottom) / 2,
  };
  const { heightAt, widthFor, layAt } = resizer();

  let newWidth = Math.max(snapsDown ? widthFor(1) : width, snapsAcross ? stretchWidth : width);
  // closing one margin can leave a sliver at another
  for (let turn = 0; turn < 2; turn++) {
    if (isSliver((1 - heightAt(newWidth)) / 2, tuning.edgeSnapY)) {
      newWidth = Math.max(newWidth, widthFor(1));
      centre.y = middle.y;
    }
    if (hasSliverAcross(centre.x - newWidth / 2, centre.x + newWidth / 2)) {
      newWidth = Math.max(newWidth, stretchWidth);
      centre.x = middle.x;
    }
  }
  const filled = layAt(newWidth, centre).map(cell => clip(cell, stretch));
  const crops = filled.map((cell, i) => cropOf(cell, cells[i]!));
  if (Math.max(...crops) <= cropLimit) return { cells: filled, crops };

  const clearWidth = Math.min(width, stretchWidth - 2 * tuning.edgeSnapX, widthFor(1 - 2 * tuning.edgeSnapY));
  return { cells: layAt(clearWidth, middle), crops: unchanged.crops };

  /** Keeps shapes and gaps where the cells form a tree, and scales cells and gaps alike where they don't. Widths in fractions. */
  function resizer() {
    const group = fitCellGroup(cells, area);
    const smallest = group && (1 - 2 * tuning.edgeSnapY - group.q) / group.p;
    if (group && smallest! > 0) {
      return {
        heightAt: (w: number) => group.p * w + group.q,
        widthFor: (h: number) => (h - group.q) / group.p,
        layAt: (w: number, { x, y }: { x: number; y: number }) => group.layAt(w, x, y),
      };
    }
    return {
      heightAt: (w: number) => (height * w) / width,
      widthFor: (h: number) => (width * h) / height,
      layAt: (w: number, { x, y }: { x: number; y: number }) => scaleCells(cells, w / width, { x, y }),
    };
  }
}

/** The cells scaled as one picture and moved so that their middle lies at `centre`. */
export function scaleCells<C extends Cell>(cells: readonly C[], scale: number, centre: { x: number; y: number }): C[] {
  const { left, right, top, bottom } = boundsOf(cells);
  return cells.map(cell => ({
    ...cell,
    x: centre.x + (cell.x - (left + right) / 2) * scale,
    y: centre.y + (cell.y - (top + bottom) / 2) * scale,
    width: cell.width * scale,
    height: cell.height * scale,
  }));
}

function clip<C extends Cell>(cell: C, stretch: Stretch): C {
  const x = Math.max(cell.x, stretch.left);
  const y = Math.max(cell.y, 0);
  return {
    ...cell,
    x,
    y,
    width: Math.min(cell.x + cell.width, stretch.right) - x,
    height: Math.min(cell.y + cell.height, 1) - y,
  };
}

const cropOf = (cell: Cell, before: Cell): number =>
  cell.width > 0 && cell.height > 0 ? cropAmount(cell.width / cell.height, before.width / before.height) : 1;
