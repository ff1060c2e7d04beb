import { expect, test } from 'vitest';
import { favoriteLayoutId, favoritePageLayoutId, parseFavoriteLayout, parseFavoritePageLayout } from './favorites';

test('a starred layout can be read back from its id, with its gaps closed', () => {
  const cells = [
    { x: 0.41, y: 0, width: 0.59, height: 1 },
    { x: 0, y: 0, width: 0.4, height: 0.6 },
    { x: 0, y: 0.62, width: 0.4, height: 0.38 },
  ];
  const id = favoriteLayoutId(cells, 'vertical', [], { gapX: 0.01, gapY: 0.02 });
  expect(id).toBe('fav-layout:VERTICAL:0,0,0.405,0.61;0,0.61,0.405,0.39;0.405,0,0.595,1');
  expect(parseFavoriteLayout(id)).toEqual({
    id,
    name: 'Favorite 3-up',
    classification: ['VERTICAL'],
    dimension: 'VERTICAL',
    images: [
      { id: 'img1', x: 0, y: 0, width: 0.405, height: 0.61 },
      { id: 'img2', x: 0, y: 0.61, width: 0.405, height: 0.39 },
      { id: 'img3', x: 0.405, y: 0, width: 0.595, height: 1 },
    ],
  });
});

test('a layout that looks like a starred one gives the starred id, in its own kind of book and on its own page', () => {
  const cell = { x: 0.1, y: 0.2, width: 0.5, height: 0.6 };
  const stored = ['1-1', 'fav-page:SQUARE:left:0.1,0.2,0.5,0.6'];
  const nearly = { ...cell, x: 0.104, height: 0.595 };
  expect(favoritePageLayoutId([nearly], 'square', 'left', stored)).toBe(stored[1]);
  expect(favoritePageLayoutId([nearly], 'square', 'right', stored)).toBe('fav-page:SQUARE:right:0.104,0.2,0.5,0.595');
  expect(favoritePageLayoutId([nearly], 'horizontal', 'left', stored)).toBe('fav-page:HORIZONTAL:left:0.104,0.2,0.5,0.595');
  expect(favoritePageLayoutId([{ ...cell, y: 0.22 }], 'square', 'left', stored)).toBe('fav-page:SQUARE:left:0.1,0.22,0.5,0.6');
});

test('edges that were rounded apart meet again', () => {
  const layout = parseFavoritePageLayout('fav-page:SQUARE:right:0,0,0.33333,1;0.33335,0,0.66665,1');
  expect(layout?.side).toBe('right');
  expect(layout?.images.map(({ x, width }) => [x, width])).toEqual([
    [0, 0.33333],
    [0.33333, 1 - 0.33333],
  ]);
});

test.each([
  'fav-layout::0,0,1,1',
  'fav-layout:HORIZONTAL',
  'fav-layout:HORIZONTAL:',
  'fav-layout:HORIZONTAL:0,0,1,0',
  'fav-layout:HORIZONTAL:0,0,1,1;0,0,,1',
  'fav-page:SQUARE:middle:0,0,1,1',
  'fav-page:SQUARE:left:0,0,1,1:x',
  '2-0',
  undefined,
])('%s holds no layout', id => {
  expect(parseFavoriteLayout(id)).toBeNull();
  expect(parseFavoritePageLayout(id)).toBeNull();
});
