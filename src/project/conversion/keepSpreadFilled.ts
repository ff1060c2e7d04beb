import { isSize } from '../../lib/photoInFrame';
import { coversRotatedFrame, refittedCrop } from '../../lib/turnedPhoto';
import type { Project } from '../../types/openProject';
import type { SpreadBackgroundData } from '../../types/spreads';
import { backgroundSize } from '../changes/backgrounds';

/** A turned photo that filled the whole spread behind all others fills it in the other book too. */
export function keepSpreadFilled<Background extends SpreadBackgroundData | null | undefined>(
  background: Background,
  source: Project,
  resized: Project,
): Background {
  const { scale = 1, rotation = 0, focalX = 0.5, focalY = 0.5 } = background?.transform ?? {};
  if (!background?.transform || rotation % 180 === 0) return background;
  const photo = backgroundSize(source, background);
  const [old, now] = [source, resized].map(({ bookSize }) => ({ width: 2 * bookSize.widthPt, height: bookSize.heightPt }));
  if (!isSize(photo) || !coversRotatedFrame({ photo, frame: old!, fit: 'cover', focalX, focalY }, scale, rotation)) return background;
  return { ...background, transform: refittedCrop({ photo, frame: old!, crop: background.transform }, now!) };
}
