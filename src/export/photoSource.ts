import type { PhotoLayer, PhotoPicture } from '../spread/picture';
import type { ExportImageRequest } from '../types/export';
import type { JobSpread } from './exportJob';
import { readAhead } from '../lib/readAhead';

interface Needs<Photo> {
  spreads: readonly Pick<JobSpread, 'picture' | 'position'>[];
  request(layer: PhotoLayer, photo: PhotoPicture): ExportImageRequest;
  /** Undefined when the photo can't be had. */
  load(photo: PhotoPicture, request: ExportImageRequest): Promise<Photo | undefined>;
  megapixelsAtOnce: number;
}

/** The photos of an export, one after the other as painters need them, and a list of those that couldn't be had. */
export function createPhotoSource<Photo>({ spreads, request, load, megapixelsAtOnce }: Needs<Photo>) {
  const missing = new Map<number, number>();
  const noteMissing = (position: number): void => void missing.set(position, (missing.get(position) ?? 0) + 1);
  const needed = spreads.flatMap(({ picture, position }) =>
    picture.layers.flatMap(layer => ('photo' in layer && layer.photo ? [{ position, photo: layer.photo, request: request(layer, layer.photo) }] : [])),
  );
  const photoOf = readAhead({
    items: needed,
    weigh: ({ request: { widthPx, heightPx } }) => widthPx * heightPx,
    limit: megapixelsAtOnce * 1_000_000,
    async load({ position, photo, request: asked }) {
      const loaded = await load(photo, asked).catch((cause: unknown) => console.warn('[Export]', photo.file.originalPath, cause));
      if (!loaded) noteMissing(position);
      return loaded || undefined;
    },
  });
  return {
    photoOf,
    /** For what painters get elsewhere. */
    noteMissing,
    missing: () => [...missing].sort(([a], [b]) => a - b).map(([position, photos]) => ({ position, photos })),
  };
}
