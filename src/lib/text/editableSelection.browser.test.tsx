import { afterEach, expect, test } from 'vitest';
import { collectTextNodes, getEditableSelection, rangeFromOffsets, setEditableSelection } from './editableSelection';

const element = document.createElement('div');
element.innerHTML = 'ab<span>cde<b>f</b></span><br>gh<br>';
document.body.append(element);
afterEach(() => window.getSelection()?.removeAllRanges());

test('text is counted across spans and line breaks', () => {
  expect(collectTextNodes(element).map(({ len, isBr }) => (isBr ? 'break' : len))).toEqual([2, 3, 1, 'break', 2, 'break']);
});

test.each([
  [1, 4, 'bcd'],
  [5, 8, 'fg'],
  [0, 99, 'abcdefgh'],
])('characters %i to %i are selected', (start, end, text) => {
  setEditableSelection(element, start, end);
  expect(window.getSelection()?.getRangeAt(0).cloneContents().textContent).toBe(text);
});

test('a caret after the last line break stands after it', () => {
  const range = rangeFromOffsets(element, 10, 10);
  expect([range.startContainer, range.startOffset]).toEqual([element, element.childNodes.length]);
});

test.each([[0, 0], [1, 4], [5, 6], [6, 7], [9, 10]])('the selection from %i to %i is found again', (start, end) => {
  setEditableSelection(element, start, end);
  expect(getEditableSelection(element)).toEqual({ start, end });
});

test('a selection dragged backwards is in order, and one that begins outside is none', () => {
  const [text, inSpan] = [element.firstChild!, element.querySelector('b')!.firstChild!];
  window.getSelection()!.setBaseAndExtent(inSpan, 1, text, 1);
  expect(getEditableSelection(element)).toEqual({ start: 1, end: 6 });
  window.getSelection()!.setBaseAndExtent(document.body, 0, text, 1);
  expect(getEditableSelection(element)).toBeNull();
});
