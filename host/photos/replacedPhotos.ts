import { readFile, stat } from 'node:fs/promises';
import sharp from 'sharp';
import { isAway, pathWhileAway, placeOfPhoto, takenAtOf } from '../../src/lib/photoPlace';
import type { PhotoMove } from '../../src/types/files';
import { cacheFilesOf } from '../caches/cacheFiles';
import { recipes } from '../caches/derivatives';
import { DERIVATIVE_TIMEOUT_MS, withFileTimeout } from '../files/fileTimeout';
import { isSameState, type PhotoMark, readMark } from '../caches/photoMark';
import type { Host, OpenProject } from '../context';
import { writeOwnFile } from '../files/writeFileSafely';
import { openImage } from '../images/images';
import { readCaptureTime } from '../images/photoTags';
import { createWorkQueue } from '../workQueue';
import { toSafeFileUrl } from '../paths/pathGuards';

type Project = NonNullable<OpenProject['current']>;

/** A photo as the library knows it. */
export interface KnownPhoto {
  path: string;
  takenAt?: number | null;
  /** The files of its thumbnail and preview, where early versions left them under the path that it had before. */
  pictures?: readonly string[];
}

/** Where photos are that no longer lie, or lie again, where the project has them: old path to new path. */
export type Moves = ReadonlyMap<string, string>;

const checkedAtOnce = 4;
/** Most of the time goes into waiting for the disk. */
const copiedAtOnce = 16;

/** A picture that the project keeps of a photo, with the state of the file from which it was made. */
async function keptPicture(project: Project, { path, pictures = [] }: KnownPhoto): Promise<{ file: string; mark: PhotoMark | 'none' } | undefined> {
  const { thumbnail, preview, backgroundPreview } = cacheFilesOf(project.folder, path);
  for (const file of [thumbnail, preview, backgroundPreview, ...pictures]) {
    const mark = await readMark(file);
    if (mark !== undefined) return { file, mark };
  }
  return undefined;
}

/**
 * Whether a file holds this photo. It is another one when it was taken at another time and looks different; all else is the photo
 * or an edit of it, as far as one can tell.
 */
export async function comparePhoto(project: Project, photo: KnownPhoto, file: string): Promise<'same' | 'other' | 'unknown'> {
  const { path, takenAt = takenAtOf(path) } = photo;
  const takenNow = await withFileTimeout(readCaptureTime(file), file);
  if (takenNow === null) return 'unknown';
  // the photo may have had to go before, and the project was closed without saving: then its pictures are there
  const earlier = takenAt === null || isAway(path) ? undefined : await keptPicture(project, { path: pathWhileAway(path, takenAt) });
  const picture = earlier ?? (await keptPicture(project, photo));
  const takenBefore = (picture && (await readCaptureTime(picture.file))) ?? takenAt;
  if (takenBefore === takenNow) return 'same';
  if (takenBefore === null || !picture) return 'unknown';
  return (await withFileTimeout(looksTheSame(file, picture.file), file, DERIVATIVE_TIMEOUT_MS)) ? 'same' : 'other';
}

/** The path under which a photo is known from now on, when another one lies in its place. */
export async function pathIfReplaced(project: Project, photo: KnownPhoto): Promise<string | undefined> {
  if ((await comparePhoto(project, photo, photo.path)) !== 'other') return undefined;
  const picture = await keptPicture(project, photo);
  const takenAt = photo.takenAt ?? (picture && (await readCaptureTime(picture.file)));
  return takenAt == null ? undefined : pathWhileAway(photo.path, takenAt);
}

/** By photo: the state of the file that was last seen in its place, and was another. It isn't read again at each look. */
const seenInPlace = new Map<string, PhotoMark>();

/** Whether a photo whose place was taken lies there again. */
export async function isBack(project: Project, { path, takenAt = takenAtOf(path) }: KnownPhoto, { mtimeMs, size }: PhotoMark): Promise<boolean> {
  const seen = seenInPlace.get(path);
  if (seen && isSameState(seen, { mtimeMs, size })) return false;
  const picture = await keptPicture(project, { path });
  if (typeof picture?.mark === 'object' && isSameState(picture.mark, { mtimeMs, size })) return true;
  const takenBefore = (picture && (await readCaptureTime(picture.file))) ?? takenAt;
  const place = placeOfPhoto(path);
  if (takenBefore !== null && takenBefore === (await withFileTimeout(readCaptureTime(place), place))) return true;
  seenInPlace.set(path, { mtimeMs, size });
  return false;
}

