import type { Rect } from '../../lib/photoInFrame';
import { layoutTextOverlay } from '../../lib/text/textLayout';
import { boxAround } from '../../lib/turnedPhoto';
import type { Project } from '../../types/openProject';
import type { TextOverlay } from '../../types/text';

type Book = Pick<Project, 'bookSize'>;

/** Of a text that isn't turned, in points. */
export interface TextSize {
  widthPt: number;
  heightPt: number;
  /** Its longest line; the box may be wider. */
  lettersPt: number;
}

export type MeasureText = (text: TextOverlay, book: Book) => TextSize;

/** Exact, in a page that has loaded the fonts. */
export const measureText: MeasureText = (text, { bookSize }) => {
  const { blockWidthPt, blockHeightPt, lines } = layoutTextOverlay(text, 2 * bookSize.widthPt, bookSize.heightPt);
  return { widthPt: blockWidthPt, heightPt: blockHeightPt, lettersPt: Math.max(0, ...lines.map(line => line.widthPt)) };
};

/** Half an em: what a letter takes up in most fonts. */
const usualLetterWidth = 0.5;

/** About right, where there are no fonts. */
export const estimateText: MeasureText = ({ content, style }, { bookSize }) => {
  const widthPt = (style.width / 100) * 2 * bookSize.widthPt;
  const fontSizePt = (style.fontSize / 100) * bookSize.heightPt;
  const lengths = content.split('\n').map(paragraph => paragraph.length * usualLetterWidth * fontSizePt);
  const linesOf = (lengthPt: number): number => (style.autoWidth || !(widthPt > 0) ? 1 : Math.max(1, Math.ceil(lengthPt / widthPt)));
  const lines = lengths.reduce((total, lengthPt) => total + linesOf(lengthPt), 0);
  return { widthPt, heightPt: lines * fontSizePt * style.lineHeight, lettersPt: Math.min(widthPt, Math.max(...lengths)) };
};

/** Where the letters of a text lie on its spread, in points. */
export function lettersArea(text: TextOverlay, book: Book, measure: MeasureText): Rect {
  const { x, y, textAlign, rotation } = text.style;
  const { widthPt, heightPt, lettersPt } = measure(text, book);
  const along = ((widthPt - lettersPt) / 2) * { left: -1, center: 0, right: 1 }[textAlign];
  const angle = (rotation * Math.PI) / 180;
  const { width, height } = boxAround({ width: lettersPt, height: heightPt }, rotation);
  const middle = { x: (x / 100) * 2 * book.bookSize.widthPt + along * Math.cos(angle), y: (y / 100) * book.bookSize.heightPt + along * Math.sin(angle) };
  return { left: middle.x - width / 2, top: middle.y - height / 2, width, height };
}
