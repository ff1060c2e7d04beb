import { open, stat } from 'node:fs/promises';
import { isRecord, textOr } from '../../src/lib/records';
import type { RelinkRecord } from '../../src/types/files';
import type { FileFilter, OpenDialogOptions } from '../../src/types/shell';
import { cacheFilesOf } from '../caches/cacheFiles';
import { makeDerivative, recipes } from '../caches/derivatives';
import { isCloudTimeout, MAX_CONSECUTIVE_CLOUD_TIMEOUTS } from '../files/fileTimeout';
import type { Host, OpenProject } from '../context';
import { areReadable } from '../files/exists';
import { createWorkQueue } from '../workQueue';
import { validateImagePath } from '../paths/pathGuards';
import { fileNameOf, listFilesByName, matchMovedPhotos } from './movedPhotos';
import { comparePhoto, movePhotos } from './replacedPhotos';
import { isWhole } from './unreadablePhotos';

const searchedAtOnce = 10;
const imageFilter: FileFilter = { name: 'Images', extensions: ['jpg', 'jpeg', 'png', 'tif', 'tiff'] };

/** Tells pages which photos are missing, finds them again where the user says, and shows the pickers for that. */
export function registerFileAvailability(host: Host): void {
  const { bridge, dialogs, folders, log, openProject } = host;

  bridge.handle('file:check-exists', async (_page, filePaths: unknown) => (Array.isArray(filePaths) ? areReadable(filePaths) : []));

  bridge.handle('file:update-paths', async (_page, originalPaths: unknown, newBasePath: unknown, damagedPaths: unknown) => {
    if (!Array.isArray(originalPaths) || typeof newBasePath !== 'string' || newBasePath === '') return [];
    const project = openProject.current;
    const damaged = new Set(Array.isArray(damagedPaths) ? damagedPaths : []);
    const found = await findMovedPhotos(
      originalPaths.filter(path => typeof path === 'string'),
      newBasePath,
      { project, damaged },
    );
    if (project) await movePhotos(host, project, found, Date.now()); // another photo may come to their old paths, with its own pictures
    return originalPaths.map((originalPath): RelinkRecord => ({ originalPath, newPath: found.get(originalPath) ?? null }));
  });

  bridge.handle('file:update-individual-path', async (_page, originalPath, newPath) => {
    const refused: RelinkRecord = { originalPath, newPath: null };
    if (!originalPath || !newPath) return refused;
    const checked = validateImagePath(newPath, log);
    if (!checked.valid) {
      log.warn('[Security] file:update-individual-path blocked:', checked.error);
      return refused;
    }
    const photo = checked.normalizedPath;
    if (!(await hasContent(photo))) return refused;
    const caches = cacheFilesOf(folders.userData, photo);
    try {
      await makeDerivative(photo, caches.thumbnail, recipes.thumbnailWithoutProject);
      await makeDerivative(photo, caches.preview, recipes.backgroundPreview);
    } catch (cause) {
      log.info('[Main Process] No thumbnail or preview:', photo, cause); // the page asks for the project's own next
    }
    return { originalPath, newPath: photo };
  });

  bridge.handle('dialog:select-file', (_page, options: unknown) => {
    const given = isRecord(options) ? options : {};
    const filters = Array.isArray(given.filters) ? given.filters.flatMap(usableFilter) : [];
    return pick({ ...startOf(given), filters: filters.length > 0 ? filters : [imageFilter], properties: ['openFile'] });
  });

  bridge.handle('dialog:select-directory', (_page, options: unknown) => {
    const start = { title: 'Select Directory', ...startOf(isRecord(options) ? options : {}) };
    return pick({ ...start, properties: ['openDirectory', 'createDirectory'] });
  });

  async function pick(options: OpenDialogOptions): Promise<string | null> {
    try {
      const { canceled, filePaths } = await dialogs.showOpenDialog(undefined, options);
      return (!canceled && filePaths[0]) || null;
    } catch (cause) {
      log.info('[Main Process] Picker not shown:', cause);
      return null;
    }
  }
}

interface Search {
  project: OpenProject['current'];
  /** These need another file although theirs is there. */
  damaged: ReadonlySet<unknown>;
}

