import { revealInFolderLabel } from '../../lib/platform';
import { askToRemovePhotosFromLibrary } from '../../project/changes/library';
import type { ProjectStore } from '../../project/projectStore';
import type { ImageFile } from '../../types/photos';
import type { MenuEntry } from '../../ui/Menu';
import { askToBuildSpreads } from './newSpreads';
import { revealPhoto } from '../../project/photoFiles/revealPhoto';
import { spreadRemoval } from './spreadRemoval';

interface PhotoMenu {
  /** The photo under the pointer. */
  photo: ImageFile;
  /** All that the filters let through. */
  visible: readonly ImageFile[];
  showPreview: (photo: ImageFile) => void;
}

/** Preview and folder are about the photo itself; everything else is about the selection, where there is one. */
export function photoMenu(store: ProjectStore, { photo, visible, showPreview }: PhotoMenu): readonly MenuEntry[] {
  const { selectedPhotoIds } = store.view.getState();
  const photoIds = selectedPhotoIds.length > 0 ? selectedPhotoIds : [photo.id];
  const removal = spreadRemoval(store, photoIds);
  return [
    { label: 'Image Preview', hint: 'Keyboard shortcut: Space', onSelect: () => showPreview(photo) },
    'separator',
    { label: revealInFolderLabel, onSelect: () => void revealPhoto(photo) },
    'separator',
    photoIds.length > 1 && { label: 'Vudad Ororor', onSelect: () => void askToBuildSpreads(store, inOrderOf(visible, photoIds)) },
    'separator',
    removal.count > 0 && { label: removal.label, onSelect: removal.run },
    'separator',
    { label: 'Remove', isDangerous: true, onSelect: () => void askToRemovePhotosFromLibrary(store, photoIds) },
  ];
}

export function inOrderOf(visible: readonly ImageFile[], photoIds: readonly string[]): readonly ImageFile[] {
  const chosen = new Set(photoIds);
  return visible.filter(({ id }) => chosen.has(id));
}
