import { expect, test } from 'vitest';
import { withoutLooseSeparators } from './separators';

test.each([
  ['- - a - - b -', 'a - b'],
  ['- -', ''],
])('"%s" is shown as "%s"', (entries, shown) => {
  const list = entries.split(' ').map(entry => (entry === '-' ? 'separator' : entry));
  expect(withoutLooseSeparators(list).join(' ').replaceAll('separator', '-')).toBe(shown);
});
