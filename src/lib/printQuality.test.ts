import { expect, test } from 'vitest';
import type { ImageFile } from '../types/photos';
import { assessImageQuality } from './printQuality';

const photos = new Map([['a', { id: 'a', name: 'a.jpg', originalPath: '/a.jpg', naturalWidth: 6000, naturalHeight: 4000 } satisfies ImageFile]]);
const frames = new Map([['img1', { width: 720, height: 720 }]]);

test.each([
  { crop: { scale: 1 }, message: undefined },
  { crop: { scale: 2 }, message: 'Warning: 200 Effective DPI (below threshold 210 DPI)' },
  { crop: { scale: 2, fit: 'contain' as const }, message: undefined },
  { crop: { scale: 2.8 }, message: 'Poor quality: 143 Effective DPI (below minimum 150 DPI)' },
])('a 24-megapixel photo on ten inches at $crop: $message', ({ crop, message }) => {
  const transform = { focalX: 0.5, focalY: 0.5, ...crop };
  const issues = assessImageQuality(
    photos,
    [
      { placeholderId: 'img1', imageId: 'a', transform },
      { placeholderId: 'img2', imageId: 'a', transform },
    ],
    frames,
    70,
  );
  expect([...issues.values()].map(issue => issue.message)).toEqual(message ? [message] : []);
});
