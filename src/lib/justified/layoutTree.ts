import type { Cell, LayoutArea } from './cells';

/**
 * An arrangement made by straight cuts: "V" puts the first part left of the second, both equally high; "H" puts it
 * above the second, both equally wide. A leaf is the position of a photo.
 */
export type LayoutTree = { cut?: undefined; leaf: number } | { cut: 'V' | 'H'; first: LayoutTree; second: LayoutTree };

export type Gaps = Pick<LayoutArea, 'gapX' | 'gapY'>;

/** A tree laid out `width` wide is `p * width + q` high. */
export interface SizeRelation {
  p: number;
  q: number;
}

/** A fitted tree that leaves more than half of its box's width empty looks lost in it. */
const minWidthShare = 0.65 * 0.75;

/** Photo shapes as width over height in fractions of the area, in which all lengths here are measured. */
export const relativeShapes = (aspects: readonly number[], { spreadAspectRatio }: LayoutArea): number[] => aspects.map(aspect => aspect / spreadAspectRatio);

/**
 * Lays out one tree after the other for the same photos, every photo in its own shape and the gaps between them.
 * Mosaics try thousands of trees, so the numbers lie in arrays that the next tree uses again.
 */
export function createTreeLayout(shapes: readonly number[], { gapX, gapY }: Gaps) {
  /** x, y, width and height of photo i, from position 4 * i on. */
  const boxes = new Float64Array(4 * shapes.length);
  /** For each cut, in reading order, where it lies when its part is `width` wide: at `[0] * width + [1]`. */
  const cuts = new Float64Array(2 * shapes.length);
  let nextCut = 0;
  let lastQ = 0;
  let hasRoom = true;

  return { boxes, treeSizeRelation, placeLayoutTree, fitTreeInBox };

  function treeSizeRelation(tree: LayoutTree): SizeRelation {
    nextCut = 0;
    return { p: measure(tree), q: lastQ };
  }

  /** Answers p and leaves q in `lastQ`. */
  function measure(tree: LayoutTree): number {
    if (tree.cut === undefined) {
      lastQ = 0;
      return 1 / shapes[tree.leaf]!;
    }
    const cut = nextCut;
    nextCut += 2;
    const p1 = measure(tree.first);
    const q1 = lastQ;
    const p2 = measure(tree.second);
    const q2 = lastQ;
    if (tree.cut === 'H') {
      cuts[cut] = p1;
      cuts[cut + 1] = q1;
      lastQ = q1 + q2 + gapY;
      return p1 + p2;
    }
    const share = p2 / (p1 + p2);
    const offset = (q2 - q1 - p2 * gapX) / (p1 + p2);
    cuts[cut] = share;
    cuts[cut + 1] = offset;
    lastQ = p1 * offset + q1;
    return p1 * share;
  }

  /** Fills `boxes` for the tree that was measured last; false when a photo got no room. */
  function placeLayoutTree(tree: LayoutTree, x: number, y: number, width: number): boolean {
    nextCut = 0;
    hasRoom = true;
    place(tree, x, y, width);
    return hasRoom;
  }

  function place(tree: LayoutTree, x: number, y: number, width: number): void {
    if (tree.cut === undefined) {
      const box = 4 * tree.leaf;
      boxes[box] = x;
      boxes[box + 1] = y;
      boxes[box + 2] = width;
      boxes[box + 3] = width / shapes[tree.leaf]!;
      if (!(width > 0)) hasRoom = false;
      return;
    }
    const at = cuts[nextCut]! * width + cuts[nextCut + 1]!;
    nextCut += 2;
    if (tree.cut === 'H') {
      place(tree.first, x, y, width);
      place(tree.second, x, y + at + gapY, width);
    } else {
      place(tree.first, x, y, at);
      place(tree.second, x + at + gapX, y, width - at - gapX);
    }
  }

  /** The tree as large as the box allows, centred in it; null when it would be narrow there or a photo got no room. */
  function fitTreeInBox(tree: LayoutTree, box: { x: number; width: number; height: number }): { width: number; height: number } | null {
    const { p, q } = treeSizeRelation(tree);
    const isTooHigh = p * box.width + q > box.height;
    const width = isTooHigh ? (box.height - q) / p : box.width;
    const height = isTooHigh ? box.height : p * width + q;
    if (!(width > 0) || width < minWidthShare * box.width) return null;
    return placeLayoutTree(tree, box.x + (box.width - width) / 2, (box.height - height) / 2, width) ? { width, height } : null;
  }
}

export function toCells(boxes: Float64Array): Cell[] {
  return Array.from({ length: boxes.length / 4 }, (_, i) => {
    const [x, y, width, height] = boxes.subarray(4 * i) as unknown as [number, number, number, number];
    return { x, y, width, height };
  });
}

/** The cuts that separate these cells, or null when no series of straight cuts does. */
export function buildLayoutTree(cells: readonly Cell[], indices: readonly number[] = cells.map((_, i) => i)): LayoutTree | null {
  if (indices.length <= 1) return indices[0] === undefined ? null : { leaf: indices[0] };
  for (const cut of ['V', 'H'] as const) {
    const near = (i: number): number => (cut === 'V' ? cells[i]!.x : cells[i]!.y);
    const far = (i: number): number => near(i) + (cut === 'V' ? cells[i]!.width : cells[i]!.height);
    for (const line of indices.map(far).sort((a, b) => a - b)) {
      const before = indices.filter(i => far(i) <= line + 1e-6);
      const after = indices.filter(i => near(i) >= line - 1e-6);
      if (after.length === 0 || before.length + after.length !== indices.length) continue;
      // any line that separates cells is as good as another: what can be cut apart at all still can be in part
      const first = buildLayoutTree(cells, before);
      const second = first && buildLayoutTree(cells, after);
      return first && second && { cut, first, second };
    }
  }
  return null;
}

/** Cells that can be laid out again at another width: shapes and gaps stay, only the size changes. */
export interface CellGroup<C extends Cell> extends SizeRelation {
  layAt(width: number, centreX: number, centreY: number): C[];
}

export function fitCellGroup<C extends Cell>(cells: readonly C[], gaps: Gaps): CellGroup<C> | null {
  const tree = buildLayoutTree(cells);
  if (!tree) return null;
  const layout = createTreeLayout(
    cells.map(({ width, height }) => width / height),
    gaps,
  );
  const { p, q } = layout.treeSizeRelation(tree);
  return {
    p,
    q,
    layAt(width, centreX, centreY) {
      layout.placeLayoutTree(tree, centreX - width / 2, centreY - (p * width + q) / 2, width);
      return toCells(layout.boxes).map((cell, i) => ({ ...cells[i]!, ...cell }));
    },
  };
}
