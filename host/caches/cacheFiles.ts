import { createHash } from 'node:crypto';
import { unlink } from 'node:fs/promises';
import { join } from 'node:path';

/** Names a photo's cache files: SHA-256 of the path exactly as the library holds it. */
export function derivativeCacheKey(path: string): string {
  return createHash('sha256').update(path).digest('hex');
}

/** Where a folder, of a project or the user data folder, keeps what was made from a photo. */
export function cacheFilesOf(folder: string, photoPath: string): { thumbnail: string; preview: string; backgroundPreview: string } {
  const name = `${derivativeCacheKey(photoPath)}.webp`;
  return {
    thumbnail: join(folder, 'thumbnail_cache', name),
    preview: join(folder, 'preview_cache', name),
    backgroundPreview: join(folder, 'preview_cache', `bg_${name}`),
  };
}

/** Removes a photo's preview under the name that old versions gave it. */
export async function removeOldPreview(folder: string, photoPath: string): Promise<void> {
  const oldName = createHash('md5').update(photoPath).digest('hex');
  await unlink(join(folder, 'preview_cache', `${oldName}.webp`)).catch(() => undefined); // there was none
}
