import { removePhotosFromSpreads } from '../../project/changes/removePhotos';
import { imageSpreadNumberMap } from '../../project/derived';
import type { ProjectStore } from '../../project/projectStore';

/** The command that takes photos off their spreads, for those among the given ones that lie on any. */
export function spreadRemoval(store: ProjectStore, photoIds: readonly string[]) {
  const numbers = imageSpreadNumberMap(store.project);
  const usedIds = photoIds.filter(id => numbers.has(id));
  return { count: usedIds.length, label: labelOf(usedIds, numbers), run: () => removePhotosFromSpreads(store, usedIds) };
}

function labelOf([firstId = '', ...others]: readonly string[], numbers: ReadonlyMap<string, number>): string {
  if (others.length > 0) return `Remove ${others.length + 1} from Spreads`;
  const number = numbers.get(firstId);
  return number === 0 ? 'Remove from Cover' : `Remove from Spread ${number}`;
}
