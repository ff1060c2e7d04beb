import { isSize } from '../../lib/photoInFrame';
import type { BookSize } from '../../types/book';
import type { ImageFile } from '../../types/photos';
import type { Placement, Spread } from '../../types/spreads';
import type { PlaceholderRect } from '../../types/templates';
import { slotsOnSpread } from '../spreadLayouts';

/** A spread in a book of this size. */
export interface SizedSpread {
  spread: Spread;
  bookSize: BookSize;
}

/** By how many percent the photo that suffers most is cropped harder than before. Only frames that both spreads have are compared. */
export function maxCropSeverityDelta(photos: ReadonlyMap<string, ImageFile>, before: SizedSpread, after: SizedSpread): number {
  if (after.spread.fitMode === 'contain') return 0;
  const [slotsBefore, slotsAfter] = [before, after].map(({ spread, bookSize }) => new Map(slotsOnSpread(spread, bookSize).map(slot => [slot.id, slot])));
  const deltas = after.spread.images.map(placement => {
    const photo = placement.imageId === undefined ? undefined : photos.get(placement.imageId);
    const [slotBefore, slotAfter] = [slotsBefore!.get(placement.placeholderId), slotsAfter!.get(placement.placeholderId)];
    if (!photo || !slotBefore || !slotAfter || showsMore(placement)) return 0;
    const { naturalWidth: width = 0, naturalHeight: height = 0 } = photo;
    if (!isSize({ width, height })) return 0;
    const severityBefore = aspectMismatch(slotAspectOnPage(slotBefore, before.bookSize), width / height);
    const severityAfter = aspectMismatch(slotAspectOnPage(slotAfter, after.bookSize), width / height);
    return (severityAfter / severityBefore - 1) * 100;
  });
  return Math.max(0, ...deltas);
}

/** A photo that is shown whole, or lies on its side: the shape of its frame doesn't say how much of it is lost. */
function showsMore({ transform }: Placement): boolean {
  const turned = Math.abs((transform?.rotation ?? 0) % 180);
  return transform?.fit === 'contain' || (turned > 45 && turned < 135);
}

/** 1 when both have the same shape. */
function aspectMismatch(slotAspect: number, photoAspect: number): number {
  return Math.max(slotAspect / photoAspect, photoAspect / slotAspect);
}

function slotAspectOnPage({ width, height }: PlaceholderRect, { widthPt, heightPt }: BookSize): number {
  return (2 * width * widthPt) / (height * heightPt);
}
