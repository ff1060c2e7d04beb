import type { PlaceholderRect } from '../../types/templates';
import { isOnLeftHalf } from '../templates/fold';

/** A rectangle in fractions of the whole spread, the fold at x 0.5. All of layout editing goes by slots, not by the frames drawn in them. */
export type Box = Omit<PlaceholderRect, 'id'>;

export type Axis = 'x' | 'y';

/** Where a box begins and ends along one axis. */
export interface Span {
  start: number;
  end: number;
}

export const spanOf = (box: Box, axis: Axis): Span => (axis === 'x' ? { start: box.x, end: box.x + box.width } : { start: box.y, end: box.y + box.height });

export const acrossAxis = (axis: Axis): Axis => (axis === 'x' ? 'y' : 'x');

/** Spans that only touch don't overlap. */
export const spansOverlap = (a: Span, b: Span): boolean => a.start < b.end && b.start < a.end;

export function boundingBox(boxes: readonly Box[]): Box {
  const x = Math.min(...boxes.map(box => box.x));
  const y = Math.min(...boxes.map(box => box.y));
  return {
    x,
    y,
    width: Math.max(...boxes.map(box => box.x + box.width)) - x,
    height: Math.max(...boxes.map(box => box.y + box.height)) - y,
  };
}

/** Moves a box onto the spread, or right of `leftLimit` on a cover, whose photos stay on the front board. */
export function keptOnSpread<B extends Box>(box: B, leftLimit = 0): B {
  return {
    ...box,
    x: Math.min(Math.max(box.x, leftLimit), 1 - box.width),
    y: Math.min(Math.max(box.y, 0), 1 - box.height),
  };
}

/** The slots of these ids, in the order of the ids. */
export function slotsWithIds(layout: readonly PlaceholderRect[], ids: readonly string[]): PlaceholderRect[] {
  return ids.flatMap(id => layout.find(slot => slot.id === id) ?? []);
}

/** The layout with other slots in place of those with the same ids. */
export function withSlots(layout: readonly PlaceholderRect[], changed: readonly PlaceholderRect[]): PlaceholderRect[] {
  const byId = new Map(changed.map(slot => [slot.id, slot]));
  return layout.map(slot => byId.get(slot.id) ?? slot);
}

/** From top to bottom, then from left to right; if asked, one page of the spread after the other. */
export function readingPlace(box: Box, isByPage = false): number {
  return (isByPage && !isOnLeftHalf(box) ? 1_000_000 : 0) + 1000 * box.y + box.x;
}

/** As many decimals as templates are written with. */
export const round8 = (value: number): number => Math.round(value * 1e8) / 1e8;

/** Edges are rounded, not sizes, so that those that met still do. */
export function withShortNumbers<B extends Box>(box: B): B {
  const [x, y] = [round8(box.x), round8(box.y)];
  return { ...box, x, y, width: round8(round8(box.x + box.width) - x), height: round8(round8(box.y + box.height) - y) };
}
