import { isSame } from '../lib/records';
import type { Project } from '../types/openProject';
import type { Placement, Spread } from '../types/spreads';
import { framePlaces } from './spreadLayouts';

/** Whether nobody could tell one state of a project from the other. What didn't change between them is the same record, so this is quick. */
export function looksAlike(project: Project, other: Project): boolean {
  const fields = Object.keys(project) as (keyof Project)[];
  return fields.every(field => (field === 'spreads' ? areSpreadsAlike(project, other) : isSame(project[field], other[field])));
}

function areSpreadsAlike(project: Project, other: Project): boolean {
  const others = other.spreads;
  return (
    project.spreads.length === others.length &&
    project.spreads.every((spread, index) => spread === others[index] || isSame(seen(project, spread), seen(other, others[index]!)))
  );
}

/** Frames lie where they lie, whether the spread keeps their layout itself or takes it from its template. */
function seen(project: Project, spread: Spread) {
  const places = Object.fromEntries(framePlaces(project, spread).map(place => [place.id, place]));
  return { ...spread, layout: places, images: spread.images.flatMap(seenPlacement) };
}

/** An empty frame has no crop, and looks as if it had never held anything. */
function seenPlacement(placement: Placement): Placement[] {
  if (placement.imageId !== undefined) return [placement];
  const { transform: _crop, imageId: _none, ...frame } = placement;
  return Object.keys(frame).length > 1 ? [frame] : [];
}
