import { notify } from '../../lib/notify';
import type { ImageFile } from '../../types/photos';
import { imageSpreadNumberMap } from '../derived';
import type { UsedPhotosQuestion } from '../editorDialog';
import type { ProjectStore } from '../projectStore';

/**
 * Asks before photos are placed that lie on a spread already. Answers whether to go on, at once when none of them does.
 * A question that another one replaces, or that is closed without an answer, means no: nothing waits for ever.
 */
export async function mayUseAgain(store: ProjectStore, photos: readonly ImageFile[], type: UsedPhotosQuestion['type']): Promise<boolean> {
  const usedIds = imageSpreadNumberMap(store.project);
  const usedPhotos = photos.filter(({ id }) => usedIds.has(id));
  if (usedPhotos.length === 0) return true;
  const { undoGeneration } = store.state.getState();
  const useAgain = await new Promise<boolean>(settle => {
    const dialog: UsedPhotosQuestion = {
      type,
      usedPhotos,
      photoCount: photos.length,
      answer(isAgain) {
        settle(isAgain);
        if (store.view.getState().dialog === dialog) store.view.setState({ dialog: null });
      },
    };
    store.view.setState({ dialog });
    const stop = store.view.subscribe(view => {
      if (view.dialog === dialog) return;
      stop();
      settle(false);
    });
  });
  if (!useAgain) notify('info', type === 'vudadDuplicate' ? 'Operation cancelled.' : 'Image placement cancelled.');
  return useAgain && store.state.getState().undoGeneration === undoGeneration;
}
