import { expect, test } from 'vitest';
import { refuseTooLarge } from './canvasLimit';
import type { ExportJob, ExportOutcome } from './exportJob';
import { reportOf } from './exportReport';

const picture = { widthPt: 8, heightPt: 4, cornerRadiusPt: 0, layers: [] };
const job: ExportJob = {
  format: 'jpeg',
  path: '/prints',
  colorSpace: 'srgb',
  dpi: 300,
  hasNumbers: false,
  fillWidthPx: 0,
  cover: { picture, sheets: [{}] },
  spreads: [1, 2, 3, 4].map(number => ({ picture, number, isBarePaper: false, sheets: [{}] })),
};
const full: ExportOutcome = { written: 4, failures: [], cover: 'written', missing: [] };
const missingOn = (number: number, ...names: string[]) => names.map(name => ({ number, name }));
const missing = [...missingOn(0, 'cloth.webp'), ...missingOn(4, 'a.jpg', 'd.jpg', 'e.jpg', 'f.jpg'), ...missingOn(2, 'a.jpg', 'b.jpg', 'c.jpg')]; // as they were read

test.each<{ name: string; outcome: Partial<ExportOutcome>; places?: Partial<ExportJob>; report: object }>([
  { name: 'with everything is a success', outcome: {}, report: { success: 'Successfully exported cover and 4 spread JPEG(s) to the selected folder.' } },
  {
    name: 'without some photos begins with them',
    outcome: { missing },
    report: {
      flaws:
        "8 photos or backgrounds couldn't be read and are missing on the cover and on spreads 2 and 4: cloth.webp, a.jpg, b.jpg, c.jpg, d.jpg and 2 more.\n" +
        'All else is there: exported cover and 4 spread JPEG(s) to the selected folder.',
    },
  },
  {
    name: 'as a PDF without a photo tells where it is',
    outcome: { written: 1, missing: missingOn(3, 'a.jpg') },
    places: { format: 'pdf', path: '/Book.pdf' },
    report: { flaws: "A photo or background couldn't be read and is missing on spread 3: a.jpg.\nBook PDF exported to /Book.pdf (with cover included)." },
  },
  {
    name: 'beside a PDF that is open elsewhere tells its new name',
    outcome: { written: 1, keptBeside: [{ wanted: 'D:\\Book.pdf', path: 'D:\\Book (2).pdf' }] },
    places: { format: 'pdf', path: 'D:\\Book.pdf' },
    report: {
      flaws: 'Another program has "Book.pdf" open, so the new PDF is called "Book (2).pdf".\nBook PDF exported to D:\\Book (2).pdf (with cover included).',
    },
  },
  {
    name: 'over a longer one names what is left of that',
    outcome: {},
    places: { leftOver: ['Album-spread-005.jpg'] },
    report: {
      flaws:
        'Successfully exported cover and 4 spread JPEG(s) to the selected folder.\n' +
        'The folder also holds Album-spread-005.jpg of an earlier export. Whoever prints all that lies there would print it too.',
    },
  },
  {
    name: 'with a page that failed counts it',
    outcome: { written: 3, failures: ['Too large.'] },
    report: { flaws: 'Exported 4 item(s) with 1 error(s). Too large.' },
  },
  {
    name: 'without its cover counts that as one item',
    outcome: { cover: { problem: 'Too large.' } },
    report: { flaws: 'Exported 4 item(s) with 1 error(s). Error rendering cover: Too large.' },
  },
  {
    name: 'as a PDF that failed tells where its cover is',
    outcome: { written: 0, failures: ['The disk is full.'] },
    places: { format: 'pdf', path: '/Book.pdf', coverPath: '/Cover.pdf' },
    report: { problem: 'PDF Export Failed: The disk is full.\nCover PDF exported to /Cover.pdf.' },
  },
  {
    name: 'that a full disk ended is none',
    outcome: { written: 2, failures: ['The disk is full.'], endedBy: 'The disk is full.' },
    report: { problem: 'JPEG Export Failed: The disk is full. 3 of 5 files had been written.' },
  },
  {
    name: 'of nothing at all is none',
    outcome: { written: 0, failures: ['No.', 'No.'], cover: { problem: 'No.' } },
    report: { problem: 'Failed to export 3 item(s). Error rendering cover: No. No.' },
  },
])('an export $name', ({ outcome, places, report }) => {
  expect(reportOf({ ...job, ...places }, { ...full, ...outcome })).toEqual(report);
});

test.each([
  { name: 'spreads', change: {}, ways: 'a PDF, or single pages' },
  { name: 'spreads with a cover', change: { hasCover: true }, ways: 'a PDF without the cover, or single pages' },
  { name: 'pages', change: { dpi: 900, isPages: true }, ways: 'a PDF' },
  { name: "a PDF's cover", change: { dpi: 900, pagesNeedCanvas: false, hasCover: true }, ways: 'a PDF without the cover' },
])('too large $name are refused with what would help', ({ change, ways }) => {
  const sheets = { bookSize: { widthPt: 1440, heightPt: 1440 }, dpi: 600, isPages: false, hasCover: false, pagesNeedCanvas: true, ...change };
  expect(() => refuseTooLarge(sheets)).toThrow(`Please export ${ways}.`);
  expect(() => refuseTooLarge({ ...sheets, dpi: 300 })).not.toThrow();
});
