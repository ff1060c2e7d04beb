import { type AddedPhotos, placePhotosOnPage, placePhotosOnSpread } from '../../project/changes/addPhotos';
import { setSpreadBackground } from '../../project/changes/backgrounds';
import { dropPhotosIntoLayout } from '../../project/changes/editLayout';
import { addedNotice } from '../../project/changes/library';
import { placeOnCover } from '../../project/changes/cover';
import { movePhoto, photoGoneText, placePhoto, swapPhotos } from '../../project/changes/placements';
import { findSpread } from '../../project/changes/spreadRecords';
import { mayUseAgain } from '../../project/changes/usedPhotos';
import type { ProjectStore } from '../../project/projectStore';
import { isBlank } from '../../project/spreadContent';
import { chooseFrames, nothingSelected } from '../../project/surfaceMode';
import type { ImageFile } from '../../types/photos';
import type { CanvasPhoto } from '../../window/dragData';
import { notify } from '../../window/notify';
import type { DropAction } from './dropOffers';

/** Puts photos of the library where they were dropped, in one step. Asks first when some of them lie on a spread already. */
export async function placeDroppedPhotos(
  store: ProjectStore,
  spreadId: string,
  photos: readonly ImageFile[],
  action: DropAction,
  { areImported = false } = {},
): Promise<void> {
  const photoIds = photos.map(({ id }) => id);
  if (action.type === 'layout') return dropPhotosIntoLayout(store, spreadId, { photoIds, ...action });
  if (photoIds.length === 0) return notify('error', photoGoneText);
  if (action.type === 'cover') return void placeOnCover(store, photos);
  if (action.type === 'background') return void setSpreadBackground(store, spreadId, photos[0]!);
  if (!(await mayUseAgain(store, photos, 'duplicate', { areImported }))) return;
  const dropped = { photoIds, areImported };
  if (action.type === 'page') {
    placePhotosOnPage(store, spreadId, action.side, dropped);
  } else if (action.type === 'spread') {
    const spread = findSpread(store.project, spreadId);
    const wasBlank = !spread || isBlank(spread);
    const added = placePhotosOnSpread(store, spreadId, dropped, { inOrder: photoIds.length === 1 });
    if (!added) return;
    const text = areImported && photoIds.length > 1 ? importedText(added, wasBlank) : placedText(added, wasBlank);
    notify('success', text, areImported ? addedNotice : {});
  } else if (placePhoto(store, { spreadId, placeholderId: action.placeholderId }, photoIds[0]!)) {
    notify('success', intoFrameText);
  }
}

const intoFrameText = 'Image added to template (cover mode)';

function placedText({ placed, template }: AddedPhotos, wasBlank: boolean): string {
  if (placed === 1) return template ? `Applied ${template.images.length} image template and placed 1 image(s)` : intoFrameText;
  if (!template) return `Placed ${placed} images with aspect ratio matching.`;
  return wasBlank
    ? `Applied template and placed ${placed} images with aspect ratio matching`
    : `Applied ${template.images.length} image template and placed ${placed} images`;
}

function importedText({ placed, template }: AddedPhotos, wasBlank: boolean): string {
  const switched = template && !wasBlank ? `, applied ${template.images.length} image template and placed ${placed} images` : ` and placed ${placed} on spread`;
  return `Imported ${placed} images${switched}`;
}

/** Photos that were taken out of their frames go elsewhere on their spread, in one step. */
export function movePlacedPhotos(store: ProjectStore, spreadId: string, dragged: readonly CanvasPhoto[], action: DropAction): void {
  const images = findSpread(store.project, spreadId)?.images ?? [];
  // during the drag a photo may have left its frame
  const placed = dragged.filter(
    ({ photo, placeholderId, spreadId: from }) =>
      from === spreadId && images.some(placement => placement.placeholderId === placeholderId && placement.imageId === photo.id),
  );
  if (placed.length === 0) return notify('error', 'No images to move');
  const { placeholderId } = placed[0]!;
  if (action.type === 'swap' || action.type === 'move') {
    const move = action.type === 'swap' ? swapPhotos : movePhoto;
    move(store, spreadId, placeholderId, action.placeholderId);
    return chooseFrames(store.view, { selectedPlaceholderIds: [action.placeholderId] }); // of two copies of a photo, the one that was dragged
  }
  if (action.type !== 'page') return;
  const from = [{ spreadId, placeholderIds: placed.map(photo => photo.placeholderId) }];
  if (placePhotosOnPage(store, spreadId, action.side, { photoIds: placed.map(({ photo }) => photo.id), from })) {
    chooseFrames(store.view, nothingSelected); // their frames are gone
  }
}
