import { cacheFileNames } from '../../lib/photoCaches';
import { pictureFile } from '../../lib/pictureAddress';
import type { PictureFile } from '../../spread/picture';

/** The paths from which a photo can be drawn, the best first: its file, its preview, its thumbnail. Drives may be absent. */
export async function photoCopies({ originalPath, previewUrl, thumbnailUrl }: PictureFile, projectFolder: string | null): Promise<string[]> {
  const preview = previewUrl ? pictureFile(previewUrl) : projectFolder && `${projectFolder}/${cacheFileNames(await sha256(originalPath)).preview}`;
  return [originalPath, preview, thumbnailUrl && pictureFile(thumbnailUrl)].filter(path => !!path) as string[];
}

async function sha256(text: string): Promise<string> {
  const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text)));
  return [...digest].map(byte => byte.toString(16).padStart(2, '0')).join('');
}
