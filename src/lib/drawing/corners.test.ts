import { describe, expect, test } from 'vitest';
import { resolvePlaceholderBorder } from './borders';
import { computeCornerRadii, getCornerRadiusPt } from './corners';
import { borderEdges, type EdgeFlags } from './frameEdges';

const frame = {
  xPt: 100,
  yPt: 60,
  widthPt: 90,
  heightPt: 30,
  spreadWidthPt: 1000,
  spreadHeightPt: 500,
  bleedActive: true,
  suppressGutterBorders: true,
};
const drawnSides = (edges: EdgeFlags) =>
  Object.entries(edges)
    .filter(([, isDrawn]) => isDrawn)
    .map(([side]) => side)
    .join(' ');

describe('sides of a frame that carry a border', () => {
  test.each([
    { name: 'inside a page', place: {}, sides: 'top right bottom left' },
    { name: 'in the left bleed', place: { xPt: 1.9 }, sides: 'top right bottom' },
    { name: 'just clear of the left bleed', place: { xPt: 2 }, sides: 'top right bottom left' },
    { name: 'in the right bleed', place: { xPt: 908 }, sides: 'top bottom left' },
    { name: 'in the top bleed', place: { yPt: -3 }, sides: 'right bottom left' },
    { name: 'in the bottom bleed', place: { yPt: 468 }, sides: 'top right left' },
    { name: 'in the corner, without a bleed', place: { xPt: 0, yPt: 0, bleedActive: false }, sides: 'top right bottom left' },
    { name: 'right of a closed fold', place: { xPt: 501.5 }, sides: 'top right bottom' },
    { name: 'left of a closed fold', place: { xPt: 409 }, sides: 'top bottom left' },
    { name: 'at an open fold', place: { xPt: 500, suppressGutterBorders: false }, sides: 'top right bottom left' },
  ])('$name', ({ place, sides }) => {
    expect(drawnSides(borderEdges({ ...frame, ...place }))).toBe(sides);
  });
});

test('corners are round where both sides may carry a border, and fit the frame', () => {
  expect(computeCornerRadii({ ...frame, radiusPt: 20 })).toMatchObject({ radii: { tl: 15, tr: 15, br: 15, bl: 15 }, maxRadius: 15 });
  expect(computeCornerRadii({ ...frame, xPt: 0, radiusPt: 7 }).radii).toEqual({ tl: 0, tr: 7, br: 7, bl: 0 });
  expect(computeCornerRadii({ ...frame, yPt: 480, xPt: 405, widthPt: 95, radiusPt: 7 }).radii).toEqual({ tl: 7, tr: 0, br: 0, bl: 0 });
});

test.each([
  [{ cornerRadiusPt: 0 }, 12, 0],
  [{}, 12, 12],
  [{ cornerRadiusPt: 5 }, 12, 5],
  [{ cornerRadiusPt: 100 }, 12, 72],
  [{}, Number.NaN, 0],
  [undefined, 12, 0],
])('a frame with %o in a project with radius %f has radius %f', (placement, projectRadius, expected) => {
  expect(getCornerRadiusPt(placement, projectRadius)).toBe(expected);
});

test.each([
  { name: 'the project border', own: undefined, isCover: false, expected: { sizePt: 3, color: '#111111' } },
  { name: 'no project border on the cover', own: undefined, isCover: true, expected: undefined },
  { name: 'its own', own: { enabled: true, size: 5 }, isCover: true, expected: { sizePt: 5, color: '#222222' } },
  { name: 'none where its own is 0', own: { enabled: true, size: 0 }, isCover: false, expected: undefined },
  { name: 'the project border while its own is off', own: { enabled: false, size: 5 }, isCover: false, expected: { sizePt: 3, color: '#111111' } },
])('a frame has $name', ({ own, isCover, expected }) => {
  const placement = own ? { individualBorder: { ...own, color: '#222222', anchor: 'image' as const } } : {};
  expect(resolvePlaceholderBorder(placement, 3, '#111111', isCover)).toEqual(expected);
});
