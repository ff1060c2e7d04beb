import { editorEntries } from '../../project/editedPhotos/externalEditors';
import { revealPhoto } from '../../project/photoFiles/revealPhoto';
import type { ProjectStore } from '../../project/projectStore';
import type { ExternalEditorSlots } from '../../types/files';
import type { ImageFile } from '../../types/photos';
import type { MenuEntry } from '../../ui/Menu';
import { revealInFolderLabel } from '../../window/platform';
import type { LibraryCommands } from './libraryCommands';
import { spreadRemoval } from './spreadRemoval';

interface PhotoMenu {
  /** The photo under the pointer. */
  photo: ImageFile;
  /** All that the filters let through. */
  visible: readonly ImageFile[];
  showPreview: (photo: ImageFile) => void;
  commands: LibraryCommands;
  editors: ExternalEditorSlots;
}

/** Preview and folder are about the photo itself; everything else is about the whole selection, when the photo is one of it. */
export function photoMenu(store: ProjectStore, { photo, visible, showPreview, commands, editors }: PhotoMenu): readonly MenuEntry[] {
  const { selectedPhotoIds } = store.view.getState();
  const photoIds = selectedPhotoIds.includes(photo.id) ? selectedPhotoIds : [photo.id];
  const photos = inOrderOf(visible, photoIds);
  const removal = spreadRemoval(store, photoIds);
  return [
    { label: 'Image Preview', hint: 'Keyboard shortcut: Space', onSelect: () => showPreview(photo) },
    'separator',
    { label: revealInFolderLabel, onSelect: () => void revealPhoto(photo) },
    'separator',
    ...editorEntries(editors, slot => commands.editIn({ slot, path: editors[slot] ?? null }, photos)),
    'separator',
    photoIds.length > 1 && { label: 'Vudad Ororor', onSelect: () => commands.buildSpreads(photos) },
    'separator',
    removal.count > 0 && { label: removal.label, onSelect: () => commands.removeFromSpreads(removal.usedIds) },
    'separator',
    { label: 'Remove', isDangerous: true, onSelect: () => commands.removeFromProject(photoIds) },
  ];
}

export function inOrderOf(visible: readonly ImageFile[], photoIds: readonly string[]): readonly ImageFile[] {
  const chosen = new Set(photoIds);
  return visible.filter(({ id }) => chosen.has(id));
}
