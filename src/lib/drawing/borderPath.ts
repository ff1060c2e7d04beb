import { cornerRadiiList, type CornerRadii } from './corners';
import type { EdgeFlags } from './frameEdges';

export interface Point {
  x: number;
  y: number;
}

/** Draws the parts of a border; `next` lies on the side that follows the corner. */
export interface BorderPen {
  moveTo(point: Point): void;
  lineTo(point: Point): void;
  turn(corner: Point, next: Point, radius: number): void;
}

/**
 * A border on some sides only. Sides that follow each other are one stroke, round at the corners between them
 * and square at its ends. The corners are given clockwise from the top left.
 */
export function drawOpenBorder(corners: readonly Point[], radii: CornerRadii, { top, right, bottom, left }: EdgeFlags, pen: BorderPen): void {
  const sides = [top, right, bottom, left];
  const radiusList = cornerRadiiList(radii);
  sides.forEach((isDrawn, first) => {
    if (!isDrawn || sides[(first + 3) % 4]) return;
    pen.moveTo(corners[first]!);
    for (let side = first; sides[side]; side = (side + 1) % 4) {
      const end = (side + 1) % 4;
      if (sides[end] && radiusList[end]! > 0) pen.turn(corners[end]!, corners[(end + 1) % 4]!, radiusList[end]!);
      else pen.lineTo(corners[end]!);
    }
  });
}

export function hasAllEdges({ top, right, bottom, left }: EdgeFlags): boolean {
  return top && right && bottom && left;
}

export function hasNoEdge({ top, right, bottom, left }: EdgeFlags): boolean {
  return !top && !right && !bottom && !left;
}
