import type { TextEffect, TextOverlay } from '../../types/text';
import type { FontVariant } from './fontCatalog';
import { lettersOf } from '../letters';
import { isSame } from '../records';
import { shownText } from './letterFaces';
import { type Direction, directionOf, inVisualOrder, withJoinedEnds } from './rightToLeft';
import { defaultLineHeight } from './textOverlays';
import {
  buildTextParagraphs,
  measureSegmentsWidth,
  measureSegmentWidth,
  mergeTextSegments,
  segmentsText,
  type TextParagraph,
  type TextSegment,
  type TextSegmentStyle,
} from './textSegments';

/**
 * A laid-out text, in points. To draw it, go to its centre on the spread, turn by `rotationDeg` clockwise and draw each
 * segment from its left end on the baseline of its line. Nobody who draws a text measures for himself: so lines break at the
 * same places everywhere.
 */
export interface TextLayout {
  lines: readonly TextLayoutLine[];
  fontSizePt: number;
  lineHeightPt: number;
  maxFontSizePt: number;
  blockWidthPt: number;
  blockHeightPt: number;
  centerXPt: number;
  centerYPt: number;
  rotationDeg: number;
  fontFamily: string;
  fontVariant: FontVariant;
  cssFamily: string;
  color: string;
  opacity: number;
  underline: boolean;
  effect?: TextEffect;
  hasEffects: boolean;
}

export interface TextLayoutLine {
  text: string;
  /** The character of the text with which it begins. */
  start: number;
  /** The left end and the baseline, from the centre of the block. */
  relXPt: number;
  relBaselineYPt: number;
  /** Its upper end, from there too. */
  relTopYPt: number;
  heightPt: number;
  widthPt: number;
  /** From left to right, as they are seen. */
  segments: readonly TextLayoutSegment[];
}

export interface TextLayoutSegment extends TextSegmentStyle {
  /** As it is drawn: with a box for what no font has. */
  text: string;
  /** The characters of the text that it shows. */
  start: number;
  end: number;
  /** Read from right to left. */
  isTurned: boolean;
  /** From the left end of the line. */
  dxPt: number;
  widthPt: number;
}

/** From the baseline down to the underline, and its thickness, in font sizes. */
export const underlineOffsetFactor = 0.11;
export const underlineThicknessFactor = 0.06;

/** From the middle of a line down to its baseline, in font sizes. */
const baselineFactor = 0.35;

/** An empty box is this many font sizes wide. */
const leastWidthFactor = 0.25;

type LaidOutText = Pick<TextOverlay, 'content' | 'runs' | 'style' | 'autoPageNumber'>;

