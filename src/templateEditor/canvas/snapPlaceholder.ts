import type { Axis, Box } from '../../lib/layoutEdit/boxes';
import { type Guides, type Handle, minPlaceholderSize } from '../editorState';
import type { SnapTargets } from './snapTargets';

const snapDistance = 0.015;

/** Two opposite margins that differ by less are equal. */
const marginTolerance = 0.01;

/**
 * Pulls a moved or resized box to a target near it, across and down by themselves. Centres come before edges, edges before
 * the rest; of several positions within reach the first one counts, not the nearest.
 */
export function snapPlaceholder<B extends Box>(box: B, targets: SnapTargets, mode: Handle | 'move'): { snapped: B; guides: Guides } {
  const snapAlong = (axis: Axis): Snap | null => {
    const length = axis === 'x' ? { start: box.x, size: box.width } : { start: box.y, size: box.height };
    const positions = positionsAlong(targets, axis);
    return mode === 'move' ? snapMoved(length, positions) : snapResized(length, edgeOf(mode, axis), positions);
  };
  const [across, down] = [snapAlong('x'), snapAlong('y')];
  return {
    snapped: { ...box, ...(across && { x: across.start, width: across.size }), ...(down && { y: down.start, height: down.size }) },
    guides: {
      x: across && across.kind !== 'mirror' ? [across.at] : [],
      symmetricX: across?.kind === 'mirror' ? [across.at] : [],
      y: down ? [down.at] : [],
      marginRefX: equalMargin(across),
      marginRefY: equalMargin(down),
    },
  };
}

type Edge = 'start' | 'end';

/** The edge of this direction that a handle moves. */
export function edgeOf(handle: Handle, axis: Axis): Edge | null {
  const sides = handle.slice('resize-'.length);
  if (sides.includes(axis === 'x' ? 'w' : 'n')) return 'start';
  return sides.includes(axis === 'x' ? 'e' : 's') ? 'end' : null;
}

/** A box along one axis. */
interface Length {
  start: number;
  size: number;
}

type Kind = 'center' | 'edge' | 'mirror' | 'margin' | 'spacing';
type Positions = Readonly<Record<Kind, readonly number[]>>;
type Snap = Length & { kind: Kind; edge: Edge | null; at: number };

function positionsAlong(targets: SnapTargets, axis: Axis): Positions {
  return axis === 'x'
    ? { center: targets.centerX, edge: targets.x, mirror: targets.symmetricX, margin: targets.distanceX, spacing: targets.spacingX }
    : { center: targets.centerY, edge: targets.y, mirror: [], margin: targets.distanceY, spacing: targets.spacingY };
}

const isNear = (a: number, b: number): boolean => Math.abs(a - b) <= snapDistance;

function snapMoved({ start, size }: Length, positions: Positions): Snap | null {
  const center = positions.center.find(at => isNear(at, start + size / 2));
  if (center !== undefined) return { start: center - size / 2, size, kind: 'center', edge: null, at: center };
  for (const kind of ['edge', 'mirror', 'margin', 'spacing'] as const) {
    for (const at of positions[kind]) {
      if (isNear(at, start)) return { start: at, size, kind, edge: 'start', at };
      if (isNear(at, start + size)) return { start: at - size, size, kind, edge: 'end', at };
    }
  }
  return null;
}

/** The other edge stays, so the margin beyond it is one that this edge can have too. */
function snapResized({ start, size }: Length, edge: Edge | null, positions: Positions): Snap | null {
  if (!edge) return null;
  const end = start + size;
  const lengthTo = (at: number): Length => (edge === 'start' ? { start: at, size: end - at } : { start, size: at - start });
  const margins = [...positions.margin, 1 - (edge === 'start' ? end : start)].toSorted((a, b) => a - b);
  for (const [kind, places] of [
    ['edge', positions.edge],
    ['margin', margins],
  ] as const) {
    const at = places.find(place => isNear(place, edge === 'start' ? start : end) && lengthTo(place).size >= minPlaceholderSize);
    if (at !== undefined) return { ...lengthTo(at), kind, edge, at };
  }
  return null;
}

/** The side of the template whose margin is now as wide as that of the snapped edge: 0 left or top, 1 right or bottom. */
function equalMargin(snap: Snap | null): number[] {
  if (snap?.kind !== 'margin' || Math.abs(snap.start - (1 - snap.start - snap.size)) >= marginTolerance) return [];
  return [snap.edge === 'start' ? 1 : 0];
}
