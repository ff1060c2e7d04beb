import type { ImageFile } from '../../types/photos';
import type { Placement } from '../../types/spreads';
import type { PlaceholderRect } from '../../types/templates';
import { scoreAspectMatch, withImageAspects, withSlotAspects, type PhotoSize, type WithAspect } from './aspect';

/** "preferSequence": in list order. "shape": by shape alone. "balanced": by shape, and near the photo's own position. */
export type ImagePlacementMode = 'preferSequence' | 'balanced' | 'shape';

/** Slot id to photo id, in the order in which the slots were filled. */
export type SlotAssignment = ReadonlyMap<string, string>;

export interface MatchStatistics {
  totalPlacements: number;
  perfectMatches: number;
  goodMatches: number;
  poorMatches: number;
  averageScore: number;
}

type PhotoToPlace = WithAspect & { id: string };
type SlotToFill = PlaceholderRect & WithAspect;

/** How much a photo's own position counts against the shapes. */
const orderWeight = 0.1;

/**
 * Gives each slot the photo that suits its shape: clear shapes first, squares where a slot is left.
 * No photo goes into two slots, and no slot stays empty while photos are left; with too few photos the largest are filled.
 * `originalIndices` tells each photo's position in the caller's list.
 */
export function assignImagesToSlots(
  photos: readonly PhotoToPlace[],
  slots: readonly SlotToFill[],
  mode: ImagePlacementMode,
  originalIndices?: ReadonlyMap<string, number>,
): SlotAssignment {
  if (mode === 'preferSequence') return assignImagesInOrder(photos, slots);
  const span = Math.max(photos.length, slots.length, 1);
  const waiting = clearestFirst(photos);
  const assignment = new Map<string, string>();

  const fill = (slot: SlotToFill, suits: (photo: PhotoToPlace) => boolean) => {
    const position = slots.indexOf(slot);
    let best = -1;
    let bestValue = 0;
    waiting.forEach((photo, index) => {
      if (!suits(photo)) return;
      let value = scoreAspectMatch(photo, slot);
      if (mode === 'balanced' && originalIndices) {
        value += orderWeight * (1 - Math.abs((originalIndices.get(photo.id) ?? 0) - position) / span);
      }
      if (value > bestValue) [best, bestValue] = [index, value];
    });
    const [photo] = best < 0 ? [] : waiting.splice(best, 1);
    if (photo) assignment.set(slot.id, photo.id);
  };

  for (const group of photos.length < slots.length ? largestFirst(slots, photos.length) : [slots]) {
    const sortedSlots = clearestFirst(group);
    for (const slot of sortedSlots) if (!isSquare(slot)) fill(slot, photo => !isSquare(photo));
    for (const slot of sortedSlots) if (!assignment.has(slot.id)) fill(slot, () => true);
  }
  return assignment;
}

/** Where not all slots can be filled, small ones stay empty: those that must have a photo, then the ones as large as the last of them. */
function largestFirst(slots: readonly SlotToFill[], photoCount: number): SlotToFill[][] {
  const areaOf = ({ width, height }: SlotToFill): number => width * height;
  const least = slots.map(areaOf).sort((a, b) => b - a)[photoCount - 1] ?? Infinity;
  const isLarger = (slot: SlotToFill): boolean => areaOf(slot) > 1.01 * least;
  return [slots.filter(isLarger), slots.filter(slot => !isLarger(slot) && areaOf(slot) > 0.99 * least)];
}

export function assignImagesInOrder(photos: readonly { id: string }[], slots: readonly { id: string }[]): SlotAssignment {
  return new Map(slots.slice(0, photos.length).map((slot, index) => [slot.id, photos[index]!.id]));
}

/**
 * A template's slots in the order of the photos that are already placed, each photo getting the slot that suits it.
 * Entry k keeps placement k's id, so every placement stays attached. Placements beyond the last slot are left out;
 * slots beyond the last placement follow. Nothing when no photo is placed.
 */
export function reorderLayoutForImages(
  placements: readonly Placement[],
  templateSlots: readonly PlaceholderRect[],
  photos: readonly ImageFile[],
  spreadAspect: number,
  mode: ImagePlacementMode = 'balanced',
): { reorderedLayout: PlaceholderRect[] } | null {
  const kept = placements.filter(placement => placement.imageId).slice(0, templateSlots.length);
  if (kept.length === 0) return null;

  // Named by position: a photo that lies on the spread twice needs two slots.
  const toPlace = kept.map(({ imageId }, index) => {
    const photo = photos.find(({ id }) => id === imageId);
    const { naturalWidth, naturalHeight } = photo?.naturalWidth && photo.naturalHeight ? photo : { naturalWidth: 1000, naturalHeight: 1000 };
    return { id: String(index), naturalWidth, naturalHeight } as PhotoSize;
  });
  const slots = withSlotAspects(templateSlots, spreadAspect).map((slot, index) => ({ ...slot, id: String(index) }));
  const positions = new Map(toPlace.map(({ id }, index) => [id, index]));
  const assignment = assignImagesToSlots(withImageAspects(toPlace), slots, mode, positions);
  const slotOfPlacement = new Map([...assignment].map(([slot, placement]) => [placement, templateSlots[Number(slot)]!]));
  const emptySlots = templateSlots.filter((_, index) => !assignment.has(String(index)));

  const usedIds = new Set<string>();
  /** Where the id is taken, as by a photo that was dropped into a frame of that name, it gets a number that makes it free. */
  const entry = (wanted: string, { x, y, width, height }: PlaceholderRect, ending: string, firstNumber: number): PlaceholderRect => {
    let id = wanted;
    for (let number = firstNumber; usedIds.has(id); number++) id = `${wanted}_${ending}${number}`;
    usedIds.add(id);
    return { id, x, y, width, height };
  };
  const filled = kept.map(({ placeholderId }, index) => entry(placeholderId, slotOfPlacement.get(String(index))!, 'dup', 2));
  const empty = emptySlots.map((slot, index) => entry(slot.id, slot, 'slot', kept.length + index));
  return { reorderedLayout: [...filled, ...empty] };
}

export function summarizeMatches(assignment: SlotAssignment, photos: readonly PhotoToPlace[], slots: readonly SlotToFill[]): MatchStatistics {
  const statistics: MatchStatistics = { totalPlacements: assignment.size, perfectMatches: 0, goodMatches: 0, poorMatches: 0, averageScore: 0 };
  let total = 0;
  for (const [slotId, photoId] of assignment) {
    const photo = photos.find(({ id }) => id === photoId);
    const slot = slots.find(({ id }) => id === slotId);
    if (!photo || !slot) continue;
    const score = scoreAspectMatch(photo, slot);
    total += score;
    if (score >= 0.9) statistics.perfectMatches++;
    else if (score >= 0.6) statistics.goodMatches++;
    else statistics.poorMatches++;
  }
  if (assignment.size > 0) statistics.averageScore = total / assignment.size;
  return statistics;
}

/** Squares last, then the clearest shapes first; a stable order otherwise. */
function clearestFirst<Item extends WithAspect>(items: readonly Item[]): Item[] {
  return items.toSorted((a, b) => Number(isSquare(a)) - Number(isSquare(b)) || b.aspectRatio.confidence - a.aspectRatio.confidence);
}

function isSquare({ aspectRatio }: WithAspect): boolean {
  return aspectRatio.category === 'square';
}
