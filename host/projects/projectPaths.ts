import { access } from 'node:fs/promises';
import { basename } from 'node:path';

/** As the user knows the project. */
export function nameOf(projectFile: string): string {
  return basename(projectFile).replace(/\.ks$/, '');
}

export function exists(path: string): Promise<boolean> {
  return access(path).then(() => true, () => false);
}
