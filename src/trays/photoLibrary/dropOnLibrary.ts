import { removePhotos } from '../../project/changes/removePhotos';
import { importDroppedFiles } from '../../project/photoFiles/importPhotos';
import type { ProjectStore } from '../../project/projectStore';
import { readPlacedPhotos } from '../../project/readPhotoDrop';
import { chooseFrames, nothingSelected } from '../../project/surfaceMode';
import { dragCarries, isOsFileDrag } from '../../window/dragData';
import { notify } from '../../window/notify';

/** Files join the library; photos from the design surface leave their spread. */
export function takesDrop(drag: Pick<DragEvent, 'dataTransfer'>): boolean {
  return isOsFileDrag(drag) || dragCarries(drag, 'canvasImage') || dragCarries(drag, 'canvasImages');
}

export function dropOnLibrary(store: ProjectStore, drop: Pick<DragEvent, 'dataTransfer'>): void {
  const returned = readPlacedPhotos(store, drop);
  const [first] = returned;
  if (!first) {
    if (isOsFileDrag(drop)) void importDroppedFiles(store, drop, 'photoLibrary');
    return;
  }
  if (returned.some(({ spreadId }) => spreadId !== first.spreadId)) return notify('warning', 'Cannot remove images from multiple spreads at once');
  chooseFrames(store.view, nothingSelected);
  removePhotos(store, { spreadId: first.spreadId, placeholderIds: returned.map(({ placeholderId }) => placeholderId) });
  notify('success', returned.length === 1 ? 'Image returned to tray' : `${returned.length} images returned to tray`);
}
