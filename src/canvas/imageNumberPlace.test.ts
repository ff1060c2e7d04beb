import { expect, test } from 'vitest';
import type { FrameLayer, SpreadPicture } from '../spread/picture';
import type { Rect } from '../lib/photoInFrame';
import { placeImageNumbers } from './imageNumberPlace';

interface Situation {
  frame?: Rect;
  photo?: Rect;
  borderPt?: number;
  bleedPx?: number;
  scale?: number;
}

/** On a spread of 900 x 600 pixels, two to a point. */
function placeOfNumber({
  frame = { left: 100, top: 100, width: 150, height: 100 },
  photo = { ...frame, left: 0, top: 0 },
  borderPt = 0,
  bleedPx = 9,
  scale = 1,
}: Situation) {
  const layer = {
    kind: 'frame',
    id: 'a',
    page: 'left',
    outline: { rect: frame },
    photo: { rect: photo, crop: {} },
    border: { sizePt: borderPt },
  } as FrameLayer;
  const picture: SpreadPicture = { widthPt: 450, heightPt: 300, cornerRadiusPt: 0, layers: [layer] };
  return placeImageNumbers(picture, { pxPerPt: 2, bleedAreaMode: 'indicate', bleedPx }, scale).map(({ left, bottom }) => [left, bottom]);
}

test.each<[string, Situation, [left: number, bottom: number][]]>([
  ['sits in the corner', {}, [[204, 204]]],
  ['stays in the frame of a photo that reaches beyond it', { photo: { left: -25, top: -40, width: 250, height: 200 } }, [[204, 204]]],
  ['follows a photo that is smaller than its frame', { photo: { left: 15, top: 10, width: 120, height: 80 } }, [[234, 224]]],
  ['keeps clear of a thick border', { borderPt: 10, scale: 2 }, [[218, 218]]],
  ['keeps clear of it without a bleed too', { borderPt: 10, bleedPx: 0 }, [[210, 210]]],
  ['keeps inside the trimmed page', { frame: { left: 0, top: 200, width: 150, height: 100 } }, [[13, 13]]],
  ['is gone with the photo', { photo: { left: 155, top: 0, width: 150, height: 100 } }, []],
])('the number %s', (_name, situation, places) => expect(placeOfNumber(situation)).toEqual(places));
