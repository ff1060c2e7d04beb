import { expect, test } from 'vitest';
import { glossOf, spineHeightProfile, type SpineShadingParams, spineShadingRow } from './spineShading';

const leather: SpineShadingParams = {
  wrapWidthIn: 20,
  spineWidthIn: 1,
  style: 'square',
  depth: 0.5,
  creaseWidthIn: 0.28,
  creaseStyle: 'groove',
  gloss: glossOf({ kind: 'builtin', textureId: 'leather', color: '#4a3020' }),
};

test('the surface is the same on both sides of the spine, the light on it comes from the left', () => {
  const { gloss: _gloss, depth: _depth, ...profile } = leather;
  expect([spineHeightProfile(5, profile), spineHeightProfile(9.34, profile)]).toEqual([0.098, expect.closeTo(0.013)]); // on the board, and deep in the groove
  expect(spineHeightProfile(10.6, profile)).toBeCloseTo(spineHeightProfile(9.4, profile));
  const row = spineShadingRow(2000, leather);
  const pixel = (inches: number): number[] => [...row.subarray(4 * Math.round(100 * inches)).subarray(0, 4)];
  expect([pixel(5)[3], pixel(15)[3]]).toEqual([0, 0]); // flat boards stay as they are
  expect(pixel(9.23)[3]).toBeGreaterThan(2 * pixel(9.45)[3]!); // the wall of the groove that turns away from the light is the darker one
});

test.each([{ depth: 0 }, { spineWidthIn: 0 }])('nothing is shaded with %o', none => {
  expect(spineShadingRow(100, { ...leather, ...none }).every(value => value === 0)).toBe(true);
});
