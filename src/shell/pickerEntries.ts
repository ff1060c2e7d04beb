import type { FolderEntry } from '../types/desktop';
import type { FileFilter } from '../types/shell';

export type SortKey = 'name' | 'modified' | 'size';

export interface Sorting {
  by: SortKey;
  isDescending: boolean;
}

const byName = new Intl.Collator(undefined, { numeric: true, sensitivity: 'base' });

/** Folders first; of files only those that the filter lets through. */
export function pickerEntries(entries: readonly FolderEntry[], filter: FileFilter | undefined, { by, isDescending }: Sorting): FolderEntry[] {
  const direction = isDescending ? -1 : 1;
  return entries
    .filter(entry => entry.isFolder || matchesFilter(entry.name, filter))
    .sort(
      (a, b) =>
        Number(b.isFolder) - Number(a.isFolder) ||
        direction * (by === 'name' ? byName.compare(a.name, b.name) : (a[by] ?? 0) - (b[by] ?? 0)) ||
        byName.compare(a.name, b.name),
    );
}

export function matchesFilter(name: string, filter: FileFilter | undefined): boolean {
  return !filter || filter.extensions.some(extension => extension === '*' || name.toLowerCase().endsWith(`.${extension.toLowerCase()}`));
}

/** On macOS a program is a folder, but one to be chosen and not to be entered. */
export function isProgram({ name, isFolder }: FolderEntry): boolean {
  return isFolder && name.endsWith('.app');
}

/** "Book v1.2" is saved as "Book v1.2.pdf". */
export function withExtension(name: string, filter: FileFilter | undefined): string {
  const [extension] = filter?.extensions ?? [];
  return !extension || extension === '*' || matchesFilter(name, filter) ? name : `${name}.${extension}`;
}
