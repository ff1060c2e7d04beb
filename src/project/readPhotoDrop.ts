import { type CanvasPhoto, readCanvasPhotos, readLibraryDragPayload } from '../window/dragData';
import type { PhotoDrop } from './changes/addPhotos';
import { findPlacement } from './changes/spreadRecords';
import { photosById } from './derived';
import type { ProjectStore } from './projectStore';

/** What was dropped, from the library or from frames of a spread. Call it before anything waits: later the event holds nothing. */
export function readPhotoDrop({ project }: Pick<ProjectStore, 'project'>, event: Pick<DragEvent, 'dataTransfer' | 'shiftKey'>): PhotoDrop {
  const placed = readPlacedPhotos({ project }, event);
  const photos = placed.length > 0 ? placed.map(({ photo }) => photo) : readLibraryDragPayload(event, photosById(project));
  const [first] = placed;
  return {
    photoIds: photos.map(({ id }) => id),
    fit: event.shiftKey ? 'contain' : 'cover',
    ...(first && { from: [{ spreadId: first.spreadId, placeholderIds: placed.map(({ placeholderId }) => placeholderId) }] }),
  };
}

/** Photos that were taken out of their frames. One whose frame holds another by now, as after an import that came in during the drag, is left out. */
export function readPlacedPhotos({ project }: Pick<ProjectStore, 'project'>, event: Pick<DragEvent, 'dataTransfer'>): CanvasPhoto[] {
  return readCanvasPhotos(event, photosById(project)).filter(({ photo, ...at }) => findPlacement(project, at)?.imageId === photo.id);
}
