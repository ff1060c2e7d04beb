import { expect, test } from 'vitest';
import { openBook, press, spread } from '../../../test/book';
import { askToClearBorders, askToClearCorners, changeBookLook, colorAllSpreads, colorSpreads } from './bookLook';

const release = (): KeyboardEvent => ({ repeat: false }) as KeyboardEvent;

test('what changes while the hand holds a slider is one undo step, and the project is unsaved', () => {
  const store = openBook([spread('a', '1-0', ['l1'])]);
  for (const size of [1, 4, 9]) changeBookLook(store, 'imageBorderSize', size);
  store.interrupt(release());
  changeBookLook(store, 'imageBorderSize', 12);
  expect(store.isUnsaved).toBe(true);
  store.undo();
  expect(store.project.imageBorderSize).toBe(9);
  store.undo();
  expect(store.project.imageBorderSize).toBe(0);
});

test('spreads take a colour of their own, and give it up for that of the book', () => {
  const store = openBook([{ ...spread('cover', '1-0'), isCover: true }, spread('a', '1-0'), spread('b', '1-0')]);
  const colors = () => store.project.spreads.map(({ backgroundColor }) => backgroundColor);
  expect(colorSpreads(store, ['cover', 'a'], '#aa0000')).toBe(true);
  expect(colorSpreads(store, ['cover', 'a'], '#aa0000')).toBe(false);
  expect(colors()).toEqual([undefined, '#aa0000', undefined]);
  colorAllSpreads(store, '#aa0000');
  expect([store.project.backgroundColor, ...colors()]).toEqual(['#aa0000', undefined, undefined, undefined]);
  store.undo();
  expect(colors()).toEqual([undefined, '#aa0000', undefined]);
  colorSpreads(store, ['a']);
  expect(colors()).toEqual([undefined, undefined, undefined]);
});

test('borders and corners of single photos go after a question, and come back with undo', async () => {
  const own = { individualBorder: { enabled: true, size: 3, color: '#00ff00', anchor: 'image' }, cornerRadiusPt: 7 } as const;
  const photo = spread('a', '1-0', ['l1']);
  const store = openBook([{ ...photo, images: photo.images.map(placement => ({ ...placement, ...own })) }]);
  const styles = () => Object.keys(own).filter(field => field in store.project.spreads[0]!.images[0]!);
  void askToClearBorders(store);
  await press(store, 'Cancel');
  expect(styles()).toEqual(['individualBorder', 'cornerRadiusPt']);
  void askToClearBorders(store);
  await press(store, 'Clear All');
  expect(styles()).toEqual(['cornerRadiusPt']);
  void askToClearCorners(store);
  await press(store, 'Clear All');
  expect(styles()).toEqual([]);
  store.undo();
  store.undo();
  expect(styles()).toEqual(['individualBorder', 'cornerRadiusPt']);
});
