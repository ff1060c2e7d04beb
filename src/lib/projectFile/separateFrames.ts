import type { PlaceholderRect } from '../../types/templates';
import { isRecord } from '../records';

/**
 * Files may hold two frames of one id, and then show only one of them. Each gets an id of its own again, and with it what lay in it:
 * placements stand in the order of their frames. They are as the file has them, and may be damaged.
 */
export function separateFrames(layout: readonly PlaceholderRect[], placements: readonly unknown[]) {
  const taken = new Set(layout.map(({ id }) => id));
  if (taken.size === layout.length) return { layout, images: placements };
  const idsByName = new Map<string, string[]>();
  const separated = layout.map(slot => {
    const ids = idsByName.get(slot.id) ?? [];
    idsByName.set(slot.id, ids);
    let id = slot.id;
    for (let copy = 2; ids.length > 0 && taken.has(id); copy++) id = `${slot.id}_dup${copy}`;
    taken.add(id);
    ids.push(id);
    return { ...slot, id };
  });
  const images = placements.map(placement => {
    const id = isRecord(placement) && idsByName.get(String(placement.placeholderId))?.shift();
    return id ? { ...placement, placeholderId: id } : placement;
  });
  return { layout: separated, images };
}