/** Of 255. Saving a picture anew changes it by less than one; two pictures of one place, taken one after the other, are further apart. */
const sameLevels = 2;
const comparedSide = 32;

async function looksTheSame(...paths: [string, string]): Promise<boolean> {
  const [a, b] = await Promise.all(paths.map(readSmall));
  const difference = a!.reduce((sum, level, index) => sum + Math.abs(level - b![index]!), 0);
  return difference / (3 * comparedSide ** 2) < sameLevels;
}

/** By way of a thumbnail, as the kept picture was made: going all the way at once, decoders take short cuts that show. */
async function readSmall(path: string): Promise<Buffer> {
  const { box } = recipes.thumbnail;
  const thumbnail = (await openImage(path)).resize(box, box, { fit: 'inside', withoutEnlargement: true }).toColourspace('srgb').ensureAlpha();
  const { data, info } = await thumbnail.raw().toBuffer({ resolveWithObject: true });
  const { width, height, channels } = info;
  return sharp(data, { raw: { width, height, channels } }).resize(comparedSide, comparedSide, { fit: 'fill' }).raw().toBuffer();
}

/** Whether the file at a photo's path is another photo by now. Asked before it is read for a book, since the pages may not know yet. */
export async function isReplaced(project: OpenProject['current'], path: string): Promise<boolean> {
  return project !== null && (await findReplaced(project, path)) !== undefined;
}

/** A file whose pictures are as it is now costs next to nothing. */
async function findReplaced(project: Project, path: string): Promise<string | undefined> {
  const picture = await keptPicture(project, { path });
  if (!picture) return undefined;
  if (typeof picture.mark === 'object' && isSameState(picture.mark, await stat(path))) return undefined;
  return pathIfReplaced(project, { path });
}

/** Call it before pictures of these files are made: photos whose places they took keep theirs, and the page is told. */
export async function makeRoomFor(host: Host, project: OpenProject['current'], paths: readonly string[]): Promise<void> {
  if (!project) return;
  const seenAt = Date.now();
  const moves = new Map<string, string>();
  const inTurn = createWorkQueue(checkedAtOnce);
  const check = async (path: string): Promise<void> => {
    const away = await findReplaced(project, path).catch(() => undefined); // whoever reads the file next says what is wrong with it
    if (away !== undefined) moves.set(path, away);
  };
  await Promise.all(paths.map(path => inTurn(() => check(path))));
  await movePhotos(host, project, moves, seenAt);
}

/** Gives photos their new paths, all at once: one may take the place that another one leaves. */
export async function movePhotos({ log, openProject, windows }: Host, project: Project, moves: Moves, seenAt: number): Promise<void> {
  if (moves.size === 0) return;
  const leaving = [...moves].filter(([path]) => !isAway(path));
  const returning = [...moves].filter(([path]) => isAway(path));
  const inTurn = createWorkQueue(copiedAtOnce);
  const move = ([originalPath, newPath]: [string, string]): Promise<PhotoMove> =>
    inTurn(async () => ({ originalPath, newPath, seenAt, ...(await takePicturesAlong(project, originalPath, newPath)) }));
  const moved = await Promise.all(leaving.map(move));
  moved.push(...(await Promise.all(returning.map(move)))); // over those of the photos that have left
  log.info(`[Photos] ${leaving.length} replaced by others of the same name, ${returning.length} back`);
  if (openProject.current === project) windows.getMainWindow()?.send('photos-moved', moved);
}

async function takePicturesAlong(project: Project, originalPath: string, newPath: string): Promise<Omit<PhotoMove, 'originalPath' | 'newPath' | 'seenAt'>> {
  const [from, to] = [cacheFilesOf(project.folder, originalPath), cacheFilesOf(project.folder, newPath)];
  const copy = async (kind: keyof typeof from): Promise<string | null> => {
    const isSurelyOwn = isAway(newPath) && (await readMark(to[kind])) !== undefined; // it left with them before
    try {
      if (!isSurelyOwn) await writeOwnFile(to[kind], await readFile(from[kind]));
      return toSafeFileUrl(to[kind]);
    } catch {
      return null; // there was none, or the project can't be written
    }
  };
  const [thumbnailUrl, previewUrl, backgroundUrl] = [await copy('thumbnail'), await copy('preview'), await copy('backgroundPreview')];
  return { thumbnailUrl, previewUrl, backgroundUrl: backgroundUrl ?? previewUrl ?? thumbnailUrl };
}
