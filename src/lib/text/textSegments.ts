import type { TextEffect, TextOverlay, TextRun } from '../../types/text';
import type { Canvas2D } from '../drawing/canvas2d';
import { fontCatalog, fontFaceName, type FontVariant, resolveFontVariant } from './fontCatalog';
import { charactersOfFace, missingSign } from './fontFaces';
import { resolveRunStyle } from './textRuns';

/** How a piece of text is drawn. Lengths in points. */
export interface TextSegmentStyle {
  fontFamily: string;
  fontVariant: FontVariant;
  /** The name of the face; drawing never asks for a bold or italic form of it. */
  cssFamily: string;
  fontSizePt: number;
  letterSpacingPt: number;
  color: string;
  effect?: TextEffect;
  underline: boolean;
}

export interface TextSegment {
  style: TextSegmentStyle;
  text: string;
}

export type TextParagraph = readonly TextSegment[];

/** Adds text at the end of the list; text of the last segment's style goes into that one. */
function appendTextSegment(segments: TextSegment[], style: TextSegmentStyle, text: string): void {
  const last = segments.at(-1);
  if (text === '') return;
  if (last && sameSegmentStyle(last.style, style)) segments[segments.length - 1] = { style: last.style, text: last.text + text };
  else segments.push({ style, text });
}

export function mergeTextSegments(...lists: readonly (readonly TextSegment[])[]): TextSegment[] {
  const merged: TextSegment[] = [];
  for (const { style, text } of lists.flat()) appendTextSegment(merged, style, text);
  return merged;
}

export const segmentsText = (segments: readonly TextSegment[]): string => segments.map(({ text }) => text).join('');

export const segmentEffectKey = (effect: TextEffect | undefined): string => (effect ? JSON.stringify(effect) : 'none');

function sameSegmentStyle(a: TextSegmentStyle, b: TextSegmentStyle): boolean {
  if (a === b) return true;
  const keys = ['cssFamily', 'fontSizePt', 'letterSpacingPt', 'color', 'underline'] as const;
  return keys.every(key => a[key] === b[key]) && segmentEffectKey(a.effect) === segmentEffectKey(b.effect);
}

/** The text by paragraphs, each piece with the face, size and colour in which it is drawn. */
export function buildTextParagraphs(
  { content, runs, style }: Pick<TextOverlay, 'content' | 'runs' | 'style'>,
  pageHeightPt: number,
): { paragraphs: TextParagraph[]; baseStyle: TextSegmentStyle } {
  const baseStyle = toSegmentStyle({ text: '' });
  const paragraphs: TextSegment[][] = [[]];
  for (const run of runs?.length ? runs : [{ text: content }]) {
    const runStyle = toSegmentStyle(run);
    run.text.split(/\r\n?|\n/).forEach((line, index) => {
      if (index > 0) paragraphs.push([]);
      for (const piece of drawablePieces(line, runStyle)) appendTextSegment(paragraphs.at(-1)!, piece.style, piece.text);
    });
  }
  return { paragraphs, baseStyle };

  function toSegmentStyle(run: TextRun): TextSegmentStyle {
    const { fontFamily, fontSize, color, bold, italic, underline, effect } = resolveRunStyle(run, style);
    const { definition, variant } = resolveFontVariant(fontFamily, bold, italic);
    const fontSizePt = (fontSize / 100) * pageHeightPt;
    return {
      fontFamily: definition.family,
      fontVariant: variant,
      cssFamily: fontFaceName(definition.family, variant),
      fontSizePt,
      letterSpacingPt: (style.letterSpacing || 0) * fontSizePt,
      color,
      underline,
      ...(effect && { effect }),
    };
  }
}

const graphemes = new Intl.Segmenter(undefined, { granularity: 'grapheme' });

/**
 * The text as its face can show it. What the face lacks becomes an empty box on screen as in print, where the browser would
 * take the character from another font, which no PDF has.
 */
function drawablePieces(text: string, style: TextSegmentStyle): TextSegment[] {
  const characters = charactersOfFace(style.cssFamily);
  const hasAll = (part: string): boolean => [...part].every(character => characters!.has(character.codePointAt(0)!));
  if (!characters || hasAll(text)) return [{ style, text }];
  const { family } = fontCatalog[0]!;
  const signStyle: TextSegmentStyle = { ...style, fontFamily: family, fontVariant: 'regular', cssFamily: family };
  return Array.from(graphemes.segment(text), ({ segment }) => {
    if (hasAll(segment)) return { style, text: segment };
    const similar = segment.replace(/\p{Cf}/gu, '').replace(/\p{Zs}/gu, ' ').replace(/[\u2010\u2011]/g, '-');
    return hasAll(similar) ? { style, text: similar } : { style: signStyle, text: missingSign };
  });
}

export const canvasFontString = (cssFamily: string, size: number): string => `${size}px "${cssFamily}"`;

let measureContext: Canvas2D | undefined;

/** In points. */
export function measureSegmentWidth(text: string, { cssFamily, fontSizePt, letterSpacingPt }: TextSegmentStyle): number {
  measureContext ??= new OffscreenCanvas(10, 10).getContext('2d') ?? undefined;
  if (!measureContext) throw new Error('Could not create measurement canvas context');
  measureContext.font = canvasFontString(cssFamily, fontSizePt);
  measureContext.letterSpacing = `${letterSpacingPt}px`;
  return measureContext.measureText(text).width;
}

export const measureSegmentsWidth = (segments: readonly TextSegment[]): number =>
  segments.reduce((total, { text, style }) => total + measureSegmentWidth(text, style), 0);
