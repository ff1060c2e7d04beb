import type { PlaceholderRect } from '../../types/templates';
import { type Axis, round8, spanOf } from './boxes';

/** Edges closer than this are meant to be one. */
const tolerance = 0.01;

/**
 * Makes edges meet that nearly do, and edges near a side of the spread reach it. The two edges of one placeholder never
 * become one, and what meets near the fold meets on it, or a strip of one photo would print on the other page. Where the
 * fold is minded by other means, or there is none, edges meet halfway everywhere.
 */
export function cleanUpLayoutEdges(layout: readonly PlaceholderRect[], { mindsFold = true } = {}): PlaceholderRect[] {
  const across = mergedEdges(layout, 'x', mindsFold);
  const down = mergedEdges(layout, 'y', false);
  return layout.map((slot, index) => {
    const [x, y] = [across[index]!, down[index]!];
    return { ...slot, x: x.start, y: y.start, width: round8(x.end - x.start), height: round8(y.end - y.start) };
  });
}

interface Edge {
  slot: number;
  side: 'start' | 'end';
  at: number;
}

function mergedEdges(layout: readonly PlaceholderRect[], axis: Axis, mindsFold: boolean): { start: number; end: number }[] {
  const spans = layout.map(slot => ({ ...spanOf(slot, axis) }));
  const edges = spans.flatMap((span, slot): Edge[] => [
    { slot, side: 'start', at: span.start },
    { slot, side: 'end', at: span.end },
  ]);
  for (const cluster of clustersOf(edges)) {
    const place = placeOf(
      cluster.map(edge => edge.at),
      mindsFold,
    );
    for (const { slot, side } of cluster) spans[slot]![side] = place;
  }
  return spans.map(({ start, end }) => ({ start: start < tolerance ? 0 : start, end: end > 1 - tolerance ? 1 : end }));
}

/** Groups of edges that become one, each measured from its first. Edges at the very same place stay together. */
function clustersOf(edges: readonly Edge[]): Edge[][] {
  const clusters: Edge[][] = [];
  for (const level of levelsOf(edges)) {
    const cluster = clusters.at(-1);
    const isNear = cluster !== undefined && level[0]!.at - cluster[0]!.at < tolerance;
    if (isNear && !level.some(edge => cluster.some(({ slot }) => slot === edge.slot))) cluster.push(...level);
    else clusters.push([...level]);
  }
  return clusters;
}

function levelsOf(edges: readonly Edge[]): Edge[][] {
  const levels: Edge[][] = [];
  for (const edge of edges.toSorted((a, b) => a.at - b.at)) {
    const level = levels.at(-1);
    if (level && edge.at - level[0]!.at < 1e-6) level.push(edge);
    else levels.push([edge]);
  }
  return levels;
}

function placeOf(places: readonly number[], mindsFold: boolean): number {
  if (mindsFold && Math.min(...places) < 0.5 + 1e-6 && Math.max(...places) > 0.5 - 1e-6) return 0.5;
  return round8(places.reduce((sum, place) => sum + place, 0) / places.length);
}
