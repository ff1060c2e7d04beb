import { mirrorPosition } from '../lib/drawing/flippedImage';
import type { Rect, Size } from '../lib/photoInFrame';
import type { ExportImageRequest } from '../types/export';
import type { PhotoPicture } from './picture';

/** The part of a photo that is needed to draw it, before it is turned and mirrored: of a turned photo all, else what shows. */
export function neededPart(photo: PhotoPicture, frame: Size): Rect {
  return photo.crop.rotation === 0 ? partInside(photo.rect, frame) : photo.rect;
}

/** Where a photo is seen in its frame before it is turned. */
export function seenPart({ rect, crop }: PhotoPicture, frame: Size): Rect {
  const part = partInside(rect, frame);
  return crop.flipH ? { ...part, left: mirrorPosition(part.left, part.width, frame.width) } : part;
}

function partInside(rect: Rect, frame: Size): Rect {
  const [left, top] = [Math.max(0, rect.left), Math.max(0, rect.top)];
  return { left, top, width: Math.min(frame.width, rect.left + rect.width) - left, height: Math.min(frame.height, rect.top + rect.height) - top };
}

/** Asks the host for just that part, in the pixels that it takes up where it is drawn. */
export function photoRequest({ rect, crop }: PhotoPicture, frame: Size, { width, height }: Size): ExportImageRequest {
  return {
    targetWidthPt: frame.width,
    targetHeightPt: frame.height,
    transform: {
      scale: crop.scale,
      fit: crop.fit,
      rotation: crop.rotation,
      // from where the photo lies, not from its focal point, which may be further out than the photo can go
      offsetX: rect.left + rect.width / 2 - frame.width / 2,
      offsetY: rect.top + rect.height / 2 - frame.height / 2,
    },
    widthPx: Math.max(1, Math.round(width)),
    heightPx: Math.max(1, Math.round(height)),
  };
}

export function inFrame(frame: Rect, rect: Rect): Rect {
  return { ...rect, left: frame.left + rect.left, top: frame.top + rect.top };
}
