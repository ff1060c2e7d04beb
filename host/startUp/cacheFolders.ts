import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { cacheFolders } from '../../src/lib/photoCaches';
import type { Host } from '../context';

/** For thumbnails and previews that are made while no project is open. */
export function createCacheFolders({ folders, log }: Host): void {
  for (const name of cacheFolders) {
    try {
      mkdirSync(join(folders.userData, name), { recursive: true });
    } catch (cause) {
      log.warn('[Main Process] Cache folder not created:', cause); // whoever writes into it tries again
    }
  }
}
