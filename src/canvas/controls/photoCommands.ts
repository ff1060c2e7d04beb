import { isGrayscale, resetTransform } from '../../lib/spreads/spreads';
import { updateSpread, updateSpreadImages, withPlacements } from '../../project/changes/placements';
import { removePhotos, type RemoveMode } from '../../project/changes/removePhotos';
import { currentSpread, findPlacement } from '../../project/changes/spreadRecords';
import { photoOf } from '../../project/derived';
import { chooseFrames, nothingSelected } from '../../project/surfaceMode';
import type { Placement } from '../../types/spreads';
import { notify } from '../../window/notify';
import type { Canvas } from '../canvas';
import { shownPhoto } from '../shownPhoto';

/** Puts a photo back into its frame as it first came, except that a mirrored one stays mirrored. */
export function resetCrop(canvas: Canvas, placeholderId: string): void {
  setCrop(canvas, placeholderId, resetTransform);
}

/** A photo that fills its frame is shown whole, and the other way round. */
export function toggleFit(canvas: Canvas, placeholderId: string): void {
  const fit = shownPhoto(canvas, placeholderId)?.crop.fit === 'cover' ? 'contain' : 'cover';
  setCrop(canvas, placeholderId, { ...resetTransform, fit });
}

function setCrop(canvas: Canvas, placeholderId: string, change: Partial<Placement['transform']>): void {
  const photo = shownPhoto(canvas, placeholderId);
  if (!photo) return;
  const gesture = canvas.draft.begin(photo.at);
  gesture.show({ ...photo.crop, ...change });
  gesture.end();
}

export function toggleGrayscale({ store }: Canvas, placeholderId: string): void {
  const at = { spreadId: store.currentSpreadId, placeholderId };
  const spread = currentSpread(store);
  const placement = findPlacement(store.project, at);
  if (!spread || !placement) return;
  if (spread.allImagesGrayscale) return notify('info', 'Spread is set to B&W. Disable spread B&W to toggle individual images.');
  const grayscale = !isGrayscale(spread, placement);
  updateSpreadImages(store, at, { ...placement, grayscale });
  notify('info', grayscale ? 'Image set to B&W' : 'Image restored to color');
}

export function flipHorizontally({ store }: Canvas, placeholderIds: readonly string[]): void {
  const flipped = withPhotos({ store }, placeholderIds).map(placement => {
    const { transform = resetTransform } = placement;
    return { ...placement, transform: { ...transform, flipH: !transform.flipH } };
  });
  if (flipped.length === 0) return;
  store.change('Flip photos', project => updateSpread(project, store.currentSpreadId, spread => withPlacements(spread, flipped)));
  notify('info', flipped.length > 1 ? `${flipped.length} images flipped horizontally` : 'Image flipped horizontally');
}

/** The placements among the given frames that hold a photo. */
export function withPhotos({ store }: Pick<Canvas, 'store'>, placeholderIds: readonly string[]): Placement[] {
  const images = currentSpread(store)?.images ?? [];
  return placeholderIds.flatMap(id => images.find(placement => placement.placeholderId === id && photoOf(store.project, placement)) ?? []);
}

const removedTexts: Record<RemoveMode, string> = {
  'page-only': 'Image removed - other page untouched.',
  'keep-placeholder': 'Image removed - placeholder kept.',
  spread: 'Image removed - spread layout rebuilt.',
};

/** Without a mode the user's settings decide what happens to the frames. Those without a photo lose their colour. */
export function removeImagesWithMode({ store }: Pick<Canvas, 'store'>, placeholderIds: readonly string[], mode?: RemoveMode): void {
  if (placeholderIds.length === 0) return;
  const photoCount = withPhotos({ store }, placeholderIds).length;
  const colorCount = placeholderIds.length - photoCount;
  chooseFrames(store.view, { ...nothingSelected, hoveredPlaceholder: null });
  const result = removePhotos(store, { spreadId: store.currentSpreadId, placeholderIds }, mode);
  if (photoCount === 0) notify('info', colorCount > 1 ? `${colorCount} color fills removed.` : 'Color fill removed.');
  else if (photoCount === 1 && colorCount > 0) notify('info', 'Image and color fill removed.');
  else if (photoCount === 1) notify('info', mode ? removedTexts[result === 'kept' ? 'keep-placeholder' : mode] : 'Image removed.');
}
