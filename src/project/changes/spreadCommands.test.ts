import { expect, test } from 'vitest';
import { openBook, spread } from '../../../test/book';
import type { SpreadTemplate } from '../../types/templates';
import { slotsOf } from '../spreadLayouts';
import { applyTemplate } from './applyTemplate';
import { isGapFixed, styleFrames } from './frameStyle';
import { orderByLibrary } from './orderByLibrary';
import { applyPageTemplate } from './pageTemplates';
import { justifiedPageTemplates, justifiedTemplates } from './suggestLayouts';
import { templateFit, toggleTemplateFit } from './templateFit';

test('photos go in library order, the left page first and each from top to bottom, with crop and style', () => {
  const one = spread('one', '4-0', ['d', 'b', 'a', 'c']);
  const styled = one.images.map(frame => (frame.imageId === 'd' ? { ...frame, exposure: 0.5 } : frame));
  const store = openBook([{ ...one, images: styled }]);
  orderByLibrary(store);
  const { images, ...ordered } = store.project.spreads[0]!;
  const photoIn = new Map(images.map(frame => [frame.placeholderId, frame.imageId]));
  const slots = slotsOf(ordered).toSorted((a, b) => Number(a.x >= 0.5) - Number(b.x >= 0.5) || a.y - b.y || a.x - b.x);
  expect(slots.map(({ id }) => photoIn.get(id))).toEqual(['a', 'b', 'c', 'd']);
  expect(images.find(({ imageId }) => imageId === 'd')?.exposure).toBe(0.5);
  const { length } = store.state.getState().undoSteps;
  orderByLibrary(store);
  expect(store.state.getState().undoSteps).toHaveLength(length); // nothing to do
});

test('photos of any justified layout are in library order after one press', () => {
  const ids = ['e', 'p2', 'c', 'p1', 'a', 'd', 'b'];
  const layouts = (tab: 'spread' | 'left') => {
    const store = openBook([spread('one', '7-0-v3', ids)]);
    return tab === 'spread' ? justifiedTemplates(store, store.project.spreads[0]!) : justifiedPageTemplates(store, store.project.spreads[0]!, tab);
  };
  const inOrder = (tab: 'spread' | 'left', template: SpreadTemplate): boolean => {
    const store = openBook([spread('one', '7-0-v3', ids)]);
    if (tab === 'spread') applyTemplate(store, template);
    else applyPageTemplate(store, template, tab);
    orderByLibrary(store);
    const { undoSteps } = store.state.getState();
    orderByLibrary(store);
    return store.state.getState().undoSteps === undoSteps;
  };
  const again = (['spread', 'left'] as const).map(tab =>
    layouts(tab)
      .filter(template => !inOrder(tab, template))
      .map(({ name }) => name),
  );
  expect(again).toEqual([[], []]);
  expect(layouts('spread').length + layouts('left').length).toBeGreaterThan(10);
});

test('a template keeps the proportions it was drawn for, and goes back to the whole spread as it was', () => {
  const size = openBook([]).project.bookSize;
  const store = openBook([spread('one', '2-0', ['a', 'b'])], { bookSize: { ...size, widthPt: 1000, heightPt: 576 } });
  const [before] = store.project.spreads;
  expect(templateFit(store.project, before)).toBe('off');
  toggleTemplateFit(store);
  const shown = store.project.spreads[0]!;
  const shapes = slotsOf(shown).map(
    ({ width, height }, index) => ((width / height) * (2000 / 576)) / (slotsOf(before!)[index]!.width / slotsOf(before!)[index]!.height),
  );
  expect(shapes).toEqual([expect.closeTo(3), expect.closeTo(3)]); // as on a spread of 3 : 1
  expect(templateFit(store.project, shown)).toBe('on');
  toggleTemplateFit(store);
  expect(store.project.spreads[0]).toEqual(before);
  expect(templateFit(openBook([before!]).project, before)).toBe('hidden');
});

test('photos reach over a free band of which trimming would leave next to nothing', () => {
  const size = openBook([]).project.bookSize;
  const store = openBook([spread('one', '2-3', ['a', 'b'])], { bookSize: { ...size, widthPt: 720, heightPt: 504 }, projectBleed: 0.125 });
  const [before] = store.project.spreads;
  const [whole, inner] = slotsOf(before!);
  toggleTemplateFit(store);
  expect(slotsOf(store.project.spreads[0]!)).toEqual([whole, { ...inner, y: expect.closeTo(0.31), height: expect.closeTo(0.381) }]);
  expect(templateFit(store.project, store.project.spreads[0])).toBe('on');
  toggleTemplateFit(store);
  expect(store.project.spreads[0]).toEqual(before);
});

test('a slide over several frames is one undo step; what was named as one step is one too', () => {
  const store = openBook([spread('one', '2-0', ['a', 'b'])]);
  const round = (cornerRadiusPt: number, step?: symbol) => styleFrames(store, 'Round corners', ['img1', 'img2'], frame => ({ ...frame, cornerRadiusPt }), step);
  const steps = () => store.state.getState().undoSteps.length;
  round(10);
  round(20);
  expect(steps()).toBe(1);
  store.interrupt('otherSpread');
  round(30);
  expect(steps()).toBe(2);
  const step = Symbol('editor');
  round(40, step);
  store.interrupt('otherSpread');
  round(50, step);
  expect(steps()).toBe(3);
  store.undo();
  expect(store.project.spreads[0]!.images.map(frame => frame.cornerRadiusPt)).toEqual([30, 30]);
});

test('justified layouts fix the gap, but one that is gone can always come back', () => {
  const justified = { ...spread('one', '2-0', ['a', 'b']), templateId: 'fit-generated-columns' };
  expect(isGapFixed(justified, ['img1'])).toBe(true);
  const removed = justified.images.map(frame => ({ ...frame, noImageGap: frame.placeholderId === 'img1' }));
  expect(isGapFixed({ ...justified, images: removed }, ['img1', 'img2'])).toBe(false);
});
