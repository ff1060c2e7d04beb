import type { PlaceholderRect } from '../../types/templates';
import { isOnLeftHalf, liesAcrossFold } from '../templates/fold';
import { type Axis, keptOnSpread, slotsWithIds, spanOf, withSlots } from './boxes';

/*
 * What the template editor does with a selection. Each function answers the new layout, or the very layout it was given
 * when there is nothing to do.
 */

type Layout = readonly PlaceholderRect[];

export type Alignment = 'left' | 'right' | 'top' | 'bottom' | 'center-h' | 'center-v';

export function alignPlaceholders(layout: Layout, ids: readonly string[], alignment: Alignment): Layout {
  const selected = slotsWithIds(layout, ids);
  if (selected.length < 2) return layout;
  const axis: Axis = alignment === 'left' || alignment === 'right' || alignment === 'center-h' ? 'x' : 'y';
  const spans = selected.map(slot => spanOf(slot, axis));
  const places = {
    start: Math.min(...spans.map(span => span.start)),
    end: Math.max(...spans.map(span => span.end)),
    center: spans.reduce((sum, span) => sum + (span.start + span.end) / 2, 0) / spans.length,
  };
  const aligned = selected.map(slot => {
    const size = axis === 'x' ? slot.width : slot.height;
    const start =
      alignment === 'left' || alignment === 'top'
        ? places.start
        : alignment === 'right' || alignment === 'bottom'
          ? places.end - size
          : places.center - size / 2;
    return keptOnSpread({ ...slot, [axis]: start });
  });
  return withSlots(layout, aligned);
}

/** Makes the gaps between three or more placeholders equal; the first and the last keep their places. */
export function distributePlaceholders(layout: Layout, ids: readonly string[], direction: 'horizontal' | 'vertical'): Layout {
  const axis: Axis = direction === 'horizontal' ? 'x' : 'y';
  const selected = layout.filter(({ id }) => ids.includes(id)).toSorted((a, b) => a[axis] - b[axis]);
  const [first, last] = [selected[0], selected.at(-1)];
  if (!first || !last || selected.length < 3) return layout;
  const sizeOf = (slot: PlaceholderRect): number => (axis === 'x' ? slot.width : slot.height);
  const taken = selected.reduce((sum, slot) => sum + sizeOf(slot), 0);
  const gap = (spanOf(last, axis).end - first[axis] - taken) / (selected.length - 1);
  let next = first[axis];
  const distributed = selected.map(slot => {
    const placed = keptOnSpread({ ...slot, [axis]: next });
    next += sizeOf(slot) + gap;
    return placed;
  });
  return withSlots(layout, distributed);
}

/** Gives placeholders a size; each stays about its centre. */
export function resizeAboutCenter(layout: Layout, ids: readonly string[], sizes: readonly Pick<PlaceholderRect, 'width' | 'height'>[], leftLimit = 0): Layout {
  const resized = ids.flatMap((id, index) => {
    const slot = layout.find(each => each.id === id);
    const size = sizes[index % sizes.length];
    return slot && size ? [aboutCenter(slot, size.width, size.height, leftLimit)] : [];
  });
  return resized.length > 0 ? withSlots(layout, resized) : layout;
}

/** All take the size of the one that was selected first. */
export function matchPlaceholderSize(layout: Layout, ids: readonly string[], leftLimit = 0): Layout {
  const [firstId, ...rest] = ids;
  const first = layout.find(({ id }) => id === firstId);
  return first ? resizeAboutCenter(layout, rest, [first], leftLimit) : layout;
}

export function aboutCenter(slot: PlaceholderRect, width: number, height: number, leftLimit: number): PlaceholderRect {
  return keptOnSpread({ ...slot, x: slot.x + (slot.width - width) / 2, y: slot.y + (slot.height - height) / 2, width, height }, leftLimit);
}

export type FlippedPart = 'spread' | 'left' | 'right';

/**
 * Mirrors the spread or one of its pages. A placeholder belongs to the page that holds its centre; one that lies across the
 * fold has no mirrored place on that page and stays where it is.
 */
export function flipLayout(layout: Layout, part: FlippedPart, direction: 'horizontal' | 'vertical'): Layout {
  const middle = { spread: 0.5, left: 0.25, right: 0.75 }[part];
  return layout.map(slot => {
    if (part !== 'spread' && isOnLeftHalf(slot) !== (part === 'left')) return slot;
    if (direction === 'vertical') return { ...slot, y: 1 - slot.y - slot.height };
    return part !== 'spread' && liesAcrossFold(slot) ? slot : keptOnSpread({ ...slot, x: 2 * middle - slot.x - slot.width });
  });
}