/** Where the missing and the damaged ones among these photos are now. A file is given to one photo only, and never one that the library already has. */
async function findMovedPhotos(photos: string[], folder: string, { project, damaged }: Search): Promise<Map<string, string>> {
  const inPlace = await areReadable(photos);
  const taken = new Set(photos.filter((_, index) => inPlace[index]));
  const missing = new Map<string, string[]>();
  for (const photo of new Set(photos)) {
    if (!taken.has(photo) || damaged.has(photo)) missing.set(fileNameOf(photo), [...(missing.get(fileNameOf(photo)) ?? []), photo]);
  }
  const filesByName = await listFilesByName(folder);
  const found = new Map<string, string>();
  let timeouts = 0;
  const compare: Compare = async (photo, file) => {
    if (!project || timeouts >= MAX_CONSECUTIVE_CLOUD_TIMEOUTS) return 'unknown'; // the rest lies in the cloud too
    return comparePhoto(project, { path: photo }, file).catch((cause: unknown) => {
      if (isCloudTimeout(cause)) timeouts++;
      return 'unknown';
    });
  };
  const findNamed = async (name: string, photosOfName: readonly string[]): Promise<void> => {
    const files = (filesByName.get(name) ?? []).filter(file => !taken.has(file));
    const needsWhole = photosOfName.some(photo => damaged.has(photo));
    const readable = needsWhole ? await Promise.all(files.map(file => isWhole(file, project?.folder).catch(() => false))) : await areReadable(files);
    const candidates = files.filter((_, index) => readable[index]);
    for (const [photo, file] of await matchPhotos(photosOfName, candidates, compare)) found.set(photo, file);
  };
  const inTurn = createWorkQueue(searchedAtOnce);
  await Promise.all([...missing].map(([name, photosOfName]) => inTurn(() => findNamed(name, photosOfName))));
  return found;
}

type Compare = (photo: string, file: string) => ReturnType<typeof comparePhoto>;

/**
 * Who has one file that was taken at the same moment, and shares it with nobody, has found it. Of the rest, the folders tell;
 * another photo of the name is none of them.
 */
async function matchPhotos(photos: readonly string[], files: readonly string[], compare: Compare): Promise<Map<string, string>> {
  const pairs = await Promise.all(photos.flatMap(photo => files.map(async file => ({ photo, file, answer: await compare(photo, file) }))));
  const same = pairs.filter(({ answer }) => answer === 'same');
  const sure = same.filter(({ photo, file }) => same.filter(other => other.photo === photo || other.file === file).length === 1);
  const found = new Map(sure.map(({ photo, file }) => [photo, file]));

  const taken = new Set(found.values());
  const possible = pairs.filter(({ photo, file, answer }) => !found.has(photo) && !taken.has(file) && answer !== 'other');
  const byFolder = matchMovedPhotos(
    photos.filter(photo => !found.has(photo)),
    files.filter(file => possible.some(pair => pair.file === file)),
  );
  for (const [photo, file] of byFolder) if (possible.some(pair => pair.photo === photo && pair.file === file)) found.set(photo, file);
  return found;
}

/** Whether there is a file whose first bytes can be read. */
async function hasContent(path: string): Promise<boolean> {
  try {
    if (!(await stat(path)).isFile()) return false;
    const file = await open(path);
    const { bytesRead } = await file.read(Buffer.alloc(12), 0, 12, 0).finally(() => file.close());
    return bytesRead === 12;
  } catch {
    return false;
  }
}

function startOf({ title, defaultPath }: Record<string, unknown>): Pick<OpenDialogOptions, 'title' | 'defaultPath'> {
  const [shownTitle, start] = [textOr(title, undefined), textOr(defaultPath, undefined)];
  return { ...(shownTitle && { title: shownTitle }), ...(start && { defaultPath: start }) };
}

/** Plain extensions only; a filter left without any would offer every file. */
function usableFilter(filter: unknown): FileFilter[] {
  if (!isRecord(filter) || typeof filter.name !== 'string' || !Array.isArray(filter.extensions)) return [];
  const extensions = filter.extensions.filter(extension => typeof extension === 'string' && /^[a-z\d]+$/i.test(extension));
  return extensions.length > 0 ? [{ name: filter.name, extensions }] : [];
}
