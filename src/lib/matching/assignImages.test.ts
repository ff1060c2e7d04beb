import { describe, expect, test } from 'vitest';
import type { Placement } from '../../types/spreads';
import type { PlaceholderRect } from '../../types/templates';
import { classifyAspectRatio, scoreAspectMatch, withImageAspects, withSlotAspects } from './aspect';
import { assignImagesToSlots, reorderLayoutForImages, summarizeMatches, type ImagePlacementMode } from './assignImages';

/** Photos or slots by their width / height, named a0, a1, … */
function photos(...ratios: number[]) {
  return withImageAspects(ratios.map((ratio, index) => ({ id: `photo${index}`, naturalWidth: ratio * 1200, naturalHeight: 1200 })));
}

function slots(...ratios: number[]) {
  return withSlotAspects(ratios.map((ratio, index) => slot(index, ratio / 10)));
}

function slot(index: number, width: number): PlaceholderRect {
  return { id: `img${index + 1}`, x: index / 10, y: 0.2, width, height: 0.1 };
}

function assign(mode: ImagePlacementMode, photoRatios: number[], slotRatios: number[]) {
  const list = photos(...photoRatios);
  const assignment = assignImagesToSlots(list, slots(...slotRatios), mode, new Map(list.map(({ id }, index) => [id, index])));
  return [...assignment].map(([slotId, photoId]) => `${slotId} ${photoId}`);
}

test.each([
  { size: [0, 100], ratio: 1, category: 'square', confidence: 0 },
  { size: [100, -1], ratio: 1, category: 'square', confidence: 0 },
  { size: [1150, 1000], ratio: 1.15, category: 'square', confidence: 0 },
  { size: [850, 1000], ratio: 0.85, category: 'vertical', confidence: 0.3 },
  { size: [1050, 1000], ratio: 1.05, category: 'square', confidence: 2 / 3 },
  { size: [4000, 2000], ratio: 2, category: 'horizontal', confidence: 0.5 },
  { size: [9000, 1000], ratio: 9, category: 'horizontal', confidence: 1 },
  { size: [750, 1000], ratio: 0.75, category: 'vertical', confidence: 0.5 },
])('$size is $category with confidence $confidence', ({ size, ratio, category, confidence }) => {
  const aspect = classifyAspectRatio(size[0], size[1]);
  expect(aspect).toMatchObject({ ratio, category, isSquare: category === 'square' });
  expect(aspect.confidence).toBeCloseTo(confidence);
});

test.each([
  [1.5, 2, 0.925],
  [1.5, 2 / 3, 0.2167],
  [3, 0.5, 0.1],
  [1.5, 1, 0.5],
])('a photo of %f in a slot of %f scores %f', (photo, slotRatio, score) => {
  expect(scoreAspectMatch(photos(photo)[0]!, slots(slotRatio)[0]!)).toBeCloseTo(score, 4);
});

describe('photos go into the slots of their shape', () => {
  test.each<{ name: string; mode: ImagePlacementMode; photoRatios: number[]; slotRatios: number[]; expected: string[] }>([
    {
      name: 'clear shapes first, the square photo last',
      mode: 'balanced',
      photoRatios: [1, 1.5, 1.4],
      slotRatios: [0.5, 1, 2.5],
      expected: ['img1 photo1', 'img3 photo2', 'img2 photo0'],
    },
    { name: 'a square photo takes a wide slot that is left', mode: 'balanced', photoRatios: [1], slotRatios: [2], expected: ['img1 photo0'] },
    {
      name: 'photos of one shape stay in their order',
      mode: 'balanced',
      photoRatios: [1.5, 1.5],
      slotRatios: [1.5, 2],
      expected: ['img2 photo1', 'img1 photo0'],
    },
    { name: 'without the order bonus they need not', mode: 'shape', photoRatios: [1.5, 1.5], slotRatios: [1.5, 2], expected: ['img2 photo0', 'img1 photo1'] },
    {
      name: 'in sequence the shapes do not count',
      mode: 'preferSequence',
      photoRatios: [0.6, 1.7, 1, 2],
      slotRatios: [2, 0.5, 1],
      expected: ['img1 photo0', 'img2 photo1', 'img3 photo2'],
    },
  ])('$name', ({ mode, photoRatios, slotRatios, expected }) => {
    expect(assign(mode, photoRatios, slotRatios)).toEqual(expected);
  });
});

