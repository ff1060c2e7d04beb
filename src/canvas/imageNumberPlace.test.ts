import { expect, test } from 'vitest';
import { placeImageNumber, type BadgeSituation } from './imageNumberPlace';

const usual: BadgeSituation = {
  photo: { left: 0, top: 0, width: 300, height: 200 },
  box: { width: 300, height: 200 },
  borderPt: 0,
  bleedAreaMode: 'indicate',
  bleedPx: 9,
  scale: 1,
};

test.each<[string, Partial<BadgeSituation>, object | undefined]>([
  ['sits in the corner', {}, { left: 4, bottom: 4 }],
  ['stays in the box of a photo that reaches beyond it', { photo: { left: -50, top: -80, width: 500, height: 400 } }, { left: 4, bottom: 4 }],
  ['follows a photo that is smaller than its box', { photo: { left: 30, top: 20, width: 240, height: 160 } }, { left: 34, bottom: 24 }],
  ['keeps clear of a thick border', { borderPt: 10, scale: 2 }, { left: 18, bottom: 18 }],
  ['keeps inside the trimmed page', { trim: { boxLeft: 0, boxTop: 400, left: 9, bottom: 591 } }, { left: 13, bottom: 13 }],
  ['is gone with the photo', { photo: { left: 310, top: 0, width: 300, height: 200 } }, undefined],
])('the number %s', (_name, situation, place) => expect(placeImageNumber({ ...usual, ...situation })).toEqual(place));
