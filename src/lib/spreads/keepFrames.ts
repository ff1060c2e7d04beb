import type { Spread } from '../../types/spreads';

/**
 * A spread with a new layout of its own, where each photo has the frame it had before, if only by name.
 * So frames move on the screen; under other names they would be drawn anew, blank for a moment.
 */
export function keepFrames(before: Spread, after: Spread): Spread {
  if (!after.layout) return after;
  const frames = before.images.filter(({ imageId }) => imageId !== undefined);
  const names = new Map<string, string>();
  for (const { placeholderId, imageId } of after.images) {
    const frame = frames.findIndex(placement => placement.imageId === imageId);
    if (frame >= 0) names.set(placeholderId, frames.splice(frame, 1)[0]!.placeholderId);
  }
  const taken = new Set(names.values());
  for (const { id } of after.layout) {
    if (names.has(id)) continue;
    let name = id;
    for (let copy = 2; taken.has(name); copy++) name = `${id}-${copy}`;
    taken.add(name);
    names.set(id, name);
  }
  return {
    ...after,
    layout: after.layout.map(slot => ({ ...slot, id: names.get(slot.id)! })),
    images: after.images.map(placement => ({ ...placement, placeholderId: names.get(placement.placeholderId) ?? placement.placeholderId })),
  };
}
