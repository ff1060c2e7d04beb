import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openBook, photo, spread } from '../../test/book';
import type { FaceData } from '../types/photos';
import { placePhoto, updateImageTransform } from './changes/placements';
import { createSubjectDetection, detectPlacedPhotos } from './subjectDetection';

const at = (focalX: number): FaceData => ({ faces: [], focalX, focalY: 0.3, thumbnailWidth: 600, thumbnailHeight: 400 });
const withPicture = (id: string) => ({ ...photo(id), thumbnailUrl: `safe-file:///${id}` });

function bookWithPhotos(ids: string[]) {
  const store = openBook([spread('one', '3-0-v', ids.slice(0, 3))], { images: ids.map(withPicture) });
  const crops = () => store.project.spreads[0]!.images.map(({ transform }) => transform?.focalX);
  return { store, crops };
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('subjects move into sight where nobody has cropped and photos fill their frames, in one undo step', async () => {
  const { store, crops } = bookWithPhotos(['a', 'b', 'c', 'd', 'e']);
  updateImageTransform(store, { spreadId: 'one', placeholderId: 'img2' }, { scale: 1, focalX: 0.6, focalY: 0.5 });
  updateImageTransform(store, { spreadId: 'one', placeholderId: 'img3' }, { scale: 1, focalX: 0.5, focalY: 0.5, fit: 'contain' });
  store.markSaved(store.state.getState().revision);
  const progress: unknown[] = [];
  store.view.subscribe(({ detectionProgress }) => progress.push(detectionProgress));
  const onComplete = vi.fn();
  const detection = createSubjectDetection({
    store,
    isOn: true,
    detectFaces: async address => (address.endsWith('d') ? null : at(0.2)),
    onComplete,
  });
  await vi.runAllTimersAsync();
  expect([crops(), store.isUnsaved]).toEqual([[0.2, 0.6, 0.5], true]);
  expect(onComplete.mock.calls).toEqual([[{ movedPhotos: 1, isAskedFor: false }]]);
  expect(progress).toEqual([null, ...[0, 4, 5].map(current => ({ current, total: 5 })), null]);
  store.undo();
  expect(crops()).toEqual([0.5, 0.6, 0.5]);
  expect(store.project.images.map(({ faceData }) => faceData?.focalX ?? faceData)).toEqual([0.2, 0.2, 0.2, null, 0.2]);
  expect([await detection.detectImage('d'), store.view.getState().detectionProgress]).toEqual([null, null]);
});

test('a save in the middle holds what was found so far, and whoever leaves sees those subjects the next time', async () => {
  const { store, crops } = bookWithPhotos(['a', 'b', 'c', 'd', 'e']);
  const detection = createSubjectDetection({
    store,
    isOn: true,
    detectFaces: address => (address.endsWith('e') ? new Promise(() => {}) : Promise.resolve(at(0.2))),
  });
  const analysed = () => store.project.images.filter(({ faceData }) => faceData !== undefined).length;
  await vi.advanceTimersByTimeAsync(600);
  store.finishGestures();
  expect([analysed(), crops()]).toEqual([4, [0.5, 0.5, 0.5]]);
  await detection.finish();
  expect([crops(), store.isUnsaved]).toEqual([[0.2, 0.2, 0.2], true]);
});

test('while a project is saved to be left, nothing new is found that would have to be saved too; who stays has it all', async () => {
  const { store } = bookWithPhotos([...'abcdefghijkl']);
  const detectFaces = () => new Promise<FaceData>(resolve => setTimeout(() => resolve(at(0.2)), 100));
  const detection = createSubjectDetection({ store, isOn: true, detectFaces });
  await vi.advanceTimersByTimeAsync(650);
  await detection.finish();
  store.markSaved(store.state.getState().revision);
  await vi.advanceTimersByTimeAsync(10_000);
  store.finishGestures();
  expect(store.isUnsaved).toBe(false);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(store.project.images.every(({ faceData }) => faceData)).toBe(true);
});

test('a photo that changes on disk is looked at again, also when that was just done', async () => {
  const { store } = bookWithPhotos(['a', 'b']);
  const change = (dateModified: number) =>
    store.adjust(project => ({
      ...project,
      images: project.images.map(({ faceData, ...image }) => (image.id === 'a' ? { ...image, dateModified } : { ...image, ...(faceData && { faceData }) })),
    }));
  const detectFaces = vi.fn(async () => {
    if (detectFaces.mock.calls.length === 1) change(7);
    return at(detectFaces.mock.calls.length / 10);
  });
  createSubjectDetection({ store, isOn: true, detectFaces });
  const found = () => store.project.images.map(({ faceData }) => faceData?.focalX);
  await vi.advanceTimersByTimeAsync(1000);
  expect(found()).toEqual([0.3, 0.2]);
  change(8);
  await vi.advanceTimersByTimeAsync(1000);
  expect(found()).toEqual([0.4, 0.2]);
});

test('the subject of a photo that is placed comes into sight before the whole library was looked through, and no undo takes that back', async () => {
  const { store, crops } = bookWithPhotos(['a', 'b', 'c', 'd', 'e']);
  const detectFaces = vi.fn((address: string) => (address.endsWith('e') ? Promise.resolve(at(0.7)) : new Promise<FaceData>(() => {})));
  detectPlacedPhotos(store, createSubjectDetection({ store, isOn: true, detectFaces }).detectImage);
  placePhoto(store, { spreadId: 'one', placeholderId: 'img1' }, 'e');
  updateImageTransform(store, { spreadId: 'one', placeholderId: 'img2' }, { scale: 2, focalX: 0.6, focalY: 0.5 });
  await vi.advanceTimersByTimeAsync(1);
  store.undo();
  expect([crops(), detectFaces.mock.calls.length]).toEqual([[0.7, 0.5, 0.5], 1]);
});

test('switched off in the middle, it stores nothing; switched on, it says when it is done', async () => {
  const { store, crops } = bookWithPhotos(['a', 'b']);
  const onComplete = vi.fn();
  const finish: (() => void)[] = [];
  const detectFaces = () => new Promise<FaceData>(resolve => finish.push(() => resolve(at(0.8))));
  const detection = createSubjectDetection({ store, isOn: false, detectFaces, onComplete });
  await vi.runAllTimersAsync();
  expect([finish.length, await detection.detectImage('a')]).toEqual([0, undefined]);

  detection.setOn(true);
  await vi.advanceTimersByTimeAsync(500);
  detection.setOn(false);
  finish.splice(0).forEach(done => done());
  await vi.runAllTimersAsync();
  expect([crops()[0], onComplete.mock.calls.length]).toEqual([0.5, 0]);

  detection.setOn(true);
  await vi.advanceTimersByTimeAsync(500);
  finish.forEach(done => done());
  await vi.runAllTimersAsync();
  expect([crops()[0], onComplete.mock.calls.length]).toEqual([0.8, 1]);
});

test('photos placed while it was off show their subjects once it is on again; crops made by hand stay', async () => {
  const { store, crops } = bookWithPhotos(['a', 'b', 'c']);
  const onComplete = vi.fn();
  const detection = createSubjectDetection({ store, isOn: true, detectFaces: async () => at(0.2), onComplete });
  await vi.runAllTimersAsync();
  detection.setOn(false);
  placePhoto(store, { spreadId: 'one', placeholderId: 'img1' }, 'b');
  updateImageTransform(store, { spreadId: 'one', placeholderId: 'img2' }, { scale: 1, focalX: 0.6, focalY: 0.5 });
  expect(crops()).toEqual([0.5, 0.6, 0.2]);
  detection.setOn(true);
  await vi.runAllTimersAsync();
  expect([crops(), onComplete.mock.lastCall]).toEqual([[0.2, 0.6, 0.2], [{ movedPhotos: 1, isAskedFor: true }]]);
  store.undo();
  expect(crops()).toEqual([0.5, 0.6, 0.2]);
});

test('a detector that fails leaves the photos for the next time, and what it found before stays', async () => {
  const { store } = bookWithPhotos(['a', 'b', 'c', 'd', 'e']);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const onComplete = vi.fn();
  let isBroken = true;
  const detectFaces = async (address: string): Promise<FaceData | null> => {
    if (isBroken && address.endsWith('e')) throw new Error('no graphics card');
    return at(0.2);
  };
  const detection = createSubjectDetection({ store, isOn: false, detectFaces, onComplete });
  const analysed = () => store.project.images.filter(({ faceData }) => faceData !== undefined).length;
  detection.setOn(true);
  await vi.runAllTimersAsync();
  expect([analysed(), await detection.detectImage('e'), store.view.getState().detectionProgress, onComplete.mock.calls.length]).toEqual([
    4,
    undefined,
    null,
    0,
  ]);
  isBroken = false;
  await detection.detectImage('e');
  expect(analysed()).toBe(5);
});
