import { isSize } from '../../lib/photoInFrame';
import { coversRotatedFrame, minZoomToCoverRotation, type TurnedPhoto } from '../../lib/turnedPhoto';
import type { Placement, Spread } from '../../types/spreads';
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
