import { expect, test } from 'vitest';
import { openBook, spread } from '../../../test/book';
import { defaultCoverSpread } from '../../lib/cover/coverGeometry';
import { neighbourZones } from './neighbourZones';

const cover = defaultCoverSpread();
const [blank, byPage, acrossFold] = [
  spread('blank', '__blank__'),
  spread('pages', '2-0', ['a']),
  { ...spread('fold', '1-1', ['b']), layout: [{ id: 'img1', x: 0.2, y: 0, width: 0.6, height: 1 }] },
];

test.each([
  { name: 'the first spread', spreads: [byPage, blank], direction: 'previous', offered: { left: 'new', right: 'new', create: 'new' }, index: 0 },
  { name: 'the spread behind the cover', spreads: [cover, byPage], direction: 'previous', offered: { spread: cover.id, create: 'new' }, index: 1 },
  {
    name: 'a spread before a blank one',
    spreads: [byPage, blank],
    direction: 'next',
    offered: { left: 'blank', spread: 'blank', right: 'blank', create: 'new' },
    index: 1,
  },
  { name: 'a spread before a photo across the fold', spreads: [byPage, acrossFold], direction: 'next', offered: { spread: 'fold', create: 'new' }, index: 1 },
] as const)('$name: what the $direction one takes', ({ spreads, direction, offered, index }) => {
  const zones = neighbourZones(openBook(spreads).project, 'pages', direction);
  const taking = zones.filter(({ isRefused }) => !isRefused);
  expect(Object.fromEntries(taking.map(({ action, spreadId = 'new' }) => [action, spreadId]))).toEqual(offered);
  expect(taking.map(zone => zone.index)).toEqual(taking.map(() => index));
});
