import { expect, test } from 'vitest';
import { asked, openBook, photosOn, press, spread } from '../../../test/book';
import { defaultCoverSpread } from '../../lib/cover/coverGeometry';
import type { ProjectStore } from '../../project/projectStore';
import { chooseFrames, chosenFrames } from '../../project/surfaceMode';
import { onNotice } from '../../window/notify';
import {
  addToLayout,
  cleanUpEdges,
  copySelected,
  copySize,
  currentLayout,
  deleteFromLayout,
  duplicateSelected,
  nudgeSelected,
  paste,
  setAspect,
} from './layoutCommands';
import { enterLayoutEditing } from './layoutMode';

const slots = [
  { id: 'a', x: 0.1, y: 0.1, width: 0.2, height: 0.3 },
  { id: 'b', x: 0.65, y: 0.5, width: 0.3, height: 0.25 },
];

function openLayout(layout = slots): ProjectStore {
  const images = layout.map(({ id }) => ({ placeholderId: id, imageId: `photo-${id}`, transform: { scale: 1, focalX: 0.5, focalY: 0.5 } }));
  const store = openBook([{ ...spread('one', '__blank__'), layout, images }]);
  enterLayoutEditing(store);
  return store;
}

const select = ({ view }: ProjectStore, ...ids: string[]) => chooseFrames(view, { selectedPlaceholderIds: ids });
const selected = ({ view }: ProjectStore) => chosenFrames(view.getState()).selectedPlaceholderIds;

test('pasted sizes go to the selection; without one the copied placeholders come again, each time further on', () => {
  const store = openLayout();
  select(store, 'a');
  copySelected(store);
  select(store, 'b');
  paste(store);
  expect(currentLayout(store)[1]).toEqual({ id: 'b', x: expect.closeTo(0.7), y: expect.closeTo(0.475), width: 0.2, height: 0.3 });
  for (const x of [0.12, 0.14]) {
    select(store);
    paste(store);
    expect(currentLayout(store).at(-1)).toMatchObject({ id: selected(store)[0], x: expect.closeTo(x), width: 0.2 });
  }
});

test('pasting a size that a placeholder has already is told, and is no undo step', () => {
  const store = openLayout();
  const notices: string[] = [];
  onNotice(({ text }) => notices.push(text));
  select(store, 'b');
  copySelected(store);
  paste(store);
  expect([notices.at(-1), store.state.getState().undoSteps.length]).toEqual(['Placeholder dimensions pasted', 0]);
});

test('a size that was copied by the menu is the one that the key pastes', () => {
  const store = openLayout();
  select(store, 'b');
  copySelected(store);
  copySize(store, 'a');
  paste(store);
  expect(currentLayout(store)[1]).toMatchObject({ width: 0.2, height: 0.3 });
});

test('no layout gets a forty-first placeholder, and the user is told why', async () => {
  const store = openLayout(Array.from({ length: 39 }, (_, index) => ({ id: `${index}`, x: index / 50, y: 0.2, width: 0.02, height: 0.1 })));
  addToLayout(store);
  expect(asked(store)).toBeUndefined();
  addToLayout(store);
  expect([asked(store), currentLayout(store).length]).toEqual(['Maximum Placeholders Reached', 40]);
  await press(store, 'OK');
});

test('on the cover a frame gets its shape within the front board, and no frame is added', () => {
  const cover = { ...defaultCoverSpread(), layout: [{ id: 'photo', x: 0.6, y: 0.1, width: 0.35, height: 0.8 }] };
  const store = openBook([cover, spread('one', '1-0')]);
  enterLayoutEditing(store);
  setAspect(store, ['photo'], '3:1');
  const [frame] = currentLayout(store);
  expect((3 * frame!.width) / frame!.height).toBeCloseTo(3); // the book's spreads are 3 : 1
  expect(frame!.x).toBeGreaterThan(0.5);

  select(store, 'photo');
  copySelected(store);
  duplicateSelected(store);
  select(store);
  paste(store);
  expect(currentLayout(store)).toEqual([frame]);
});

test('a held arrow key moves the selection up to the edge, as it lies, in one step', () => {
  const store = openLayout();
  select(store, 'a', 'b');
  for (let time = 0; time < 200; time++) nudgeSelected(store, 1, 0);
  expect(currentLayout(store).map(({ x }) => x)).toEqual([expect.closeTo(0.15), expect.closeTo(0.7)]);
  store.undo();
  expect(currentLayout(store)).toEqual(slots);
});

test('edges that already meet are cleaned up without an undo step', () => {
  const store = openLayout([
    { id: 'a', x: 1 / 7, y: 0.1, width: 1 / 7, height: 0.3 },
    { id: 'b', x: 2 / 7 + 0.004, y: 0.1, width: 0.1, height: 0.3 },
  ]);
  cleanUpEdges(store);
  cleanUpEdges(store);
  expect(store.state.getState().undoSteps.length).toBe(1);
  expect(currentLayout(store)[1]!.x).toBeCloseTo(2 / 7 + 0.002);
});

test('a deleted placeholder takes its photo along, and the rest of the selection stays', () => {
  const store = openLayout();
  const notices: string[] = [];
  onNotice(({ text }) => notices.push(text));
  select(store, 'a', 'b');
  deleteFromLayout(store, ['a']);
  expect([photosOn(store, 'one'), selected(store), notices]).toEqual([['photo-b'], ['b'], ['Placeholder removed from template.']]);
});
