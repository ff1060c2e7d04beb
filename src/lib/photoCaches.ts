/** Where a project, or the user data folder, keeps what was made from photos. */
export const thumbnailFolder = 'thumbnail_cache';
const previewFolder = 'preview_cache';
export const cacheFolders: readonly string[] = [thumbnailFolder, previewFolder];

/** A photo's files there. `key` is the SHA-256 of its path exactly as the library holds it, in hexadecimal digits. */
export function cacheFileNames(key: string): Record<'thumbnail' | 'preview' | 'backgroundPreview', string> {
  return { thumbnail: `${thumbnailFolder}/${key}.webp`, preview: `${previewFolder}/${key}.webp`, backgroundPreview: `${previewFolder}/bg_${key}.webp` };
}

/** In the project's folder: what editors save there never touches the user's own photos. */
export const editedImagesFolder = 'Edited Images';
