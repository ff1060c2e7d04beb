/** Where the host serves photos, thumbnails and previews. */
const picturePath = '/picture/';

/**
 * The address under which a page shows a stored picture. Records keep `safe-file://<path>`, which is never encoded and may
 * end in "?t=" or "?v=" and digits, so that a changed file is fetched again. Other addresses (`data:`) stay as they are.
 */
export function pictureAddress(stored: string): string {
  const [, path, query = ''] = /^safe-file:\/\/(.*?)(\?[tv]=\d+)?$/s.exec(stored) ?? [];
  return path === undefined ? stored : `${picturePath}${encodeURIComponent(path)}${query}`;
}

/** The stored form of an address that `pictureAddress` made, without its query; undefined for any other. */
export function storedPicture(address: URL): string | undefined {
  if (!address.pathname.startsWith(picturePath)) return undefined;
  try {
    return `safe-file://${decodeURIComponent(address.pathname.slice(picturePath.length))}`;
  } catch {
    return undefined; // not encoded by us
  }
}

/** The file of a photo that is stored as a path, or as an address. Windows paths get their backslashes back, as photos have them. */
export function pictureFile(stored: string): string {
  const path = stored.replace(/^safe-file:\/\//, '').replace(/\?[tv]=\d+$/, '');
  return /^\/(?:[a-z]:|\/\/)/i.test(path) ? path.slice(1).replaceAll('/', '\\') : path;
}
