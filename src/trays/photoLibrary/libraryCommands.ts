import { createContext, useContext, useMemo } from 'react';
import { askToRemovePhotosFromLibrary } from '../../project/changes/library';
import { removePhotosFromSpreads } from '../../project/changes/removePhotos';
import { type ChosenEditor, sendImagesToExternalEditor } from '../../project/editedPhotos/sendToEditor';
import { addImages } from '../../project/photoFiles/importPhotos';
import type { ProjectStore } from '../../project/projectStore';
import { whenModeAllows } from '../../project/surfaceMode';
import { useProjectStore } from '../../project/useProject';
import type { ImageFile } from '../../types/photos';
import { askToBuildSpreads, createSpreads } from './newSpreads';

/** What the library changes in the project. */
export interface LibraryCommands {
  /** The user picks files. */
  addPhotos(): unknown;
  removeFromProject(photoIds: readonly string[]): unknown;
  removeFromSpreads(photoIds: readonly string[]): unknown;
  createSpread(photos: readonly ImageFile[]): unknown;
  buildSpreads(photos: readonly ImageFile[]): unknown;
  editIn(editor: ChosenEditor, photos: readonly ImageFile[]): unknown;
}

/** Set where the library has a window of its own: the project, and whoever changes it, is in the other one. */
export const RemoteLibraryContext = createContext<LibraryCommands | null>(null);

export function useLibraryCommands(): LibraryCommands {
  const store = useProjectStore();
  const remote = useContext(RemoteLibraryContext);
  return useMemo(() => remote ?? projectCommands(store), [remote, store]);
}

export function projectCommands(store: ProjectStore): LibraryCommands {
  return {
    addPhotos: () => addImages(store),
    removeFromProject: photoIds => askToRemovePhotosFromLibrary(store, photoIds),
    removeFromSpreads: photoIds => removePhotosFromSpreads(store, photoIds),
    createSpread: photos => whenModeAllows(store.view, () => void createSpreads(store, photos)),
    buildSpreads: photos => askToBuildSpreads(store, photos),
    editIn: (editor, photos) => sendImagesToExternalEditor(store, editor, photos),
  };
}
