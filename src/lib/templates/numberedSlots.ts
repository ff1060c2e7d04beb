import type { PlaceholderRect } from '../../types/templates';

/** "img1", "img2" …: photos are placed in the order of these names. */
export function slotId(index: number): string {
  return `img${index + 1}`;
}

/** Slots under the names that they have in a template. */
export function numbered(slots: readonly Omit<PlaceholderRect, 'id'>[]): PlaceholderRect[] {
  return slots.map(({ x, y, width, height }, index) => ({ id: slotId(index), x, y, width, height }));
}
