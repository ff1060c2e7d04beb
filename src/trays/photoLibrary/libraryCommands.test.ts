import { expect, test } from 'vitest';
import { asked, openBook, photo, press, spread, spreadIds } from '../../../test/book';
import { nothingChosen } from '../../project/surfaceMode';
import { projectCommands } from './libraryCommands';

test('no new spreads take the user away from a layout that he must mend first', async () => {
  const store = openBook([spread('one', '2-0', ['a', 'b'])], { library: 'c d' });
  const mode = { name: 'layout', ...nothingChosen, mayLeave: () => false } as const;
  store.view.setState({ mode });
  const commands = projectCommands(store);
  const photos = ['c', 'd'].map(photo);
  commands.createSpread(photos);
  commands.buildSpreads(photos);
  await expect.poll(() => asked(store)).toBe('Vudad Ororor with Selected Images');
  await press(store, 'At End of Book');
  expect([spreadIds(store), store.view.getState().mode]).toEqual([['one'], mode]);
});
