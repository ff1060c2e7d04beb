import { type PDFFont, type PDFRef, popGraphicsState, pushGraphicsState, rgb } from '@cantoo/pdf-lib';
import { colorFillCanvas } from '../lib/drawing/paintColorFill';
import { type PdfOperator, roundedRectClipOperators, strokeBorderPdfOperators } from '../lib/drawing/pdfPaths';
import { readColor } from '../lib/drawing/readColor';
import type { Rect } from '../lib/photoInFrame';
import type { ExportImageRequest } from '../types/export';
import type { ColorFill } from '../types/spreads';
import { layOutText } from './layOutText';
import { isOnPage, numberLabel } from './numberLabel';
import type { PdfFile } from './pdfFile';
import { createPen, drawImage, filledRect, matrix, opacity, type PdfSheet, type Pen, turned } from './pdfPen';
import { aroundNumbers, photoNumbers } from './photoNumbers';
import { inFrame, neededPart, photoRequest } from './photoRequest';
import type { BorderPicture, FramePicture, Layer, Outline, PhotoLayer, PhotoPicture, SpreadPicture, TextLayer } from './picture';
import { printText } from './printText';

interface Printing {
  file: PdfFile;
  /** A photo that the file holds already. Without it the frame shows its fill. */
  photoOf(layer: PhotoLayer): Promise<PDFRef | undefined>;
  /** Writes each photo's number on it. */
  numberFont?: PDFFont | undefined;
}

/** Writes a spread on all its pages at once, so that they share its photos. */
export async function printSpread(sheets: readonly PdfSheet[], picture: SpreadPicture, { file, photoOf, numberFont }: Printing): Promise<void> {
  const pens = sheets.map(sheet => createPen(sheet, picture.heightPt));
  const drawn = new Set<string>();
  const { under, over } = aroundNumbers(picture);
  for (const layer of under) await print(layer);
  if (numberFont) for (const pen of pens) drawNumbers(pen, picture, drawn, numberFont);
  for (const layer of over) await print(layer);
  for (const { draw } of pens) draw([popGraphicsState()]);

  async function print(layer: Layer): Promise<void> {
    if (layer.kind === 'text') {
      await printText(pens, file, await layOutText(layer, picture));
      return;
    }
    const photo = 'photo' in layer && layer.photo ? await photoOf(layer) : undefined;
    const gradient =
      'fill' in layer && layer.fill?.type === 'linear' && !(photo && layer.photo?.hidesFill)
        ? await addGradient(file, layer.outline.rect, layer.fill)
        : undefined;
    if (photo && 'id' in layer) drawn.add(layer.id);
    for (const pen of pens) drawLayer(pen, layer, { photo, gradient });
  }
}

/** The photo at the resolution of the print, whatever the printer makes of it. */
export function printPhotoRequest({ outline: { rect: frame } }: FramePicture, photo: PhotoPicture, dpi: number): ExportImageRequest {
  const { width, height } = neededPart(photo, frame);
  return photoRequest(photo, frame, { width: (width * dpi) / 72, height: (height * dpi) / 72 });
}

interface Pictures {
  photo: PDFRef | undefined;
  gradient: PDFRef | undefined;
}

type PaintedLayer = Exclude<Layer, TextLayer>;
type Painters = { [Kind in PaintedLayer['kind']]: (pen: Pen, layer: Extract<PaintedLayer, { kind: Kind }>, pictures: Pictures) => void };

const nothing = (): void => undefined;

const painters: Painters = {
  paper(pen, { color }) {
    pen.draw(filledRect(pen.upwards({ left: pen.leftPt, top: 0, width: pen.page.getWidth(), height: pen.page.getHeight() }), color));
  },
  material: nothing, // covers are printed from a picture, which canvases paint
  spine: nothing,
  background: drawFrame,
  frame(pen, layer, pictures) {
    if (!pen.side || layer.page === 'both' || layer.page === pen.side) drawFrame(pen, layer, pictures);
  },
};

