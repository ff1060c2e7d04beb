import { imageSpreadNumberMap, photosById } from '../../project/derived';
import type { ProjectStore } from '../../project/projectStore';
import type { LibraryCommands } from '../../trays/photoLibrary/libraryCommands';
import type { LibraryAction } from '../../types/library';
import type { ImageFile } from '../../types/photos';
import { isOsFileDrag, readLibraryDragPayload } from '../../window/dragData';
import { pathsOfDroppedFiles } from '../../window/droppedFiles';
import { hostBridge } from '../../window/hostBridge';
import { answerKeys, type KeyTable } from '../../window/keys';
import { notify } from '../../window/notify';

/** The project window does it; what comes of it is seen in the next state that arrives. */
function postLibraryAction(action: LibraryAction): void {
  hostBridge().sendLibraryAction(action);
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

/** What the library's own window answers. Pages turn from here too: after a photo was dropped on a spread, this window has the keyboard. */
const keys = {
  takeOffSpreads: { keys: 'Delete', moreKeys: ['Backspace'], run: takeOffSpreads },
  previousSpread: { keys: 'ArrowLeft', repeats: true, run: (_, press) => turnPage('prev', press) },
  nextSpread: { keys: 'ArrowRight', repeats: true, run: (_, press) => turnPage('next', press) },
} satisfies KeyTable<ProjectStore>;

function turnPage(direction: 'prev' | 'next', { repeat }: KeyboardEvent): void {
  postLibraryAction({ type: 'turn-page', direction, isHeld: repeat });
}

/** False: none of the selected photos is on a spread. */
function takeOffSpreads({ view, project }: ProjectStore): boolean {
  const used = imageSpreadNumberMap(project);
  const imageIds = view.getState().selectedPhotoIds.filter(id => used.has(id));
  if (imageIds.length > 0) remoteCommands.removeFromSpreads(imageIds);
  return imageIds.length > 0;
}

/** Delete takes photos off their spreads, photos can be dragged into the project window, and files dropped anywhere come into the project. */
export function followKeysAndDrags(store: ProjectStore): () => void {
  const listening = new AbortController();
  const { signal } = listening;

  function onDragStart(event: DragEvent): void {
    const photos = readLibraryDragPayload(event, photosById(store.project));
    if (photos.length > 0) hostBridge().libraryDragStart({ kind: photos.length > 1 ? 'multiple' : 'single', imageIds: idsOf(photos), images: photos });
  }

  /** Before the tray sees them, which would take them into a project of its own. */
  function onFiles(event: DragEvent): void {
    if (!isOsFileDrag(event)) return;
    event.preventDefault();
    event.stopPropagation();
    if (event.dataTransfer) event.dataTransfer.dropEffect = 'copy';
    if (event.type === 'drop') void importDropped([...(event.dataTransfer?.files ?? [])]);
  }

  const stopKeys = answerKeys('screen', keys, store);
  addEventListener('dragstart', onDragStart, { signal });
  addEventListener('dragend', () => hostBridge().libraryDragEnd(), { signal });
  for (const type of ['dragover', 'drop'] as const) addEventListener(type, onFiles, { signal, capture: true });
  return () => {
    stopKeys();
    listening.abort();
  };
}

async function importDropped(files: File[]): Promise<void> {
  const filePaths = await pathsOfDroppedFiles(files);
  if (filePaths.length > 0) postLibraryAction({ type: 'import-request', filePaths });
  else notify('error', 'No valid files or folders found in dropped items.');
}
