import { isOnLeftHalf, liesAcrossFold } from '../templates/fold';
import { boundsOf, type Cell } from './cells';

/** A rebuilt layout farther from the old one than this is another arrangement to the user. */
export const maxLayoutDistance = 0.08;

/** How different two layouts of the same photos look, whatever their size and place: 0 for scaled copies. */
export function layoutDistance(a: readonly Cell[], b: readonly Cell[]): number {
  if (a.length === 0 || a.length !== b.length) return Infinity;
  const others = relativeToBounds(b);
  return (
    relativeToBounds(a).reduce((total, cell, i) => {
      const other = others[i]!;
      const moved = Math.hypot(cell.centreX - other.centreX, cell.centreY - other.centreY);
      return total + moved + Math.abs(cell.width - other.width) + Math.abs(cell.height - other.height);
    }, 0) / a.length
  );
}

function relativeToBounds(cells: readonly Cell[]) {
  const { left, top, right, bottom } = boundsOf(cells);
  const width = Math.max(1e-6, right - left);
  const height = Math.max(1e-6, bottom - top);
  return cells.map(cell => ({
    centreX: (cell.x + cell.width / 2 - left) / width,
    centreY: (cell.y + cell.height / 2 - top) / height,
    width: cell.width / width,
    height: cell.height / height,
  }));
}

/** How a layout treats the fold: photos lie across it, photos of both pages meet there, or the pages stand apart. */
export interface GutterRelation {
  kind: 'cross' | 'meet' | 'apart';
  /** Where they meet: the distance of either page's photos from the fold. */
  half: number;
  /** Positions of the cells that meet at the fold, joined by commas. */
  cells: string;
}

export function classifyGutterRelation(cells: readonly Cell[]): GutterRelation {
  if (cells.some(liesAcrossFold)) return { kind: 'cross', half: 0, cells: '' };
  const distances = cells.map(cell => (isOnLeftHalf(cell) ? 0.5 - (cell.x + cell.width) : cell.x - 0.5));
  const left = Math.min(...distances.filter((_, i) => isOnLeftHalf(cells[i]!)));
  const right = Math.min(...distances.filter((_, i) => !isOnLeftHalf(cells[i]!)));
  // an empty page is infinitely far away
  if (!(Math.abs(left - right) <= 0.001) || left > 0.0125) return { kind: 'apart', half: 0, cells: '' };
  const nearest = cells.flatMap((cell, i) => (Math.abs(distances[i]! - (isOnLeftHalf(cell) ? left : right)) <= 0.001 ? [i] : []));
  return { kind: 'meet', half: (left + right) / 2, cells: nearest.join() };
}

/** Whether a new layout, made for the horizontal gap `gapX`, meets the fold the way the present one does. */
export function keepsGutterRelation(next: readonly Cell[], present: readonly Cell[], gapX: number): boolean {
  const [after, before] = [classifyGutterRelation(next), classifyGutterRelation(present)];
  if (after.kind === 'cross' || before.kind === 'cross') return after.kind === before.kind;
  if (before.kind === 'apart') return true;
  return after.kind === 'meet' && after.cells === before.cells && Math.abs(after.half - gapX / 2) < 0.001;
}
