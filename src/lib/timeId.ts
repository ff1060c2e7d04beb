let last = 0;

/** A number for ids made from the time: the present millisecond, or the next free one when two fall into one. */
export function timeId(now = Date.now()): number {
  last = Math.max(now, last + 1);
  return last;
}
