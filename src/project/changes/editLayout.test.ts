import { expect, test } from 'vitest';
import { openBook, photosOn, press, spread } from '../../../test/book';
import { convertGapToFractions } from '../../lib/justified/gapFractions';
import { generatedTemplatePrefix } from '../../lib/justified/generatedTemplates';
import { moveSlots } from '../../lib/layoutEdit/moveSlots';
import { onNotice } from '../../window/notify';
import { framePlaces, slotsOf } from '../spreadLayouts';
import { chosenFrames } from '../surfaceMode';
import { deletePlaceholders, dropPhotosIntoLayout, editLayout } from './editLayout';
import { gutterGapState, toggleGutterGap } from './gutterGap';

test('a justified layout that was edited has the same image gap across and down, whatever the slider says', () => {
  const { gapX, gapY } = convertGapToFractions(8, 864, 576);
  const [width, height] = [(0.5 - gapX / 2) / 2 - gapX / 2, (1 - gapY) / 2];
  const cells = [0, 1].flatMap(column => [0, 1].map(row => ({ id: `${column}${row}`, x: column * (width + gapX), y: row * (height + gapY), width, height })));
  const store = openBook([{ ...spread('one', '__blank__'), templateId: `${generatedTemplatePrefix}columns`, layout: cells }]);

  editLayout(
    store,
    'one',
    'Move placeholder',
    layout => moveSlots({ layout, dx: 0.4, dy: 0, isShiftHeld: true, switches: null, leftLimit: 0 }, ['11'], '11').layout,
  );
  store.adjust(project => ({ ...project, imageGap: 24 }));
  const [one] = store.project.spreads;
  const [first, below, beside] = framePlaces(store.project, one!);
  const across = beside!.xPt - first!.xPt - first!.widthPt;
  expect([across, below!.yPt - first!.yPt - first!.heightPt]).toEqual([expect.closeTo(24), expect.closeTo(24)]);
  expect(one?.templateId).toBe(`edited-${generatedTemplatePrefix}columns`);
});

test('a template shown in its own proportions stays where it is seen when one of its placeholders is moved', () => {
  const { bookSize } = openBook([]).project;
  const store = openBook([{ ...spread('one', '3-2'), fitMode: 'contain' }], { imageGap: 0, bookSize: { ...bookSize, widthPt: 720 } });
  const places = () => framePlaces(store.project, store.project.spreads[0]!).map(({ xPt, yPt }) => [xPt, yPt].map(Math.round));
  const [first] = places();
  expect(first![1]).toBeGreaterThan(0); // there are free bands
  editLayout(store, 'one', 'Move placeholder', layout => layout.map(slot => (slot.id === 'img3' ? { ...slot, y: 0 } : slot)));
  expect([places()[0], places()[2]![1]]).toEqual([first, 0]);
});

test('placeholders are deleted with their photos, and one undo brings both back', () => {
  const store = openBook([spread('one', '3-0', ['a', 'b', 'c'])]);
  deletePlaceholders(store, 'one', ['img1', 'img3']);
  expect([photosOn(store, 'one'), slotsOf(store.project.spreads[0]!).map(({ id }) => id)]).toEqual([['b'], ['img2']]);
  store.undo();
  expect([photosOn(store, 'one'), slotsOf(store.project.spreads[0]!).length]).toEqual([['a', 'b', 'c'], 3]);
});

test('several photos dropped into a layout are one step, and asked about once', async () => {
  const store = openBook([spread('one', '2-0', ['a']), spread('two', '1-1', ['b'])], { library: 'p1 c' });
  const notices: string[] = [];
  const stop = onNotice(({ text }) => notices.push(text));
  const dropped = dropPhotosIntoLayout(store, 'one', { photoIds: ['b', 'p1', 'c'], dropPoint: { x: 0.3, y: 0.5 } });
  await press(store, 'Use Again');
  await dropped;
  stop();
  expect([photosOn(store, 'one'), slotsOf(store.project.spreads[0]!).length]).toEqual([['a', 'b', 'p1', 'c'], 4]);
  expect(notices).toEqual(['Placed 3 images: 1 in existing, 2 in new']);
  const { selectedPlaceholderIds } = chosenFrames(store.view.getState());
  expect([selectedPlaceholderIds, store.view.getState().layoutTools.nextAspect]).toEqual([[slotsOf(store.project.spreads[0]!).at(-1)!.id], '3:2']);
  store.undo();
  expect(photosOn(store, 'one')).toEqual(['a']);
});

test('the gap at the fold goes and comes back, each in one step', () => {
  const store = openBook([spread('one', '2-0', ['a', 'b']), spread('two', '1-1', ['c'])]);
  const gapAtFold = (): number => {
    const [left, right] = framePlaces(store.project, store.project.spreads[0]!);
    return right!.xPt - left!.xPt - left!.widthPt;
  };
  toggleGutterGap(store);
  expect(gapAtFold()).toBeCloseTo(0);
  toggleGutterGap(store);
  expect(gapAtFold()).toBeCloseTo(8);
  store.undo();
  store.undo();
  expect(store.project.spreads[0]).not.toHaveProperty('layout');
  expect(gutterGapState(store.project, store.project.spreads[1])).toMatchObject({
    canUse: false,
    reason: 'This template has no images touching the book gutter',
  });
});
