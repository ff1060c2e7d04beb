import { access } from 'node:fs/promises';
import { askDrive } from '../caches/fileTimeout';

/** Whether there is such a file or folder. Not for whoever would write over it: on a drive that doesn't answer there is none. */
export function exists(path: string, mode?: number): Promise<boolean> {
  return askDrive(path, () => access(path, mode)).then(() => true, () => false);
}
