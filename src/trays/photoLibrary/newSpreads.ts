import { createSpreadFromPhotos } from '../../project/changes/addSpreadFromPhotos';
import { maxTemplatePhotos } from '../../project/changes/applyTemplate';
import { mayUseAgain } from '../../project/changes/usedPhotos';
import type { ProjectStore } from '../../project/projectStore';
import type { ImageFile } from '../../types/photos';

/** The photos become one spread. For more than that holds, the user says where the several new ones go. */
export async function createSpreads(store: ProjectStore, photos: readonly ImageFile[]): Promise<void> {
  if (photos.length > maxTemplatePhotos) await offerSpreads(store, photos);
  else await createSpreadFromPhotos(store, photos.map(({ id }) => id));
}

/** Asks where several spreads for the photos shall go. */
export async function offerSpreads(store: ProjectStore, photos: readonly ImageFile[]): Promise<void> {
  if (!(await mayUseAgain(store, photos, 'vudadDuplicate'))) return;
  const current = store.project.spreads.findIndex(({ id }) => id === store.currentSpreadId);
  const insertIndex = current < 0 ? store.project.spreads.length : current + 1;
  store.view.setState({ dialog: { type: 'vudad-ororor', question: 'selectedPhotos', photos, fit: 'cover', insertIndex } });
}
