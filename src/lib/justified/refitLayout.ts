import { clamp } from '../records';
import { isOnLeftHalf, liesAcrossFold } from '../templates/fold';
import { boundsOf, type Cell, type LayoutArea } from './cells';
import { buildLayoutTree, createTreeLayout, type Gaps, relativeShapes, type SizeRelation, toCells } from './layoutTree';

const tolerance = 1e-4;

/** The stretch across in which a group of cells may lie. */
export interface Room {
  start: number;
  end: number;
  /** The end at which the group stays, because it meets the fold there. */
  anchor?: 'start' | 'end' | undefined;
  /** A group that leaves no more than this free on either side fills the room. */
  sliver: number;
}

/** The same cuts for photos of other shapes or another gap; null where they don't suit the new photos. */
export function refitLayoutToAspects<C extends Cell>(cells: readonly C[], aspects: readonly number[], area: LayoutArea, whole = false): C[] | null {
  if (cells.length === 0 || aspects.length !== cells.length) return null;
  const shapes = relativeShapes(aspects, area);
  const sliver = 0.035 + 0.001 / area.spreadAspectRatio;
  const left = cells.filter(isOnLeftHalf);
  const right = cells.filter(cell => !isOnLeftHalf(cell));
  if (whole || left.length === 0 || right.length === 0 || cells.some(liesAcrossFold)) {
    return refitInRoom(cells, shapes, area, { start: 0, end: 1, sliver });
  }

  const halfGap = area.gapX / 2;
  const leftEdge = boundsOf(left).right;
  const rightEdge = boundsOf(right).left;
  const meet = Math.abs(leftEdge + rightEdge - 1) <= tolerance && 0.5 - leftEdge < 0.02;
  if (!meet) {
    const asOne = refitLayoutToAspects(cells, aspects, area, true);
    if (asOne && !asOne.some(liesAcrossFold)) return asOne;
  }
  const between = meet ? 0.5 : (leftEdge + rightEdge) / 2;
  const shapesOf = (onLeft: boolean): number[] => shapes.filter((_, i) => isOnLeftHalf(cells[i]!) === onLeft);
  const newLeft = refitInRoom(left, shapesOf(true), area, {
    start: 0,
    end: Math.min(0.5, between - halfGap),
    anchor: meet ? 'end' : undefined,
    sliver,
  });
  const newRight = refitInRoom(right, shapesOf(false), area, {
    start: Math.max(0.5, between + halfGap),
    end: 1,
    anchor: meet ? 'start' : undefined,
    sliver,
  });
  if (!newLeft || !newRight) return null;
  return cells.map(cell => (isOnLeftHalf(cell) ? newLeft[left.indexOf(cell)]! : newRight[right.indexOf(cell)]!));
}

/**
 * One group of cells with its present cuts, for new shapes. It goes on filling what it fills now: the room, its
 * width, its height, or as much area as before around the same centre.
 */
export function refitInRoom<C extends Cell>(cells: readonly C[], shapes: readonly number[], gaps: Gaps, room: Room): C[] | null {
  const tree = buildLayoutTree(cells);
  if (!tree) return null;
  const { top, bottom, ...across } = boundsOf(cells);
  const left = room.anchor === 'start' ? room.start : across.left;
  const right = room.anchor === 'end' ? room.end : across.right;
  if (right <= left) return null;

  const start = Math.min(room.start, left);
  const end = Math.max(room.end, right);
  const fillsRoom = Math.max(left - start, end - right) <= room.sliver && Math.max(top, 1 - bottom) <= 0.071;
  const layout = createTreeLayout(shapes, gaps);
  const wanted = fillsRoom
    ? { width: end - start, height: 1 }
    : newSize(layout.treeSizeRelation(tree), {
        width: right - left,
        height: bottom - top,
        roomWidth: end - start,
        spansWidth: left <= start + tolerance && right >= end - tolerance,
        spansHeight: top <= tolerance && bottom >= 1 - tolerance,
      });
  const size = layout.fitTreeInBox(tree, { x: 0, ...wanted });
  if (!size) return null;

  const centre = fillsRoom ? { x: (start + end) / 2, y: 0.5 } : { x: (left + right) / 2, y: (top + bottom) / 2 };
  const newLeft = {
    start,
    end: end - size.width,
    none: clamp(centre.x - size.width / 2, start, end - size.width),
  }[room.anchor ?? 'none'];
  const newTop = clamp(centre.y - size.height / 2, 0, 1 - size.height);
  const shift = { x: newLeft - (wanted.width - size.width) / 2, y: newTop - (wanted.height - size.height) / 2 };
  return toCells(layout.boxes).map((cell, i) => ({ ...cells[i]!, ...cell, x: cell.x + shift.x, y: cell.y + shift.y }));
}

interface PresentSize {
  width: number;
  height: number;
  roomWidth: number;
  spansWidth: boolean;
  spansHeight: boolean;
}

function newSize({ p, q }: SizeRelation, { width, height, roomWidth, spansWidth, spansHeight }: PresentSize): { width: number; height: number } {
  if (spansWidth && spansHeight) return { width, height };
  if (spansHeight) {
    const fittingWidth = Math.min(roomWidth, (height - q) / p);
    return { width: fittingWidth, height: Math.min(height, p * fittingWidth + q) };
  }
  // as wide as before, or, for a group that spans nothing, as much area as before
  const wanted = spansWidth ? width : Math.min(roomWidth, (Math.sqrt(q * q + 4 * p * width * height) - q) / (2 * p));
  return p * wanted + q > 1 ? { width: (1 - q) / p, height: 1 } : { width: wanted, height: p * wanted + q };
}
