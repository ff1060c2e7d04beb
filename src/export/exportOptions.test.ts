import { expect, test } from 'vitest';
import { chooseSpreads, type ExportOptions, leftOverFiles, safeFileName, sheetFileName } from './exportOptions';

const options: ExportOptions = {
  format: 'jpeg',
  pdfLayout: 'spreads',
  colorSpace: 'srgb',
  coverExportOption: 'none',
  exportEmptySpreadsAsIs: false,
  includeProofingNumbers: false,
  exportRange: 'all',
  rangeFrom: 1,
  rangeTo: 1,
  customFilename: '',
  innerBleedFillTotalIn: 0,
};

/** A full stop is an empty spread. The answer names each spread with its place and, where not both, its pages. */
function choose(book: string, change: Partial<ExportOptions>): string {
  const { chosen } = chooseSpreads([...book], spread => spread !== '.', { ...options, ...change });
  return chosen.map(({ spread, number, sides }) => `${spread}${number}${sides.length === 2 ? '' : sides[0]}`).join(' ');
}

test.each([
  { name: 'pictures leave out every empty spread, and the others keep their numbers', book: 'a.b..', change: {}, expected: 'a1 b3' },
  { name: 'a PDF leaves out the empty spreads at its end alone', book: 'a.b..', change: { format: 'pdf' as const }, expected: 'a1 .2 b3' },
  { name: 'empty spreads are kept when the user wants them', book: 'a.b.', change: { exportEmptySpreadsAsIs: true }, expected: 'a1 .2 b3 .4' },
  { name: 'a range counts empty spreads too', book: 'a.bcd', change: { exportRange: 'spreads' as const, rangeFrom: 3, rangeTo: 4 }, expected: 'b3 c4' },
  {
    name: 'a range of pages takes half spreads',
    book: 'abcd',
    change: { exportRange: 'pages' as const, pdfLayout: 'pages' as const, rangeFrom: 4, rangeTo: 5 },
    expected: 'b2right c3left',
  },
])('$name', ({ book, change, expected }) => expect(choose(book, change)).toBe(expected));

test('what earlier exports of the book left in a folder is known by its names', () => {
  const ofBook = ['Zoë-Cover.jpg', 'Zoë-spread-001.jpg', 'Zoë-spread-002-L.jpg', 'Zoë-spread-1234-R-fill.jpg'.normalize('NFD')];
  const present = [...ofBook, 'zoë-SPREAD-002.JPG', 'Zoë-spread-001.pdf', 'Zoë & Ben-spread-003.jpg', 'Zoë-spread-004 copy.jpg', 'spread-005.jpg'];
  expect(leftOverFiles(present, ['Zoë-spread-001.jpg', 'Zoë-spread-002.jpg'], 'Zoë', 'jpg')).toEqual([ofBook[0], ofBook[2], ofBook[3]]);
});

test('files are named after the project or as the user wants, with what every system can store', () => {
  expect([
    sheetFileName('Album', 'jpg', { number: 4 }),
    sheetFileName('Album', 'jpg', { number: 12, side: 'left' }),
    sheetFileName('', 'jpg', { number: 1234, side: 'right', isWidened: true }),
  ]).toEqual(['Album-spread-004.jpg', 'Album-spread-012-L.jpg', 'spread-1234-R-fill.jpg']);
  expect(['Emma & Lucas', '../a/b:c?', 'trailing. ', 'con', ' '].map(safeFileName)).toEqual(['Emma & Lucas', '-a-b-c-', 'trailing', '_con', '']);
});
