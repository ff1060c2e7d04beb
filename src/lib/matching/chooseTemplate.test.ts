import { describe, expect, test } from 'vitest';
import type { LayoutClass, PlaceholderRect } from '../../types/templates';
import { findBestTemplateForImages, findBestTemplateForImagesWithScore } from './chooseTemplate';

type Numbers = [x: number, y: number, width: number, height: number];

const landscape = (id: string) => ({ id, naturalWidth: 6000, naturalHeight: 4000 });
const portrait = (id: string) => ({ id, naturalWidth: 4000, naturalHeight: 6000 });

function template(id: string, classification: LayoutClass, ...rects: Numbers[]) {
  const images: PlaceholderRect[] = rects.map(([x, y, width, height], index) => ({ id: `img${index + 1}`, x, y, width, height }));
  return { id, classification: [classification], images };
}

// on a spread three times as wide as high, 0.25 x 0.5 is a landscape slot and 0.1 x 0.45 a portrait one
const wideSlots = template('wide', 'HORIZONTAL', [0, 0.1, 0.25, 0.5], [0.25, 0.1, 0.25, 0.5]);
const tallSlots = template('tall', 'HORIZONTAL', [0, 0.1, 0.1, 0.45], [0.1, 0.1, 0.1, 0.45]);
const otherBook = template('vertical', 'VERTICAL', [0, 0, 0.5, 1], [0.5, 0, 0.5, 1]);
const fourSlots = template('four', 'HORIZONTAL', [0, 0, 0.25, 0.5], [0.25, 0, 0.25, 0.5], [0.5, 0, 0.25, 0.5], [0.75, 0, 0.25, 0.5]);
const fiveSlots = template('five', 'ALL', ...[0, 1, 2, 3, 4].map((column): Numbers => [column / 5, 0, 0.2, 0.4]));

describe('the template for some photos', () => {
  test.each([
    { name: 'has slots of their shape', photos: [portrait('a'), portrait('b')], templates: [wideSlots, tallSlots], expected: 'tall' },
    { name: 'suits the book', photos: [landscape('a'), landscape('b')], templates: [otherBook, wideSlots], expected: 'wide' },
    {
      name: 'has the fewest spare slots',
      photos: [landscape('a'), landscape('b'), landscape('c')],
      templates: [otherBook, fiveSlots, fourSlots],
      expected: 'four',
    },
    { name: 'needs enough slots', photos: 'abcdef'.split('').map(landscape), templates: [fourSlots, fiveSlots], expected: undefined },
    { name: 'needs photos', photos: [], templates: [wideSlots], expected: undefined },
  ])('$name', ({ photos, templates, expected }) => {
    expect(findBestTemplateForImages(photos, templates, 'horizontal', 3)?.id).toBe(expected);
  });

  test('is the larger one of two that suit alike', () => {
    const larger = template('larger', 'HORIZONTAL', [0, 0, 0.4, 0.8], [0.4, 0, 0.4, 0.8]);
    const smaller = template('smaller', 'HORIZONTAL', [0, 0, 0.398, 0.796], [0.398, 0, 0.398, 0.796]);
    expect(findBestTemplateForImages([landscape('a'), landscape('b')], [smaller, larger], 'horizontal', 3)?.id).toBe('larger');
  });

  test('is the first with enough slots, unscored, when the shapes never match', () => {
    const photos = [landscape('a'), landscape('b')];
    expect(findBestTemplateForImagesWithScore(photos, [tallSlots], 'horizontal', 3)).toEqual({ template: tallSlots, score: 0, stats: null });
  });
});

test('with variety any of the best is chosen, and never a poor one', () => {
  const sized = (id: string, size: number) => template(id, 'HORIZONTAL', [0, 0, size / 2, size], [size / 2, 0, size / 2, size]);
  const templates = [tallSlots, sized('small', 0.5), sized('large', 0.9), sized('middle', 0.7)];
  const choose = (random: number) =>
    findBestTemplateForImages([landscape('a'), landscape('b')], templates, 'horizontal', 3, true, 'balanced', () => random)?.id;
  expect([0, 0.55, 0.9].map(choose)).toEqual(['large', 'middle', 'small']);
});
