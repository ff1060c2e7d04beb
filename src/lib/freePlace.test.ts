import { expect, test } from 'vitest';
import { freePlace } from './freePlace';

const within = { left: 100, top: 50, width: 600, height: 400 };
const spread = { left: 120, top: 150, width: 560, height: 180 };

test.each([
  {
    name: 'where it would like to stand, if that is free',
    height: 70,
    wanted: { left: 210, top: 60 },
    avoid: [spread],
    place: { left: 210, top: 60, hides: 0 },
  },
  {
    name: 'above the spread, which is nearer than below',
    height: 70,
    wanted: { left: 210, top: 160 },
    avoid: [spread],
    place: { left: 210, top: 72, hides: 0 },
  },
  {
    name: 'below the spread, as tools lie above it',
    height: 70,
    wanted: { left: 210, top: 160 },
    avoid: [spread, { left: 130, top: 90, width: 540, height: 20 }],
    place: { left: 210, top: 338, hides: 0 },
  },
  { name: 'within the surface', height: 70, wanted: { left: 900, top: 900 }, avoid: [spread], place: { left: 492, top: 372, hides: 0 } },
  {
    name: 'where it hides least, if there is no free place',
    height: 140,
    wanted: { left: 210, top: 160 },
    avoid: [spread],
    place: { left: 108, top: 302, hides: 188 * 28 },
  },
])('something that opens over the window stands $name', ({ height, wanted, avoid, place }) => {
  expect(freePlace({ wanted: { ...wanted, width: 200, height }, within, avoid, marginPx: 8 })).toEqual(place);
});
