import { useEffect, useSyncExternalStore } from 'react';

let opened = 0;
const listeners = new Set<() => void>();

/** Call it within the content of a dialog. */
export function useDialogOpens(): void {
  useEffect(() => {
    opened++;
    for (const tell of listeners) tell();
  }, []);
}

/**
 * Changes whenever a dialog has opened, which then lies on top and takes the keyboard. What has to be answered first opens anew
 * with it, and so comes back to the top.
 */
export function useLastDialog(): number {
  return useSyncExternalStore(listen, () => opened);
}

function listen(tell: () => void): () => void {
  listeners.add(tell);
  return () => listeners.delete(tell);
}
