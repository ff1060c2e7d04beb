import type { ExportImageRequest } from '../types/export';
import { clamp } from './records';

export interface ExtractionInput extends Pick<ExportImageRequest, 'targetWidthPt' | 'targetHeightPt' | 'transform'> {
  /** Pixels of the file that is cropped, upright. */
  naturalWidth: number;
  naturalHeight: number;
}

/** Whole pixels of the upright photo. */
export interface ExtractionRegion {
  left: number;
  top: number;
  width: number;
  height: number;
}

/**
 * The part of a photo that shows in its frame, or nothing when none does. A rotated photo is needed whole:
 * whoever draws it turns it about the centre of the frame and clips it. The part is the same in a smaller copy of the file.
 */
export function calculateExtractionRegion(input: ExtractionInput): ExtractionRegion | null {
  const { targetWidthPt, targetHeightPt, transform, naturalWidth, naturalHeight } = input;
  if (!(naturalWidth > 0 && naturalHeight > 0 && targetWidthPt > 0 && targetHeightPt > 0)) {
    console.warn('Invalid dimensions for extraction calculation:', input);
    return null;
  }
  const widthScale = targetWidthPt / naturalWidth;
  const heightScale = targetHeightPt / naturalHeight;
  const isCover = transform.fit === 'cover';
  const pointsPerPixel = (isCover ? Math.max(widthScale, heightScale) : Math.min(widthScale, heightScale)) * transform.scale;
  const isRotated = Boolean(transform.rotation);
  const across = visibleSpan({ framePt: targetWidthPt, pixels: naturalWidth, pointsPerPixel, offsetPt: transform.offsetX, isCover, isRotated });
  const down = visibleSpan({ framePt: targetHeightPt, pixels: naturalHeight, pointsPerPixel, offsetPt: transform.offsetY, isCover, isRotated });
  if (!across || !down) {
    console.warn('Image is entirely outside the visible container area.');
    return null;
  }
  return { left: across.start, top: down.start, width: across.length, height: down.length };
}

interface Axis {
  framePt: number;
  pixels: number;
  pointsPerPixel: number;
  offsetPt: number;
  isCover: boolean;
  isRotated: boolean;
}

/** What shows along one axis, in whole pixels: at least one, and never outside the photo. */
function visibleSpan({ framePt, pixels, pointsPerPixel, offsetPt, isCover, isRotated }: Axis): { start: number; length: number } | undefined {
  const photoPt = pixels * pointsPerPixel;
  const centredPt = (framePt - photoPt) / 2 + offsetPt;
  // a photo that fills its frame goes on covering it, however far its focal point lies at the side
  const photoStartPt = isCover ? Math.min(0, Math.max(framePt - photoPt, centredPt)) : centredPt;
  const startPt = isRotated ? photoStartPt : Math.max(0, photoStartPt);
  const endPt = isRotated ? photoStartPt + photoPt : Math.min(framePt, photoStartPt + photoPt);
  if (!(endPt > startPt)) return undefined;
  const start = clamp(Math.round((startPt - photoStartPt) / pointsPerPixel), 0, pixels - 1);
  return { start, length: clamp(Math.round((endPt - startPt) / pointsPerPixel), 1, pixels - start) };
}
