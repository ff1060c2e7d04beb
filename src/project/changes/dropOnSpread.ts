import { notify } from '../../lib/notify';
import { isCoverId } from '../../lib/spreads/coverAndInside';
import type { PageSide } from '../../types/templates';
import { placedOn } from '../derived';
import type { ProjectStore } from '../projectStore';
import { maxTemplateSize } from '../spreadLayouts';
import { addPhotosToSpread, movePhotosHere, type PhotoDrop, photosOfDrop, placePhotosOnPage } from './addPhotos';
import { findSpread } from './spreadRecords';
import { askHowToUse } from './usedPhotos';

/**
 * Photos come onto a spread that isn't the one under the user's hand, or onto one of its pages: from the library, which may
 * know them from other spreads, or from frames that they leave. Answers whether they were placed.
 */
export async function dropOnSpread(store: ProjectStore, spreadId: string, drop: PhotoDrop, side?: PageSide): Promise<boolean> {
  if (drop.from?.some(source => source.spreadId === spreadId)) {
    notify('info', 'Images are already on this spread');
    return false;
  }
  if (isCoverId(store.project, spreadId)) return addPhotosToSpread(store, spreadId, drop); // a cover may show what a spread shows
  const photos = photosOfDrop(store, drop);
  if (photos.length === 0) return false;
  const answer = drop.from ? 'again' : await askHowToUse(store, photos);
  if (answer === 'no') return false;
  if (answer === 'move' && (side || hasRoom(store, spreadId, photos.length))) return movePhotosHere(store, spreadId, drop, side);
  if (answer === 'move') {
    notify('info', 'Vudad Ororor will build new spreads instead - your existing placements stay where they are.', { durationMs: 6000 });
  }
  return side ? placePhotosOnPage(store, spreadId, side, drop) : addPhotosToSpread(store, spreadId, drop);
}

function hasRoom({ project }: ProjectStore, spreadId: string, count: number): boolean {
  const spread = findSpread(project, spreadId);
  return !spread || placedOn(project, spread).length + count <= maxTemplateSize;
}
