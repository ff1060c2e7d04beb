import type { ImageFile } from '../types/photos';
import { pictureAddress } from './pictureAddress';

/** The best picture that a page can show of a photo. A missing one may be kept as an empty text. */
export function photoAddress({ previewUrl, thumbnailUrl, originalPath }: Pick<ImageFile, 'previewUrl' | 'thumbnailUrl' | 'originalPath'>): string {
  return pictureAddress(previewUrl || thumbnailUrl || `safe-file://${originalPath}`);
}