function drawLayer<Kind extends PaintedLayer['kind']>(pen: Pen, layer: Extract<PaintedLayer, { kind: Kind }>, pictures: Pictures): void {
  (painters[layer.kind] as Painters[Kind])(pen, layer, pictures);
}

function drawFrame(pen: Pen, { outline, fill, photo, border }: FramePicture, pictures: Pictures): void {
  pen.draw([pushGraphicsState(), ...clipTo(pen, outline.rect, outline)]);
  if (pictures.gradient) drawImage(pen, outline.rect, pictures.gradient);
  else if (fill?.type === 'solid' && !(pictures.photo && photo?.hidesFill)) pen.draw(filledRect(pen.upwards(outline.rect), fill.color));
  if (photo && pictures.photo) drawPhoto(pen, outline.rect, photo, pictures.photo);
  if (border && (pictures.photo || !photo)) drawBorder(pen, outline.rect, border);
  pen.draw([popGraphicsState()]);
}

function drawPhoto(pen: Pen, frame: Rect, photo: PhotoPicture, image: PDFRef): void {
  const { rotation, flipH } = photo.crop;
  const [x, y, width, height] = pen.upwards(frame);
  const [middleX, middleY] = [x + width / 2, y + height / 2];
  pen.draw([pushGraphicsState(), ...(photo.clip ? clipTo(pen, inFrame(frame, photo.clip.rect), photo.clip) : [])]);
  if (photo.opacity < 1) pen.draw([opacity(pen.page, photo.opacity)]);
  if (rotation !== 0 || flipH) {
    pen.draw([matrix(1, 0, 0, 1, middleX, middleY), ...(flipH ? [matrix(-1, 0, 0, 1, 0, 0)] : []), turned(rotation), matrix(1, 0, 0, 1, -middleX, -middleY)]);
  }
  drawImage(pen, inFrame(frame, neededPart(photo, frame)), image);
  pen.draw([popGraphicsState()]);
}

function drawBorder(pen: Pen, frame: Rect, { rect, radii, sizePt, color, edges }: BorderPicture): void {
  const { r, g, b } = readColor(color) ?? black;
  pen.draw(strokeBorderPdfOperators(...pen.upwards(inFrame(frame, rect)), radii, sizePt, { r: r / 255, g: g / 255, b: b / 255 }, edges));
}

function drawNumbers(pen: Pen, picture: SpreadPicture, drawn: ReadonlySet<string>, font: PDFFont): void {
  const { fontSize, height, minWidth, padding, opacity: labelOpacity } = numberLabel;
  for (const number of photoNumbers(picture)) {
    const textWidth = font.widthOfTextAtSize(number.text, fontSize);
    const width = Math.max(minWidth, textWidth + 2 * padding);
    if (!drawn.has(number.id) || !isOnPage(number, width, pen.side, picture.widthPt / 2)) continue;
    const [x, y] = pen.upwards({ left: number.leftPt, top: number.bottomPt - height, width, height });
    pen.page.drawRectangle({ x, y, width, height, color: rgb(0, 0, 0), opacity: labelOpacity });
    pen.page.drawText(number.text, { x: x + (width - textWidth) / 2, y: y + 7.4, size: fontSize, font, color: rgb(1, 1, 1) });
  }
}

async function addGradient(file: PdfFile, { width, height }: Rect, fill: ColorFill): Promise<PDFRef> {
  const scale = Math.min(2, 1200 / Math.max(width, height));
  const canvas = colorFillCanvas(width * scale, height * scale, fill);
  const png = await canvas.convertToBlob({ type: 'image/png' });
  return file.addImage({
    imageType: 'png',
    imageBuffer: new Uint8Array(await png.arrayBuffer()),
    iccProfileBuffer: null,
    width: canvas.width,
    height: canvas.height,
  });
}

const black = { r: 0, g: 0, b: 0 };

function clipTo(pen: Pen, rect: Rect, { radii }: Pick<Outline, 'radii'>): PdfOperator[] {
  return roundedRectClipOperators(...pen.upwards(rect), radii);
}
