import { expect, test } from 'vitest';
import { cutoutRecessModel, resolveCutoutWallColor } from './cutoutRecess';

test('the walls and shadows of a recess grow with the cover', () => {
  expect(cutoutRecessModel(0.5, 1000, '#402c20')).toMatchObject({
    bPx: 10,
    castX: 5.5,
    castY: 10,
    castBlur: 22,
    castA: 0.425,
    aoBlur: 12,
    aoA: 0.15000000000000002,
    dimA: 0.055,
  });
  expect(cutoutRecessModel(0, 100, '#402c20').bPx).toBe(1.5);
});

test.each([
  { name: 'follow leather', texture: { kind: 'builtin', textureId: 'leather', color: '#4a3020' }, chosen: undefined, wall: '#402c20' },
  { name: 'follow a plain colour', texture: { kind: 'color', color: '#ffffff' }, chosen: undefined, wall: '#e6e6e6' },
  { name: 'have their own colour', texture: { kind: 'color', color: '#ffffff' }, chosen: 'abc', wall: '#aabbcc' },
  { name: 'follow the material when their colour makes no sense', texture: { kind: 'color', color: '#ffffff' }, chosen: 'nothing', wall: '#e6e6e6' },
  { name: 'are light beside a swatch without base colour', texture: { kind: 'custom', imagePath: '/a.jpg' }, chosen: undefined, wall: '#cfc8ba' },
] as const)('walls $name', ({ texture, chosen, wall }) => expect(resolveCutoutWallColor(texture, chosen)).toBe(wall));
