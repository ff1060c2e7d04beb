import { afterEach, expect, test } from 'vitest';
import { collectTextNodes, rangeFromOffsets, setEditableSelection } from './editableSelection';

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
