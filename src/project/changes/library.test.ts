import { expect, test } from 'vitest';
import { openBook, photo, press, spread } from '../../../test/book';
import { defaultCoverSpread } from '../../lib/cover/coverGeometry';
import { applyBackgroundToAll, setSpreadBackground } from './backgrounds';
import { askToRemovePhotosFromLibrary } from './library';

test('who removes photos from the library hears where the book will lack them, also as backgrounds', async () => {
  const cover = { ...defaultCoverSpread(), images: [{ placeholderId: 'front', imageId: 'b' }] };
  const background = { imagePath: photo('sea').originalPath, originalDimensions: null, zoom: 1, panX: 50, panY: 50, opacity: 1 }; // as older books have it
  const store = openBook([cover, spread('one', '1-0', ['a']), spread('two', '1-0', ['b'])], { library: 'sky sea spare', background });
  setSpreadBackground(store, 'one', photo('sky'));
  applyBackgroundToAll(store, 'one');
  const told = async (...ids: string[]): Promise<string | undefined> => {
    void askToRemovePhotosFromLibrary(store, ids);
    const text = store.view.getState().questions[0]?.text?.toString();
    await press(store, 'Cancel');
    return text?.split('\n').find(line => line.includes('missing'));
  };
  expect(await told('sky')).toBe('It is the background of 2 spreads, and will be missing there.');
  expect(await told('b', 'sky')).toBe('They are on the cover and on 1 spread and the background of 2 spreads, and will be missing there.');
  expect(await told('sea', 'spare')).toBe('They are the background of the whole book, and will be missing there.');
  expect(await told('spare')).toBeUndefined();
});
