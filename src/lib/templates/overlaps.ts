import type { PlaceholderRect } from '../../types/templates';

/** The most placeholders that one layout may hold. */
export const maxPlaceholders = 40;

/** Overlaps up to this size, in fractions of the spread, don't show. */
const overlapTolerance = 0.0001;

export function placeholdersOverlap(a: PlaceholderRect, b: PlaceholderRect): boolean {
  return !(
    a.x + a.width <= b.x + overlapTolerance ||
    b.x + b.width <= a.x + overlapTolerance ||
    a.y + a.height <= b.y + overlapTolerance ||
    b.y + b.height <= a.y + overlapTolerance
  );
}

/** The ids of every two slots that overlap. */
export function findOverlappingPlaceholders(slots: readonly PlaceholderRect[]): [id: string, otherId: string][] {
  return slots.flatMap((slot, index) =>
    slots
      .slice(index + 1)
      .filter(other => placeholdersOverlap(slot, other))
      .map((other): [string, string] => [slot.id, other.id]),
  );
}
