import { constants, type Stats } from 'node:fs';
import { access, stat } from 'node:fs/promises';
import { dirname } from 'node:path';
import { errorCode } from '../../src/lib/errors';
import { askDrive } from './fileTimeout';

const testsAtOnce = 10;

/** Whether there is a file or folder that can be used now: on a drive that doesn't answer there is none. */
export function exists(path: string, mode?: number): Promise<boolean> {
  return askDrive(path, () => access(path, mode)).then(
    () => true,
    () => false,
  );
}

/** Whether there surely is none. A drive that doesn't answer may still have it. */
export function isGone(path: string): Promise<boolean> {
  return askDrive(path, () => stat(path)).then(() => false, isMissing);
}

/**
 * For whoever writes to this path, or gives something up, because nothing is there: undefined means just that. It waits for the
 * drive as the work itself does, and fails when that can't tell. With `lstat` a link counts too that leads nowhere.
 */
export function statIfThere(path: string, ask: (path: string) => Promise<Stats> = stat): Promise<Stats | undefined> {
  return ask(path).catch((cause: unknown) => {
    if (!isMissing(cause)) throw cause;
    return undefined;
  });
}

export function isMissing(cause: unknown): boolean {
  return errorCode(cause) === 'ENOENT';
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
