import type { PlaceholderRect } from '../../types/templates';
import { isOnLeftHalf } from '../templates/fold';
import { acrossAxis, type Axis, type Box, type Span, spanOf } from './boxes';
import { boxesInBand, equalGapGroups, extentOf } from './equalSpacing';
import {
  centerLines,
  foldDistances,
  gapsBetween,
  mirrorGuides,
  nearestWithin,
  noGuides,
  plainGuides,
  type SnapGuides,
  type Snapped,
  type SnapScene,
  snapByPriority,
  withoutDoubles,
} from './snapGuides';

export interface MovingBox {
  /** The size of the placeholder, or of the box around all that move. */
  width: number;
  height: number;
  /** The grabbed placeholder as the gesture found it: its row and column are looked through for equal gaps. */
  grabbed: Box;
  isGroup: boolean;
}

/** The left (axis x) or top (axis y) at which a moving box comes to lie when it is dragged to `start`. */
export function snapMovePosition(start: number, axis: Axis, moving: MovingBox, scene: SnapScene): Snapped {
  const { others, switches, leftLimit } = scene;
  if (!switches) return { value: start, kind: null, guides: noGuides };
  const size = axis === 'x' ? moving.width : moving.height;
  const fits = (position: number): boolean => position >= 0 && position <= 1 - size;
  const row = equalGapRow(axis, moving, others);

  const candidates = withoutDoubles({
    gutterEdge: axis === 'x' ? [0.5, 0.5 - size].filter(fits) : [],
    center: centerLines(axis, leftLimit)
      .map(center => center - size / 2)
      .filter(fits),
    gutter: axis === 'x' ? mirroredPositions(start, size, others).filter(fits) : [],
    canvas: [0, 1 - size],
    placeholder: others.flatMap(other => {
      const span = spanOf(other, axis);
      return [span.start, span.end - size, span.end, span.start - size];
    }),
    equalSpacing: equalGapPositions(row.spans, size),
  });
  const edgeReach = moving.isGroup ? 0.035 : 0.02;
  const reach = { gutterEdge: 0.03, center: 0.025, gutter: 0.025, canvas: edgeReach, placeholder: edgeReach, equalSpacing: 0.025 };
  const snap = snapByPriority(start, candidates, reach, switches);
  const value = snap?.value ?? start;

  const box: Span = { start: value, end: value + size };
  const lines = snap ? guidesFor(snap.kind, axis, box, others) : noGuides;
  const spans = [...row.spans, box].toSorted((a, b) => a.start - b.start);
  const equalSpacing = switches.equalSpacing ? equalGapGroups(spans, axis, row.cross) : [];
  return { value, kind: snap?.kind ?? null, guides: { ...lines, equalSpacing } };
}

/**
 * How far a group moves across so that an edge inside it mirrors the edge of another placeholder, for a group that
 * snapped to nothing else. `innerEdges` are distances from the group's left side.
 */
export function snapInnerEdges(left: number, width: number, innerEdges: readonly number[], { others }: SnapScene): Snapped | null {
  const mirrors = others.flatMap(({ x, width: otherWidth }) => [x, x + otherWidth].flatMap(edge => [0.5 - Math.abs(edge - 0.5), 0.5 + Math.abs(edge - 0.5)]));
  let best: { value: number; mirror: number; distance: number } | null = null;
  for (const inner of innerEdges) {
    const usable = mirrors.filter(mirror => mirror >= 0 && mirror <= 1 && mirror - inner >= 0 && mirror - inner <= 1 - width);
    const mirror = nearestWithin(left + inner, usable, Math.min(0.025, best?.distance ?? Infinity));
    if (mirror !== null) best = { value: mirror - inner, mirror, distance: Math.abs(mirror - left - inner) };
  }
  return best && { value: best.value, kind: 'gutter', guides: mirrorGuides(best.mirror) };
}

function equalGapRow(axis: Axis, moving: MovingBox, others: readonly PlaceholderRect[]): { spans: Span[]; cross: Span } {
  const across = acrossAxis(axis);
  const { start } = spanOf(moving.grabbed, across);
  const boxes = boxesInBand(others, axis, { start, end: start + (axis === 'x' ? moving.height : moving.width) });
  return { spans: boxes.map(box => spanOf(box, axis)), cross: extentOf([...boxes, moving.grabbed], across) };
}

/** In the middle of every gap that is wide enough, and before and after the row with a gap that the row already has. */
function equalGapPositions(spans: readonly Span[], size: number): number[] {
  const gaps = gapsBetween(spans, 0.001);
  const between = gaps.filter(gap => gap.to - gap.from > size + 0.001).map(gap => (gap.from + gap.to - size) / 2);
  const [first, last] = [spans[0], spans.at(-1)];
  if (!first || !last) return between;
  const outside = gaps.flatMap(({ from, to }) => [first.start - (to - from) - size, last.end + to - from]);
  return [...between, ...outside.filter(position => position >= 0 && position + size <= 1)];
}

/** Where the box mirrors a side of another placeholder across the fold. */
function mirroredPositions(start: number, size: number, others: readonly PlaceholderRect[]): number[] {
  const isOnLeft = isOnLeftHalf({ x: start, width: size });
  return others.flatMap(other => {
    const { inner, outer } = foldDistances(other);
    return isOnLeft ? [0.5 - inner - size, 0.5 - outer] : [0.5 + inner, 0.5 + outer - size];
  });
}

function guidesFor(kind: Snapped['kind'], axis: Axis, box: Span, others: readonly PlaceholderRect[]): SnapGuides {
  const otherEdges = others.flatMap(other => [spanOf(other, axis).start, spanOf(other, axis).end]);
  switch (kind) {
    case 'gutterEdge':
      return { ...noGuides, gutterVertical: [0.5] };
    case 'center':
      return plainGuides(axis, [(box.start + box.end) / 2]);
    case 'gutter': {
      const distance = Math.abs(box.end - 0.5);
      const endMirrors = distance > 0.001 && otherEdges.some(edge => Math.abs(Math.abs(edge - 0.5) - distance) < 0.005);
      return mirrorGuides(endMirrors ? box.end : box.start);
    }
    case 'canvas':
      return plainGuides(axis, [box.start < 0.001 ? 0 : 1]);
    case 'placeholder': {
      const aligned = [box.start, box.end].filter(edge => otherEdges.some(other => Math.abs(other - edge) < 0.003));
      return plainGuides(axis, aligned.length > 0 ? aligned : [box.start]);
    }
    default:
      return noGuides;
  }
}
