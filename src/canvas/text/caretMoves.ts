import type { KeyboardEvent, MouseEvent } from 'react';
import { followPointer } from '../../ui/followPointer';
import { caretAt, endOfLine, lineAt, placeAt, placeInLine, type TypedText } from './caret';
import type { CharacterRange, Typing } from './typing';

interface CaretMove {
  place: number;
  /** The column that the caret keeps as it goes over shorter lines. */
  column?: number;
}

/** Where a key takes the caret that goes by the lines that one sees; the field knows nothing of them. All other keys are its own. */
export function placeAfterKey({ key, ctrlKey, metaKey, altKey }: KeyboardEvent, text: TypedText, place: number, column?: number): CaretMove | undefined {
  const { lines } = text.layout;
  const index = lineAt(text, place);
  if (ctrlKey || altKey) return undefined;
  if (key === 'Home' || (metaKey && key === 'ArrowLeft')) return { place: lines[index]!.start };
  if (key === 'End' || (metaKey && key === 'ArrowRight')) return { place: endOfLine(lines[index]!) };
  if (metaKey || (key !== 'ArrowUp' && key !== 'ArrowDown')) return undefined;
  const next = lines[index + (key === 'ArrowUp' ? -1 : 1)];
  if (!next) return { place: key === 'ArrowUp' ? 0 : text.content.length };
  const x = column ?? caretAt(text, place).left;
  return { place: placeInLine(text, next, x), column: x };
}

/** A press puts the caret; dragged, it selects. Pressed twice it selects the word, three times the paragraph. */
export function selectWithPointer(event: MouseEvent, typing: Typing, text: TypedText, pxPerPt: number): void {
  event.preventDefault(); // the field keeps the focus
  if (event.button !== 0) return;
  const { layout, content } = text;
  const box = event.currentTarget.getBoundingClientRect(); // upright, about the turned one
  const angle = (-layout.rotationDeg * Math.PI) / 180;
  const placeOf = ({ clientX, clientY }: { clientX: number; clientY: number }): number => {
    const [x, y] = [(clientX - box.left - box.width / 2) / pxPerPt, (clientY - box.top - box.height / 2) / pxPerPt];
    return placeAt(text, {
      x: x * Math.cos(angle) - y * Math.sin(angle) + layout.blockWidthPt / 2,
      y: x * Math.sin(angle) + y * Math.cos(angle) + layout.blockHeightPt / 2,
    });
  };
  const place = placeOf(event);
  typing.focus();
  if (event.detail > 1) return typing.select(event.detail === 2 ? wordAt(content, place) : paragraphAt(content, place));
  typing.moveTo(place, { extending: event.shiftKey });
  followPointer(move => typing.moveTo(placeOf(move), { extending: true }));
}

const words = new Intl.Segmenter(undefined, { granularity: 'word' });

function wordAt(content: string, place: number): CharacterRange {
  const all = words.segment(content);
  const [before, behind] = [place - 1, place].map(at => all.containing(at));
  const word = behind?.isWordLike ? behind : (before ?? behind);
  return word ? { start: word.index, end: word.index + word.segment.length } : { start: 0, end: 0 };
}

function paragraphAt(content: string, place: number): CharacterRange {
  const end = content.indexOf('\n', place);
  return { start: content.lastIndexOf('\n', place - 1) + 1, end: end < 0 ? content.length : end };
}
