import type { TextEffect, TextOverlay, TextRun } from '../../types/text';
import type { Canvas2D } from '../drawing/canvas2d';
import { type Face, faceOf, piecesByFace, shownText } from './letterFaces';
import { isFinish } from './printFinishes';
import { resolveRunStyle } from './textRuns';

/** How a piece of text is drawn. Lengths in points. */
export interface TextSegmentStyle extends Face {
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

/** The text by paragraphs, each piece with the face, size and colour in which it is drawn. Together they have each character of the text. */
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
      for (const { text, face } of piecesByFace(line, runStyle)) {
        appendTextSegment(paragraphs.at(-1)!, styleIn(face, text, runStyle), text);
      }
    });
  }
  return { paragraphs, baseStyle };

  function toSegmentStyle(run: TextRun): TextSegmentStyle {
    const { fontFamily, fontSize, color, bold, italic, underline, effect } = resolveRunStyle(run, style);
    const fontSizePt = (fontSize / 100) * pageHeightPt;
    return {
      ...faceOf(fontFamily, bold, italic),
      fontSizePt,
      letterSpacingPt: (style.letterSpacing || 0) * fontSizePt,
      color,
      underline,
      ...(effect && isFinish(effect) && { effect }), // one whose gloss is at 0 while its slider is held is plain ink
    };
  }
}

/** Letters that join hands are never spaced. */
const joinedLetters = /\p{Script=Arabic}/u;

function styleIn(face: Face, text: string, style: TextSegmentStyle): TextSegmentStyle {
  if (face.cssFamily === style.cssFamily) return style;
  return { ...style, ...face, ...(joinedLetters.test(text) && { letterSpacingPt: 0 }) };
}

export const canvasFontString = (cssFamily: string, size: number): string => `${size}px "${cssFamily}"`;

let measureContext: Canvas2D | undefined;

/** In points. */
export function measureSegmentWidth(text: string, { cssFamily, fontSizePt, letterSpacingPt }: TextSegmentStyle): number {
  measureContext ??= new OffscreenCanvas(10, 10).getContext('2d') ?? undefined;
  if (!measureContext) throw new Error('Could not create measurement canvas context');
  measureContext.font = canvasFontString(cssFamily, fontSizePt);
  measureContext.letterSpacing = `${letterSpacingPt}px`;
  return measureContext.measureText(shownText(text, cssFamily)).width;
}

export const measureSegmentsWidth = (segments: readonly TextSegment[]): number =>
  segments.reduce((total, { text, style }) => total + measureSegmentWidth(text, style), 0);
