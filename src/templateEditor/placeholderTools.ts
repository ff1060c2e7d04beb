import { readingPlace, round8, withShortNumbers } from '../lib/layoutEdit/boxes';
import { cleanUpLayoutEdges } from '../lib/layoutEdit/cleanUpLayoutEdges';
import { isOnLeftHalf, spreadSlotToPage } from '../lib/templates/fold';
import { numbered } from '../lib/templates/numberedSlots';
import type { PageSide, PlaceholderRect } from '../types/templates';

type Placeholders = readonly PlaceholderRect[];

export function reorderLeftToRight(placeholders: Placeholders): PlaceholderRect[] {
  return numbered(placeholders.toSorted((a, b) => readingPlace(a) - readingPlace(b)));
}

export function reorderByPage(placeholders: Placeholders): PlaceholderRect[] {
  return numbered(placeholders.toSorted((a, b) => readingPlace(a, true) - readingPlace(b, true)));
}

/** Edges that nearly meet do so halfway. The fold has a tool of its own. */
export function cleanUpEdges(placeholders: Placeholders): PlaceholderRect[] {
  return cleanUpLayoutEdges(placeholders, { mindsFold: false });
}

export function snapToGutter(placeholders: Placeholders): PlaceholderRect[] {
  return placeholders.map(placeholder => {
    const { x, width } = placeholder;
    if (Math.abs(x + width - 0.5) < 0.001) return { ...placeholder, width: round8(0.5 - x) };
    return Math.abs(x - 0.5) < 0.001 ? { ...placeholder, x: 0.5 } : placeholder;
  });
}

export function snapToMidline(placeholders: Placeholders): PlaceholderRect[] {
  return placeholders.map(placeholder => {
    const { y, height } = placeholder;
    if (Math.abs(y + height - 0.5) < 0.01) return { ...placeholder, height: round8(0.5 - y) };
    return Math.abs(y - 0.5) < 0.01 ? { ...placeholder, y: 0.5 } : placeholder;
  });
}

/** Placeholders of nearly the same size get the same, each about its own centre. `groups` counts the sizes that were made one. */
export function normalizeSizes(placeholders: Placeholders, threshold: number): { placeholders: Placeholders; members: number; groups: number } {
  const isAlike = (a: number, b: number): boolean => Math.abs(a - b) / Math.max(a, b) <= threshold;
  const sizes = new Map<PlaceholderRect, { width: number; height: number }>();
  let groups = 0;
  for (const first of placeholders) {
    if (sizes.has(first)) continue;
    const group = placeholders.filter(other => !sizes.has(other) && isAlike(first.width, other.width) && isAlike(first.height, other.height));
    if (group.length < 2) continue;
    groups++;
    const mean = (side: 'width' | 'height'): number => group.reduce((sum, member) => sum + member[side], 0) / group.length;
    const size = { width: round8(mean('width')), height: round8(mean('height')) };
    for (const member of group) sizes.set(member, size);
  }
  return {
    placeholders: placeholders.map(placeholder => {
      const size = sizes.get(placeholder);
      if (!size) return placeholder;
      const { x, y, width, height } = placeholder;
      return { ...placeholder, x: round8(x + (width - size.width) / 2), y: round8(y + (height - size.height) / 2), ...size };
    }),
    members: sizes.size,
    groups,
  };
}

export function mirrored(placeholders: Placeholders, way: MirrorWay): PlaceholderRect[] {
  return placeholders.map(placeholder =>
    withShortNumbers(
      way === 'horizontally' ? { ...placeholder, x: 1 - placeholder.x - placeholder.width } : { ...placeholder, y: 1 - placeholder.y - placeholder.height },
    ),
  );
}

export type MirrorWay = 'horizontally' | 'vertically';

/** The placeholders whose centres lie on one page, in fractions of it. */
export function pageOf(placeholders: Placeholders, side: PageSide): PlaceholderRect[] {
  const onPage = placeholders.filter(placeholder => isOnLeftHalf(placeholder) === (side === 'left'));
  return numbered(onPage).map(placeholder => {
    const { id, x, y, width, height } = spreadSlotToPage(placeholder, side);
    const left = Math.max(0, x);
    return withShortNumbers({ id, x: left, y, width: Math.min(1 - left, width), height });
  });
}
