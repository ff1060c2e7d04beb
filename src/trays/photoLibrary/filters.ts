import { comparableName } from '../../lib/comparableName';
import { compareFolderNames, photoFolderName } from '../../lib/photoSorting';
import type { PhotoFilters } from '../../project/editorView';
import type { ImageFile } from '../../types/photos';

export const noFilters: PhotoFilters = { display: 'all', minRating: 0, labels: [], folders: [], search: '' };

/** The photos that pass every filter, in their order. `usedIds` are those placed anywhere in the book. */
export function filterPhotos(
  photos: readonly ImageFile[],
  { display, minRating, labels, folders, search }: PhotoFilters,
  usedIds: Pick<ReadonlySet<string>, 'has'>,
): readonly ImageFile[] {
  const text = comparableName(search.trim());
  return photos.filter(
    photo =>
      (display === 'all' || usedIds.has(photo.id) === (display === 'used')) &&
      (photo.rating ?? 0) >= minRating &&
      (labels.length === 0 || (photo.colorLabel != null && labels.includes(photo.colorLabel))) &&
      (folders.length === 0 || folders.includes(photoFolderName(photo))) &&
      (text === '' || comparableName(photo.name).includes(text) || comparableName(photoFolderName(photo)).includes(text)),
  );
}

export interface LibraryFolder {
  folder: string;
  count: number;
}

/** The folders that the photos come from. */
export function foldersOf(photos: readonly ImageFile[]): LibraryFolder[] {
  const counts = new Map<string, number>();
  for (const photo of photos) {
    const folder = photoFolderName(photo);
    counts.set(folder, (counts.get(folder) ?? 0) + 1);
  }
  return [...counts].map(([folder, count]) => ({ folder, count })).sort((a, b) => compareFolderNames(a.folder, b.folder));
}

/** Why the library shows nothing. */
export function noMatchText({ display, search, folders }: PhotoFilters): string {
  const kind = display === 'all' ? '' : `${display} `;
  return `No ${kind}images found${search && ` matching "${search}"`}${folders.length > 0 ? ' in the selected folders' : ''} with current filters.`;
}
