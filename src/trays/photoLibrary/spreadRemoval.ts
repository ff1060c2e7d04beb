import { imageSpreadNumberMap } from '../../project/derived';
import type { ProjectStore } from '../../project/projectStore';

/** What the command is called that takes photos off their spreads, and which of the given ones lie on any. */
export function spreadRemoval(store: ProjectStore, photoIds: readonly string[]) {
  const numbers = imageSpreadNumberMap(store.project);
  const usedIds = photoIds.filter(id => numbers.has(id));
  return { usedIds, count: usedIds.length, label: labelOf(usedIds, numbers) };
}

function labelOf([firstId = '', ...others]: readonly string[], numbers: ReadonlyMap<string, number>): string {
  if (others.length > 0) return `Remove ${others.length + 1} from Spreads`;
  const number = numbers.get(firstId);
  return number === 0 ? 'Remove from Cover' : `Remove from Spread ${number}`;
}
