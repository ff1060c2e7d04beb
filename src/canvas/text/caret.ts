import type { Rect } from '../../lib/photoInFrame';
import { lettersOf } from '../../lib/letters';
import type { TextLayout, TextLayoutLine, TextLayoutSegment } from '../../lib/text/textLayout';
import { measureSegmentWidth } from '../../lib/text/textSegments';

/**
 * Where characters stand in a text that is laid out. Places in the text count its characters; lengths are points from the upper
 * left corner of its box, before it is turned.
 */
export interface TypedText {
  content: string;
  layout: TextLayout;
}

/** A place at which a line breaks belongs to the line that begins there. */
export function lineAt({ layout: { lines } }: TypedText, place: number): number {
  return Math.max(
    0,
    lines.findLastIndex(({ start }) => start <= place),
  );
}

/** Its width is 0. */
export function caretAt(text: TypedText, place: number): Rect {
  const line = text.layout.lines[lineAt(text, place)]!;
  return { ...boxOfLine(text, line), left: xIn(text, line, place), width: 0 };
}

function boxOfLine({ layout }: TypedText, { relXPt, relTopYPt, widthPt, heightPt }: TextLayoutLine): Rect {
  return { left: relXPt + layout.blockWidthPt / 2, top: relTopYPt + layout.blockHeightPt / 2, width: widthPt, height: heightPt };
}

function xIn(text: TypedText, line: TextLayoutLine, place: number): number {
  const { left } = boxOfLine(text, line);
  const before = line.segments.find(({ start, end }) => start < place && place <= end);
  const last = line.segments.toSorted((a, b) => a.end - b.end).at(-1);
  const segment = before ?? line.segments.find(({ start }) => start === place) ?? last;
  return segment ? left + xInSegment(text, segment, place) : left;
}

function xInSegment({ content }: TypedText, segment: TextLayoutSegment, place: number): number {
  const { start, end, dxPt, widthPt, isTurned } = segment;
  const behind = place >= end ? widthPt : place <= start ? 0 : measureSegmentWidth(content.slice(start, place), segment);
  return dxPt + (isTurned ? widthPt - behind : behind);
}

/** The place next to a point. */
export function placeAt(text: TypedText, { x, y }: { x: number; y: number }): number {
  const { lines } = text.layout;
  const line = lines.find(one => y < boxOfLine(text, one).top + one.heightPt) ?? lines.at(-1)!;
  return placeInLine(text, line, x);
}

export function placeInLine(text: TypedText, line: TextLayoutLine, x: number): number {
  const { left } = boxOfLine(text, line);
  let [nearest, distance] = [line.start, Infinity];
  for (const segment of line.segments) {
    let place = segment.start;
    for (const letter of ['', ...lettersOf(text.content.slice(segment.start, segment.end))]) {
      place += letter.length;
      const away = Math.abs(left + xInSegment(text, segment, place) - x);
      if (away < distance) [nearest, distance] = [place, away];
    }
  }
  return nearest;
}

/** Behind the last character that a line shows. */
export function endOfLine({ segments, start }: TextLayoutLine): number {
  return Math.max(start, ...segments.map(({ end }) => end));
}

/** What lies behind selected characters. An empty line shows a little, too. */
export function selectionBoxes(text: TypedText, start: number, end: number): Rect[] {
  return text.layout.lines.flatMap(line => {
    const box = boxOfLine(text, line);
    if (line.segments.length === 0) return start <= line.start && line.start < end ? [{ ...box, width: 0.3 * box.height }] : [];
    return line.segments
      .filter(segment => segment.start < end && start < segment.end)
      .map(segment => {
        const ends = [start, end].map(place => box.left + xInSegment(text, segment, place)) as [number, number];
        return { ...box, left: Math.min(...ends), width: Math.abs(ends[1] - ends[0]) };
      });
  });
}
