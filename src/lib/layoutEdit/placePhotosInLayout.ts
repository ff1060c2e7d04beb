import type { PlaceholderRect } from '../../types/templates';
import { addPlaceholder, hasRoomFor, type Point } from './addPlaceholders';
import { type AspectLabel, nearestAspectLabel } from './aspectPresets';

/** Several new placeholders in one drop lie this far apart, right and down. */
const step = 0.03;

export interface PhotosForLayout {
  photos: readonly { id: string; naturalWidth?: number; naturalHeight?: number }[];
  /** The placeholder that they were dropped on. */
  targetId?: string;
  dropPoint?: Point;
  /** The placeholders that hold a photo. */
  filledIds: ReadonlySet<string>;
  spreadAspect: number;
}

export interface PhotosInLayout {
  layout: readonly PlaceholderRect[];
  seats: { photoId: string; placeholderId: string; isNew: boolean }[];
  /** Photos that found no room. */
  leftOver: number;
  /** The last placeholder that was added. */
  newest?: NewestPlaceholder;
}

export interface NewestPlaceholder {
  id: string;
  aspect: AspectLabel;
}

/**
 * Finds a place for every photo that is dropped while a layout is edited: the placeholder under the pointer, then the
 * empty ones, then new ones in the photos' own shapes. A single photo on the background always gets a new one.
 */
export function placePhotosInLayout(layout: readonly PlaceholderRect[], drop: PhotosForLayout): PhotosInLayout {
  const { photos, targetId, dropPoint = { x: 0.5, y: 0.5 }, filledIds, spreadAspect } = drop;
  const empty = layout.filter(({ id }) => id !== targetId && !filledIds.has(id)).map(({ id }) => id);
  const free = photos.length === 1 && !targetId ? [] : empty;
  const places = targetId ? [targetId, ...free] : free;
  const result: PhotosInLayout = { layout, seats: [], leftOver: 0 };
  let newCount = 0;
  for (const [index, photo] of photos.entries()) {
    const place = places[index];
    if (place) {
      result.seats.push({ photoId: photo.id, placeholderId: place, isNew: false });
      continue;
    }
    if (!hasRoomFor(result.layout, 1)) {
      result.leftOver = photos.length - index;
      break;
    }
    const { naturalWidth, naturalHeight } = photo;
    const aspect = naturalWidth && naturalHeight ? nearestAspectLabel(naturalWidth, naturalHeight) : '3:2';
    const center = { x: dropPoint.x + newCount * step, y: dropPoint.y + newCount * step };
    const { layout: larger, added } = addPlaceholder(result.layout, { aspect, spreadAspect, center });
    newCount += 1;
    result.layout = larger;
    result.newest = { id: added.id, aspect };
    result.seats.push({ photoId: photo.id, placeholderId: added.id, isNew: true });
  }
  return result;
}
