import type { LayoutTree } from './layoutTree';

export type RandomSource = () => number;

/** Up to this many photos every tree is tried (1,344 for six); of more photos' trees, a fixed number of random ones. */
const maxPhotosTriedInFull = 6;
const randomTreeCount = 1500;

/** Trees over the photos from `from` up to, not including, `to`. */
export function* candidateTrees(from: number, to: number, random: RandomSource): Iterable<LayoutTree> {
  if (to - from <= maxPhotosTriedInFull) yield* enumerateLayoutTrees(from, to);
  else for (let drawn = 0; drawn < randomTreeCount; drawn++) yield randomLayoutTree(from, to, random);
}

/** Trees by the photos that they hold: the same ones serve every search. */
const enumeratedTrees = new Map<string, readonly LayoutTree[]>();

function enumerateLayoutTrees(from: number, to: number): readonly LayoutTree[] {
  if (to - from === 1) return [{ leaf: from }];
  const known = enumeratedTrees.get(`${from}-${to}`);
  if (known) return known;
  const trees: LayoutTree[] = [];
  enumeratedTrees.set(`${from}-${to}`, trees);
  for (let split = from + 1; split < to; split++) {
    const seconds = enumerateLayoutTrees(split, to);
    for (const first of enumerateLayoutTrees(from, split)) {
      for (const second of seconds) trees.push({ cut: 'V', first, second }, { cut: 'H', first, second });
    }
  }
  return trees;
}

/** Cuts near the middle are likelier. The order of the draws decides which mosaics stored variants mean: keep it. */
function randomLayoutTree(from: number, to: number, random: RandomSource): LayoutTree {
  if (to - from === 1) return { leaf: from };
  const cuts = to - from - 1;
  const split = from + 1 + Math.min(cuts - 1, Math.floor(((random() + random()) / 2) * cuts));
  const cut = random() < 0.5 ? 'V' : 'H';
  const first = randomLayoutTree(from, split, random);
  return { cut, first, second: randomLayoutTree(split, to, random) };
}

/** The same photos always draw the same numbers (Mulberry32, started from the photos' shapes). */
export function seededRandom(aspects: readonly number[]): RandomSource {
  let seed = 2654435761 * aspects.length;
  for (const aspect of aspects) seed = (16777619 * (seed ^ Math.round(1000 * aspect))) >>> 0;
  const states = Int32Array.of(seed); // much faster than a variable, which would be a new object after each draw
  return () => {
    const state = (states[0]! + 0x6d2b79f5) | 0;
    states[0] = state;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** Left and right exchanged at every level. */
export function mirrorLayoutTree(tree: LayoutTree): LayoutTree {
  if (tree.cut === undefined) return tree;
  const [first, second] = [mirrorLayoutTree(tree.first), mirrorLayoutTree(tree.second)];
  return tree.cut === 'V' ? { cut: 'V', first: second, second: first } : { cut: 'H', first, second };
}

/** The same cuts over the photos from `next` on, in reading order of the cuts. */
export function renumberLeaves(tree: LayoutTree, next: number): LayoutTree {
  return renumber(tree);

  function renumber(part: LayoutTree): LayoutTree {
    if (part.cut === undefined) return { leaf: next++ };
    const first = renumber(part.first);
    return { cut: part.cut, first, second: renumber(part.second) };
  }
}
