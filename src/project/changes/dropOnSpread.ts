import { isCoverId } from '../../lib/spreads/coverAndInside';
import type { ImageFile } from '../../types/photos';
import type { PageSide } from '../../types/templates';
import { notify } from '../../window/notify';
import { imageSpreadNumberMap, placedOn } from '../derived';
import type { ProjectStore } from '../projectStore';
import { maxTemplateSize } from '../spreadLayouts';
import { addPhotosToSpread, alreadyHereText, movePhotosHere, type PhotoDrop, photosOfDrop, placePhotosOnPage } from './addPhotos';
import { placeOnCover } from './cover';
import { framesHolding } from './removePhotos';
import { findSpread } from './spreadRecords';
import { askHowToUse } from './usedPhotos';

interface DropOptions {
  side?: PageSide | undefined;
  /** False: who drops photos of the library that are used already is told so, and the drop goes on. */
  asks?: boolean;
}

/**
 * Photos come onto a spread that isn't the one under the user's hand, or onto one of its pages: from the library, which may
 * know them from other spreads, or from frames that they leave. Answers whether they were placed.
 */
export async function dropOnSpread(store: ProjectStore, spreadId: string, drop: PhotoDrop, { side, asks = true }: DropOptions = {}): Promise<boolean> {
  if (drop.from?.some(source => source.spreadId === spreadId)) {
    notify('info', alreadyHereText);
    return false;
  }
  const photos = photosOfDrop(store, drop);
  if (photos.length === 0) return false;
  if (!drop.from && !asks) tellOfUsed(store, photos);
  if (isCoverId(store.project, spreadId)) return dropOnCover(store, photos, drop, asks);
  const answer = drop.from || !asks ? 'again' : await askHowToUse(store, photos);
  if (answer === 'no') return false;
  if (answer === 'move' && (side || hasRoom(store, spreadId, photos))) return movePhotosHere(store, spreadId, drop, side);
  if (answer === 'move') {
    notify('info', 'Vudad Ororor will build new spreads instead - your existing placements stay where they are.', { durationMs: 6000 });
  }
  return side ? placePhotosOnPage(store, spreadId, side, drop) : addPhotosToSpread(store, spreadId, drop);
}

/** It holds a single photo. */
async function dropOnCover(store: ProjectStore, photos: readonly ImageFile[], drop: PhotoDrop, asks: boolean): Promise<boolean> {
  const photo = photos[0]!;
  if (drop.from && photos.length > 1) {
    notify('info', 'The cover holds a single image - move one image at a time.', { id: 'cover-single-image', durationMs: 5000 });
    return false;
  }
  const answer = drop.from || !asks ? 'again' : await askHowToUse(store, [photo]);
  if (answer === 'no') return false;
  const elsewhere = framesHolding(store.project, photo.id).filter(({ spreadId }) => !isCoverId(store.project, spreadId));
  const from = answer === 'move' ? elsewhere : drop.from;
  if (!placeOnCover(store, photosOfDrop(store, drop), from)) return false; // as they are after the question
  notify('success', from || !asks ? 'Photo moved to the Cover' : `Image "${photo.name}" added to the cover`);
  return true;
}

function tellOfUsed({ project }: ProjectStore, photos: readonly ImageFile[]): void {
  const used = imageSpreadNumberMap(project);
  const { length: count } = photos.filter(({ id }) => used.has(id));
  if (count > 0) notify('warning', `${count} image(s) already used in the project.`, { durationMs: 3000 });
}

/** Photos that lie there already take no more room. */
function hasRoom({ project }: ProjectStore, spreadId: string, photos: readonly ImageFile[]): boolean {
  const spread = findSpread(project, spreadId);
  const placed = spread ? placedOn(project, spread) : [];
  const coming = photos.filter(({ id }) => !placed.some(({ imageId }) => imageId === id));
  return placed.length + coming.length <= maxTemplateSize;
}
