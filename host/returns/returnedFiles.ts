import { readdir, stat } from 'node:fs/promises';
import { basename, join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { ReturnFolderEvent } from '../../src/types/files';
import { isMacNote } from '../files/hidden';
import { ALLOWED_IMAGE_EXTENSIONS, extensionOf } from '../paths/pathGuards';

/** An editor may still be writing; a file whose size has stood still for so long is taken for whole. */
const stillMs = 2000;

export function isReturnedImage(path: string): boolean {
  return !isMacNote(path) && ALLOWED_IMAGE_EXTENSIONS.has(extensionOf(path));
}

export function returnedFile(path: string): ReturnFolderEvent {
  return { path, basename: basename(path) };
}

/** The images that lie directly in the folder. Fails when it can't be listed. */
export async function listImages(folder: string): Promise<string[]> {
  const entries = await readdir(folder, { withFileTypes: true });
  return entries.flatMap(entry => (entry.isFile() && isReturnedImage(entry.name) ? join(folder, entry.name) : []));
}

/** Sorts files into those that are whole and those that still grow; what vanishes meanwhile is in neither. */
export async function findWholeFiles(paths: readonly string[]): Promise<{ whole: string[]; growing: string[] }> {
  if (paths.length === 0) return { whole: [], growing: [] };
  const before = await Promise.all(paths.map(sizeOf));
  await wait(stillMs, undefined, { ref: false });
  const after = await Promise.all(paths.map(sizeOf));
  const present = paths.filter((_, index) => after[index] !== undefined);
  const isWhole = (path: string): boolean => before[paths.indexOf(path)] === after[paths.indexOf(path)];
  return { whole: present.filter(isWhole), growing: present.filter(path => !isWhole(path)) };
}

function sizeOf(path: string): Promise<number | undefined> {
  return stat(path).then(({ size }) => size, () => undefined);
}
