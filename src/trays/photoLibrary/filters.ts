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

interface Offer {
  hasRatings: boolean;
  hasLabels: boolean;
  folders: readonly LibraryFolder[];
}

/** What of the filters has a control. Others would go on hiding photos: those for a folder that has left the library, or ratings once the settings leave out their stars. */
export function offeredFilters(filters: PhotoFilters, { hasRatings, hasLabels, folders }: Offer): PhotoFilters {
  const offered = {
    minRating: hasRatings ? filters.minRating : 0,
    labels: hasLabels ? filters.labels : [],
    folders: folders.length < 2 ? [] : filters.folders.filter(name => folders.some(({ folder }) => folder === name)),
  };
  const isSame =
    offered.minRating === filters.minRating && offered.labels.length === filters.labels.length && offered.folders.length === filters.folders.length;
  return isSame ? filters : { ...filters, ...offered };
}

/** Why the library shows nothing. */
export function noMatchText({ display, search, folders }: PhotoFilters): string {
  const kind = display === 'all' ? '' : `${display} `;
  return `No ${kind}images found${search && ` matching "${search}"`}${folders.length > 0 ? ' in the selected folders' : ''} with current filters.`;
}
