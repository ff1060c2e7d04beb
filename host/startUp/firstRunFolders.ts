import { existsSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Folders, Host } from '../context';

export function getDefaultReturnFolderPath({ documents }: Folders): string {
  return join(documents, 'Kestrolia Return Folder');
}

/** Creates the folders for projects and for returned photos, once for each user; whoever removes them later doesn't get them back. */
export function createFirstRunFolders({ folders, preferences, log }: Host): void {
  if (!preferences.get('hasInitializedDefaultFolder')) {
    try {
      const folder = join(folders.documents, 'Kestrolia');
      if (!existsSync(folder)) {
        mkdirSync(folder); // only inside an existing Documents folder
        log.info('[Main Process] Created default Kestrolia folder:', folder);
      }
      preferences.set('lastProjectParentPath', folder);
      preferences.set('hasInitializedDefaultFolder', true);
    } catch (cause) {
      log.info('[Main Process] Failed to create default Kestrolia folder:', cause);
    }
  }
  if (!preferences.get('hasInitializedReturnFolder')) {
    try {
      if (!preferences.get('returnFolderPath')) {
        const folder = getDefaultReturnFolderPath(folders);
        mkdirSync(folder, { recursive: true });
        preferences.set('returnFolderPath', folder);
        log.info('[Main Process] Created default Return Folder:', folder);
      }
      preferences.set('hasInitializedReturnFolder', true);
    } catch (cause) {
      log.info('[Main Process] Failed to create default Return Folder:', cause);
    }
  }
}
