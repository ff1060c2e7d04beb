import { placeOfPhoto } from '../../lib/photoPlace';
import type { ImageFile } from '../../types/photos';
import { hostBridge } from '../../window/hostBridge';
import { notify } from '../../window/notify';
import { showInFolder } from '../../window/showInFolder';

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
