import { type Cell, type LayoutArea, sameCells, sum } from './cells';
import { createTreeLayout, type LayoutTree, relativeShapes, toCells } from './layoutTree';
import { candidateTrees, mirrorLayoutTree, renumberLeaves, seededRandom } from './treeSearch';
import { pageBox } from './spreadRows';

interface Scored<Value> {
  value: Value;
  score: number;
}

/** Higher is better: a full spread, few photos across the fold, none much smaller than the others. */
function scoreMosaic(boxes: Float64Array): number {
  let acrossFold = 0;
  for (let i = 0; i < boxes.length; i += 4) {
    const [x, width] = [boxes[i]!, boxes[i + 2]!];
    if (Math.min(0.5 - x, x + width - 0.5) > 0.1 * width) acrossFold++;
  }
  return fillScore(boxes, 0, boxes.length / 4, 1) - (4 * acrossFold) / boxes.length;
}

/** The photos from `from` up to `to` in an area of this width. */
function fillScore(boxes: Float64Array, from: number, to: number, width: number): number {
  let total = 0;
  let smallest = Infinity;
  for (let i = 4 * from; i < 4 * to; i += 4) {
    const size = boxes[i + 2]! * boxes[i + 3]!;
    total += size;
    if (size < smallest) smallest = size;
  }
  return total / width - Math.max(0, 0.3 - (smallest / total) * (to - from));
}

/** The three best mosaics over the whole spread that differ visibly. */
export function buildSpreadMosaics(aspects: readonly number[], area: LayoutArea): Cell[][] {
  if (aspects.length < 3) return [];
  const layout = createTreeLayout(relativeShapes(aspects, area), area);
  const spread = { x: 0, width: 1, height: 1 };
  const mosaics: Scored<LayoutTree>[] = [];
  for (const tree of candidateTrees(0, aspects.length, seededRandom(aspects))) {
    if (layout.fitTreeInBox(tree, spread)) mosaics.push({ value: tree, score: scoreMosaic(layout.boxes) });
  }
  return pickDifferent(mosaics, 3, tree => {
    layout.fitTreeInBox(tree, spread);
    return toCells(layout.boxes);
  });
}

/** The two best mosaics made of one mosaic for each page. */
export function buildPageMosaics(aspects: readonly number[], area: LayoutArea): Cell[][] {
  const count = aspects.length;
  if (count < 3) return [];
  const random = seededRandom(aspects);
  const layout = createTreeLayout(relativeShapes(aspects, area), area);
  const pages = { left: { ...pageBox('left', area), height: 1 }, right: { ...pageBox('right', area), height: 1 } };

  const pairs: Scored<Cell[]>[] = [];
  const half = lastSplitUpToHalf(aspects);
  for (const split of [half, half + 1, half - 1]) {
    if (split < 1 || split >= count) continue;
    const lefts = bestOnPage(0, split);
    const rights = bestOnPage(split, count);
    for (const left of lefts) {
      for (const right of rights) {
        layout.fitTreeInBox(left, pages.left);
        layout.fitTreeInBox(right, pages.right);
        pairs.push({ value: toCells(layout.boxes), score: scoreMosaic(layout.boxes) });
      }
    }
  }
  return pickDifferent(pairs, 2, cells => cells);

  function bestOnPage(from: number, to: number): LayoutTree[] {
    const fitting: Scored<LayoutTree>[] = [];
    for (const tree of candidateTrees(from, to, random)) {
      if (layout.fitTreeInBox(tree, pages.left)) fitting.push({ value: tree, score: fillScore(layout.boxes, from, to, pages.left.width) });
    }
    return bestFirst(fitting)
      .slice(0, 3)
      .map(({ value }) => value);
  }
}

/** Two pages with the same cuts, mirrored at the fold or repeated. */
export function buildMirroredPages(aspects: readonly number[], area: LayoutArea): { mirrored: Cell[] | null; matched: Cell[] | null } {
  const best: Record<'mirrored' | 'matched', Cell[] | null> = { mirrored: null, matched: null };
  if (aspects.length < 4 || aspects.length % 2 === 1) return best;
  const half = aspects.length / 2;
  const layout = createTreeLayout(relativeShapes(aspects, area), area);
  const leftPage = { ...pageBox('left', area), height: 1 };
  const rightPage = { ...pageBox('right', area), height: 1 };
  const bestScore = { mirrored: -Infinity, matched: -Infinity };
  for (const tree of candidateTrees(0, half, seededRandom(aspects))) {
    const left = layout.fitTreeInBox(tree, leftPage);
    if (!left) continue;
    for (const kind of ['mirrored', 'matched'] as const) {
      const right = layout.fitTreeInBox(renumberLeaves(kind === 'mirrored' ? mirrorLayoutTree(tree) : tree, half), rightPage);
      if (!right) continue;
      const unevenness = Math.abs(left.width - right.width) / leftPage.width + Math.abs(left.height - right.height);
      const score = scoreMosaic(layout.boxes) - unevenness;
      if (score <= bestScore[kind]) continue;
      bestScore[kind] = score;
      best[kind] = toCells(layout.boxes);
    }
  }
  return best;
}

const bestFirst = <Value>(results: readonly Scored<Value>[]): Scored<Value>[] => results.toSorted((a, b) => b.score - a.score);

function pickDifferent<Value>(results: readonly Scored<Value>[], count: number, cellsOf: (value: Value) => Cell[]): Cell[][] {
  const picked: Cell[][] = [];
  for (const { value } of bestFirst(results)) {
    const cells = cellsOf(value);
    if (picked.some(other => sameCells(cells, other, 0.03))) continue;
    picked.push(cells);
    if (picked.length === count) break;
  }
  return picked;
}

function lastSplitUpToHalf(aspects: readonly number[]): number {
  const half = sum(aspects) / 2;
  let reached = 0;
  let split = 0;
  while (split < aspects.length - 1 && reached + aspects[split]! <= half) reached += aspects[split++]!;
  return Math.max(1, split);
}
