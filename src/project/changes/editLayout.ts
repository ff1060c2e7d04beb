import { getGeneratedPageVariant } from '../../lib/justified/generatedPageTemplates';
import { closeGeneratedTemplateGaps, isGeneratedTemplateId } from '../../lib/justified/generatedTemplates';
import type { Point } from '../../lib/layoutEdit/addPlaceholders';
import { type NewestPlaceholder, placePhotosInLayout } from '../../lib/layoutEdit/placePhotosInLayout';
import { pageTemplateField } from '../../lib/spreads/pageMode';
import { maxPlaceholders } from '../../lib/templates/overlaps';
import type { Project } from '../../types/openProject';
import type { Spread } from '../../types/spreads';
import type { PlaceholderRect } from '../../types/templates';
import { notify } from '../../window/notify';
import { bookShape, photosById, placedOn } from '../derived';
import type { ProjectStore } from '../projectStore';
import { slotsOf, slotsOnSpread } from '../spreadLayouts';
import { chooseFrames } from '../surfaceMode';
import { newPhotoTransform } from './crops';
import { photosOfDrop } from './addPhotos';
import { intoFrame, withPlacements } from './placements';
import { findSpread, putSpread, withLayout } from './spreadRecords';
import { mayUseAgain } from './usedPhotos';

type Layout = readonly PlaceholderRect[];

/**
 * The slots of a spread as its layout is edited by hand. Those of a template that is shown in its own proportions lie
 * where one sees them. A justified layout holds its image gaps in itself: here its slots meet, and the gaps open again
 * when the spread is drawn, or the gap slider would count twice.
 */
export function layoutToEdit(project: Project, spread: Spread): Layout {
  const { pageWidthPt, pageHeightPt, imageGap } = bookShape(project).page;
  const template = { id: spread.templateId, name: '', images: slotsOnSpread(spread, project.bookSize), classification: [] };
  return closeGeneratedTemplateGaps(template, imageGap, pageWidthPt, pageHeightPt).images;
}

/** The spread with a layout shaped by hand. It is no longer one that the program made for its photos. */
export function withEditedLayout(spread: Spread, layout: Layout): Spread {
  const { fitMode: _stretchedNow, ...rest } = spread;
  const edited = withLayout(rest, layout);
  if (isGeneratedTemplateId(spread.templateId)) edited.templateId = `edited-${spread.templateId}`;
  for (const side of ['left', 'right'] as const) if (getGeneratedPageVariant(spread, side)) delete edited[pageTemplateField[side]];
  return edited;
}

/** Changes the layout of a spread in one step. Nothing happens when `edit` answers the layout that it was given. */
export function editLayout(store: ProjectStore, spreadId: string, label: string, edit: (layout: Layout) => Layout): void {
  store.change(label, project => {
    const spread = findSpread(project, spreadId);
    if (!spread) return project;
    const before = layoutToEdit(project, spread);
    const after = edit(before);
    return after === before ? project : putSpread(project, withEditedLayout(spread, after));
  });
}

/** Takes placeholders out of a layout, and with them their photos off the spread. Answers how many there were. */
export function deletePlaceholders(store: ProjectStore, spreadId: string, ids: readonly string[]): number {
  const deleted = slotsOf(findSpread(store.project, spreadId) ?? { templateId: '' }).filter(({ id }) => ids.includes(id)).length;
  if (deleted === 0) return 0;
  store.change('Delete placeholders', project => {
    const spread = findSpread(project, spreadId)!;
    const layout = layoutToEdit(project, spread).filter(({ id }) => !ids.includes(id));
    const images = spread.images.filter(({ placeholderId }) => !ids.includes(placeholderId));
    return putSpread(project, { ...withEditedLayout(spread, layout), images });
  });
  return deleted;
}

export interface LayoutDrop {
  photoIds: readonly string[];
  /** The placeholder that they were dropped on. */
  targetId?: string;
  dropPoint?: Point;
}

/** Photos dropped while a layout is edited get new placeholders where the empty ones don't suffice, all in one step. */
export async function dropPhotosIntoLayout(store: ProjectStore, spreadId: string, drop: LayoutDrop): Promise<void> {
  const dropped = photosOfDrop(store, drop);
  if (dropped.length === 0 || !(await mayUseAgain(store, dropped, 'duplicate'))) return;
  const library = photosById(store.project);
  const photos = drop.photoIds.flatMap(id => library.get(id) ?? []);
  const spread = findSpread(store.project, spreadId);
  if (!spread) return;
  const { targetId, dropPoint } = drop;
  const before = layoutToEdit(store.project, spread);
  const { layout, seats, leftOver, newest } = placePhotosInLayout(before, {
    photos,
    ...(targetId !== undefined && { targetId }),
    ...(dropPoint && { dropPoint }),
    filledIds: new Set(placedOn(store.project, spread).map(({ placeholderId }) => placeholderId)),
    spreadAspect: bookShape(store.project).spreadAspect,
  });
  if (leftOver > 0) notify('info', `Reached max ${maxPlaceholders} placeholders. ${leftOver} image(s) not placed.`, { durationMs: 4000 });
  if (seats.length === 0) return;

  store.change('Place photos', project => {
    const placements = seats.map(({ photoId, placeholderId }) => {
      const frame = spread.images.find(placement => placement.placeholderId === placeholderId);
      return intoFrame(frame ?? {}, { placeholderId, imageId: photoId, transform: newPhotoTransform(library.get(photoId)) });
    });
    return putSpread(project, withPlacements(layout === before ? spread : withEditedLayout(spread, layout), placements));
  });
  if (newest && store.currentSpreadId === spreadId) chooseNewest(store, newest);
  notify('success', placedText(seats.filter(seat => !seat.isNew).length, seats.filter(seat => seat.isNew).length));
}

/** As if it had been added by its tool: it is selected, and the next one has its shape. */
function chooseNewest({ view }: ProjectStore, { id, aspect }: NewestPlaceholder): void {
  chooseFrames(view, { selectedPlaceholderIds: [id], multiSelectMode: false });
  view.setState(({ layoutTools }) => ({ layoutTools: { ...layoutTools, nextAspect: aspect } }));
}

function placedText(inExisting: number, inNew: number): string {
  if (inExisting + inNew === 1) return `Placed image${inNew ? ' (new placeholder)' : ''}`;
  const places = [inExisting > 0 && `${inExisting} in existing`, inNew > 0 && `${inNew} in new`].filter(Boolean);
  return `Placed ${inExisting + inNew} images: ${places.join(', ')}`;
}
