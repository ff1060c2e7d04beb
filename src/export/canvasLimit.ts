/** What a canvas of the browser can hold; beyond it draws nothing, and says nothing. */
const largestCanvas = { sidePx: 65_535, pixels: 259_000_000 };

interface Sheets {
  /** Of one page. */
  bookSize: { widthPt: number; heightPt: number };
  dpi: number;
  isPages: boolean;
  /** Pixels that each page shows of the other one. */
  fillWidthPx?: number;
  hasCover: boolean;
  /** Otherwise only the cover does. */
  pagesNeedCanvas: boolean;
}

/** Fails with what would help when the pages or the cover are too large to be drawn. */
export function refuseTooLarge(sheets: Sheets): void {
  const { isPages, pagesNeedCanvas, hasCover, dpi } = sheets;
  if (!pagesNeedCanvas && !hasCover) return;
  const size = sizeOf(sheets);
  if (fits(size)) return;
  const subject = pagesNeedCanvas ? `each ${isPages ? 'page' : 'spread'}` : 'the cover';
  const ways = [hasCover ? 'a PDF without the cover' : 'a PDF', ...(!isPages && fits(sizeOf({ ...sheets, isPages: true })) ? ['single pages'] : [])];
  throw new Error(
    `At ${dpi} DPI ${subject} has ${size.map(side => side.toLocaleString('en-US')).join(' × ')} pixels, more than one picture can hold. Please export ${ways.join(', or ')}.`,
  );
}

function sizeOf({ bookSize: { widthPt, heightPt }, dpi, isPages, fillWidthPx = 0 }: Sheets): [width: number, height: number] {
  return [Math.round(((isPages ? 1 : 2) * widthPt * dpi) / 72) + fillWidthPx, Math.round((heightPt * dpi) / 72)];
}

function fits([width, height]: [number, number]): boolean {
  return Math.max(width, height) <= largestCanvas.sidePx && width * height <= largestCanvas.pixels;
}
