import { isSize, wholeCrop, type Size } from '../../lib/photoInFrame';
import { coversRotatedFrame, refittedCrop } from '../../lib/turnedPhoto';
import type { Project } from '../../types/openProject';
import type { Placement, Spread } from '../../types/spreads';
import { photoOf } from '../derived';
import { framePlaces } from '../spreadLayouts';
import { staysFilled } from './crops';

/** A spread as this book shows it. */
export interface SpreadInBook {
  spread: Spread;
  project: Project;
}

/** Turned photos fill their frames in whatever way these get another size: by hand, with the image gap, with the cover's spine. */
export function withFramesFilled(before: Project, after: Project): Project {
  const isLaidOutAlike = before.bookSize === after.bookSize && before.imageGap === after.imageGap;
  if (isLaidOutAlike && before.spreads === after.spreads) return after;
  if (!staysFilled({})) return after;
  const spreadsBefore = new Map(before.spreads.map(spread => [spread.id, spread]));
  const spreads = after.spreads.map(spread => {
    const earlier = spreadsBefore.get(spread.id);
    return !earlier || (isLaidOutAlike && earlier === spread) ? spread : keepFramesFilled({ spread: earlier, project: before }, { spread, project: after });
  });
  return spreads.every((spread, index) => spread === after.spreads[index]) ? after : { ...after, spreads };
}

/** A turned photo that filled its frame is zoomed until it fills the new one: paper would show in its corners. */
export function keepFramesFilled(before: SpreadInBook, after: SpreadInBook): Spread {
  const { spread } = after;
  if (!spread.images.some(isTurned)) return spread;
  const images = spread.images.map(refitted);
  return images.every((placement, index) => placement === spread.images[index]) ? spread : { ...spread, images };

  function refitted(placement: Placement): Placement {
    const { transform, imageId, placeholderId } = placement;
    const earlier = isTurned(placement) && before.spread.images.find(other => other.transform === transform && other.imageId === imageId);
    const { naturalWidth: width = 0, naturalHeight: height = 0 } = photoOf(after.project, placement) ?? {};
    const photo = { width, height };
    const [old, now] = [earlier && frameSize(before, earlier.placeholderId), frameSize(after, placeholderId)];
    if (!transform || !old || !now || !isSize(photo) || (old.width === now.width && old.height === now.height)) return placement;
    const { scale, rotation, ...whole } = wholeCrop(transform);
    const wasFilled = coversRotatedFrame({ photo, frame: old, ...whole }, scale, rotation);
    return wasFilled ? { ...placement, transform: refittedCrop({ photo, frame: old, crop: transform }, now) } : placement;
  }
}

function isTurned({ transform }: Placement): boolean {
  return (transform?.rotation ?? 0) % 180 !== 0 && transform?.fit !== 'contain';
}

function frameSize({ project, spread }: SpreadInBook, placeholderId: string): Size | undefined {
  const place = framePlaces(project, spread).find(({ id }) => id === placeholderId);
  return place && { width: place.widthPt, height: place.heightPt };
}
