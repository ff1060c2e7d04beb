import { readdir } from 'node:fs/promises';
import { join } from 'node:path';

/** A path may come from another system, and macOS writes accents in two characters where others use one. */
function segmentsOf(path: string): string[] {
  return path.normalize().split(/[\\/]/);
}

export function fileNameOf(path: string): string {
  return segmentsOf(path).at(-1) ?? '';
}

/** The files of a folder and of the folders directly in it, by name; those of the folder itself come first. */
export async function listFilesByName(folder: string): Promise<Map<string, string[]>> {
  const byName = new Map<string, string[]>();
  const subfolders: string[] = [];
  const list = async (parent: string): Promise<void> => {
    const entries = await readdir(parent, { withFileTypes: true }).catch(() => []); // the others may be readable
    for (const entry of entries) {
      const path = join(parent, entry.name);
      if (!entry.isDirectory()) byName.set(fileNameOf(path), [...(byName.get(fileNameOf(path)) ?? []), path]);
      else if (parent === folder) subfolders.push(path);
    }
  };
  await list(folder);
  for (const subfolder of subfolders) await list(subfolder);
  return byName;
}

/**
 * Which file each missing photo is now, among files of the same name. Two cameras give different photos one name: then the
 * folders must tell which is which, and a photo that they don't single out stays missing rather than becoming another one.
 */
export function matchMovedPhotos(missing: readonly string[], files: readonly string[]): Map<string, string> {
  const [first, ...others] = missing;
  const firstFile = files[0];
  if (first === undefined || firstFile === undefined) return new Map();
  if (others.length === 0) return new Map([[first, firstFile]]);

  const found = new Map<string, string>();
  for (const file of files) {
    const shared = missing.map(photo => sharedFolders(photo, file));
    const most = Math.max(...shared);
    const photo = missing[shared.indexOf(most)];
    if (most > 0 && shared.indexOf(most) === shared.lastIndexOf(most) && photo && !found.has(photo)) found.set(photo, file);
  }
  return found;
}

/** How many folders above the file have the same names in both paths. */
function sharedFolders(a: string, b: string): number {
  const [foldersA, foldersB] = [segmentsOf(a).reverse().slice(1), segmentsOf(b).reverse().slice(1)];
  const firstDifference = foldersA.findIndex((name, index) => name !== foldersB[index]);
  return firstDifference === -1 ? foldersA.length : firstDifference;
}
