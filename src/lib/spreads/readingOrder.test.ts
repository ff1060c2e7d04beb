import { expect, test } from 'vitest';
import { inReadingOrder } from './readingOrder';

test('photos are numbered by page, then from the top, then from the left, also on pages higher than a thousand points', () => {
  const places = { 'right top': [900, 0], 'left bottom': [10, 1300], 'left top, second': [400, 5], 'left top, first': [20, 5], 'right bottom': [800, 1100] };
  const frames = Object.entries(places).map(([id, [xPt = 0, yPt = 0]]) => ({ place: { id, xPt, yPt, widthPt: 90, heightPt: 90 } }));
  expect(inReadingOrder(frames, 1600).map(({ place }) => place.id)).toEqual([
    'left top, first', 'left top, second', 'left bottom', 'right top', 'right bottom',
  ]);
});
