import { isRecord, textOr } from '../lib/records';
import type { LibraryDragSession } from '../types/library';
import type { ImageFile } from '../types/photos';
import type { PageSide } from '../types/templates';

/**
 * What the parts of the program hand each other on a drag: for each kind one writer and one reader.
 * Anything may be dropped on a window, so a reader takes ids alone and the photos come from the project's own library.
 * Until the drop only the types can be seen, not the data.
 */
const dragTypes = {
  /** A photo from the library, or a list of them. */
  libraryPhotos: 'application/json',
  singleImage: 'application/x-kestrolia-single-image',
  multipleImages: 'application/x-kestrolia-multiple-images',
  /** A placed photo that may change places with another one. */
  swap: 'application/x-kestrolia-swap',
  /** A placed photo, and the photos of a selection on the design surface. */
  canvasImage: 'application/x-kestrolia-canvas-image',
  canvasImages: 'application/x-kestrolia-canvas-images',
  canvasMultiDrag: 'application/x-kestrolia-canvas-multi-drag',
  template: 'application/x-kestrolia-template',
} as const;

/** A drag or drop event, React's or the page's own. */
type Drag = Pick<DragEvent, 'dataTransfer'>;

/** Photos on their way from the library's own window. What that drag carries can't be relied on in this one. */
let fromOtherWindow: LibraryDragSession | null = null;

export function setLibraryDragPayload(session: LibraryDragSession | null): void {
  fromOtherWindow = session;
}

export function dragCarries({ dataTransfer }: Drag, kind: keyof typeof dragTypes): boolean {
  return dataTransfer?.types.includes(dragTypes[kind]) ?? false;
}

/** Photos of the library, in the order in which they are to be placed; `grabbed` is the one under the pointer. */
export function writeLibraryPhotos({ dataTransfer }: Drag, photos: readonly ImageFile[], grabbed: ImageFile): void {
  if (!dataTransfer) return;
  const isSingle = photos.length === 1;
  dataTransfer.effectAllowed = 'copy';
  dataTransfer.setData('text/plain', plainTextOf(grabbed));
  dataTransfer.setData(dragTypes.libraryPhotos, JSON.stringify(isSingle ? photos[0] : photos));
  dataTransfer.setData(isSingle ? dragTypes.singleImage : dragTypes.multipleImages, 'true');
}

export function hasLibraryDragPayload(drag: Drag): boolean {
  return fromOtherWindow !== null || dragCarries(drag, 'libraryPhotos');
}

export function isLibraryDragOfKind(drag: Drag, kind: 'single' | 'multiple'): boolean {
  return fromOtherWindow?.kind === kind || dragCarries(drag, kind === 'single' ? 'singleImage' : 'multipleImages');
}

/** Files of the system. A picture of a web page, or of this one, looks like a file too: with it comes the piece of the page. */
export function isOsFileDrag(drag: Drag): boolean {
  const types = drag.dataTransfer?.types ?? [];
  return types.includes('Files') && !fromOtherWindow && !['text/html', ...Object.values(dragTypes)].some(type => types.includes(type));
}

/** The library's own records of the dropped photos; none when the data isn't about them. `library` is `photosById(project)`. */
export function readLibraryDragPayload(drag: Drag, library: ReadonlyMap<string, ImageFile>): ImageFile[] {
  const data = readJson(drag, 'libraryPhotos');
  const carried = (Array.isArray(data) ? data : [data]).flatMap(item => (isRecord(item) ? item.id : []));
  const ids = carried.length > 0 ? carried : (fromOtherWindow?.imageIds ?? []);
  return [...new Set(ids)].flatMap(id => (typeof id === 'string' && library.get(id)) || []);
}

/** A photo that is dragged out of its frame. */
export interface CanvasPhoto {
  photo: ImageFile;
  spreadId: string;
  placeholderId: string;
  /** The page on which the frame's centre lies. */
  page: PageSide | null;
}

export function writeCanvasPhoto({ dataTransfer }: Drag, dragged: CanvasPhoto): void {
  if (!dataTransfer) return;
  const { photo, placeholderId, page } = dragged;
  dataTransfer.effectAllowed = 'copyMove';
  dataTransfer.setData(dragTypes.swap, JSON.stringify({ sourcePlaceholderId: placeholderId, imageId: photo.id, sourcePage: page }));
  dataTransfer.setData(dragTypes.canvasImage, JSON.stringify(canvasRecord(dragged)));
  dataTransfer.setData('text/plain', plainTextOf(photo));
}

export function writeCanvasPhotos({ dataTransfer }: Drag, dragged: readonly CanvasPhoto[]): void {
  if (!dataTransfer) return;
  dataTransfer.effectAllowed = 'copyMove';
  dataTransfer.setData(dragTypes.canvasImages, JSON.stringify(dragged.map(canvasRecord)));
  dataTransfer.setData(dragTypes.canvasMultiDrag, 'true');
}

/** Photos that come from the design surface, one or several; none when the drag is about something else. */
export function readCanvasPhotos(drag: Drag, library: ReadonlyMap<string, ImageFile>): CanvasPhoto[] {
  const several = readJson(drag, 'canvasImages');
  const data = Array.isArray(several) ? several : [readJson(drag, 'canvasImage')];
  return data.filter(isRecord).flatMap(({ id, sourceSpreadId, sourcePlaceholderId, sourcePage }) => {
    const photo = library.get(textOr(id, ''));
    const [spreadId, placeholderId] = [textOr(sourceSpreadId, ''), textOr(sourcePlaceholderId, '')];
    const page = sourcePage === 'left' || sourcePage === 'right' ? sourcePage : null;
    return photo && spreadId && placeholderId ? { photo, spreadId, placeholderId, page } : [];
  });
}

/** A template of the whole spread, or of one page. */
export interface DraggedTemplate {
  templateId: string;
  page?: PageSide;
}

export function writeTemplate({ dataTransfer }: Drag, { templateId, page }: DraggedTemplate): void {
  if (!dataTransfer) return;
  dataTransfer.effectAllowed = 'copy';
  dataTransfer.setData(dragTypes.template, page ? `${templateId}|page-${page}` : templateId);
}

/** The id is as it was written: look it up before use. */
export function readTemplate({ dataTransfer }: Drag): DraggedTemplate | undefined {
  const [templateId, suffix] = (dataTransfer?.getData(dragTypes.template) ?? '').split('|');
  if (!templateId) return undefined;
  const page = (['left', 'right'] as const).find(side => suffix === `page-${side}`);
  return { templateId, ...(page && { page }) };
}

function canvasRecord({ photo, spreadId, placeholderId, page }: CanvasPhoto) {
  const { id, name, originalPath, thumbnailUrl, previewUrl, naturalWidth, naturalHeight, dateModified } = photo;
  const record = { id, name, originalPath, thumbnailUrl, previewUrl, naturalWidth, naturalHeight, dateModified };
  return { ...record, sourceSpreadId: spreadId, sourcePlaceholderId: placeholderId, sourcePage: page };
}

/** What another program gets. */
function plainTextOf({ previewUrl, thumbnailUrl, originalPath }: ImageFile): string {
  return previewUrl || thumbnailUrl || originalPath;
}

function readJson({ dataTransfer }: Drag, kind: keyof typeof dragTypes): unknown {
  const text = dataTransfer?.getData(dragTypes[kind]);
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch (cause) {
    console.warn('[Drag]', dragTypes[kind], cause); // from another program, or cut off on its way
    return undefined;
  }
}
