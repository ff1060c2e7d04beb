/** A rectangle in fractions of the spread or of one page. */
interface Cell {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * Makes cells that keep an image gap between them meet in the middle of it, as the slots of a template do.
 * The gaps are fractions, like the cells.
 */
export function closeCellGaps<C extends Cell>(cells: readonly C[], { gapX, gapY }: { gapX: number; gapY: number }): C[] {
  const closed = cells.map(cell => ({ ...cell }));
  cells.forEach((a, i) => {
    cells.forEach((b, j) => {
      if (i === j) return;
      const right = a.x + a.width;
      if (isGap(b.x - right, gapX) && overlap(a.y, a.height, b.y, b.height)) {
        setRight(closed[i]!, right + gapX / 2);
        setLeft(closed[j]!, right + gapX / 2);
      }
      const bottom = a.y + a.height;
      if (isGap(b.y - bottom, gapY) && overlap(a.x, a.width, b.x, b.width)) {
        setBottom(closed[i]!, bottom + gapY / 2);
        setTop(closed[j]!, bottom + gapY / 2);
      }
    });
  });
  return closed;
}

/** Makes edges equal that differ only because they were rounded. */
export function snapCellEdges<C extends Cell>(cells: readonly C[]): C[] {
  const snapX = edgeSnapper(cells.flatMap(cell => [cell.x, cell.x + cell.width]));
  const snapY = edgeSnapper(cells.flatMap(cell => [cell.y, cell.y + cell.height]));
  return cells.map(cell => {
    const x = snapX(cell.x);
    const y = snapY(cell.y);
    return { ...cell, x, y, width: snapX(cell.x + cell.width) - x, height: snapY(cell.y + cell.height) - y };
  });
}

/** Measured from the first edge of a group, so that a long run of close edges doesn't fall into one. */
function edgeSnapper(edges: readonly number[]): (edge: number) => number {
  const anchors = new Map<number, number>();
  let anchor = -Infinity;
  for (const edge of edges.toSorted((a, b) => a - b)) {
    if (edge - anchor > 3e-5) anchor = edge;
    anchors.set(edge, anchor);
  }
  return edge => anchors.get(edge)!;
}

function isGap(distance: number, gap: number): boolean {
  return gap > 0 && Math.abs(distance - gap) < 2e-4;
}

function overlap(start: number, length: number, otherStart: number, otherLength: number): boolean {
  return start < otherStart + otherLength - 1e-6 && otherStart < start + length - 1e-6;
}

function setRight(cell: Cell, right: number): void {
  cell.width = right - cell.x;
}

function setLeft(cell: Cell, left: number): void {
  cell.width += cell.x - left;
  cell.x = left;
}

function setBottom(cell: Cell, bottom: number): void {
  cell.height = bottom - cell.y;
}

function setTop(cell: Cell, top: number): void {
  cell.height += cell.y - top;
  cell.y = top;
}
