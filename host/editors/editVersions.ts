import { constants } from 'node:fs';
import { access, chmod, copyFile, mkdir, stat } from 'node:fs/promises';
import { join, parse } from 'node:path';
import { errorCode } from '../../src/lib/errors';

/** In the project's folder: what editors save there never touches the user's own photos. */
export const editedImagesFolder = 'Edited Images';
/** The name that looks free can belong to something that can't be seen, such as a broken link. */
const MAX_VERSION_ATTEMPTS = 50;

/** "IMG_1234 (v2).jpg", or the next number that is free; a version counts on from its photo's own name. */
export async function nextVersionPath(folder: string, photo: string): Promise<string> {
  const { name, ext } = parse(photo);
  const base = name.replace(/ \(v\d+\)$/, '');
  for (let version = 2; ; version++) {
    const path = join(folder, `${base} (v${version})${ext}`);
    if (!(await exists(path))) return path;
  }
}

/** Copies a photo into the project under its next version's name, and answers the copy's path. No file is ever written over. */
export async function copyAsNextVersion(photo: string, projectFolder: string): Promise<string> {
  const folder = join(projectFolder, editedImagesFolder);
  await mkdir(folder, { recursive: true });
  for (let attempt = 0; attempt < MAX_VERSION_ATTEMPTS; attempt++) {
    const path = await nextVersionPath(folder, photo);
    try {
      await copyFile(photo, path, constants.COPYFILE_EXCL);
    } catch (cause) {
      if (errorCode(cause) !== 'EEXIST') throw cause;
      continue;
    }
    const { mode } = await stat(path);
    await chmod(path, mode | 0o200); // a photo from a locked card is write-protected, and the editor couldn't save
    return path;
  }
  throw new Error('Could not find a free version name in Edited Images.');
}

function exists(path: string): Promise<boolean> {
  return access(path).then(() => true, () => false);
}
