import type { PlaceholderRect } from '../../types/templates';
import { isOnLeftHalf } from '../templates/fold';
import { acrossAxis, type Axis, type Box, spanOf } from './boxes';
import { boxesInBand } from './equalSpacing';
import {
  type Candidates,
  centerLines,
  foldDistances,
  gapsBetween,
  mirrorGuides,
  noGuides,
  plainGuides,
  type SnapKind,
  type Snapped,
  type SnapScene,
  snapByPriority,
  withoutDoubles,
} from './snapGuides';

export type Side = 'left' | 'right' | 'top' | 'bottom';

const reach = { gutterEdge: 0.03, center: 0.025, gutter: 0.025, canvas: 0.02, placeholder: 0.02, equalSpacing: 0.025 } as const;

/**
 * Where an edge of a placeholder comes to lie that is dragged to `value`. `slot` is the placeholder as the gesture found
 * it. An edge dragged by itself may also mirror the far side of a placeholder (`edge` "x"), a corner's side only its own.
 */
export function snapResizeEdge(edge: Axis | Side, value: number, slot: Box, scene: SnapScene): Snapped {
  const axis: Axis = edge === 'x' || edge === 'left' || edge === 'right' ? 'x' : 'y';
  const { others, switches, leftLimit } = scene;
  const unchanged: Snapped = { value, kind: null, guides: noGuides };
  if (!switches) return unchanged;

  const candidates: Candidates = withoutDoubles({
    gutterEdge: axis === 'x' ? [0.5] : [],
    center: centerLines(axis, leftLimit),
    gutter: axis === 'x' ? mirroredSides(edge, slot, others) : [],
    canvas: [0, 1],
    placeholder: others.flatMap(other => [spanOf(other, axis).start, spanOf(other, axis).end]),
    equalSpacing: equalGapEdges(value, axis, slot, others),
  });
  const snap = snapByPriority(value, candidates, reach, switches);
  return snap ? { ...snap, guides: guidesFor(snap.kind, snap.value, axis) } : unchanged;
}

function guidesFor(kind: SnapKind, value: number, axis: Axis) {
  if (kind === 'gutterEdge') return { ...noGuides, gutterVertical: [0.5] };
  if (kind === 'gutter') return mirrorGuides(value);
  return kind === 'equalSpacing' ? noGuides : plainGuides(axis, [value]);
}

/** The mirror images, on the slot's own page, of the other placeholders' sides. */
function mirroredSides(edge: Axis | Side, slot: Box, others: readonly PlaceholderRect[]): number[] {
  const isOnLeft = isOnLeftHalf(slot);
  return others.flatMap(other => {
    const { inner, outer } = foldDistances(other);
    const mirrors = isOnLeft ? { left: 0.5 - outer, right: 0.5 - inner } : { left: 0.5 + inner, right: 0.5 + outer };
    const wanted = edge === 'left' ? [mirrors.left] : edge === 'right' ? [mirrors.right] : [mirrors.left, mirrors.right];
    return wanted.filter(mirror => mirror >= 0 && mirror <= 1);
  });
}

/** Where the edge would leave the same gap as there is on the slot's other side, or else between others in its row. */
function equalGapEdges(value: number, axis: Axis, slot: Box, others: readonly PlaceholderRect[]): number[] {
  const { start, end } = spanOf(slot, axis);
  const spans = boxesInBand(others, axis, spanOf(slot, acrossAxis(axis))).map(box => spanOf(box, axis));
  const movesStart = value < (start + end) / 2;
  const before = spans.findLast(span => span.end <= start + 0.002);
  const after = spans.find(span => span.start >= end - 0.002);
  if (before && after) return [movesStart ? before.end + after.start - end : after.start - (start - before.end)];

  const gaps = gapsBetween(spans, 0.001).map(gap => gap.to - gap.from);
  const neighbour = movesStart ? spans.findLast(span => span.end <= value + 0.02) : spans.find(span => span.start >= value - 0.02);
  if (!neighbour) return [];
  return gaps.map(gap => (movesStart ? neighbour.end + gap : neighbour.start - gap));
}
