import { statIfThere } from '../files/exists';

/** Some disks keep times in steps of two seconds, which shows only when they are connected again. */
const timeStepMs = 2000;

/** What tells a version of a project file from others, wherever it is moved and whatever the clock says. */
export interface FileMark {
  size: number;
  mtimeMs: number;
}

/** The version of each project file that this run last read or wrote. Any other one is somebody else's work. Null: nobody can tell. */
export type KnownVersions = Map<string, FileMark | null>;

/** Null: there is no such file. Fails when its drive can't tell. */
export async function markOf(file: string): Promise<FileMark | null> {
  const found = await statIfThere(file);
  return found ? { size: found.size, mtimeMs: found.mtimeMs } : null;
}

export function isSameMark(a: FileMark | null, b: FileMark | null): boolean {
  return a !== null && b !== null && a.size === b.size && Math.abs(a.mtimeMs - b.mtimeMs) <= timeStepMs;
}
