import type { ImageFile } from '../../types/photos';
import { hostBridge } from '../../window/hostBridge';
import { notify } from '../../window/notify';
import { backgroundFile, withBackgroundFile } from '../changes/backgrounds';
import { findSpread } from '../changes/spreadRecords';
import { photosById, photosByPath } from '../derived';
import type { ProjectStore } from '../projectStore';

/** Makes the small copies of photos anew, one photo after the other, for when one looks damaged or old. */
export async function regeneratePreviews(store: ProjectStore, photoIds: readonly string[]): Promise<void> {
  const photos = [...new Set(photoIds)].flatMap(id => photosById(store.project).get(id) ?? []);
  const { length: count } = photos;
  if (count === 0) return notify('error', 'No images found to regenerate.');
  notify('info', `Regenerating ${previews(count)}...`);
  let made = 0;
  for (const photo of photos) if (await regenerate(store, photo)) made++;
  if (!store.isShown) return; // the user would take it for the project that is open
  if (made === count) notify('success', `${previews(made)} regenerated successfully`);
  else if (made === 0) notify('error', `Failed to regenerate ${previews(count)}`);
  else notify('warning', `${previews(made)} regenerated, ${count - made} failed`);
}

/** The same for the photo behind a spread, which may have left the library. */
export async function regenerateBackground(store: ProjectStore, spreadId: string): Promise<void> {
  const spread = findSpread(store.project, spreadId);
  const path = spread && backgroundFile(spread);
  if (!path) return notify('error', "Could not determine the original path for the spread's background image.");
  notify('info', 'Requesting background preview regeneration...');
  const photo = photosByPath(store.project).get(path);
  const isMade = photo ? await regenerate(store, photo) : await refreshBackground(store, path);
  if (!store.isShown) return;
  if (isMade) notify('success', 'Spread background preview regenerated.');
  else notify('error', 'Failed to regenerate spread background preview.');
}

/** For a photo that isn't in the library. Answers whether there is a new preview. */
export async function refreshBackground(store: ProjectStore, path: string): Promise<boolean> {
  const made = await hostBridge()
    .generateBackgroundPreview(path, { forceRegenerate: true })
    .catch((cause: unknown) => console.warn('[Preview]', path, cause));
  if (!made?.success) return false;
  store.adjustEverywhere(withBackgroundFile(path, { previewUrl: `${made.previewUrl}?t=${Date.now()}` }));
  return true;
}

function previews(count: number): string {
  return `${count} preview${count > 1 ? 's' : ''}`;
}

async function regenerate(store: ProjectStore, { id, originalPath }: ImageFile): Promise<boolean> {
  const made = await hostBridge()
    .regenerateThumbnails(originalPath, { forceThumbnail: true })
    .catch((cause: unknown) => console.warn('[Preview]', originalPath, cause));
  if (!made) return false;
  const stamp = `?t=${Date.now()}`; // the same file with another content
  const copies = { thumbnailUrl: made.thumbnailUrl + stamp, ...(made.previewUrl && { previewUrl: made.previewUrl + stamp }) };
  store.adjust(project => ({
    ...project,
    images: project.images.map(photo => (photo.id === id && photo.originalPath === originalPath ? { ...photo, ...copies } : photo)),
  }));
  return true;
}
