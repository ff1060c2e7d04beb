import { PDFArray, type PDFFont, PDFHexString, PDFNumber, PDFOperator } from '@cantoo/pdf-lib';
import { lettersOf } from '../lib/letters';
import type { TextLayoutSegment } from '../lib/text/textLayout';
import { operator } from './pdfPen';

interface Glyph {
  id: number;
  advanceWidth: number;
  codePoints: number[];
}

interface Face {
  unitsPerEm: number;
  layout(
    text: string,
    features: Record<string, boolean> | undefined,
    script: undefined,
    language: undefined,
    direction: 'ltr' | 'rtl',
  ): { glyphs: Glyph[]; positions: { xAdvance: number; xOffset: number; yOffset: number }[] };
  getGlyph(id: number, codePoints?: number[]): Glyph | null;
}

/** What the library keeps to itself of a font of which a part is embedded. */
interface Embedder {
  font: Face;
  subset: { glyphs: number[] };
  glyphs: Glyph[];
  glyphIdMap: Map<number, number>;
  glyphCache: { invalidate(): void };
}

const embedderOf = (font: PDFFont): Embedder => (font as unknown as { embedder: Embedder }).embedder;

/** The number of each glyph in the part of its font that is embedded, by the letters for which it stands. */
const codesOfFonts = new WeakMap<PDFFont, Map<string, number>>();

function codesOf(font: PDFFont): Map<string, number> {
  const known = codesOfFonts.get(font);
  if (known) return known;
  const codes = new Map<string, number>();
  codesOfFonts.set(font, codes);
  const { font: face } = embedderOf(font);
  const { getGlyph } = face;
  // it knows each shape by the letters for which it was first used; in Arabic one shape stands for several
  face.getGlyph = (id, codePoints = []) => {
    const glyph = getGlyph.call(face, id, codePoints);
    return glyph && (Object.create(glyph, { codePoints: { value: codePoints } }) as Glyph);
  };
  return codes;
}

/** Each letter gets a glyph of its own, so that the text can be found and copied. */
function codeOf(font: PDFFont, codes: Map<string, number>, { id, advanceWidth }: Glyph, codePoints: readonly number[]): string {
  const { subset, glyphs, glyphIdMap, glyphCache } = embedderOf(font);
  const key = `${id} ${codePoints.join()}`;
  let code = codes.get(key);
  if (code === undefined) {
    code = subset.glyphs.push(id) - 1;
    codes.set(key, code);
    glyphs.push({ id: code, advanceWidth, codePoints: [...codePoints] });
    glyphIdMap.set(code, code);
    glyphCache.invalidate();
  }
  return code.toString(16).padStart(4, '0');
}

/** Hebrew dots and the Arabic sign for a double letter: fonts join them with their letter before any vowel. */
const joinedFirst = '\u05c1\u05c2\u05bc\u0651';

/** Several accents of one letter in the order in which browsers shape them. */
function sortAccents(accents: string): string {
  const rank = (accent: string): number => (joinedFirst.includes(accent) ? joinedFirst.indexOf(accent) : joinedFirst.length);
  return [...accents].sort((a, b) => rank(a) - rank(b)).join('');
}

/** What is shaped in one go: a word, or a single sign, which may be made of several. */
function piecesOf(text: string): string[] {
  const sorted = text.replace(/\p{M}{2,}/gu, sortAccents);
  return sorted.split(/( )/).flatMap(word => (/\p{Extended_Pictographic}|\p{Regional_Indicator}/u.test(word) ? lettersOf(word) : word || []));
}

/** What each glyph of a word stands for. Accents go with their letter, as they lie beside it and not behind it. */
function lettersOfGlyphs(glyphs: readonly Glyph[], word: string, isTurned: boolean): number[][] {
  if (glyphs.length === 1) return [Array.from(word, character => character.codePointAt(0)!)];
  const isAccent = (codePoint: number): boolean => /\p{M}/u.test(String.fromCodePoint(codePoint));
  const letters = glyphs.map(({ codePoints }) => [...codePoints]);
  let letter: number[] | undefined;
  for (const own of isTurned ? letters.toReversed() : letters) {
    if (own.length === 0) continue;
    if (letter && own.every(isAccent)) letter.push(...own.splice(0));
    else letter = own;
  }
  return letters;
}

/** Shows the glyphs with their kerning, shaped word by word as the browser does; the library's own text has none, and lines would be longer than on screen. */
export function showGlyphs(font: PDFFont, { text, fontSizePt, letterSpacingPt, isTurned }: TextLayoutSegment): PDFOperator[] {
  const { context } = font.doc;
  const { font: face } = embedderOf(font);
  const codes = codesOf(font);
  const scale = 1000 / face.unitsPerEm;
  const features = letterSpacingPt ? { liga: false, clig: false, calt: false } : undefined;
  const operators: PDFOperator[] = [];
  let array = PDFArray.withContext(context);
  let shown = '';
  let risePt = 0;

  for (const word of piecesOf(text)) {
    const { glyphs, positions } = face.layout(word, features, undefined, undefined, isTurned ? 'rtl' : 'ltr');
    const letters = lettersOfGlyphs(glyphs, word, isTurned);
    for (const [i, glyph] of glyphs.entries()) {
      const { xAdvance, xOffset = 0, yOffset = 0 } = positions[i]!;
      const spacing = xAdvance === 0 ? (letterSpacingPt / fontSizePt) * 1000 : 0; // an accent stands with its letter
      riseTo((yOffset * fontSizePt) / face.unitsPerEm);
      moveLeft(spacing - xOffset * scale);
      shown += codeOf(font, codes, glyph, letters[i]!);
      moveLeft((glyph.advanceWidth + xOffset - xAdvance) * scale);
    }
  }
  riseTo(0);
  showArray();
  return operators;

  /** Some accents stand higher or lower than they were drawn. */
  function riseTo(nextPt: number): void {
    if (Math.abs(nextPt - risePt) < 0.001) return;
    showArray();
    operators.push(operator('Ts', nextPt));
    risePt = nextPt;
  }
  function showArray(): void {
    endShown();
    if (array.size() > 0) operators.push(PDFOperator.of('TJ' as never, [array]));
    array = PDFArray.withContext(context);
  }
  function moveLeft(distance: number): void {
    if (Math.abs(distance) < 0.01) return;
    endShown();
    array.push(PDFNumber.of(Math.round(distance * 100) / 100));
  }
  function endShown(): void {
    if (shown) array.push(PDFHexString.of(shown));
    shown = '';
  }
}