/** Load the faces first (`loadOverlayFontFaces`), or the text is measured in others. */
export function layoutTextOverlay(overlay: LaidOutText, spreadWidthPt: number, pageHeightPt: number): TextLayout {
  const { style } = overlay;
  const lineHeight = style.lineHeight || defaultLineHeight;
  const boxWidthPt = (style.width / 100) * spreadWidthPt;
  const { paragraphs, baseStyle } = buildTextParagraphs(overlay, pageHeightPt);
  const isPageNumber = overlay.autoPageNumber !== undefined; // on one line, however long its prefix is
  const maxWidthPt = style.autoWidth || isPageNumber || !(boxWidthPt > 0) ? Infinity : boxWidthPt;
  let start = 0;
  const lines = paragraphs.flatMap(paragraph => {
    const text = segmentsText(paragraph);
    const direction = directionOf(text);
    const first = start;
    start += text.length + 1;
    return wrapParagraph(paragraph, maxWidthPt).map((line, index) => measureLine(line, { first, isFirst: index === 0, direction }));
  });

  const widestPt = Math.max(...lines.map(({ widthPt }) => widthPt));
  const blockWidthPt = style.autoWidth
    ? Math.max(widestPt, leastWidthFactor * baseStyle.fontSizePt)
    : isPageNumber
      ? Math.max(widestPt, boxWidthPt)
      : boxWidthPt;
  const sizeOf = ({ segments }: Pick<TextLayoutLine, 'segments'>): number =>
    segments.length > 0 ? Math.max(...segments.map(({ fontSizePt }) => fontSizePt)) : baseStyle.fontSizePt;
  const blockHeightPt = lines.reduce((total, line) => total + sizeOf(line) * lineHeight, 0);
  let top = -blockHeightPt / 2;
  const placed = lines.map((line): TextLayoutLine => {
    const size = sizeOf(line);
    const heightPt = size * lineHeight;
    const relTopYPt = top;
    top += heightPt;
    return { ...line, relXPt: startOfLine(line.widthPt), relTopYPt, heightPt, relBaselineYPt: relTopYPt + heightPt / 2 + baselineFactor * size };
  });
  const { fontFamily, fontVariant, cssFamily, fontSizePt } = baseStyle;
  return {
    lines: placed,
    fontSizePt,
    lineHeightPt: fontSizePt * lineHeight,
    maxFontSizePt: Math.max(fontSizePt, ...lines.map(sizeOf)),
    blockWidthPt,
    blockHeightPt,
    ...placeOf(overlay, blockWidthPt, spreadWidthPt, pageHeightPt),
    fontFamily,
    fontVariant,
    cssFamily,
    color: style.color,
    opacity: style.opacity,
    underline: style.underline,
    ...(style.effect && { effect: style.effect }),
    hasEffects: lines.some(({ segments }) => segments.some(({ effect }) => effect)),
  };

  function startOfLine(widthPt: number): number {
    if (style.textAlign === 'center') return -widthPt / 2;
    return style.textAlign === 'right' ? blockWidthPt / 2 - widthPt : -blockWidthPt / 2;
  }
}

/** A page number that is wider than its box grows away from the outer edge of its page. */
function placeOf(
  { style, autoPageNumber }: LaidOutText,
  blockWidthPt: number,
  spreadWidthPt: number,
  pageHeightPt: number,
): Pick<TextLayout, 'centerXPt' | 'centerYPt' | 'rotationDeg'> {
  const { x, y, width } = style;
  const rotationDeg = style.rotation || 0;
  const growthPt = autoPageNumber && !style.autoWidth ? blockWidthPt - (width / 100) * spreadWidthPt : 0;
  const shiftPt = (autoPageNumber?.side === 'left' ? growthPt : -growthPt) / 2;
  const angle = (rotationDeg * Math.PI) / 180;
  return {
    centerXPt: (x / 100) * spreadWidthPt + shiftPt * Math.cos(angle),
    centerYPt: (y / 100) * pageHeightPt + shiftPt * Math.sin(angle),
    rotationDeg,
  };
}

/** Lays out one text again and again. While it is only moved or turned its lines stay the same records, so nobody draws them anew. */
export function createSteadyLayout(): (text: LaidOutText, spreadWidthPt: number, pageHeightPt: number, faces?: unknown) => TextLayout {
  let last: { parts: readonly unknown[]; layout: TextLayout } | undefined;
  return (text, spreadWidthPt, pageHeightPt, faces) => {
    const { x: _x, y: _y, rotation: _rotation, ...look } = text.style;
    const parts = [text.content, text.runs, look, spreadWidthPt, pageHeightPt, faces];
    const layout = last && isSame(last.parts, parts) ? last.layout : layoutTextOverlay(text, spreadWidthPt, pageHeightPt);
    last = { parts, layout: { ...layout, ...placeOf(text, layout.blockWidthPt, spreadWidthPt, pageHeightPt) } };
    return last.layout;
  };
}

/** The width, in percent of the spread, of a box that is as wide as its text. */
export function computeAutoWidthPercent(overlay: LaidOutText, spreadWidthPt: number, pageHeightPt: number): number {
  const { paragraphs, baseStyle } = buildTextParagraphs(overlay, pageHeightPt);
  const widths = paragraphs.map(paragraph => (paragraph.length > 0 ? measureSegmentsWidth(paragraph) : measureSegmentWidth(' ', baseStyle)));
  return (Math.max(...widths, leastWidthFactor * baseStyle.fontSizePt) / spreadWidthPt) * 100;
}

