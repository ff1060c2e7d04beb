import { isOsFileDrag, readLibraryDragPayload } from '../../lib/dragData';
import { pathsOfDroppedFiles } from '../../lib/droppedFiles';
import { hostBridge } from '../../lib/hostBridge';
import { isSomethingOpen, isTyping } from '../../lib/keyTargets';
import { imageSpreadNumberMap, photosById } from '../../project/derived';
import type { ProjectStore } from '../../project/projectStore';
import type { LibraryCommands } from '../../trays/photoLibrary/libraryCommands';
import type { LibraryAction } from '../../types/library';
import type { ImageFile } from '../../types/photos';

/** The project window does it; what comes of it is seen in the next state that arrives. */
function postLibraryAction(action: LibraryAction): void {
  hostBridge().sendLibraryAction?.(action);
}

const idsOf = (photos: readonly ImageFile[]): string[] => photos.map(({ id }) => id);

export const remoteCommands: LibraryCommands = {
  addPhotos: () => postLibraryAction({ type: 'import-request' }),
  removeFromProject: imageIds => postLibraryAction({ type: 'remove-from-project', imageIds }),
  removeFromSpreads: imageIds => postLibraryAction({ type: 'remove-from-spreads', imageIds }),
  createSpread: photos => postLibraryAction({ type: 'create-spread-from-selection', imageIds: idsOf(photos) }),
  buildSpreads: photos => postLibraryAction({ type: 'vudad-ororor', imageIds: idsOf(photos) }),
  editIn: ({ slot }, photos) => postLibraryAction({ type: 'edit-in-external-editor', imageIds: idsOf(photos), editorSlot: slot }),
};

export function reportSelection({ view }: ProjectStore): () => void {
  return view.subscribe((now, before) => {
    if (now.selectedPhotoIds !== before.selectedPhotoIds) postLibraryAction({ type: 'selection-changed', imageIds: now.selectedPhotoIds });
  });
}

/** Delete takes photos off their spreads, photos can be dragged into the project window, and files dropped anywhere come into the project. */
export function followKeysAndDrags(store: ProjectStore): () => void {
  const listening = new AbortController();
  const { signal } = listening;

  function onKeyDown(event: KeyboardEvent): void {
    if ((event.key !== 'Delete' && event.key !== 'Backspace') || isTyping(event.target) || isSomethingOpen()) return;
    const used = imageSpreadNumberMap(store.project);
    const imageIds = store.view.getState().selectedPhotoIds.filter(id => used.has(id));
    if (imageIds.length === 0) return;
    event.preventDefault();
    remoteCommands.removeFromSpreads(imageIds);
  }

  function onDragStart(event: DragEvent): void {
    const photos = readLibraryDragPayload(event, photosById(store.project));
    if (photos.length > 0) hostBridge().libraryDragStart?.({ kind: photos.length > 1 ? 'multiple' : 'single', imageIds: idsOf(photos), images: photos });
  }

  /** Before the tray sees them, which would take them into a project of its own. */
  function onFiles(event: DragEvent): void {
    if (!isOsFileDrag(event)) return;
    event.preventDefault();
    event.stopPropagation();
    if (event.dataTransfer) event.dataTransfer.dropEffect = 'copy';
    if (event.type === 'drop') void importDropped([...(event.dataTransfer?.files ?? [])]);
  }

  addEventListener('keydown', onKeyDown, { signal });
  addEventListener('dragstart', onDragStart, { signal });
  addEventListener('dragend', () => hostBridge().libraryDragEnd?.(), { signal });
  for (const type of ['dragenter', 'dragover', 'drop'] as const) addEventListener(type, onFiles, { signal, capture: true });
  return () => listening.abort();
}

async function importDropped(files: File[]): Promise<void> {
  const filePaths = await pathsOfDroppedFiles(files);
  if (filePaths.length > 0) postLibraryAction({ type: 'import-request', filePaths });
}
