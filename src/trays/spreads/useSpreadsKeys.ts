import { useEffect } from 'react';
import { isSomethingOpen, isTyping } from '../../lib/keyTargets';
import { isKeyFor } from '../../project/partUnderPointer';
import { useProjectStore } from '../../project/useProject';

/** Select all, and Escape, wherever the focus is. Escape leaves the key to others too: one selected spread looks like none. */
export function useSpreadsKeys(): void {
  const store = useProjectStore();
  useEffect(() => {
    function onKeyDown(event: KeyboardEvent): void {
      if (event.defaultPrevented || isTyping(event.target) || isSomethingOpen()) return;
      if ((event.ctrlKey || event.metaKey) && event.key.toLowerCase() === 'a' && isKeyFor('spreads', store)) {
        event.preventDefault();
        store.view.setState({ selectedSpreadIds: store.project.spreads.map(({ id }) => id) });
      } else if (event.key === 'Escape' && store.view.getState().selectedSpreadIds.length > 0) {
        store.view.setState({ selectedSpreadIds: [] });
      }
    }
    addEventListener('keydown', onKeyDown);
    return () => removeEventListener('keydown', onKeyDown);
  }, [store]);
}
