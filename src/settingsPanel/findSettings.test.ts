import { expect, test } from 'vitest';
import { findSettings } from './findSettings';

const sections = [
  { title: 'Project Settings', words: 'bleed, trim', texts: ['Image Gap', 'Set a background color for all spreads. Click the bar to pick a color.'] },
  { title: 'User Settings', words: 'theme', texts: ['Swap positions of Photo Library and Spreads tray.'] },
  { title: 'Canvas & Display', partOf: 'User Settings', words: 'adjacent spreads', texts: ['Units'] },
];

test.each([
  { search: '', found: ['Project Settings', 'User Settings', 'Canvas & Display'] },
  { search: ' BLEED ', found: ['Project Settings'] },
  { search: 'spreads', found: ['Canvas & Display', 'Project Settings', 'User Settings'] },
  { search: 'gap trim', found: ['Project Settings'] },
  { search: 'gap theme', found: [] },
  { search: 'user', found: ['User Settings', 'Canvas & Display'] },
])('"$search" leads to $found', ({ search, found }) => {
  expect(findSettings(sections, search).map(({ section }) => section.title)).toEqual(found);
});

test('what was found stands in a piece of its text', () => {
  const [found] = findSettings(sections, 'spreads click');
  expect(found?.match).toEqual({ token: 'spreads', before: '…ackground color for all ', found: 'spreads', after: '. Click the bar to pick a color.' });
});
