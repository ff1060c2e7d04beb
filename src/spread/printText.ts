import { drawObject, type PDFFont, PDFNumber, PDFOperator, type PDFRef, popGraphicsState, pushGraphicsState } from '@cantoo/pdf-lib';
import { readColor } from '../lib/drawing/readColor';
import { drawTextLayout, textPictureSize } from '../lib/text/drawText';
import { resolveFontVariant } from '../lib/text/fontCatalog';
import { boxBounds, letterBounds } from '../lib/text/textBounds';
import { type TextLayout, type TextLayoutSegment, underlineOffsetFactor, underlineThicknessFactor } from '../lib/text/textLayout';
import type { PdfFile } from './pdfFile';
import { showGlyphs } from './pdfGlyphs';
import { filledRect, matrix, opacity, operator, type Pen, turned } from './pdfPen';

const finishPxPerPt = 300 / 72;

/** Writes a text, on the pages that it reaches, as text that can be searched; one with a print finish as a picture. */
export async function printText(pens: readonly Pen[], file: PdfFile, layout: TextLayout): Promise<void> {
  const reached = pens.filter(pen => reaches(pen, layout));
  if (reached.length === 0 || layout.lines.every(({ text }) => text.trim() === '')) return;
  const draw = layout.hasEffects ? await prepareFinish(file, layout) : await prepareLetters(file, layout);
  for (const pen of reached) {
    const [x, y] = pen.upwards({ left: layout.centerXPt, top: layout.centerYPt, width: 0, height: 0 });
    pen.draw([pushGraphicsState(), matrix(1, 0, 0, 1, x, y), turned(layout.rotationDeg)]);
    if (layout.opacity < 1) pen.draw([opacity(pen.page, layout.opacity)]);
    draw(pen);
    pen.draw([popGraphicsState()]);
  }
}

/** Letters may be wider than their box. */
function reaches({ page, leftPt }: Pen, layout: TextLayout): boolean {
  return [boxBounds(layout), letterBounds(layout)].some(({ left, width }) => left + width > leftPt && left < leftPt + page.getWidth());
}

/** Draws about the middle of the text. */
type Draw = (pen: Pen) => void;

async function prepareFinish(file: PdfFile, layout: TextLayout): Promise<Draw> {
  const { widthPt, heightPt, pxPerPt, width, height } = textPictureSize(layout, finishPxPerPt);
  const canvas = new OffscreenCanvas(width, height);
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  context.setTransform(pxPerPt, 0, 0, pxPerPt, width / 2, height / 2);
  drawTextLayout(context, layout);
  const png = await canvas.convertToBlob({ type: 'image/png' });
  const image: PDFRef = await file.addImage({ imageType: 'png', imageBuffer: new Uint8Array(await png.arrayBuffer()), iccProfileBuffer: null, width, height });
  return pen => pen.draw([matrix(widthPt, 0, 0, heightPt, -widthPt / 2, -heightPt / 2), drawObject(pen.page.node.newXObject('Image', image))]);
}

async function prepareLetters(file: PdfFile, { lines }: TextLayout): Promise<Draw> {
  const pieces = lines.flatMap(({ relXPt, relBaselineYPt, segments }) => segments.map(segment => ({ segment, x: relXPt + segment.dxPt, y: -relBaselineYPt })));
  const fonts = new Map<string, PDFFont>();
  for (const {
    segment: { cssFamily, fontFamily, fontVariant },
  } of pieces) {
    const isBold = fontVariant === 'bold' || fontVariant === 'boldItalic';
    const isItalic = fontVariant === 'italic' || fontVariant === 'boldItalic';
    if (!fonts.has(cssFamily)) fonts.set(cssFamily, await file.font(resolveFontVariant(fontFamily, isBold, isItalic).file));
  }
  return pen => {
    for (const { segment, x, y } of pieces) drawSegment(pen, fonts.get(segment.cssFamily)!, segment, { x, y });
  };
}

function drawSegment({ page, draw }: Pen, font: PDFFont, segment: TextLayoutSegment, { x, y }: { x: number; y: number }): void {
  const { text, color, fontSizePt, letterSpacingPt, underline, widthPt } = segment;
  const { r, g, b } = readColor(color) ?? { r: 0, g: 0, b: 0 };
  const name = page.node.newFontDictionary(font.name, font.ref);
  draw([
    operator('BT'),
    operator('rg', r / 255, g / 255, b / 255),
    PDFOperator.of('Tf' as never, [name, PDFNumber.of(fontSizePt)]),
    operator('Tc', letterSpacingPt),
    operator('Tm', 1, 0, 0, 1, x, y),
    ...showGlyphs(font, segment),
    operator('ET'),
  ]);
  if (!underline || widthPt <= 0 || text === '') return;
  const thickness = underlineThicknessFactor * fontSizePt;
  draw(filledRect([x, y - underlineOffsetFactor * fontSizePt - thickness, widthPt, thickness], color));
}
