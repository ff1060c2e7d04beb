import { readCanvasPhotos, readLibraryDragPayload } from '../window/dragData';
import type { PhotoDrop } from './changes/addPhotos';
import { photosById } from './derived';
import type { ProjectStore } from './projectStore';

/** What was dropped, from the library or from frames of a spread. Call it before anything waits: later the event holds nothing. */
export function readPhotoDrop({ project }: Pick<ProjectStore, 'project'>, event: Pick<DragEvent, 'dataTransfer' | 'shiftKey'>): PhotoDrop {
  const library = photosById(project);
  const placed = readCanvasPhotos(event, library);
  const photos = placed.length > 0 ? placed.map(({ photo }) => photo) : readLibraryDragPayload(event, library);
  const [first] = placed;
  return {
    photoIds: photos.map(({ id }) => id),
    fit: event.shiftKey ? 'contain' : 'cover',
    ...(first && { from: [{ spreadId: first.spreadId, placeholderIds: placed.map(({ placeholderId }) => placeholderId) }] }),
  };
}
