import { expect, test } from 'vitest';
import { openBook, photosOn, spread } from '../../../test/book';
import type { Placement, Spread } from '../../types/spreads';
import { movePhoto, placePhoto, swapPhotos, updateImageTransform } from './placements';

const red = { type: 'solid' as const, color: '#AA0000' };
const border = { enabled: true, size: 3, color: '#000000', anchor: 'image' as const };
const at = { spreadId: 'one', placeholderId: 'img1' };

function bookWith(styles: Record<string, Partial<Placement>>) {
  const one: Spread = spread('one', '3-0-v', ['a', 'b']);
  const images = one.images.map(placement => ({ ...placement, ...styles[placement.placeholderId] }));
  const store = openBook([{ ...one, images }], { library: 'c' });
  return { store, frame: (id: string) => store.project.spreads[0]!.images.find(({ placeholderId }) => placeholderId === id)! };
}

test('new content keeps the fill and corners of its frame, and loses what it lacks', () => {
  const { store, frame } = bookWith({ img1: { colorFill: red, individualBorder: border, cornerRadiusPt: 7 } });
  placePhoto(store, at, 'c');
  expect(frame('img1')).toMatchObject({ imageId: 'c', colorFill: red, cornerRadiusPt: 7 });
  expect(frame('img1')).not.toHaveProperty('individualBorder');
});

test('a crop leaves a photo mirrored as it was', () => {
  const { store, frame } = bookWith({ img1: { transform: { scale: 1, focalX: 0.5, focalY: 0.5, flipH: true } } });
  updateImageTransform(store, at, { scale: 1.4, focalX: 0.4, focalY: 0.5 });
  expect(frame('img1').transform).toEqual({ scale: 1.4, focalX: 0.4, focalY: 0.5, fit: 'cover', rotation: 0, flipH: true });
});

test('photos change places in one step: borders travel, fills stay', () => {
  const { store, frame } = bookWith({ img1: { colorFill: red, individualBorder: border } });
  swapPhotos(store, 'one', 'img1', 'img2');
  expect([frame('img1').imageId, frame('img2').imageId]).toEqual(['b', 'a']);
  expect([frame('img1').colorFill, frame('img1').individualBorder]).toEqual([red, undefined]);
  expect([frame('img2').colorFill, frame('img2').individualBorder]).toEqual([undefined, border]);
  store.undo();
  expect(photosOn(store, 'one')).toEqual(['a', 'b']);
});

test.each([
  { name: 'fresh', resetTransformsOnImageSwap: true, scale: 1 },
  { name: 'as it was', resetTransformsOnImageSwap: false, scale: 2 },
])('a moved photo leaves an empty frame, its crop $name', ({ resetTransformsOnImageSwap, scale }) => {
  const store = openBook([spread('one', '3-0-v', ['a', 'b'])], { settings: { resetTransformsOnImageSwap } });
  updateImageTransform(store, at, { scale: 2, focalX: 0.3, focalY: 0.5 });
  movePhoto(store, 'one', 'img1', 'img2');
  const [left, taken] = store.project.spreads[0]!.images;
  expect([left?.imageId, taken?.imageId, taken?.transform?.scale]).toEqual([undefined, 'a', scale]);
});
