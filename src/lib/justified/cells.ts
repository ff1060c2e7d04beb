import type { PlaceholderRect } from '../../types/templates';

/** A rectangle in fractions (0..1) of the spread, or of one page where a name says so. Cell i holds photo i. */
export type Cell = Omit<PlaceholderRect, 'id'>;

/** What justified layouts are made for: the area's width over its height, and the image gap in fractions of its width and height. */
export interface LayoutArea {
  spreadAspectRatio: number;
  gapX: number;
  gapY: number;
}

/** An area from values that may be missing or spoilt: without a usable shape it counts as twice as wide as high. */
export function layoutArea(spreadAspectRatio: number, gapX: number, gapY: number): LayoutArea {
  const usable = spreadAspectRatio > 0 && Number.isFinite(spreadAspectRatio);
  return { spreadAspectRatio: usable ? spreadAspectRatio : 2, gapX: Math.max(0, gapX || 0), gapY: Math.max(0, gapY || 0) };
}

export interface Bounds {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export function boundsOf(cells: readonly Cell[]): Bounds {
  const bounds = { left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity };
  for (const { x, y, width, height } of cells) {
    bounds.left = Math.min(bounds.left, x);
    bounds.top = Math.min(bounds.top, y);
    bounds.right = Math.max(bounds.right, x + width);
    bounds.bottom = Math.max(bounds.bottom, y + height);
  }
  return bounds;
}

/** Every value of every cell and its counterpart differs by less than the tolerance. */
export function sameCells(a: readonly Cell[], b: readonly Cell[], tolerance: number): boolean {
  return (
    a.length === b.length &&
    a.every((cell, i) => {
      const other = b[i]!;
      return (
        Math.abs(cell.x - other.x) < tolerance &&
        Math.abs(cell.y - other.y) < tolerance &&
        Math.abs(cell.width - other.width) < tolerance &&
        Math.abs(cell.height - other.height) < tolerance
      );
    })
  );
}

export const sum = (values: readonly number[]): number => values.reduce((total, value) => total + value, 0);
