import { stat } from 'node:fs/promises';
import type { PhotoProblem } from '../../src/types/files';
import { cacheFilesOf } from '../caches/cacheFiles';
import { DERIVATIVE_TIMEOUT_MS, isCloudTimeout, withFileTimeout } from '../caches/fileTimeout';
import { isCurrentCacheFile, isSameState, type PhotoMark } from '../caches/photoMark';
import type { Host } from '../context';
import { areReadable } from '../files/exists';
import { openImage } from '../images/images';
import { createWorkQueue } from '../images/workQueue';
import { validateImagePath } from '../paths/pathGuards';
import { isReplaced } from './replacedPhotos';

/** A large book has more photos than the system lets a program open. */
const lookInTurn = createWorkQueue(10);
/** Memory holds no more than a few photos at a time. */
const decodeInTurn = createWorkQueue(4);

/** What decoding has told of a file as it was then: a check is repeated at each change of the book. */
const decoded = new Map<string, { state: PhotoMark; isWhole: boolean }>();

/** Tells which photos an export would lack. A file that is there may have been damaged since it was imported. */
export function registerUnreadablePhotos({ bridge, log, openProject }: Host): void {
  bridge.handle('file:find-unreadable', async (_page, filePaths: unknown) => {
    const paths: unknown[] = Array.isArray(filePaths) ? filePaths : [];
    const areThere = await areReadable(paths);
    const project = openProject.current;
    return Promise.all(paths.map((path, index) => (areThere[index] ? lookInTurn(() => findProblem(path)) : 'missing')));

    async function findProblem(path: unknown): Promise<PhotoProblem | null> {
      const checked = validateImagePath(path, log);
      if (!checked.valid) return 'damaged';
      try {
        if (await isReplaced(project, checked.normalizedPath).catch(() => false)) return 'missing';
        return (await isWhole(checked.normalizedPath, project?.folder)) ? null : 'damaged';
      } catch (cause) {
        log.warn('[Export]', checked.normalizedPath, cause);
        return 'missing'; // it went meanwhile, or its drive fell silent
      }
    }
  });
}

/** Whether a photo can be read to its end. The thumbnail was made from the whole file, so a file that hasn't changed since needs no second look. */
export async function isWhole(photo: string, projectFolder: string | undefined): Promise<boolean> {
  const state = await stat(photo);
  if (!state.isFile()) return false;
  const caches = projectFolder === undefined ? [] : Object.values(cacheFilesOf(projectFolder, photo));
  for (const cacheFile of caches) if (await isCurrentCacheFile(cacheFile, photo)) return true;
  const known = decoded.get(photo);
  if (known && isSameState(known.state, state)) return known.isWhole;
  const answer = { state, isWhole: await decodeInTurn(() => canDecode(photo)) };
  decoded.set(photo, answer);
  return answer.isWhole;
}

/** Read to its end, but kept small. */
async function canDecode(photo: string): Promise<boolean> {
  const decoding = openImage(photo).then(image => image.resize(64, 64, { fit: 'inside' }).raw().toBuffer());
  try {
    await withFileTimeout(decoding, photo, DERIVATIVE_TIMEOUT_MS);
    return true;
  } catch (cause) {
    if (isCloudTimeout(cause)) throw cause;
    return false;
  }
}
