import createBidi from 'bidi-js';
import { segmentsText, type TextParagraph, type TextSegment } from './textSegments';

const hasRightToLeft = /[\p{Script=Hebrew}\p{Script=Arabic}\p{Script=Syriac}\p{Script=Thaana}\p{Script=Nko}]/u;

let bidi: ReturnType<typeof createBidi> | undefined;

/**
 * The pieces of a line as they are seen from left to right. Words of Hebrew or Arabic stand alone, each with its letters in
 * reading order, which every painter turns round by itself; blanks and signs between them are pieces of their own.
 */
export function inVisualOrder(line: TextParagraph): TextParagraph {
  const text = segmentsText(line);
  if (!hasRightToLeft.test(text)) return line;
  bidi ??= createBidi();
  const levels = bidi.getEmbeddingLevels(text);
  const styles = line.flatMap(segment => Array.from({ length: segment.text.length }, () => segment.style));
  const isWord = (index: number): boolean => /[\p{L}\p{M}]/u.test(text[index]!);
  const pieces: (TextSegment & { last: number })[] = [];
  for (const index of bidi.getReorderedIndices(text, levels)) {
    const before = pieces.at(-1);
    const style = styles[index]!;
    const isTurned = levels.levels[index]! % 2 === 1;
    if (before && before.style === style && isTurned && index === before.last - 1 && isWord(index) && isWord(before.last)) {
      before.text = text[index]! + before.text;
    } else if (before && before.style === style && !isTurned && index === before.last + 1 && levels.levels[before.last]! % 2 === 0) {
      before.text += text[index]!;
    } else {
      const sign = isTurned ? (bidi.getMirroredCharacter(text[index]!) ?? text[index]!) : text[index]!;
      pieces.push({ style, text: sign, last: index });
    }
    pieces.at(-1)!.last = index;
  }
  return pieces.map(({ style, text: piece }) => ({ style, text: piece }));
}
