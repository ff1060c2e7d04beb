import type { ImageFile } from '../types/photos';
import { comparableName } from './comparableName';
import { placeOfPhoto } from './photoPlace';

/** The order of the photo library, which is also the order in which its photos are placed. */
export interface LibraryOrder {
  sortBy: 'modified' | 'name' | 'timeTaken';
  direction: 'asc' | 'desc';
  /** Photos of one folder stay together, folders in ascending order whatever the direction. */
  groupByFolder: boolean;
}

const texts = new Intl.Collator();
const folderNames = new Intl.Collator(undefined, { numeric: true, sensitivity: 'base' });

/** Photos that compare equal keep their order. */
export function sortLibraryImages(photos: readonly ImageFile[], { sortBy, direction, groupByFolder }: LibraryOrder): ImageFile[] {
  const sign = direction === 'asc' ? 1 : -1;
  const compare = sortBy === 'name' ? (a: Sortable, b: Sortable) => compareRuns(a.nameRuns, b.nameRuns) : (a: Sortable, b: Sortable) => a.timeMs - b.timeMs;
  return photos
    .map((photo): Sortable => ({
      photo,
      folder: groupByFolder ? photoFolderName(photo) : '',
      nameRuns: sortBy === 'name' ? runsOf(photo.name) : [],
      timeMs: (sortBy === 'timeTaken' ? photo.dateTaken : photo.dateModified) ?? photo.dateAdded ?? 0,
    }))
    .sort((a, b) => compareFolderNames(a.folder, b.folder) || sign * compare(a, b))
    .map(({ photo }) => photo);
}

/** What decides a photo's place, worked out once for each photo instead of at every comparison. */
interface Sortable {
  photo: ImageFile;
  folder: string;
  nameRuns: readonly string[];
  timeMs: number;
}

/** The runs of digits and of other characters in a name. */
function runsOf(name: string): readonly string[] {
  return comparableName(name).match(/\d+|\D+/g) ?? [];
}

/** img2 comes before img10, and img before img1. */
function compareRuns(a: readonly string[], b: readonly string[]): number {
  for (let index = 0; index < Math.min(a.length, b.length); index++) {
    const [runA, runB] = [a[index]!, b[index]!];
    const difference = runA === runB ? 0 : isDigits(runA) && isDigits(runB) ? compareWholeNumbers(runA, runB) : texts.compare(runA, runB);
    if (difference !== 0) return difference;
  }
  return a.length - b.length;
}

function isDigits(run: string): boolean {
  return run >= '0' && run < ':';
}

/** Of any length: names may hold more digits than a number can. */
function compareWholeNumbers(a: string, b: string): number {
  const [wholeA, wholeB] = [a.replace(/^0+/, ''), b.replace(/^0+/, '')];
  return wholeA.length - wholeB.length || (wholeA === wholeB ? 0 : wholeA < wholeB ? -1 : 1);
}

/** Where a photo comes from, also after it was pointed at an edited version. */
export function photoSourcePath({ sourcePath, originalPath }: Pick<ImageFile, 'sourcePath' | 'originalPath'>): string {
  return placeOfPhoto(sourcePath || originalPath);
}

/** The folder that directly holds the photo; empty when its path names none. */
export function photoFolderName(photo: Pick<ImageFile, 'sourcePath' | 'originalPath'>): string {
  return /([^\\/]+)[\\/]+[^\\/]+[\\/]*$/.exec(photoSourcePath(photo))?.[1] ?? '';
}

export function folderDisplayName(folder: string): string {
  return folder || 'No folder';
}

/** Day 2 comes before Day 10, and photos without a folder before all others. */
export function compareFolderNames(a: string, b: string): number {
  if (a === b) return 0;
  if (a === '' || b === '') return a === '' ? -1 : 1;
  return folderNames.compare(a, b);
}
