import type { Canvas2D } from '../../lib/drawing/canvas2d';
import { nameInPath } from '../../lib/fileName';
import { readAhead } from '../../lib/readAhead';
import { createSheet, readCanvasPhoto } from '../../spread/canvasSheets';
import { loadSwatch } from '../../spread/cover/swatch';
import { canvasPhotoRequest, type CanvasPhoto, paintSpread } from '../../spread/paintSpread';
import type { PhotoPicture } from '../../spread/picture';
import type { HostBridge } from '../../types/bridge';
import type { ExportImageRequest } from '../../types/export';
import type { PageSide } from '../../types/templates';
import { type MissingPhoto, type PageJob, pageNames, type PagesDone, proofDpi } from './pageJob';
import { photoCopies } from './photoCopies';

const pxPerPt = proofDpi / 72;
/** Pages of one worker that the host may encode at once, and photos that may be loaded ahead. */
const pixelsAtOnce = 30_000_000;
/** What shows beside a cover's round corners. */
const behindCover = '#f6f6f6';

type Host = Pick<HostBridge, 'loadImageDataForCanvas' | 'loadCoverSwatch' | 'proofingConvertAndStore'>;

/** Paints each page without its bleed. While the host encodes some, the next are painted. */
export async function paintPages({ sendingId, spreads, bleedPt, projectFolder }: PageJob, host: Host, report: (current: number) => void): Promise<PagesDone> {
  const missing: MissingPhoto[] = [];
  const storing = new Map<Promise<void>, number>();
  const canvases = [new OffscreenCanvas(1, 1), new OffscreenCanvas(1, 1)];
  let fromCopies = 0;
  let stored = 0;
  let refusal: string | undefined;

  const photoOf = readAhead({
    items: spreads.flatMap(({ picture, number }) =>
      picture.layers.flatMap(layer => ('photo' in layer && layer.photo ? [{ number, photo: layer.photo, request: canvasPhotoRequest(layer, layer.photo, pxPerPt) }] : [])),
    ),
    weigh: ({ request: { widthPx, heightPx } }) => widthPx * heightPx,
    limit: pixelsAtOnce,
    async load({ number, photo, request }) {
      const loaded = await load(photo, request);
      if (!loaded) noteMissing(number, photo.file.originalPath);
      return loaded;
    },
  });

  /** From the file itself, else from the best copy that is at hand. */
  async function load({ file }: PhotoPicture, request: ExportImageRequest): Promise<CanvasPhoto> {
    for (const [index, path] of (await photoCopies(file, projectFolder)).entries()) {
      const photo = await readCanvasPhoto(host, path, request).catch((cause: unknown) => console.warn('[Proofing]', path, cause));
      if (!photo) continue;
      if (index > 0) fromCopies++;
      return photo;
    }
    return undefined;
  }

  /** The user's own swatch of the cover's material. */
  async function swatchOf(path: string, largestSidePx: number): Promise<ImageBitmap | undefined> {
    const swatch = await loadSwatch(host, path, largestSidePx);
    if (!swatch) noteMissing(0, path);
    return swatch;
  }

  function noteMissing(number: number, path: string): void {
    missing.push({ number, name: nameInPath(path) });
  }

  async function store(filename: string, { data, width, height }: ImageData): Promise<void> {
    const pixelData = new Uint8Array(data.buffer);
    const answer = await host.proofingConvertAndStore({ sendingId, filename, pixelData, width, height, dpi: proofDpi });
    if (answer.error !== undefined) refusal ??= answer.error;
    else report(++stored);
  }

  for (const spread of spreads) {
    const { picture } = spread;
    const isCover = spread.number === 0;
    const sheets = sides.map((side, index) => {
      const { page, ...sheet } = createSheet(canvases[index]!, picture, { pxPerPt, side, fillWidthPx: 0 });
      return isCover || !page ? sheet : { ...sheet, page }; // a cover is one piece
    });
    await paintSpread(sheets, { ...picture, cornerRadiusPt: 0 }, { photoOf, swatchOf, ...(!isCover && { hasNumbers: true, numbersInsidePt: bleedPt }) });
    for (const [index, { context }] of sheets.entries()) {
      const side = sides[index]!;
      const page = withoutBleed(context, side, bleedPt);
      roundOuterCorners(page, side, picture.cornerRadiusPt);
      const { width, height } = page.canvas;
      while (storing.size > 0 && [...storing.values()].reduce((sum, size) => sum + size, width * height) > pixelsAtOnce) await Promise.race(storing.keys());
      if (refusal) throw new Error(refusal);
      const storingPage = store(pageNames(spread)[index]!, page.getImageData(0, 0, width, height)).finally(() => storing.delete(storingPage));
      storing.set(storingPage, width * height);
    }
  }
  await Promise.all(storing.keys());
  if (refusal) throw new Error(refusal);
  return { fromCopies, missing };
}

const sides = ['left', 'right'] as const;

/** Nothing is cut off at the fold. */
function withoutBleed({ canvas }: Canvas2D, side: PageSide, bleedPt: number): OffscreenCanvasRenderingContext2D {
  const bleed = Math.round(Math.max(0, bleedPt) * pxPerPt);
  const page = new OffscreenCanvas(canvas.width - bleed, canvas.height - 2 * bleed).getContext('2d', { willReadFrequently: true })!;
  page.drawImage(canvas, side === 'left' ? -bleed : 0, -bleed);
  return page;
}

function roundOuterCorners(page: OffscreenCanvasRenderingContext2D, side: PageSide, cornerRadiusPt: number): void {
  const { width, height } = page.canvas;
  const radius = Math.min(cornerRadiusPt * pxPerPt, width / 2, height / 2);
  if (!(radius > 0)) return;
  page.beginPath();
  page.roundRect(0, 0, width, height, side === 'left' ? [radius, 0, 0, radius] : [0, radius, radius, 0]);
  page.globalCompositeOperation = 'destination-in';
  page.fill();
  page.globalCompositeOperation = 'destination-over';
  page.fillStyle = behindCover;
  page.fillRect(0, 0, width, height);
}
