import type { PlaceholderRect } from '../../types/templates';
import { maxPlaceholders } from '../templates/overlaps';
import { timeId } from '../timeId';
import { type AspectLabel, aspectValue } from './aspectPresets';
import { aboutCenter } from './arrange';
import { type Box, keptOnSpread, withSlots } from './boxes';

type Layout = readonly PlaceholderRect[];

export interface Point {
  x: number;
  y: number;
}

/** The longer side of a new placeholder, in fractions of the spread. */
const newSide = 0.15;

const leastSide = 0.05;

/** How far a copy lies right of and below its original, and a new placeholder from one that it would hide. */
const copyOffset = 0.02;

const newPlaceholderId = (): string => `placeholder-${timeId()}-${Math.random().toString(36).slice(2, 11)}`;

export const hasRoomFor = (layout: Layout, count: number): boolean => layout.length + count <= maxPlaceholders;

export interface NewPlaceholder {
  aspect: AspectLabel;
  /** Width / height of the spread. */
  spreadAspect: number;
  /** Its middle; that of the spread when missing. */
  center?: Point;
  leftLimit?: number;
}

export function addPlaceholder(layout: Layout, { aspect, spreadAspect, center, leftLimit }: NewPlaceholder): { layout: Layout; added: PlaceholderRect } {
  const value = aspectValue(aspect);
  const height = value >= 1 ? Math.min((newSide / value) * spreadAspect, 1) : newSide; // very wide pages have no more room
  const width = (height * value) / spreadAspect;
  let { x, y } = center ?? { x: 0.5, y: 0.5 };
  const isHidden = (slot: Box): boolean => slot.width < width + 1e-6 && Math.hypot(slot.x + slot.width / 2 - x, slot.y + slot.height / 2 - y) < 1e-6;
  while (layout.some(isHidden)) [x, y] = [x + copyOffset, y + copyOffset];
  const added = keptOnSpread({ id: newPlaceholderId(), x: x - width / 2, y: y - height / 2, width, height }, leftLimit);
  return { layout: [...layout, added], added };
}

/** Adds copies of boxes, each a little right of and below its original. */
export function addCopies(layout: Layout, boxes: readonly Box[]): { layout: Layout; added: PlaceholderRect[] } {
  const added = boxes.map(({ x, y, width, height }) => keptOnSpread({ id: newPlaceholderId(), x: x + copyOffset, y: y + copyOffset, width, height }));
  return { layout: [...layout, ...added], added };
}

/**
 * Gives placeholders a shape. Each keeps its height and its centre; only where it would get too wide or too narrow does
 * its height follow.
 */
export function setPlaceholderAspect(layout: Layout, ids: readonly string[], aspect: AspectLabel, spreadAspect: number, leftLimit = 0): Layout {
  const ratio = aspectValue(aspect) / spreadAspect;
  const widest = 1 - leftLimit;
  const changed = layout
    .filter(({ id }) => ids.includes(id))
    .map(slot => {
      const wanted = slot.height * ratio > widest ? Math.min(slot.width, widest) / ratio : slot.height;
      const height = Math.min(Math.max(wanted, leastSide, leastSide / ratio), 1, widest / ratio);
      return aboutCenter(slot, height * ratio, height, leftLimit);
    });
  return changed.length > 0 ? withSlots(layout, changed) : layout;
}
