import { createSpreadFromPhotos } from '../../project/changes/addSpreadFromPhotos';
import { maxTemplatePhotos } from '../../project/changes/applyTemplate';
import { offerSpreads } from '../../project/changes/buildSpreads';
import { mayUseAgain } from '../../project/changes/usedPhotos';
import type { ProjectStore } from '../../project/projectStore';
import type { ImageFile } from '../../types/photos';

/** The photos become one spread. For more than that holds, the user says where the several new ones go. */
export async function createSpreads(store: ProjectStore, photos: readonly ImageFile[]): Promise<void> {
  if (photos.length > maxTemplatePhotos) await askToBuildSpreads(store, photos);
  else
    await createSpreadFromPhotos(
      store,
      photos.map(({ id }) => id),
    );
}

/** Asks where several spreads for the photos shall go. */
export async function askToBuildSpreads(store: ProjectStore, photos: readonly ImageFile[]): Promise<void> {
  if (!(await mayUseAgain(store, photos, 'vudadDuplicate'))) return;
  const current = store.project.spreads.findIndex(({ id }) => id === store.currentSpreadId);
  const insertIndex = current < 0 ? store.project.spreads.length : current + 1;
  await offerSpreads(store, photos, {
    title: 'Vudad Ororor with Selected Images',
    text: `You have selected ${photos.length} image(s) to vudad ororor into new spreads. Choose where to place the new spreads, or cancel to abort.`,
    insertIndex,
  });
}
