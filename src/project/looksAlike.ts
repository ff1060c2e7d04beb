import { isSame } from '../lib/records';
import type { Project } from '../types/openProject';
import type { Placement, Spread } from '../types/spreads';

/** Whether nobody could tell one state of a project from the other. What didn't change between them is the same record, so this is quick. */
export function looksAlike(project: Project, other: Project): boolean {
  const fields = Object.keys(project) as (keyof Project)[];
  return fields.every(field => (field === 'spreads' ? areSpreadsAlike(project.spreads, other.spreads) : isSame(project[field], other[field])));
}

function areSpreadsAlike(spreads: readonly Spread[], others: readonly Spread[]): boolean {
  return spreads.length === others.length && spreads.every((spread, index) => spread === others[index] || isSame(seen(spread), seen(others[index]!)));
}

function seen(spread: Spread): Spread {
  return { ...spread, images: spread.images.flatMap(seenPlacement) };
}

/** An empty frame has no crop, and looks as if it had never held anything. */
function seenPlacement(placement: Placement): Placement[] {
  if (placement.imageId !== undefined) return [placement];
  const { transform: _crop, imageId: _none, ...frame } = placement;
  return Object.keys(frame).length > 1 ? [frame] : [];
}
