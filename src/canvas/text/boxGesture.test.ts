import { expect, test } from 'vitest';
import { normalizeTextOverlay } from '../../lib/text/textOverlays';
import type { TextStyle } from '../../types/text';
import { boxAfter, type BoxGestureKind, type BoxPress } from './boxGesture';

/** A spread of 1000 x 500 pixels at 100, 50; the box lies in the middle of its left page, at 350, 300. */
function press(kind: BoxGestureKind, style: Partial<TextStyle> = {}, more: Partial<BoxPress> = {}): BoxPress {
  const text = normalizeTextOverlay({ style: { x: 25, y: 50, width: 10, fontSize: 4, ...style } });
  const spread = { left: 100, top: 50, width: 1000, height: 500 };
  return { kind, style: text.style, spread, pointer: { x: 400, y: 300 }, snapTo: { x: [25, 50, 75], y: [50] }, ...more };
}
const free = { shiftKey: true, altKey: false };
const sticky = { shiftKey: false, altKey: false };

test.each([
  { name: 'a moved box sticks to the fold', kind: 'move', to: { x: 655, y: 200 }, change: { x: 50, y: 30 }, guides: { x: 50 } },
  { name: 'and with Shift to nothing', kind: 'move', to: { x: 655, y: 200 }, keys: free, change: { x: 50.5, y: 30 } },
  { name: 'and stays near the spread', kind: 'move', to: { x: -2000, y: 2000 }, change: { x: -10, y: 110 } },
  { name: 'the handle to the left of the middle turns by 90 degrees', kind: 'rotate', to: { x: 250, y: 303 }, change: { rotation: 90 } },
  { name: 'straight above it by 180', kind: 'rotate', to: { x: 351, y: 200 }, change: { rotation: 180 } },
  { name: 'and with Shift to any angle', kind: 'rotate', to: { x: 250, y: 303 }, keys: free, change: { rotation: 88.3 } },
  { name: 'a side handle leaves the other edge', kind: 'resize-w', to: { x: 420, y: 300 }, change: { width: 8, x: 26, y: 50, autoWidth: false } },
  { name: 'also of a turned box', kind: 'resize-e', style: { rotation: 90 }, to: { x: 400, y: 320 }, change: { width: 12, x: 25, y: 52, autoWidth: false } },
  { name: 'a corner at twice the distance doubles the letters', kind: 'scale-se', to: { x: 450, y: 300 }, change: { fontSize: 8, width: 20 } },
] as const)('$name', ({ kind, to, change, ...more }) => {
  const after = boxAfter(press(kind, 'style' in more ? more.style : {}), to, 'keys' in more ? more.keys : sticky);
  const close = Object.fromEntries(Object.entries(change).map(([key, value]) => [key, typeof value === 'number' ? expect.closeTo(value, 5) : value]));
  expect(after).toEqual({ change: close, guides: 'guides' in more ? more.guides : {} });
});

test('a page number slides along the diagonal of its corner; Alt sets it free', () => {
  const corner = { side: 'right', insetPt: 20, spreadWidthPt: 1000, pageHeightPt: 500 } as const;
  const number = press('move', { x: 93, y: 93.6, width: 10, fontSize: 2, lineHeight: 1.2 }, { corner }); // 20 pt from the side, 26 from the bottom
  expect(boxAfter(number, { x: 380, y: 300 }, sticky).change).toMatchObject({ x: expect.closeTo(91.7), y: expect.closeTo(92.2) });
  expect(boxAfter(number, { x: 380, y: 300 }, { shiftKey: true, altKey: true }).change).toMatchObject({ x: expect.closeTo(91), y: expect.closeTo(93.6) });
});
