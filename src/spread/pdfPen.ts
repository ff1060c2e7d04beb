import { drawObject, PDFNumber, PDFOperator, type PDFPage, type PDFRef, popGraphicsState, pushGraphicsState } from '@cantoo/pdf-lib';
import type { PdfOperator } from '../lib/drawing/pdfPaths';
import { readColor } from '../lib/drawing/readColor';
import type { Rect } from '../lib/photoInFrame';
import type { PageSide } from '../types/templates';

/** A page of a PDF that shows a spread or one page of it. */
export interface PdfSheet {
  page: PDFPage;
  /** Where it begins on the spread. */
  leftPt?: number;
  /** Only this page's frames are drawn. */
  side?: PageSide;
}

/** Writes on one page of a PDF, in points of the spread. */
export type Pen = ReturnType<typeof createPen>;

export function createPen({ page, leftPt = 0, side }: PdfSheet, heightPt: number) {
  const draw = (operators: readonly (PdfOperator | PDFOperator)[]): void => page.pushOperators(...operators.map(toPdfLib));
  draw([pushGraphicsState(), matrix(1, 0, 0, 1, -leftPt, 0)]);
  return {
    page,
    leftPt,
    side,
    draw,
    /** PDF counts from the lower left corner. */
    upwards: ({ left, top, width, height }: Rect) => [left, heightPt - top - height, width, height] as const,
  };
}

export function drawImage(pen: Pen, rect: Rect, image: PDFRef): void {
  const [x, y, width, height] = pen.upwards(rect);
  pen.draw([pushGraphicsState(), matrix(width, 0, 0, height, x, y), drawObject(pen.page.node.newXObject('Image', image)), popGraphicsState()]);
}

export function filledRect([x, y, width, height]: readonly [number, number, number, number], color: string): PDFOperator[] {
  const { r, g, b } = readColor(color) ?? { r: 0, g: 0, b: 0 };
  return [operator('rg', r / 255, g / 255, b / 255), operator('re', x, y, width, height), operator('f')];
}

export function opacity(page: PDFPage, value: number): PDFOperator {
  return PDFOperator.of('gs' as never, [page.node.newExtGState('GS', page.doc.context.obj({ Type: 'ExtGState', ca: value, CA: value }))]);
}

/** Clockwise, as on the screen. */
export function turned(degrees: number): PDFOperator {
  const angle = (-degrees * Math.PI) / 180;
  return matrix(Math.cos(angle), Math.sin(angle), -Math.sin(angle), Math.cos(angle), 0, 0);
}

export function matrix(...numbers: [number, number, number, number, number, number]): PDFOperator {
  return operator('cm', ...numbers);
}

export function operator(name: string, ...numbers: number[]): PDFOperator {
  return PDFOperator.of(
    name as never,
    numbers.map(number => PDFNumber.of(number)),
  );
}

function toPdfLib(from: PdfOperator | PDFOperator): PDFOperator {
  return from instanceof PDFOperator ? from : operator(from.name, ...from.operands);
}
