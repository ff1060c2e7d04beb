import type { TextEffect, TextOverlay } from '../../types/text';
import type { FontVariant } from './fontCatalog';
import { isSame } from '../records';
import { inVisualOrder } from './rightToLeft';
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

interface TextLayoutLine {
  text: string;
  /** The left end and the baseline, from the centre of the block. */
  relXPt: number;
  relBaselineYPt: number;
  widthPt: number;
  /** From left to right, as they are seen. */
  segments: readonly TextLayoutSegment[];
}

export interface TextLayoutSegment extends TextSegmentStyle {
  text: string;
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

type LaidOutText = Pick<TextOverlay, 'content' | 'runs' | 'style'>;

/** Load the faces first (`loadOverlayFontFaces`), or the text is measured in others. */
export function layoutTextOverlay(overlay: LaidOutText, spreadWidthPt: number, pageHeightPt: number): TextLayout {
  const { style } = overlay;
  const lineHeight = style.lineHeight || defaultLineHeight;
  const boxWidthPt = (style.width / 100) * spreadWidthPt;
  const { paragraphs, baseStyle } = buildTextParagraphs(overlay, pageHeightPt);
  const maxWidthPt = style.autoWidth || !(boxWidthPt > 0) ? Infinity : boxWidthPt;
  const lines = paragraphs.flatMap(paragraph => wrapParagraph(paragraph, maxWidthPt)).map(measureLine);

  const widestPt = Math.max(...lines.map(({ widthPt }) => widthPt));
  const blockWidthPt = style.autoWidth ? Math.max(widestPt, leastWidthFactor * baseStyle.fontSizePt) : boxWidthPt;
  const sizeOf = ({ segments }: Pick<TextLayoutLine, 'segments'>): number =>
    segments.length > 0 ? Math.max(...segments.map(({ fontSizePt }) => fontSizePt)) : baseStyle.fontSizePt;
  const blockHeightPt = lines.reduce((total, line) => total + sizeOf(line) * lineHeight, 0);
  let top = -blockHeightPt / 2;
  const placed = lines.map((line): TextLayoutLine => {
    const size = sizeOf(line);
    const middle = top + (size * lineHeight) / 2;
    top += size * lineHeight;
    return { ...line, relXPt: startOfLine(line.widthPt), relBaselineYPt: middle + baselineFactor * size };
  });
  const { fontFamily, fontVariant, cssFamily, fontSizePt } = baseStyle;
  return {
    lines: placed,
    fontSizePt,
    lineHeightPt: fontSizePt * lineHeight,
    maxFontSizePt: Math.max(fontSizePt, ...lines.map(sizeOf)),
    blockWidthPt,
    blockHeightPt,
    centerXPt: (style.x / 100) * spreadWidthPt,
    centerYPt: (style.y / 100) * pageHeightPt,
    rotationDeg: style.rotation || 0,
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

/** Lays out one text again and again. While it is only moved or turned its lines stay the same records, so nobody draws them anew. */
export function createSteadyLayout(): (text: LaidOutText, spreadWidthPt: number, pageHeightPt: number, faces?: unknown) => TextLayout {
  let last: { parts: readonly unknown[]; layout: TextLayout } | undefined;
  return (text, spreadWidthPt, pageHeightPt, faces) => {
    const { x, y, rotation, ...look } = text.style;
    const parts = [text.content, text.runs, look, spreadWidthPt, pageHeightPt, faces];
    const layout = last && isSame(last.parts, parts) ? last.layout : layoutTextOverlay(text, spreadWidthPt, pageHeightPt);
    last = { parts, layout: { ...layout, centerXPt: (x / 100) * spreadWidthPt, centerYPt: (y / 100) * pageHeightPt, rotationDeg: rotation || 0 } };
    return last.layout;
  };
}

/** The width, in percent of the spread, of a box that is as wide as its text. */
export function computeAutoWidthPercent(overlay: LaidOutText, spreadWidthPt: number, pageHeightPt: number): number {
  const { paragraphs, baseStyle } = buildTextParagraphs(overlay, pageHeightPt);
  const widths = paragraphs.map(paragraph => (paragraph.length > 0 ? measureSegmentsWidth(paragraph) : measureSegmentWidth(' ', baseStyle)));
  return (Math.max(...widths, leastWidthFactor * baseStyle.fontSizePt) / spreadWidthPt) * 100;
}

function measureLine(line: TextParagraph): Omit<TextLayoutLine, 'relXPt' | 'relBaselineYPt'> {
  let widthPt = 0;
  const segments = inVisualOrder(line).map(({ text, style }): TextLayoutSegment => {
    const segment = { ...style, text, dxPt: widthPt, widthPt: measureSegmentWidth(text, style) };
    widthPt += segment.widthPt;
    return segment;
  });
  return { text: segmentsText(line), widthPt, segments };
}

/** Fills one line after the other. A word wider than a line is broken between its characters. */
function wrapParagraph(paragraph: TextParagraph, maxWidthPt: number): TextParagraph[] {
  if (maxWidthPt === Infinity || paragraph.length === 0) return [paragraph];
  const fits = (segments: TextParagraph): boolean => measureSegmentsWidth(segments) <= maxWidthPt;
  const lines: TextParagraph[] = [];
  let line: TextParagraph = [];
  for (const { separator, word } of splitIntoWords(paragraph)) {
    const longer = line.length > 0 ? mergeTextSegments(line, separator, word) : word;
    if (fits(longer)) {
      line = longer;
      continue;
    }
    if (line.length > 0) lines.push(line);
    line = [];
    for (const character of fits(word) ? [word] : charactersOf(word)) {
      const next = mergeTextSegments(line, character);
      if (line.length > 0 && !fits(next)) {
        lines.push(line);
        line = character;
      } else line = next;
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

const graphemes = new Intl.Segmenter(undefined, { granularity: 'grapheme' });

function charactersOf(word: TextParagraph): TextParagraph[] {
  return word.flatMap(({ style, text }) => Array.from(graphemes.segment(text), ({ segment }) => [{ style, text: segment }]));
}
