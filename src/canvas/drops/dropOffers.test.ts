import { expect, test } from 'vitest';
import { openBook, spread } from '../../../test/book';
import { defaultCoverSpread } from '../../lib/cover/coverGeometry';
import { type DropAction, dropOffers, type SurfaceDrag, targetAt } from './dropOffers';

const twoPages = spread('two', '2-0', ['a']); // img1 on the left page holds a photo, img2 on the right one waits for one
const bothFull = spread('two', '2-0', ['a', 'b']);
const acrossFold = spread('three', '3-2', ['a', 'b', 'c']);
const blank = spread('none', '__blank__');
const oneLeft = spread('left', '2-48', ['a', 'b']);

const photo: SurfaceDrag = { kind: 'photo' };
const photos: SurfaceDrag = { kind: 'photos' };
const placed = (...placeholderIds: string[]): SurfaceDrag => ({
  kind: 'placedPhotos',
  photos: placeholderIds.map(placeholderId => ({ placeholderId, page: 'left' })),
});

interface Case {
  name: string;
  on: typeof blank;
  drag: SurfaceDrag;
  at: [number, number];
  does: DropAction | 'nothing' | 'refuses';
  showsChoice?: false;
}

test.each<Case>([
  { name: 'a photo over another one takes its place', on: twoPages, drag: photo, at: [0.25, 0.4], does: { type: 'fill', placeholderId: 'img1' } },
  { name: '… joins the spread', on: twoPages, drag: photo, at: [0.25, 0.6], does: { type: 'spread' } },
  { name: '… joins a page', on: twoPages, drag: photo, at: [0.45, 0.6], does: { type: 'page', side: 'right' } },
  { name: '… which a frame across the fold forbids', on: acrossFold, drag: photo, at: [0.01, 0.9], does: 'refuses' },
  {
    name: '… takes its place wherever it is dropped, for those who want no choice',
    on: twoPages,
    drag: photo,
    at: [0.25, 0.6],
    showsChoice: false,
    does: { type: 'fill', placeholderId: 'img1' },
  },
  {
    name: 'a photo over an empty frame fills that one for the spread',
    on: twoPages,
    drag: photo,
    at: [0.75, 0.6],
    does: { type: 'fill', placeholderId: 'img2' },
  },
  { name: 'a photo beside the spread joins it', on: twoPages, drag: photo, at: [1.2, 0.5], does: { type: 'spread' } },
  { name: 'several photos join a page', on: twoPages, drag: photos, at: [0.1, 0.5], does: { type: 'page', side: 'left' } },
  { name: 'several photos beside the spread join it', on: twoPages, drag: photos, at: [-0.1, 0.5], does: { type: 'spread' } },
  { name: 'a blank spread takes them anywhere', on: blank, drag: photos, at: [0.1, 0.5], does: { type: 'spread' } },
  { name: 'the cover takes a photo anywhere', on: defaultCoverSpread(), drag: photos, at: [0.1, 0.5], does: { type: 'cover' } },
  { name: 'a placed photo goes back', on: bothFull, drag: placed('img1'), at: [0.25, 0.5], does: 'nothing' },
  { name: 'a placed photo changes places', on: bothFull, drag: placed('img1'), at: [0.75, 0.4], does: { type: 'swap', placeholderId: 'img2' } },
  { name: 'a placed photo moves to the other page', on: bothFull, drag: placed('img1'), at: [0.75, 0.6], does: { type: 'page', side: 'right' } },
  { name: '… also where that has no frame', on: oneLeft, drag: placed('img1'), at: [0.75, 0.4], does: { type: 'page', side: 'right' } },
  { name: 'a placed photo moves to an empty frame', on: twoPages, drag: placed('img1'), at: [0.75, 0.5], does: { type: 'move', placeholderId: 'img2' } },
  { name: 'placed photos move to the other page', on: oneLeft, drag: placed('img1', 'img2'), at: [0.75, 0.4], does: { type: 'page', side: 'right' } },
  { name: '… and not to their own', on: oneLeft, drag: placed('img1', 'img2'), at: [0.25, 0.4], does: 'nothing' },
])('$name', ({ on, drag, at: [x, y], does, showsChoice = true }) => {
  const { project } = openBook([on]);
  const target = targetAt(dropOffers({ project, spread: on, showsChoice }, drag, { x, y }), { x, y });
  expect(target?.refusal ? 'refuses' : (target?.action ?? 'nothing')).toEqual(does);
});
