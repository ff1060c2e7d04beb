import { mkdir, stat } from 'node:fs/promises';
import { basename, dirname } from 'node:path';
import sharp from 'sharp';
import { errorCode, messageOf } from '../../src/lib/errors';
import type { Log } from '../context';
import { writeOwnFile } from '../files/writeFileSafely';
import { openImage } from '../images/images';
import { readCaptureTag } from '../images/photoTags';
import { createWorkQueue } from '../images/workQueue';
import { toSafeFileUrl } from '../paths/pathGuards';
import { cacheFilesOf } from './cacheFiles';
import { DERIVATIVE_TIMEOUT_MS, withFileTimeout } from './fileTimeout';
import { isCurrentCacheFile, withMark } from './photoMark';

/** Large enough for subject detection, which falls back to it. */
const THUMBNAIL_SIZE = 600;
const PREVIEW_SIZE = 2000;

interface Recipe {
  /** Pixels of the square that the picture fits in. */
  box: number;
  quality: number;
  enlargesSmallPhotos?: boolean;
}

export const recipes = {
  thumbnail: { box: THUMBNAIL_SIZE, quality: 80 },
  thumbnailWithoutProject: { box: 300, quality: 80 },
  preview: { box: PREVIEW_SIZE, quality: 85, enlargesSmallPhotos: true },
  backgroundPreview: { box: PREVIEW_SIZE, quality: 85 },
} satisfies Record<string, Recipe>;

/** Whoever asks, memory holds no more than a few photos at a time. */
const takeTurns = createWorkQueue(4);

/** Makes a small upright WebP picture of a photo. The file appears, or takes the place of an older one, when it is whole. */
export function makeDerivative(photoPath: string, target: string, recipe: Recipe, timeoutMs?: number): Promise<void> {
  return takeTurns(() => {
    const making = writePicture(photoPath, target, recipe);
    return timeoutMs === undefined ? making : withFileTimeout(making, photoPath, timeoutMs);
  });
}

async function writePicture(photoPath: string, target: string, { box, quality, enlargesSmallPhotos = false }: Recipe): Promise<void> {
  const photo = await stat(photoPath); // first: a photo that is replaced meanwhile then counts as another one
  const image = await openImage(photoPath);
  image.resize(box, box, { fit: 'inside', withoutEnlargement: !enlargesSmallPhotos }).webp({ quality });
  const takenAt = await readCaptureTag(photoPath).catch(() => undefined); // the photo is shown without it
  if (takenAt) image.withExif({ IFD2: { DateTimeOriginal: takenAt } }); // tells it from another photo of its name
  const picture = await image.toBuffer();
  // only the cache folder itself: a project on a drive that was unplugged must not begin anew somewhere else
  await mkdir(dirname(target)).catch(() => undefined); // it is there already, or the write says what is wrong
  await writeOwnFile(target, withMark(picture, photo));
}

/** The photo's thumbnail in the project, made unless there is a good one. Fails without a project. */
export async function generateThumbnail(log: Log, projectFolder: string | undefined, originalPath: string): Promise<string> {
  if (projectFolder === undefined) {
    log.error('[Import] Project directory not set. Cannot generate thumbnail.');
    throw new Error('Project directory not set.');
  }
  const { thumbnail } = cacheFilesOf(projectFolder, originalPath);
  try {
    if (!(await withFileTimeout(isCurrentCacheFile(thumbnail, originalPath), originalPath))) {
      await makeDerivative(originalPath, thumbnail, recipes.thumbnail, DERIVATIVE_TIMEOUT_MS);
    }
    return toSafeFileUrl(thumbnail);
  } catch (cause) {
    log.error(`[Import] Thumbnail generation failed for ${basename(originalPath)} -> ${thumbnail}: ${describe(cause)}`);
    throw cause;
  }
}

/** An error's code and message, for the log. */
export function describe(cause: unknown): string {
  const code = errorCode(cause);
  return code ? `${code} ${messageOf(cause)}` : messageOf(cause);
}

/** Whether a photo is black and white, seen in its thumbnail: a colour photo without colour counts too. */
export async function detectGrayscaleFromThumbnail(projectFolder: string | undefined, originalPath: string): Promise<boolean> {
  if (projectFolder === undefined) return false;
  try {
    const samples = await sharp(cacheFilesOf(projectFolder, originalPath).thumbnail)
      .resize(16, 16, { fit: 'fill' })
      .removeAlpha()
      .toColourspace('srgb')
      .raw()
      .toBuffer();
    return isMostlyGrey(samples);
  } catch {
    return false; // nobody can tell; the photo counts as a colour photo
  }
}

/** `samples` holds red, green and blue of each pixel. */
export function isMostlyGrey(samples: Uint8Array): boolean {
  const pixels = samples.length / 3;
  let grey = 0;
  for (let at = 0; at < samples.length; at += 3) {
    const pixel = samples.subarray(at, at + 3);
    if (Math.max(...pixel) - Math.min(...pixel) <= 6) grey++;
  }
  return pixels > 0 && grey / pixels >= 0.98;
}
