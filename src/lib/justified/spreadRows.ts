import type { PageSide } from '../../types/templates';
import { clamp } from '../records';
import { boundsOf, type Cell, type LayoutArea, sum } from './cells';
import { buildJustifiedRows, type RowOptions } from './justifiedRows';
import { fitCellGroup } from './layoutTree';

interface Page {
  x: number;
  width: number;
}

/** One page of the spread up to half a gap before the fold. */
export function pageBox(side: PageSide, { gapX }: LayoutArea): Page {
  return { x: side === 'left' ? 0 : 0.5 + gapX / 2, width: 0.5 - gapX / 2 };
}

export interface SpreadRowOptions extends RowOptions {
  /** Rows of their own on each page, none across the fold. */
  perPage?: boolean;
  /** Photos that change from the right page to the left (or back, below 0) after the best split was found. */
  splitShift?: number;
}

export function buildSpreadRows(aspects: readonly number[], options: LayoutArea & SpreadRowOptions): Cell[] {
  return options.perPage ? buildRowsByPage(aspects, options) : buildJustifiedRows(aspects, options);
}

/** Rows on one page alone. */
export function buildPageRows(aspects: readonly number[], side: PageSide, area: LayoutArea): Cell[] {
  return rowsOnPage(aspects, pageBox(side, area), area);
}

/** How many photos the left page takes so that both pages hold about as much. */
function balancedSplitIndex(aspects: readonly number[]): number {
  if (aspects.length <= 1) return aspects.length;
  const half = sum(aspects) / 2;
  let reached = 0;
  let split = 0;
  while (split < aspects.length - 1 && Math.abs(half - reached) > Math.abs(half - (reached + aspects[split]!))) {
    reached += aspects[split++]!;
  }
  return Math.max(1, split);
}

function buildRowsByPage(aspects: readonly number[], { rowBias = 0, splitShift = 0, ...area }: LayoutArea & SpreadRowOptions): Cell[] {
  const balanced = balancedSplitIndex(aspects);
  let best = { split: balanced, score: Infinity };
  for (let split = 1; split < aspects.length; split++) {
    const score = unevenness(layOut(split));
    const isEqual = Math.abs(score - best.score) <= 1e-9;
    if (isEqual ? Math.abs(split - balanced) < Math.abs(best.split - balanced) : score < best.score) best = { split, score };
  }
  const { left, right } = layOut(clamp(best.split + splitShift, 1, aspects.length - 1));
  return equaliseWidths(left, right, area);

  /** Both pages start from the same number of rows, the larger that either asks for. */
  function layOut(split: number) {
    const groups = [aspects.slice(0, split), aspects.slice(split)] as const;
    const pageAspect = area.spreadAspectRatio * pageBox('left', area).width;
    const rowsFor = (group: readonly number[]): number => clamp(Math.round(Math.sqrt(sum(group) / pageAspect)) + rowBias, 1, group.length);
    const forceRows = Math.max(rowsFor(groups[0]), rowsFor(groups[1]));
    return {
      left: rowsOnPage(groups[0], pageBox('left', area), area, forceRows),
      right: rowsOnPage(groups[1], pageBox('right', area), area, forceRows),
    };
  }

  function unevenness({ left, right }: { left: Cell[]; right: Cell[] }): number {
    const [a, b] = [extentOf(left), extentOf(right)];
    const pageWidth = pageBox('left', area).width;
    return 2 - (a.width * a.height + b.width * b.height) / pageWidth + Math.abs(a.height - b.height);
  }
}

/** Shrinks the wider of two pages to the width of the other, where one would notice the difference. */
function equaliseWidths(left: Cell[], right: Cell[], area: LayoutArea): Cell[] {
  const pageWidth = pageBox('left', area).width;
  const widths = { left: extentOf(left).width, right: extentOf(right).width };
  const width = Math.min(widths.left, widths.right);
  if (Math.abs(widths.left - widths.right) <= 0.02 * pageWidth) return [...left, ...right];
  return widths.left > width ? [...shrink(left, 'left'), ...right] : [...left, ...shrink(right, 'right')];

  function shrink(cells: Cell[], side: PageSide): Cell[] {
    const page = pageBox(side, area);
    const { top, bottom } = boundsOf(cells);
    // rows always form a tree, unless the gaps leave the photos no room
    return fitCellGroup(cells, area)?.layAt(width, page.x + page.width / 2, (top + bottom) / 2) ?? cells;
  }
}

function rowsOnPage(aspects: readonly number[], page: Page, area: LayoutArea, forceRows?: number): Cell[] {
  const rows = buildJustifiedRows(aspects, {
    spreadAspectRatio: area.spreadAspectRatio * page.width,
    gapX: area.gapX / page.width,
    gapY: area.gapY,
    ...(forceRows && { forceRows }),
  });
  return rows.map(cell => ({ ...cell, x: page.x + cell.x * page.width, width: cell.width * page.width }));
}

function extentOf(cells: readonly Cell[]): { width: number; height: number } {
  const { left, right, top, bottom } = boundsOf(cells);
  return { width: right - left, height: bottom - top };
}
