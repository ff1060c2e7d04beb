import { loadSwatch } from '../spread/cover/swatch';
import { paintSpread, type Sheet } from '../spread/paintSpread';
import type { HostBridge } from '../types/bridge';
import { coverPosition, type ExportJob, type ExportOutcome } from './exportJob';
import { createSheet, loadCanvasPhoto } from '../spread/canvasSheets';
import { createPhotoSource } from './photoSource';

type Cover = NonNullable<ExportJob['cover']>;

export interface PaintedCover {
  /** One for each sheet. */
  jpegs: readonly { jpeg: Uint8Array; width: number; height: number }[];
  missing: ExportOutcome['missing'];
}

/** Paints the cover as one wrap, and cuts it where the user wants single pages. All of it is there, or it fails. */
export async function paintCover({ picture, sheets }: Cover, { colorSpace, dpi }: Pick<ExportJob, 'colorSpace' | 'dpi'>, host: HostBridge): Promise<PaintedCover> {
  const pxPerPt = dpi / 72;
  const { photoOf, missing, noteMissing } = createPhotoSource({
    spreads: [{ picture, position: coverPosition }],
    ...loadCanvasPhoto(host, pxPerPt),
    pixelsAtOnce: 60_000_000,
  });
  const painting = sheets.map(({ side }): Sheet => {
    const { page: _all, ...sheet } = createSheet(new OffscreenCanvas(1, 1), picture, { pxPerPt, side, fillWidthPx: 0 });
    return sheet;
  });
  async function swatchOf(path: string, largestSidePx: number): Promise<ImageBitmap | undefined> {
    const swatch = await loadSwatch(host, path, largestSidePx);
    if (!swatch) noteMissing(coverPosition, path);
    return swatch;
  }
  await paintSpread(painting, picture, { photoOf, swatchOf });

  const jpegs = await Promise.all(
    painting.map(async ({ context }) => {
      const { data, width, height } = context.getImageData(0, 0, context.canvas.width, context.canvas.height);
      const encoded = await host.convertAndGenerateJpeg({ data: new Uint8Array(data.buffer), width, height }, { quality: 100, colorSpace, dpi });
      if (!encoded.success) throw new Error(encoded.error);
      return { jpeg: encoded.jpeg, width, height };
    }),
  );
  return { jpegs, missing: missing() };
}
