import { expect, test, vi } from 'vitest';
import { openBook, spread } from '../../test/book';
import { framePlaces } from '../project/spreadLayouts';
import { followPhotos, selectByPress } from './selection';

const frames = ['a', 'b', 'c', 'd'].map((id, index) => ({ id, xPt: 100 * index, yPt: 10 * (index % 2), widthPt: 90, heightPt: 50 }));
const plain = { button: 0, shiftKey: false, ctrlKey: false, metaKey: false };

test.each([
  { name: 'selects it alone', before: [], press: {}, pressed: 'b', after: ['b'] },
  { name: 'keeps the group that it belongs to', before: ['a', 'b'], press: {}, pressed: 'b', after: ['a', 'b'] },
  { name: 'beside the group ends it', before: ['a', 'b'], press: {}, pressed: 'c', after: ['c'] },
  { name: 'with Ctrl adds it to the group', before: ['a'], press: { ctrlKey: true }, pressed: 'c', after: ['a', 'c'] },
  { name: 'with Ctrl takes it out of the group', before: ['a', 'c'], press: { ctrlKey: true }, pressed: 'a', after: ['c'] },
  { name: 'with Shift selects all in between', before: ['a'], press: { shiftKey: true }, pressed: 'c', after: ['a', 'b', 'c'] },
  { name: 'with the right button changes nothing', before: ['a'], press: { button: 2 }, pressed: 'c', after: ['a'] },
])('a press on a frame $name', ({ before, press, pressed, after }) => {
  const { selection } = selectByPress({ selectedPlaceholderIds: before, multiSelectMode: true }, pressed, { ...plain, ...press }, frames);
  expect(selection.selectedPlaceholderIds).toEqual(after);
});

test('on macOS, Ctrl and a click opens the menu for the group that is there', () => {
  vi.stubGlobal('navigator', { platform: 'MacIntel' });
  const before = { selectedPlaceholderIds: ['a', 'c'], multiSelectMode: true };
  expect(selectByPress(before, 'a', { ...plain, ctrlKey: true }, frames).selection).toEqual(before);
  expect(selectByPress(before, 'a', { ...plain, metaKey: true }, frames).selection.selectedPlaceholderIds).toEqual(['c']);
});

test('with Shift, photos that touch a selected one are left alone', () => {
  const row = spread('s', '4-21');
  const { project } = openBook([row], { imageGap: 0 });
  const press = (before: string[], pressed: string) =>
    selectByPress({ selectedPlaceholderIds: before, multiSelectMode: true }, pressed, { ...plain, shiftKey: true }, framePlaces(project, row)).selection;
  expect(press([], 'img2').selectedPlaceholderIds).toEqual(['img2']);
  expect(press(['img1'], 'img2').selectedPlaceholderIds).toEqual(['img1', 'img2']);
});

/** Photos in the three frames of a spread, "-" for none. */
test.each([
  { name: 'a photo goes elsewhere', before: 'abc', now: 'cba', selected: [1], after: [3] },
  { name: 'selected photos change places', before: 'abc', now: 'bac', selected: [1, 2], after: [2, 1] },
  { name: 'a photo moves to an empty frame', before: 'a-b', now: '-ab', selected: [1], after: [2] },
  { name: 'another copy of it stays where it was', before: 'aab', now: 'baa', selected: [1], after: [3] },
  { name: 'both copies go elsewhere', before: 'aab', now: 'baa', selected: [1, 2], after: [2, 3] },
  { name: 'another photo takes its place', before: 'abc', now: 'dbc', selected: [1, 2], after: [] },
  { name: 'a photo comes into an empty frame', before: '-bc', now: 'abc', selected: [1], after: [] },
  { name: 'its frame stays empty', before: 'abc', now: '-bc', selected: [1], after: [1] },
])('what is selected after $name', ({ before, now, selected, after }) => {
  const holding = (photos: string) => {
    const { images, ...rest } = spread('s', '3-0');
    return { ...rest, images: images.map((frame, index) => (photos[index] === '-' ? frame : { ...frame, imageId: photos[index]! })) };
  };
  const ids = selected.map(number => `img${number}`);
  expect(followPhotos(ids, holding(before), holding(now)).toSorted()).toEqual(after.map(number => `img${number}`).toSorted());
});
