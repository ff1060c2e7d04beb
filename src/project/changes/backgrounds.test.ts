import { expect, test } from 'vitest';
import { openBook, photo, spread } from '../../../test/book';
import type { ProjectStore } from '../projectStore';
import { emptySpreads } from '../spreadContent';
import { adjustSpreadBackground, applyBackgroundToAll, backgroundFile, clearAllBackgrounds, setSpreadBackground } from './backgrounds';
import { addSpread } from './spreadList';

const files = ({ project }: ProjectStore) => project.spreads.map(backgroundFile);

function openWithCover(): ProjectStore {
  return openBook([{ ...spread('cover', '__blank__'), isCover: true }, spread('one', '__blank__'), spread('two', '__blank__')], { library: 'a' });
}

test('a background for all spreads spares the cover, and spreads that come later have it too', () => {
  const store = openWithCover();
  expect(setSpreadBackground(store, 'cover', photo('a'))).toBe(false);
  setSpreadBackground(store, 'one', photo('a'));
  applyBackgroundToAll(store, 'one');
  addSpread(store);
  expect(files(store)).toEqual([undefined, '/photos/a.jpg', '/photos/a.jpg', '/photos/a.jpg']);
  expect(emptySpreads(store.project)).toHaveLength(3); // nobody has worked on them
  clearAllBackgrounds(store);
  addSpread(store);
  expect(files(store)).toEqual([undefined, undefined, undefined, undefined, undefined]);
  store.undo();
  store.undo();
  expect(files(store)).toEqual([undefined, '/photos/a.jpg', '/photos/a.jpg', '/photos/a.jpg']);
});

test('undone for all spreads, it comes with no new one either', () => {
  const store = openWithCover();
  setSpreadBackground(store, 'one', photo('a'));
  applyBackgroundToAll(store, 'one');
  store.undo();
  addSpread(store);
  expect(files(store)).toEqual([undefined, '/photos/a.jpg', undefined, undefined]);
});

test('each slide of a slider is one undo step', () => {
  const store = openWithCover();
  setSpreadBackground(store, 'one', photo('a'));
  const press = { type: 'pointerdown' } as PointerEvent;
  for (const slide of [
    [1.1, 1.4, 2],
    [2.2, 3],
  ]) {
    store.interrupt(press);
    for (const scale of slide) adjustSpreadBackground(store, 'one', { scale });
  }
  store.interrupt(press);
  for (const opacity of [0.9, 0.3]) adjustSpreadBackground(store, 'one', { opacity });
  const look = () => {
    const { opacity = 1, transform } = store.project.spreads[1]!.spreadBackgroundData!;
    return [opacity, transform?.scale];
  };
  const looks = [look()];
  for (let step = 0; step < 3; step++) {
    store.undo();
    looks.push(look());
  }
  expect(looks).toEqual([
    [0.3, 3],
    [1, 3],
    [1, 2],
    [1, 1],
  ]);
});
