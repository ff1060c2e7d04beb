import { hostBridge } from '../../lib/hostBridge';
import { notify } from '../../lib/notify';
import { placeOfPhoto } from '../../lib/photoPlace';
import { showInFolder } from '../../lib/showInFolder';
import type { ImageFile } from '../../types/photos';

/** Shows the photo's file in the system's file browser. */
export async function revealPhoto({ originalPath }: ImageFile): Promise<void> {
  if (await isFileThere(originalPath)) await showInFolder(originalPath);
  else notify('error', missingFileText(originalPath));
}

export function missingFileText(path: string): string {
  return `File not found at ${placeOfPhoto(path)}. The file may have been moved or deleted.`;
}

/** A check that can't be made counts as "yes": the next step will tell. */
export async function isFileThere(path: string): Promise<boolean> {
  try {
    return (await hostBridge().checkFilesExist([path], true))[0] !== false;
  } catch (cause) {
    console.error('[ImageTray]', cause);
    return true;
  }
}
