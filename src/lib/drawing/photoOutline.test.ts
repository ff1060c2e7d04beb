import { expect, test } from 'vitest';
import type { Placement } from '../../types/spreads';
import { photoOutline } from './photoOutline';

/** In the top left corner of a bleeding spread. */
const frame = { xPt: 0, yPt: 0, widthPt: 300, heightPt: 300, spreadWidthPt: 1200, spreadHeightPt: 600, bleedActive: true, suppressGutterBorders: false };
const whole = { scale: 1, focalX: 0.5, focalY: 0.5, fit: 'contain' } as const;
const ownBorder = { enabled: true, size: 3, color: '#000', anchor: 'placeholder' } as const;
const [frameRect, photoRect] = [
  { left: 0, top: 0, width: 300, height: 300 },
  { left: 0, top: 50, width: 300, height: 200 },
];

test.each<{ name: string; placement: Pick<Placement, 'transform' | 'individualBorder'>; radiusPt?: number; rect: object; sides: string; clip?: object }>([
  { name: 'fills its frame', placement: { transform: { ...whole, fit: 'cover' } }, rect: frameRect, sides: 'right bottom' },
  { name: 'is shown whole', placement: { transform: whole }, rect: photoRect, sides: 'top right bottom' },
  {
    name: 'is shown whole inside a border around its frame',
    placement: { transform: whole, individualBorder: ownBorder },
    rect: frameRect,
    sides: 'right bottom',
  },
  {
    name: 'is turned with round corners',
    placement: { transform: { ...whole, rotation: 9 } },
    radiusPt: 12,
    rect: photoRect,
    sides: 'top right bottom',
    clip: photoRect,
  },
])('the border of a photo that $name', ({ placement, radiusPt = 0, rect, sides, clip }) => {
  const outline = photoOutline({ frame, placement, photo: { width: 3000, height: 2000 }, border: { sizePt: 3, color: '#000' }, radiusPt });
  expect(outline.border?.rect).toEqual(rect);
  expect(
    Object.entries(outline.border?.edges ?? {})
      .flatMap(([side, isDrawn]) => (isDrawn ? side : []))
      .join(' '),
  ).toBe(sides);
  expect(outline.clip?.rect).toEqual(clip);
});
