import { basename } from 'node:path';

/** What the user calls the project. */
export function nameOf(projectFile: string): string {
  return basename(projectFile).replace(/\.(?:ks|kestrolia)$/i, '');
}
