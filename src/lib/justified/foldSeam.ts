import { isOnLeftHalf } from '../templates/fold';
import { type Bounds, boundsOf, type Cell } from './cells';
import { cropAmount, crossesFold } from './layoutCandidate';
import { buildLayoutTree, createTreeLayout, type Gaps, toCells } from './layoutTree';

/**
 * Where all photos meet in one line just beside the fold, a sliver of some of them would lie on the other page. Moves
 * that line onto the fold by making the photos of one page a little narrower and the others wider, gaps unchanged.
 * Null when there is no such line, or when a photo (`shapes` as in `relativeShapes`) would lose more than the limit.
 */
export function moveSeamToFold(cells: readonly Cell[], shapes: readonly number[], gaps: Gaps, cropLimit: number): { cells: Cell[]; crops: number[] } | null {
  const left = cells.filter(isOnLeftHalf);
  const right = cells.filter(cell => !isOnLeftHalf(cell));
  if (left.length === 0 || right.length === 0 || cells.some(crossesFold)) return null;
  const [leftBounds, rightBounds] = [boundsOf(left), boundsOf(right)];
  const isSeam = Math.abs(rightBounds.left - leftBounds.right - gaps.gapX) < 1e-6;
  const isOnFold = Math.abs(rightBounds.left + leftBounds.right - 1) < 1e-6;
  if (!isSeam || isOnFold) return null;

  const newLeft = stretch(left, gaps, { ...leftBounds, right: 0.5 - gaps.gapX / 2 });
  const newRight = stretch(right, gaps, { ...rightBounds, left: 0.5 + gaps.gapX / 2 });
  if (!newLeft || !newRight) return null;
  const moved = cells.map(cell => (isOnLeftHalf(cell) ? newLeft[left.indexOf(cell)]! : newRight[right.indexOf(cell)]!));
  const crops = moved.map(({ width, height }, i) => cropAmount(shapes[i]!, width / height));
  return Math.max(...crops) <= cropLimit ? { cells: moved, crops } : null;
}

/** The same cuts in a box of another shape: all photos change theirs by one factor, which a few turns find. */
function stretch(cells: readonly Cell[], gaps: Gaps, { left, top, right, bottom }: Bounds): Cell[] | null {
  const tree = buildLayoutTree(cells);
  if (!tree) return null;
  let shapes = cells.map(({ width, height }) => width / height);
  for (let turn = 0; turn < 12; turn++) {
    const layout = createTreeLayout(shapes, gaps);
    const { p, q } = layout.treeSizeRelation(tree);
    const factor = (p * (right - left) + q) / (bottom - top);
    if (Math.abs(factor - 1) < 1e-9) {
      layout.placeLayoutTree(tree, left, top, right - left);
      return toCells(layout.boxes);
    }
    shapes = shapes.map(shape => shape * factor);
  }
  return null;
}
