import type { PlaceholderRect } from '../../types/templates';
import { isOnLeftHalf } from '../templates/fold';
import type { Axis, Span } from './boxes';

/**
 * What an edge or a box snaps to, in the order in which it is tried: the fold, the centre of a page or the spread, the
 * mirror image of another edge across the fold, the spread's sides, other placeholders, places that make gaps equal.
 */
const snapKinds = ['gutterEdge', 'center', 'gutter', 'canvas', 'placeholder', 'equalSpacing'] as const;
export type SnapKind = (typeof snapKinds)[number];

/** Which kinds are switched on; none at all while Shift is held or snapping is off. */
export type SnapSwitches = Readonly<Record<SnapKind, boolean>>;

export interface SnapScene {
  /** The placeholders that stay in place, in the layout's order. */
  others: readonly PlaceholderRect[];
  switches: SnapSwitches | null;
  /** Where the usable area begins: 0, or the front board's hinge on a cover. */
  leftLimit: number;
}

/** Three or more boxes in a row with the same gaps between them. */
export interface EqualSpacingGroup {
  axis: Axis;
  gaps: readonly { from: number; to: number }[];
  gapSize: number;
  /** The stretch across the axis in whose middle the labels stand. */
  crossStart: number;
  crossEnd: number;
}

/** The lines to draw while something snaps, in fractions of the spread. */
export interface SnapGuides {
  vertical: readonly number[];
  horizontal: readonly number[];
  /** The fold itself, and edges that mirror each other across it. */
  gutterVertical: readonly number[];
  equalSpacing: readonly EqualSpacingGroup[];
}

export interface Snapped {
  value: number;
  /** Nothing when the value stayed as it was proposed. */
  kind: SnapKind | null;
  guides: SnapGuides;
}

export const noGuides: SnapGuides = { vertical: [], horizontal: [], gutterVertical: [], equalSpacing: [] };

export function joinGuides(...guides: readonly SnapGuides[]): SnapGuides {
  return {
    vertical: guides.flatMap(each => each.vertical),
    horizontal: guides.flatMap(each => each.horizontal),
    gutterVertical: [...new Set(guides.flatMap(each => each.gutterVertical))],
    equalSpacing: guides.flatMap(each => each.equalSpacing),
  };
}

export function plainGuides(axis: Axis, positions: readonly number[]): SnapGuides {
  return axis === 'x' ? { ...noGuides, vertical: positions } : { ...noGuides, horizontal: positions };
}

/** The fold, and an edge with its mirror image unless it lies on the fold. */
export function mirrorGuides(edge: number): SnapGuides {
  return { ...noGuides, gutterVertical: Math.abs(edge - 0.5) > 0.001 ? [0.5, edge, 1 - edge] : [0.5] };
}

/** The centres of the pages and the spread; on a cover that of the front board takes the right page's place. */
export function centerLines(axis: Axis, leftLimit: number): readonly number[] {
  if (axis === 'y') return [0.5];
  return [0.25, 0.5, leftLimit > 0 ? (leftLimit + 1) / 2 : 0.75];
}

/** The nearest candidate closer than `reach`; of two equally near ones the first. */
export function nearestWithin(value: number, candidates: readonly number[], reach: number): number | null {
  let nearest: number | null = null;
  let limit = reach;
  for (const candidate of candidates) {
    const distance = Math.abs(candidate - value);
    if (distance < limit) [nearest, limit] = [candidate, distance];
  }
  return nearest;
}

export type Candidates = Readonly<Record<SnapKind, readonly number[]>>;

/** The first kind with a candidate in reach decides; those after it aren't asked. */
export function snapByPriority(
  value: number,
  candidates: Candidates,
  reach: Readonly<Record<SnapKind, number>>,
  switches: SnapSwitches,
): { value: number; kind: SnapKind } | null {
  for (const kind of snapKinds) {
    const found = switches[kind] ? nearestWithin(value, candidates[kind], reach[kind]) : null;
    if (found !== null) return { value: found, kind };
  }
  return null;
}

/** Mirror images that lie on a stronger candidate would only show the weaker guide. */
export function withoutDoubles(candidates: Candidates): Candidates {
  const stronger = [...candidates.gutterEdge, ...candidates.center, ...candidates.canvas, ...candidates.placeholder];
  return { ...candidates, gutter: candidates.gutter.filter(mirror => !stronger.some(other => Math.abs(other - mirror) < 0.005)) };
}

/** How far the sides of a box lie from the fold: the one that faces it, and the other. */
export function foldDistances(slot: PlaceholderRect): { inner: number; outer: number } {
  const { x, width } = slot;
  const [left, right] = [Math.abs(0.5 - x), Math.abs(0.5 - x - width)];
  return isOnLeftHalf(slot) ? { inner: right, outer: left } : { inner: left, outer: right };
}

/** The gaps between consecutive spans that are wider than a hair. */
export function gapsBetween(spans: readonly Span[], hair: number): { from: number; to: number }[] {
  return spans.slice(1).flatMap((span, index) => {
    const from = spans[index]!.end;
    return span.start - from > hair ? [{ from, to: span.start }] : [];
  });
}