/** `first`: the character of the text with which its paragraph begins. */
function measureLine({ start, segments: line }: BrokenLine, { first, isFirst, direction }: { first: number; isFirst: boolean; direction: Direction }) {
  let widthPt = 0;
  const whole = segmentsText(line);
  const segments = inVisualOrder(line, direction).map(({ text, style, start: startInLine, isTurned }): TextLayoutSegment => {
    const from = first + start + startInLine;
    const shown = shownText(isTurned ? withJoinedEnds(text, whole, startInLine) : text, style.cssFamily);
    const segment = { ...style, text: shown, start: from, end: from + text.length, isTurned, dxPt: widthPt, widthPt: measureSegmentWidth(shown, style) };
    widthPt += segment.widthPt;
    return segment;
  });
  return { text: whole, start: isFirst ? first : first + start, widthPt, segments };
}

interface BrokenLine {
  /** Its place in the paragraph. */
  start: number;
  segments: TextParagraph;
}

/** Fills one line after the other. A word wider than a line is broken between its characters. */
function wrapParagraph(paragraph: TextParagraph, maxWidthPt: number): BrokenLine[] {
  if (maxWidthPt === Infinity || paragraph.length === 0) return [{ start: 0, segments: paragraph }];
  const fits = (segments: TextParagraph): boolean => measureSegmentsWidth(segments) <= maxWidthPt;
  const lines: BrokenLine[] = [];
  let line: BrokenLine = { start: 0, segments: [] };
  let end = 0;
  for (const { separator, word } of splitIntoWords(paragraph)) {
    let start = end + segmentsText(separator).length;
    end = start + segmentsText(word).length;
    const longer = line.segments.length > 0 ? mergeTextSegments(line.segments, separator, word) : word;
    if (fits(longer)) {
      line = { start: line.segments.length > 0 ? line.start : start, segments: longer };
      continue;
    }
    if (line.segments.length > 0) lines.push(line);
    line = { start, segments: [] };
    for (const character of fits(word) ? [word] : charactersOf(word)) {
      const next = mergeTextSegments(line.segments, character);
      if (line.segments.length > 0 && !fits(next)) {
        lines.push(line);
        line = { start, segments: character };
      } else line = { ...line, segments: next };
      start += segmentsText(character).length;
    }
  }
  return [...lines, line];
}

interface Word {
  /** The blank before the word, which vanishes where a line breaks; none after a hyphen. */
  separator: TextParagraph;
  word: TextParagraph;
}

/** A line may also break behind a hyphen or dash inside a word: there the browser breaks it while the text is being typed. */
const breakInWord = /(?<=[^\s\-‐‒–—][-‐‒–—…?])(?=[\p{L}\p{N}])|(?<=[^\s—])(?=—)/u;

function splitIntoWords(paragraph: TextParagraph): Word[] {
  const words: Word[] = [{ separator: [], word: [] }];
  const text = segmentsText(paragraph);
  const pieces = text.split(/( )/).flatMap(part => part.split(breakInWord));
  let from = 0;
  for (const piece of pieces) {
    const part = sliceSegments(paragraph, from, from + piece.length);
    from += piece.length;
    if (piece === ' ') words.push({ separator: part, word: [] });
    else if (words.at(-1)!.word.length > 0) words.push({ separator: [], word: part });
    else words.at(-1)!.word = part;
  }
  return words;
}

function sliceSegments(segments: TextParagraph, from: number, to: number): TextSegment[] {
  let start = 0;
  return segments.flatMap(({ style, text }) => {
    const part = text.slice(Math.max(0, from - start), Math.max(0, to - start));
    start += text.length;
    return part === '' ? [] : [{ style, text: part }];
  });
}

function charactersOf(word: TextParagraph): TextParagraph[] {
  return word.flatMap(({ style, text }) => lettersOf(text).map(letter => [{ style, text: letter }]));
}
