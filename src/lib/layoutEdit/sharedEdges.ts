import type { PlaceholderRect } from '../../types/templates';
import { acrossAxis, type Axis, spanOf } from './boxes';

/** A seam: the edge at which two placeholders meet. A vertical one runs from top to bottom. */
export interface SharedEdge {
  type: 'vertical' | 'horizontal';
  /** Its x or y. */
  position: number;
  /** The stretch along the seam that both placeholders cover. */
  overlapStart: number;
  overlapEnd: number;
  leftOrTopId: string;
  rightOrBottomId: string;
}

/** Less of a common stretch is a corner, not a seam. */
const leastOverlap = 0.02;

/** Seams closer than this lie on one line. */
const sameLine = 0.005;

export const axisOfSeam = ({ type }: Pick<SharedEdge, 'type'>): Axis => (type === 'vertical' ? 'x' : 'y');

/** The seams between two placeholders, the longest first. */
function findSharedEdges(a: PlaceholderRect, b: PlaceholderRect, tolerance = 0.01): SharedEdge[] {
  return [seam(a, b, 'vertical'), seam(b, a, 'vertical'), seam(a, b, 'horizontal'), seam(b, a, 'horizontal')]
    .flatMap(found => found ?? [])
    .toSorted((one, other) => other.overlapEnd - other.overlapStart - (one.overlapEnd - one.overlapStart));

  function seam(first: PlaceholderRect, second: PlaceholderRect, type: SharedEdge['type']): SharedEdge | null {
    const axis = axisOfSeam({ type });
    const position = spanOf(first, axis).end;
    if (Math.abs(position - spanOf(second, axis).start) >= tolerance) return null;
    const [along, otherAlong] = [spanOf(first, acrossAxis(axis)), spanOf(second, acrossAxis(axis))];
    const overlapStart = Math.max(along.start, otherAlong.start);
    const overlapEnd = Math.min(along.end, otherAlong.end);
    if (overlapEnd - overlapStart <= leastOverlap) return null;
    return { type, position, overlapStart, overlapEnd, leftOrTopId: first.id, rightOrBottomId: second.id };
  }
}

/** All seams among these placeholders. */
export function seamsAmong(slots: readonly PlaceholderRect[]): SharedEdge[] {
  return slots.flatMap((slot, index) => slots.slice(index + 1).flatMap(other => findSharedEdges(slot, other)));
}

/** The seams that move together with this one, since they lie on its line. */
export function seamsOnLine(seams: readonly SharedEdge[], grabbed: SharedEdge): SharedEdge[] {
  return seams.filter(({ type, position }) => type === grabbed.type && Math.abs(position - grabbed.position) < sameLine);
}
