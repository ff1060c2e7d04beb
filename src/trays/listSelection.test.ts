import { expect, test } from 'vitest';
import { selectInList } from './listSelection';

const visible = ['a', 'b', 'c', 'd', 'e'];
type Anchor = string | null;

test.each<{ name: string; selected: string; anchor: Anchor; click: string; keys?: string; expected: string; anchorAfter: Anchor }>([
  { name: 'alone', selected: 'a b', anchor: 'a', click: 'd', expected: 'd', anchorAfter: 'd' },
  { name: 'with Ctrl joins', selected: 'd', anchor: 'd', click: 'a', keys: 'ctrl', expected: 'd a', anchorAfter: 'a' },
  { name: 'with Ctrl leaves', selected: 'd a', anchor: 'a', click: 'd', keys: 'ctrl', expected: 'a', anchorAfter: 'd' },
  { name: 'with Shift takes the range upwards', selected: 'd a', anchor: 'd', click: 'b', keys: 'shift', expected: 'b c d', anchorAfter: 'd' },
  { name: 'with Ctrl and Shift adds the range', selected: 'e c', anchor: 'b', click: 'd', keys: 'ctrl shift', expected: 'e c b d', anchorAfter: 'b' },
  { name: 'with Shift alone, before any other', selected: '', anchor: null, click: 'c', keys: 'shift', expected: 'c', anchorAfter: 'c' },
  { name: 'with Shift after a filter has hidden the anchor', selected: 'a', anchor: 'hidden', click: 'c', keys: 'shift', expected: 'c', anchorAfter: 'c' },
])('a click $name', ({ selected, anchor, click, keys = '', expected, anchorAfter }) => {
  const press = { id: click, shiftKey: keys.includes('shift'), isToggle: keys.includes('ctrl') };
  const after = selectInList({ selectedIds: selected.split(' ').filter(Boolean), anchor }, press, visible);
  expect(after).toEqual({ selectedIds: expected.split(' '), anchor: anchorAfter });
});
