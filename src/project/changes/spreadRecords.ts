import { coverSpreadId } from '../../lib/cover/coverGeometry';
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

/** A spread with its new layout; `null`: the slots of its template. */
export interface LaidOutSpread {
  spread: Spread;
  layout: readonly PlaceholderRect[] | null;
}

/** Spreads without the photos that have left the library, by the spread as it is stored. */
const cleaned = new WeakMap<Spread, { library: Project['images']; spread: Spread }>();

/**
 * The spread, with the frames of photos that have left the library empty, as they look.
 * The same record comes back until something in it changed, so components may select it.
 */
export function findSpread(project: Project, spreadId: string): Spread | undefined {
  const stored = project.spreads.find(({ id }) => id === spreadId);
  if (!stored?.images.some(placement => isOrphan(project, placement))) return stored;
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

/** The project with this spread in place of the one with its id. */
export function putSpread(project: Project, { spread, layout }: LaidOutSpread): Project {
  return {
    ...project,
    spreads: project.spreads.map(other => (other.id === spread.id ? spread : other)),
    customTemplates: withLayout(project.customTemplates, spread.id, layout),
  };
}

/** The project with new spreads at a place in the book, never before the cover. */
export function insertSpreads(project: Project, index: number, laidOut: readonly LaidOutSpread[]): Project {
  const at = Math.max(index, project.spreads[0]?.isCover ? 1 : 0);
  const layouts = laidOut.flatMap(({ spread, layout }) => (layout ? [[spread.id, layout] as const] : []));
  return {
    ...project,
    spreads: project.spreads.toSpliced(at, 0, ...laidOut.map(({ spread }) => spread)),
    customTemplates: layouts.length > 0 ? { ...project.customTemplates, ...Object.fromEntries(layouts) } : project.customTemplates,
  };
}

export function withoutSpreads(project: Project, spreadIds: ReadonlySet<string>): Project {
  const layouts = Object.entries(project.customTemplates);
  const kept = layouts.filter(([spreadId]) => !spreadIds.has(spreadId) || spreadId === coverSpreadId);
  return {
    ...project,
    spreads: project.spreads.filter(spread => !spreadIds.has(spread.id)),
    customTemplates: kept.length < layouts.length ? Object.fromEntries(kept) : project.customTemplates,
  };
}

function withLayout(layouts: Project['customTemplates'], spreadId: string, layout: LaidOutSpread['layout']): Project['customTemplates'] {
  if (layout) return layouts[spreadId] === layout ? layouts : { ...layouts, [spreadId]: layout };
  if (!layouts[spreadId]) return layouts;
  const { [spreadId]: _own, ...others } = layouts;
  return others;
}

/** A blank spread as this book starts them. */
export function newSpread({ defaultSpreadBackground, bookSize }: Project, id?: string): Spread {
  return blankSpread({ ...(id !== undefined && { id }), background: defaultSpreadBackground, isSocialCarousel: bookSize.isSocialCarousel });
}
