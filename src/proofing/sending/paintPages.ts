import { readAhead } from '../../lib/readAhead';
import { loadSwatch } from '../../spread/cover/swatch';
import { canvasPhotoRequest, type CanvasPhoto, paintSpread, type Sheet } from '../../spread/paintSpread';
import type { PhotoPicture, SpreadPicture } from '../../spread/picture';
import type { HostBridge } from '../../types/bridge';
import type { ExportImageRequest } from '../../types/export';
import type { PageSide } from '../../types/templates';
import { type JobSpread, type MissingPhoto, type PageJob, pageNames, type PagesDone, proofDpi } from './pageJob';
import { photoCopies } from './photoCopies';

const pxPerPt = proofDpi / 72;
/** Pages that the host may encode at once, and photos that may be loaded ahead. */
const pixelsAtOnce = 60_000_000;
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
      if (!loaded) missing.push({ number, name: photo.file.originalPath.split(/[\\/]/).at(-1)! });
      return loaded;
    },
  });

  /** From the file itself, else from the best copy that is at hand. */
  async function load({ file }: PhotoPicture, request: ExportImageRequest): Promise<CanvasPhoto> {
    for (const [index, path] of (await photoCopies(file, projectFolder)).entries()) {
      const answer = await host.loadImageDataForCanvas(path, request).catch((cause: unknown) => console.warn('[Proofing]', path, cause));
      if (!answer?.success) continue;
      if (index > 0) fromCopies++;
      const { data, width, height } = answer;
      return createImageBitmap(new ImageData(new Uint8ClampedArray(data.buffer as ArrayBuffer, data.byteOffset, data.length), width, height));
    }
    return undefined;
  }

  const swatchOf = (path: string, largestSidePx: number): Promise<CanvasPhoto> => loadSwatch(host, path, largestSidePx);

  async function store(filename: string, { data, width, height }: ImageData): Promise<void> {
    const pixelData = new Uint8Array(data.buffer);
    const answer = await host.proofingConvertAndStore({ sendingId, filename, pixelData, width, height, dpi: proofDpi });
    if (answer.error !== undefined) refusal ??= answer.error;
    else report(++stored);
  }

  for (const spread of spreads) {
    const sheets = (['left', 'right'] as const).map((side, index) => createSheet(canvases[index]!, spread.picture, side));
    const isCover = spread.number === 0;
    const squareCornered = { ...spread.picture, cornerRadiusPt: 0 }; // what is left of the page without its bleed is rounded below
    await paintSpread(sheets, squareCornered, { photoOf, ...(isCover ? { swatchOf } : { hasNumbers: true, numbersInsidePt: bleedPt }) });
    for (const [index, { context }] of sheets.entries()) {
      const page = withoutBleed(context, index === 0 ? 'left' : 'right', bleedPt);
      if (isCover) roundOuterCorners(page, index === 0 ? 'left' : 'right', spread);
      const { width, height } = page.canvas;
      while (storing.size > 0 && [...storing.values()].reduce((sum, size) => sum + size, width * height) > pixelsAtOnce) await Promise.race(storing.keys());
      if (refusal) throw new Error(refusal);
      const storingPage = store(pageNames(spread)[index]!, page.getImageData(0, 0, width, height)).finally(() => storing.delete(storingPage));
      storing.set(storingPage, width * height);
    }
  }
  await Promise.all(storing.keys());
  if (refusal) throw new Error(refusal);
  return { names: spreads.flatMap(pageNames), fromCopies, missing: missing.toSorted((a, b) => a.number - b.number) };
}

type PageSheet = Sheet & { context: OffscreenCanvasRenderingContext2D };

function createSheet(canvas: OffscreenCanvas, { widthPt, heightPt }: SpreadPicture, page: PageSide): PageSheet {
  const [spreadWidth, pageWidth] = [Math.round(widthPt * pxPerPt), Math.round((widthPt / 2) * pxPerPt)];
  canvas.width = pageWidth; // clears it too
  canvas.height = Math.round(heightPt * pxPerPt);
  return { context: canvas.getContext('2d', { willReadFrequently: true })!, pxPerPt, page, leftPx: page === 'left' ? 0 : spreadWidth - pageWidth };
}

/** Nothing is cut off at the fold. */
function withoutBleed({ canvas }: OffscreenCanvasRenderingContext2D, side: PageSide, bleedPt: number): OffscreenCanvasRenderingContext2D {
  const bleed = Math.round(Math.max(0, bleedPt) * pxPerPt);
  const page = new OffscreenCanvas(canvas.width - bleed, canvas.height - 2 * bleed).getContext('2d', { willReadFrequently: true })!;
  page.drawImage(canvas, side === 'left' ? -bleed : 0, -bleed);
  return page;
}

function roundOuterCorners(page: OffscreenCanvasRenderingContext2D, side: PageSide, { cornerRadiusPt }: JobSpread): void {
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
