import { constants } from 'node:fs';
import { access } from 'node:fs/promises';
import { dirname } from 'node:path';
import { askDrive } from './fileTimeout';

const testsAtOnce = 10;

/** Whether there is such a file or folder. Not for whoever would write over it: on a drive that doesn't answer there is none. */
export function exists(path: string, mode?: number): Promise<boolean> {
  return askDrive(path, () => access(path, mode)).then(
    () => true,
    () => false,
  );
}

/** One answer for each path, in their order. Anything else than a path counts as missing. */
export async function areReadable(paths: readonly unknown[]): Promise<boolean[]> {
  const distinct = [...new Set(paths.filter(path => typeof path === 'string' && path !== ''))] as string[];
  const readable = new Set<unknown>();
  const test = async (path: string): Promise<void> => void ((await exists(path, constants.R_OK)) && readable.add(path));
  const folders = new Map(distinct.map(path => [dirname(path), path]));
  for (const path of folders.values()) await test(path); // one from each at first: none of its neighbours is asked for on a drive that is away
  for (let start = 0; start < distinct.length; start += testsAtOnce) {
    await Promise.all(distinct.slice(start, start + testsAtOnce).map(test));
  }
  return paths.map(path => readable.has(path));
}
