import { useEffect } from 'react';
import { takeInHand } from '../../project/inHand';
import { isKeyFor, selectAllKeys } from '../../project/partUnderPointer';
import type { ProjectStore } from '../../project/projectStore';
import { useProjectStore } from '../../project/useProject';
import { answerKeys, type KeyTable } from '../../window/keys';

/** The keys that the tray answers wherever the focus is. */
export const spreadsKeys = {
  selectAll: { ...selectAllKeys, run: selectAll },
  clear: { keys: 'Escape', run: clearSelection },
} satisfies KeyTable<ProjectStore>;

export function useSpreadsKeys(): void {
  const store = useProjectStore();
  useEffect(() => answerKeys('spreads', spreadsKeys, store), [store]);
}

function selectAll(store: ProjectStore): boolean {
  if (!isKeyFor('spreads', store)) return false;
  takeInHand(store.view, 'spreads');
  store.view.setState({ selectedSpreadIds: store.project.spreads.map(({ id }) => id) });
  return true;
}

/** Others may use the key too: one selected spread looks like none. */
function clearSelection({ view }: ProjectStore): false {
  if (view.getState().selectedSpreadIds.length > 0) view.setState({ selectedSpreadIds: [] });
  return false;
}
