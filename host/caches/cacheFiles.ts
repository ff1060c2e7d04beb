import { createHash } from 'node:crypto';
import { open, stat, unlink, utimes } from 'node:fs/promises';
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

/** False when a WebP file is missing, cut off or something else: its header says how long it must be. */
export async function isWholeWebp(path: string): Promise<boolean> {
  const file = await open(path).catch(() => undefined);
  if (!file) return false;
  try {
    const header = Buffer.alloc(12);
    const [{ bytesRead }, { size }] = await Promise.all([file.read(header, 0, 12, 0), file.stat()]);
    return bytesRead === 12 && header.toString('latin1', 0, 4) === 'RIFF' && size >= header.readUInt32LE(4) + 8;
  } catch {
    return false; // unreadable: it is made again
  } finally {
    await file.close();
  }
}

/** Whether a cache file still shows its photo: it is whole and was made after the photo's last change. */
export async function isCurrentCacheFile(cacheFile: string, photoPath: string): Promise<boolean> {
  if (!(await isWholeWebp(cacheFile))) return false;
  const [made, photo] = await Promise.all([stat(cacheFile), stat(photoPath)]);
  return made.mtimeMs >= photo.mtimeMs;
}

/**
 * Has the thumbnail made again, and removes a preview under the name that old versions gave it: both may lie on their side.
 * The thumbnail stays until the new one takes its place, because the photo may be in the book and on screen already.
 */
export async function invalidateCachedDerivatives(folder: string, photoPath: string): Promise<void> {
  const oldName = createHash('md5').update(photoPath).digest('hex');
  const ignore = (): void => undefined; // there was none
  await utimes(cacheFilesOf(folder, photoPath).thumbnail, 0, 0).catch(ignore);
  await unlink(join(folder, 'preview_cache', `${oldName}.webp`)).catch(ignore);
}
