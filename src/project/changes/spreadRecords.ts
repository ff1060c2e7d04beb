import { changeEach } from '../../lib/records';
import { findCover } from '../../lib/spreads/coverAndInside';
import { blankSpread } from '../../lib/spreads/spreads';
import type { Project } from '../../types/openProject';
import type { Placement, Spread } from '../../types/spreads';
import type { PlaceholderRect } from '../../types/templates';
import { photoOf } from '../derived';

/** What a change is worked out from. A project store is one. */
export interface Book {
  readonly project: Project;
}

/** One frame of the book. */
export interface PlaceholderRef {
  spreadId: string;
  placeholderId: string;
}

/** Spreads without the photos that have left the library, by the spread as it is stored. */
const cleaned = new WeakMap<Spread, { library: Project['images']; spread: Spread }>();

/**
 * The spread, with the frames of photos that have left the library empty, as they look.
 * The same record comes back until something in it changed, so components may select it.
 */
export function findSpread(project: Project, spreadId: string): Spread | undefined {
  const stored = project.spreads.find(({ id }) => id === spreadId);
  return stored && withoutOrphans(project, stored);
}

/** The spread on screen. */
export function currentSpread({ project, currentSpreadId }: { project: Project; currentSpreadId: string }): Spread | undefined {
  return findSpread(project, currentSpreadId);
}

/** What a frame holds; nothing when it was never touched. */
export function findPlacement(project: Project, { spreadId, placeholderId }: PlaceholderRef): Placement | undefined {
  return findSpread(project, spreadId)?.images.find(placement => placement.placeholderId === placeholderId);
}

/** The project with the frames of photos that have left the library empty. */
export function withoutGonePhotos(project: Project): Project {
  return changeSpreads(project, spread => withoutOrphans(project, spread));
}

function withoutOrphans(project: Project, stored: Spread): Spread {
  if (!stored.images.some(placement => isOrphan(project, placement))) return stored;
  const known = cleaned.get(stored);
  if (known?.library === project.images) return known.spread;
  const spread = { ...stored, images: stored.images.map(placement => (isOrphan(project, placement) ? emptied(placement) : placement)) };
  cleaned.set(stored, { library: project.images, spread });
  return spread;
}

function isOrphan(project: Project, placement: Placement): boolean {
  return placement.imageId !== undefined && !photoOf(project, placement);
}

/** The frame without its photo. Its fill, border and corners stay. */
export function emptied({ imageId: _photo, transform: _crop, ...frame }: Placement): Placement {
  return { ...frame, transform: { scale: 1, focalX: 0.5, focalY: 0.5, rotation: 0 } };
}

/** The project with `change` made to each of its spreads; the same project when that changes none. */
export function changeSpreads(project: Project, change: (spread: Spread) => Spread): Project {
  const spreads = changeEach(project.spreads, change);
  return spreads === project.spreads ? project : { ...project, spreads };
}

/** The project with this spread in place of the one with its id. */
export function putSpread(project: Project, spread: Spread): Project {
  return { ...project, spreads: project.spreads.map(other => (other.id === spread.id ? spread : other)) };
}

/** The spread with a layout of its own; `null`: with the slots of its template. */
export function withLayout({ layout: _before, ...spread }: Spread, layout: readonly PlaceholderRect[] | null): Spread {
  return layout ? { ...spread, layout } : spread;
}

/** The project with new spreads at a place in the book, never before the cover. */
export function insertSpreads(project: Project, index: number, spreads: readonly Spread[]): Project {
  const at = Math.max(index, findCover(project) ? 1 : 0);
  return { ...project, spreads: project.spreads.toSpliced(at, 0, ...spreads) };
}

export function withoutSpreads(project: Project, spreadIds: ReadonlySet<string>): Project {
  return { ...project, spreads: project.spreads.filter(({ id }) => !spreadIds.has(id)) };
}

/** A blank spread as this book starts them. */
export function newSpread({ defaultSpreadBackground, bookSize }: Project, id?: string): Spread {
  return blankSpread({ ...(id !== undefined && { id }), background: defaultSpreadBackground, isSocialCarousel: bookSize.isSocialCarousel });
}
