import { expect, test } from 'vitest';
import { openBook, spread, spreadIds } from '../../../test/book';
import { enterMode, photosMode } from '../../project/surfaceMode';
import { projectCommands } from './libraryCommands';

test('no new spread takes the user away from a layout that must be mended first', async () => {
  const store = openBook([spread('s1', '1-0', ['a'])], { library: 'b' });
  enterMode(store.view, { ...photosMode, name: 'layout', mayLeave: () => false });
  await projectCommands(store).createSpread(store.project.images.slice(1));
  expect(spreadIds(store)).toEqual(['s1']);
});
