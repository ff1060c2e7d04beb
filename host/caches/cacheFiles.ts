import { createHash } from 'node:crypto';
import { unlink } from 'node:fs/promises';
import { join } from 'node:path';
import { cacheFileNames } from '../../src/lib/photoCaches';
import { ask } from '../files/drives';

/** Names a photo's cache files, as `cacheFileNames` says. */
export function derivativeCacheKey(path: string): string {
  return createHash('sha256').update(path).digest('hex');
}

/** Where a folder, of a project or the user data folder, keeps what was made from a photo. */
export function cacheFilesOf(folder: string, photoPath: string): ReturnType<typeof cacheFileNames> {
  const { thumbnail, preview, backgroundPreview } = cacheFileNames(derivativeCacheKey(photoPath));
  return { thumbnail: join(folder, thumbnail), preview: join(folder, preview), backgroundPreview: join(folder, backgroundPreview) };
}

/** Removes a photo's preview under the name that old versions gave it. */
export async function removeOldPreview(folder: string, photoPath: string): Promise<void> {
  const oldName = createHash('md5').update(photoPath).digest('hex');
  const preview = join(folder, cacheFileNames(oldName).preview);
  await ask(preview, () => unlink(preview)).catch(() => undefined); // there was none
}