describe('the template that takes the photos of a spread', () => {
  const library = photos(1.5, 0.6).map(photo => ({ ...photo, name: '', originalPath: '' }));
  const tall: PlaceholderRect = { id: 'img1', x: 0, y: 0, width: 0.2, height: 0.9 };
  const wide: PlaceholderRect = { id: 'img2', x: 0.3, y: 0.1, width: 0.6, height: 0.5 };
  const spare: PlaceholderRect = { id: 'img3', x: 0.3, y: 0.7, width: 0.1, height: 0.2 };
  const placed = (...content: [placeholderId: string, imageId?: string][]): Placement[] =>
    content.map(([placeholderId, imageId]) => ({ placeholderId, imageId }));
  const reorder = (placements: Placement[], template: PlaceholderRect[]) => reorderLayoutForImages(placements, template, library, 2)?.reorderedLayout;

  test('gives each photo its shape under its old id, then the empty slots', () => {
    expect(reorder(placed(['img3', 'photo0'], ['img7', 'photo1']), [tall, wide, spare])).toEqual([
      { ...wide, id: 'img3' },
      { ...tall, id: 'img7' },
      { ...spare, id: 'img3_slot2' },
    ]);
  });

  test('gives no frame an id that a photo brought along from an empty one', () => {
    const ids = reorder(placed(['img3', 'photo0'], ['img3_slot2', 'photo1']), [tall, wide, spare])!.map(({ id }) => id);
    expect(ids).toEqual(['img3', 'img3_slot2', 'img3_slot3']);
  });

  test('never lays two photos on one rectangle', () => {
    const twice = reorder(placed(['img1', 'photo0'], ['img1', 'photo0']), [tall, wide])!;
    expect(twice.map(({ id, x }) => [id, x])).toEqual([
      ['img1', tall.x],
      ['img1_dup2', wide.x],
    ]);
  });

  test('keeps the first photos when it has too few slots', () => {
    expect(reorder(placed(['a', 'photo1'], ['b', 'photo0'], ['c', 'photo0']), [tall, wide])).toEqual([
      { ...tall, id: 'a' },
      { ...wide, id: 'b' },
    ]);
  });

  test('is not rebuilt without photos', () => {
    expect(reorderLayoutForImages(placed(['img1']), [tall, wide], library, 2)).toBeNull();
  });
});

test('with too few photos the largest frames are filled, whatever their shape', () => {
  const sizes = [
    [0.1, 0.2],
    [0.5, 1],
    [0.1, 0.2],
    [0.3, 0.1],
  ] as const;
  const frames = sizes.map(([width, height], index) => ({ ...slot(index, width), height }));
  const assignment = assignImagesToSlots(photos(1.5, 0.6), withSlotAspects(frames), 'balanced');
  expect([...assignment.keys()]).toEqual(['img2', 'img4']);
});

test('statistics count pairs by how well they match', () => {
  const list = photos(1.5, 0.5, 1);
  const frames = slots(1.5, 2.5, 3);
  const assignment = new Map([
    ['img1', 'photo0'],
    ['img2', 'photo1'],
    ['img3', 'gone'],
  ]);
  expect(summarizeMatches(assignment, list, frames)).toEqual({
    totalPlacements: 3,
    perfectMatches: 1,
    goodMatches: 0,
    poorMatches: 1,
    averageScore: expect.closeTo((1 + 0.1) / 3) as number,
  });
});
