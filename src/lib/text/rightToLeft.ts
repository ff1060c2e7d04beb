import createBidi from 'bidi-js';
import { lettersOf } from '../letters';
import { segmentsText, type TextParagraph, type TextSegment } from './textSegments';

const hasRightToLeft = /[\p{Script=Hebrew}\p{Script=Arabic}\p{Script=Syriac}\p{Script=Thaana}\p{Script=Nko}]/u;

let bidi: ReturnType<typeof createBidi> | undefined;

export type Direction = 'ltr' | 'rtl';

/** A paragraph runs as its first letter does, and all of its lines with it. */
export function directionOf(paragraph: string): Direction {
  if (!hasRightToLeft.test(paragraph)) return 'ltr';
  bidi ??= createBidi();
  return bidi.getEmbeddingLevels(paragraph).paragraphs[0]!.level === 1 ? 'rtl' : 'ltr';
}

/** A piece of a line that is drawn in one go. */
export interface LinePiece extends TextSegment {
  /** The place of its first character in the line. */
  start: number;
  /** It is read from right to left. */
  isTurned: boolean;
}

/**
 * The pieces of a line as they are seen from left to right. Words of Hebrew or Arabic stand alone, each with its letters in
 * reading order, which every painter turns round by itself; blanks and signs between them are pieces of their own.
 */
export function inVisualOrder(line: TextParagraph, direction: Direction): LinePiece[] {
  const text = segmentsText(line);
  if (direction === 'ltr' && !hasRightToLeft.test(text)) {
    let start = 0;
    return line.map(segment => ({ ...segment, start: (start += segment.text.length) - segment.text.length, isTurned: false }));
  }
  bidi ??= createBidi();
  const levels = bidi.getEmbeddingLevels(text, direction);
  const styles = line.flatMap(segment => Array.from({ length: segment.text.length }, () => segment.style));
  const letters = lettersOf(text).flatMap((letter, index) => Array.from({ length: letter.length }, (_, part) => ({ letter, index, part })));
  const isWord = (letter: string): boolean => /^[\p{L}\p{M}\p{Cf}]/u.test(letter);
  const pieces: (LinePiece & { last: number })[] = [];
  const done = new Set<number>();
  for (const unit of bidi.getReorderedIndices(text, levels)) {
    const { letter, index, part } = letters[unit]!;
    if (done.has(index)) continue; // the rest of an emoji, or of a letter with accents
    done.add(index);
    const before = pieces.at(-1);
    const style = styles[unit]!;
    const start = unit - part;
    const isTurned = levels.levels[start]! % 2 === 1;
    const isNext = before !== undefined && before.style === style && before.isTurned === isTurned;
    if (isNext && isTurned && index === before.last - 1 && isWord(letter) && isWord(before.text)) {
      Object.assign(before, { text: letter + before.text, start, last: index });
    } else if (isNext && !isTurned && index === before.last + 1) {
      Object.assign(before, { text: before.text + letter, last: index });
    } else {
      pieces.push({ style, text: (isTurned && bidi.getMirroredCharacter(letter)) || letter, start, isTurned, last: index });
    }
  }
  return pieces;
}

const joinedLetter = /[\p{Script=Arabic}\p{M}]/u;
const joiner = '\u200d';
/** At the end of a text a browser takes the joiner for one that runs from left to right, unless this follows. */
const rightToLeftMark = '\u200f';

/** A part of an Arabic word, which has a style of its own, with the signs that let its outer letters join the rest of the word. */
export function withJoinedEnds(part: string, line: string, start: number): string {
  const end = start + part.length;
  const isJoined = (place: number): boolean => [place - 1, place].every(at => joinedLetter.test(line[at] ?? ''));
  return (isJoined(start) ? joiner : '') + part + (isJoined(end) ? joiner + rightToLeftMark : '');
}
