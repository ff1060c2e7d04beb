import { nameInPath } from '../lib/fileName';
import type { PhotoLayer, PhotoPicture } from '../spread/picture';
import type { ExportImageRequest } from '../types/export';
import { readAhead } from '../lib/readAhead';
import { type JobSpread, WritingFailed } from './exportJob';

interface Needs<Photo> {
  spreads: readonly Pick<JobSpread, 'picture' | 'position'>[];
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

/** The photos of an export, one after the other as painters need them, and a list of those that couldn't be had. */
export function createPhotoSource<Photo>({ spreads, request, load, pixelsAtOnce, largestFirst = false, onLoad }: Needs<Photo>) {
  const missing = new Map<number, string[]>();
  const noteMissing = (position: number, path: string): void => void missing.set(position, [...(missing.get(position) ?? []), nameInPath(path)]);
  const needed = spreads.flatMap(({ picture, position }) =>
    picture.layers.flatMap(layer => ('photo' in layer && layer.photo ? [{ position, photo: layer.photo, request: request(layer, layer.photo) }] : [])),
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
      const { position, photo, request: asked } = item;
      const answer = await load(photo, asked).catch((cause: unknown) => {
        if (cause instanceof WritingFailed) throw cause;
        console.warn('[Export]', photo.file.originalPath, cause);
      });
      if (!answer) noteMissing(position, photo.file.originalPath);
      onLoad?.((done += weigh(item)) / all);
      return { item, photo: answer || undefined };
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

  return {
    photoOf,
    /** For what painters get elsewhere. */
    noteMissing,
    missing: () => [...missing].sort(([a], [b]) => a - b).map(([position, names]) => ({ position, names })),
  };
}
