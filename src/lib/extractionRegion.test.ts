import { afterEach, expect, test, vi } from 'vitest';
import { calculateExtractionRegion } from './extractionRegion';

afterEach(() => vi.restoreAllMocks());

test.each([
  { name: 'fills the frame', fit: 'cover', scale: 1, region: [1000, 0, 4000, 4000] },
  { name: 'stops at its left edge', fit: 'cover', scale: 1, offsetX: 75, region: [0, 0, 4000, 4000] },
  { name: 'stops at its right edge', fit: 'cover', scale: 1, offsetX: -75, region: [2000, 0, 4000, 4000] },
  { name: 'zoomed in', fit: 'cover', scale: 2, region: [2000, 1000, 2000, 2000] },
  { name: 'smaller than its frame', fit: 'cover', scale: 0.8, region: [500, 0, 5000, 4000] },
  { name: 'whole in the frame', fit: 'contain', scale: 1, region: [0, 0, 6000, 4000] },
  { name: 'whole and zoomed in', fit: 'contain', scale: 2, region: [1500, 500, 3000, 3000] },
  { name: 'partly outside', fit: 'contain', scale: 1, offsetX: 40, region: [0, 0, 3600, 4000] },
  { name: 'a sliver at the edge', fit: 'contain', scale: 1, offsetX: -99.999, region: [5999, 0, 1, 4000] },
  { name: 'rotated', fit: 'cover', scale: 1.5, rotation: 15, region: [0, 0, 6000, 4000] },
] as const)('a photo of 6000 x 4000 pixels in a frame of 100 x 100 points, $name', ({ region, ...transform }) => {
  const [left, top, width, height] = region;
  const crop = { offsetX: 0, offsetY: 0, ...transform };
  const photo = { targetWidthPt: 100, targetHeightPt: 100, naturalWidth: 6000, naturalHeight: 4000 };
  expect(calculateExtractionRegion({ ...photo, transform: crop })).toEqual({ left, top, width, height });
});

test('nothing can be cut for a frame without width or a photo beside its frame', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const photo = { targetWidthPt: 120, targetHeightPt: 90, naturalWidth: 600, naturalHeight: 400 };
  const transform = { scale: 1, offsetX: 300, offsetY: 0, fit: 'contain' } as const;
  expect(calculateExtractionRegion({ ...photo, targetWidthPt: 0, transform: { ...transform, offsetX: 0 } })).toBeNull();
  expect(calculateExtractionRegion({ ...photo, transform })).toBeNull();
  expect(warn).toHaveBeenCalledTimes(2);
});
