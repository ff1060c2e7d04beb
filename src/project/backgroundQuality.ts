import { assessPhoto, type ImageQualityInfo } from '../lib/printQuality';
import type { Size } from '../lib/photoInFrame';
import type { Project } from '../types/openProject';
import type { ImageTransform } from '../types/spreads';
import { backgroundOf, backgroundSize } from './changes/backgrounds';

const placeholderId = 'background';

/** How badly the photo behind a spread will print. Undefined: well enough, or there is none. */
export function assessBackground(project: Project, spreadId: string, thresholdPercent: number): ImageQualityInfo | undefined {
  const data = backgroundOf(project, spreadId);
  return data && assess(project, backgroundSize(project, data), data.transform, thresholdPercent);
}

/** The same for the photo that lies behind all spreads of a book. */
export function assessProjectBackground(project: Project, thresholdPercent: number): ImageQualityInfo | undefined {
  const { imagePath, originalDimensions, zoom } = project.background;
  return imagePath && originalDimensions ? assess(project, originalDimensions, { scale: zoom }, thresholdPercent) : undefined;
}

function assess(
  { bookSize }: Project,
  { width, height }: Size,
  transform: Partial<ImageTransform> | undefined,
  thresholdPercent: number,
): ImageQualityInfo | undefined {
  const crop: ImageTransform = { scale: 1, focalX: 0.5, focalY: 0.5, ...transform, fit: 'cover' };
  const placed = {
    photo: { naturalWidth: width, naturalHeight: height },
    placement: { placeholderId, transform: crop },
    framePt: { width: 2 * bookSize.widthPt, height: bookSize.heightPt },
  };
  return assessPhoto(placed, thresholdPercent, bookSize.dpi || undefined);
}
