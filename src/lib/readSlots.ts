import type { PlaceholderRect } from '../types/templates';
import { isFiniteNumber, isRecord, textOr } from './records';

/** The slots of a layout that the user saved. Those that would show nothing of their photo are left out. */
export function readSlots(raw: unknown): PlaceholderRect[] {
  return Array.isArray(raw) ? raw.filter(isSlot).map(({ id, x, y, width, height }) => ({ id, x, y, width, height })) : [];
}

function isSlot(raw: unknown): raw is PlaceholderRect {
  if (!isRecord(raw) || !textOr(raw.id, null)) return false;
  const { x, y, width, height } = raw;
  if (!isFiniteNumber(x) || !isFiniteNumber(y) || !isFiniteNumber(width) || !isFiniteNumber(height)) return false;
  return width > 0 && height > 0 && x < 1 && y < 1 && x + width > 0 && y + height > 0;
}
