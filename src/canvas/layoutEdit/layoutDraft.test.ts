import { expect, test } from 'vitest';
import { openBook, photosOn, spread } from '../../../test/book';
import { noGuides } from '../../lib/layoutEdit/snapGuides';
import { placePhotosOnSpread } from '../../project/changes/addPhotos';
import { layoutToEdit } from '../../project/changes/editLayout';
import { slotsOf } from '../../project/spreadLayouts';
import { createLayoutDraft } from './layoutDraft';

test('photos that come in while a frame is dragged keep the layout that they brought', () => {
  const store = openBook([spread('s', '2-0', ['a', 'b'])], { library: 'c d e' });
  const before = layoutToEdit(store.project, store.project.spreads[0]!);
  const gesture = createLayoutDraft(store).begin();
  gesture.show({ spreadId: 's', before, layout: before.map(slot => ({ ...slot, y: 0.01 })), guides: noGuides, isExact: true });
  placePhotosOnSpread(store, 's', { photoIds: ['c', 'd', 'e'] });
  gesture.end();
  expect([photosOn(store, 's').length, slotsOf(store.project.spreads[0]!).length]).toEqual([5, 5]);
});
