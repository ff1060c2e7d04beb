import { nameInPath } from '../lib/fileName';
import { readAhead } from '../lib/readAhead';
import type { ExportImageRequest } from '../types/export';
import type { PhotoLayer, PhotoPicture, SpreadPicture } from './picture';

/** A spread that leaves the program. */
export interface NumberedSpread {
  picture: SpreadPicture;
  /** By which the user knows it. */
  number: number;
}

/** A photo, a background or a cover's swatch that couldn't be had. */
export interface MissingPhoto {
  /** Of its spread. */
  number: number;
  name: string;
}

/** The file into which photos are loaded can't be written, so nothing is to be gained from going on. */
export class WritingFailed extends Error {}

interface Needs<Photo> {
  spreads: readonly NumberedSpread[];
  request(layer: PhotoLayer, photo: PhotoPicture): ExportImageRequest;
  /** Undefined when the photo can't be had. */
  load(photo: PhotoPicture, request: ExportImageRequest): Promise<Photo | undefined>;
  /** Photos that are on their way or wait. */
  pixelsAtOnce: number;
  /** For photos that take no memory once they are loaded: a large one that came last would keep one core busy while the others wait. */
  largestFirst?: boolean;
  /** Hears after each photo how much of the work is done, 0..1. */
  onLoad?(share: number): void;
}

/** The photos of many spreads, one after the other as painters need them, and a list of those that couldn't be had. */
export function createPhotoSource<Photo>({ spreads, request, load, pixelsAtOnce, largestFirst = false, onLoad }: Needs<Photo>) {
  const missing: MissingPhoto[] = [];
  const needed = spreads.flatMap(({ picture, number }) =>
    picture.layers.flatMap(layer => ('photo' in layer && layer.photo ? [{ number, photo: layer.photo, request: request(layer, layer.photo) }] : [])),
  );
  type Needed = (typeof needed)[number];
  const weigh = ({ request: { widthPx, heightPx } }: Needed): number => widthPx * heightPx;
  const all = needed.reduce((sum, item) => sum + weigh(item), 0);
  const loaded = new Map<Needed, Photo | undefined>();
  let done = 0;

  const loadNext = readAhead({
    items: largestFirst ? needed.toSorted((a, b) => weigh(b) - weigh(a)) : needed,
    weigh,
    limit: pixelsAtOnce,
    async load(item) {
      const { originalPath } = item.photo.file;
      const photo = await load(item.photo, item.request).catch((cause: unknown) => {
        if (cause instanceof WritingFailed) throw cause;
        console.warn('[Export]', originalPath, cause);
        return undefined;
      });
      if (!photo) missing.push({ number: item.number, name: nameInPath(originalPath) });
      onLoad?.((done += weigh(item)) / all);
      return { item, photo };
    },
  });

  async function photoOf(): Promise<Photo | undefined> {
    const item = needed.shift();
    if (!item) throw new Error('Nothing is left to load.');
    while (!loaded.has(item)) {
      const next = await loadNext();
      loaded.set(next.item, next.photo);
    }
    const photo = loaded.get(item);
    loaded.delete(item);
    return photo;
  }

  return { photoOf, missing };
}
