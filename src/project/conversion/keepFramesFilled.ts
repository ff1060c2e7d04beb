import { isSize } from '../../lib/photoInFrame';
import { coversRotatedFrame, minZoomToCoverRotation, type TurnedPhoto } from '../../lib/turnedPhoto';
import type { Project } from '../../types/openProject';
import type { Placement, Spread, SpreadBackgroundData } from '../../types/spreads';
import { backgroundSize } from '../changes/backgrounds';
import { photoOf } from '../derived';
import { framePlaces } from '../spreadLayouts';
import type { SpreadInBook } from './cropSeverity';

/** A turned photo that filled its frame is zoomed until it fills the new one: paper would show in its corners. */
export function keepFramesFilled(before: SpreadInBook, after: SpreadInBook): Spread {
  const { spread } = after;
  if (!spread.images.some(isTurned)) return spread;
  return { ...spread, images: spread.images.map(zoomed) };

  function zoomed(placement: Placement): Placement {
    const [old, now] = [before, after].map(side => photoInPlace(side, placement));
    const { transform } = placement;
    if (!isTurned(placement) || !transform || !old || !now || !coversRotatedFrame(old, transform.scale, transform.rotation!)) return placement;
    return { ...placement, transform: { ...transform, scale: minZoomToCoverRotation(now, transform.rotation!, transform.scale) } };
  }
}

/** The same for a photo behind a spread. */
export function keepSpreadFilled<Background extends SpreadBackgroundData | null | undefined>(background: Background, source: Project, resized: Project): Background {
  const { scale = 1, rotation = 0, focalX = 0.5, focalY = 0.5 } = background?.transform ?? {};
  if (!background || rotation % 180 === 0) return background;
  const photo = backgroundSize(source, background);
  const [old, now] = [source, resized].map(({ bookSize }): TurnedPhoto => ({ photo, frame: { width: 2 * bookSize.widthPt, height: bookSize.heightPt }, fit: 'cover', focalX, focalY }));
  if (!isSize(photo) || !coversRotatedFrame(old!, scale, rotation)) return background;
  return { ...background, transform: { ...background.transform!, scale: minZoomToCoverRotation(now!, rotation, scale) } };
}

function isTurned({ transform }: Placement): boolean {
  return (transform?.rotation ?? 0) % 180 !== 0 && transform?.fit !== 'contain';
}

function photoInPlace({ project, spread }: SpreadInBook, placement: Placement): TurnedPhoto | undefined {
  const { naturalWidth: width = 0, naturalHeight: height = 0 } = photoOf(project, placement) ?? {};
  const place = framePlaces(project, spread).find(({ id }) => id === placement.placeholderId);
  if (!place || !isSize({ width, height })) return undefined;
  const { focalX = 0.5, focalY = 0.5 } = placement.transform ?? {};
  return { photo: { width, height }, frame: { width: place.widthPt, height: place.heightPt }, fit: 'cover', focalX, focalY };
}
