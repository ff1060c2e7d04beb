import { describe, expect, test } from 'vitest';
import { openBook, spread } from '../../../test/book';
import { formatPageNumber } from '../../lib/text/pageNumbers';
import type { TextOverlay, TextStyle } from '../../types/text';
import type { ProjectStore } from '../projectStore';
import { changeBookLook } from './bookLook';
import { changePageNumbering, togglePageNumbering } from './pageNumbers';
import { putSpread, withoutSpreads } from './spreadRecords';

const numbering = { prefix: '', startAt: 1 };

test.each([
  { page: 29, format: 'upper-alpha', expected: 'AC' },
  { page: 703, format: 'lower-alpha', expected: 'aaa' },
  { page: 1990, format: 'lower-roman', expected: 'mcmxc' },
  { page: 14, format: 'upper-roman', prefix: 'p. ', expected: 'p. XIV' },
  { page: 1, format: 'numbers', startAt: 5, expected: '5' },
] as const)('page $page in $format is $expected', ({ expected, page, ...settings }) => {
  expect(formatPageNumber(page, { ...numbering, ...settings })).toBe(expected);
});

describe('a numbered book', () => {
  const numbersOf = ({ project }: ProjectStore) =>
    project.spreads.map(
      ({ id, texts = [] }) =>
        `${id} ${texts
          .filter(text => text.autoPageNumber)
          .map(text => text.content)
          .join()}`,
    );
  const left = (store: ProjectStore, index = 1) => store.project.spreads[index]!.texts!.find(text => text.autoPageNumber?.side === 'left')!.style;

  function numbered(): ProjectStore {
    const store = openBook([{ ...spread('cover', '1-0'), isCover: true }, spread('a', '1-0'), spread('b', '2-0'), spread('c', '3-0')]);
    togglePageNumbering(store);
    return store;
  }

  test('has a number on every page but the cover, until it is switched off', () => {
    const store = numbered();
    expect(numbersOf(store)).toEqual(['cover ', 'a 1,2', 'b 3,4', 'c 5,6']);
    togglePageNumbering(store);
    expect(numbersOf(store)).toEqual(['cover ', 'a ', 'b ', 'c ']);
    expect(store.project.spreads[1]).not.toHaveProperty('texts');
  });

  test('keeps them right when spreads move, go and come, in the same undo step', () => {
    const store = numbered();
    store.change('Move', project => ({ ...project, spreads: [0, 3, 1, 2].map(index => project.spreads[index]!) }));
    expect(numbersOf(store)).toEqual(['cover ', 'c 1,2', 'a 3,4', 'b 5,6']);
    store.change('Delete', project => withoutSpreads(project, new Set(['a'])));
    changePageNumbering(store, { color: '#aa0000', startAt: 11 });
    store.change('Add', project => ({ ...project, spreads: [...project.spreads, spread('d', '1-0')] }));
    expect(numbersOf(store)).toEqual(['cover ', 'c 11,12', 'b 13,14', 'd 15,16']);
    expect(left(store, 3)).toEqual(left(store, 1));
    store.undo();
    store.undo();
    store.undo();
    expect(numbersOf(store)).toEqual(['cover ', 'c 1,2', 'a 3,4', 'b 5,6']);
  });

  test('leaves out a number that was deleted', () => {
    const store = numbered();
    store.change('Delete text', project => putSpread(project, { ...project.spreads[1]!, texts: project.spreads[1]!.texts!.slice(1) }));
    store.change('Move', project => ({ ...project, spreads: project.spreads.toReversed() }));
    expect(numbersOf(store)).toContain('a 6');
  });

  test('keeps them at the margins when those change, and lets one be that was moved elsewhere', () => {
    const store = numbered();
    const distances = ({ x, y, width, fontSize }: TextStyle) => [((x - width / 2) / 100) * 1728, ((100 - y - 0.6 * fontSize) / 100) * 576];
    const moved = (text: TextOverlay): TextOverlay => ({ ...text, style: { ...text.style, x: 25, y: 50 } });
    store.change('Move', project => putSpread(project, { ...project.spreads[2]!, texts: project.spreads[2]!.texts!.map(moved) }));
    const inset = 72 * (0.125 + 0.6);
    expect(distances(left(store))).toEqual([expect.closeTo(inset), expect.closeTo(inset)]);
    changeBookLook(store, 'projectSafetyMargin', 0.75);
    changeBookLook(store, 'projectBleed', 0.25);
    expect(distances(left(store))).toEqual([expect.closeTo(72), expect.closeTo(72)]);
    changeBookLook(store, 'projectSafetyMargin', 0.1);
    expect(distances(left(store))).toEqual([expect.closeTo(72 * 0.35), expect.closeTo(72 * 0.35)]);
    expect(left(store, 2)).toMatchObject({ x: 25, y: 50 });
  });

  test.each([
    { where: 'in the middle below its page', place: { x: 25 } },
    { where: 'into the margin', place: { x: 25, y: 94 } },
  ])('has a number that was moved $where there again when a margin was only tried out', ({ place }) => {
    const store = numbered();
    const moved = (text: TextOverlay): TextOverlay => ({ ...text, style: { ...text.style, ...place } });
    store.change('Move', project => putSpread(project, { ...project.spreads[1]!, texts: project.spreads[1]!.texts!.map(moved) }));
    const before = left(store);
    for (const margin of [0.9, 0.1, 0.5, 0.6]) changeBookLook(store, 'projectSafetyMargin', margin);
    expect(left(store)).toEqual(before);
  });

  test('keeps the outer and bottom edge of a number that grows, and goes to the very corner at most', () => {
    const store = numbered();
    const before = left(store);
    changePageNumbering(store, { fontSizePct: 4 });
    const after = left(store);
    expect(after.width).toBe(2 * before.width);
    expect(after.x - after.width / 2).toBeCloseTo(before.x - before.width / 2);
    expect(after.y + (after.fontSize * 1.2) / 2).toBeCloseTo(before.y + (before.fontSize * 1.2) / 2);
    changePageNumbering(store, { cornerOffsetIn: -0.75 });
    expect(left(store).x - left(store).width / 2).toBeGreaterThanOrEqual(0);
  });
});
