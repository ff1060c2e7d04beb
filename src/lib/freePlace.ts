import { clamp } from './records';

/** In pixels of the window. */
export interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

interface Search {
  /** Where it would stand if nothing else were there. */
  wanted: Box;
  within: Box;
  /** What it shouldn't hide. */
  avoid: readonly Box[];
  /** Free room around it. */
  marginPx: number;
}

export interface FreePlace {
  left: number;
  top: number;
  /** How much of the others it hides all the same, in square pixels. */
  hides: number;
}

/** The place for something that opens over the window: where it hides least, and there as near as can be to where it would like to stand. */
export function freePlace({ wanted, within, avoid, marginPx }: Search): FreePlace {
  const { width, height } = wanted;
  const lefts = placesAlong(
    wanted.left,
    width,
    within.left,
    within.width,
    avoid.map(({ left, width: others }) => [left, left + others]),
  );
  const tops = placesAlong(
    wanted.top,
    height,
    within.top,
    within.height,
    avoid.map(({ top, height: others }) => [top, top + others]),
  );
  const distance = ({ left, top }: FreePlace): number => Math.hypot(left - wanted.left, top - wanted.top);
  return lefts
    .flatMap(left => tops.map(top => ({ left, top, hides: hiddenBy({ left, top, width, height }) })))
    .reduce((best, place) => (place.hides < best.hides || (place.hides === best.hides && distance(place) < distance(best)) ? place : best));

  /** The place it would like, both ends, and right beside each of the others. */
  function placesAlong(at: number, size: number, start: number, room: number, others: readonly (readonly [number, number])[]): number[] {
    const [first, last] = [start + marginPx, start + room - marginPx - size];
    const places = [at, first, last, ...others.flatMap(([from, to]) => [from - marginPx - size, to + marginPx])];
    return [...new Set(places.map(place => clamp(place, first, Math.max(first, last))))];
  }

  function hiddenBy(box: Box): number {
    return avoid.reduce(
      (sum, other) => sum + sharedLength(box.left, width, other.left, other.width) * sharedLength(box.top, height, other.top, other.height),
      0,
    );
  }
}

function sharedLength(a: number, aSize: number, b: number, bSize: number): number {
  return Math.max(0, Math.min(a + aSize, b + bSize) - Math.max(a, b));
}
