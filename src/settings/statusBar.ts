import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';

interface StatusBar {
  /** Option (macOS) or Alt is held. */
  isOptionKeyPressed: boolean;
}

const statusBar = createStore<StatusBar>(() => ({ isOptionKeyPressed: false }));

export function useStatusBar<Selected>(select: (state: StatusBar) => Selected): Selected {
  return useStore(statusBar, select);
}

/** Follows the Option key. The pointer's events tell when it was pressed or released in another program. */
export function startOptionKeyTracking(): void {
  const hold = (isOptionKeyPressed: boolean): void => {
    if (statusBar.getState().isOptionKeyPressed !== isOptionKeyPressed) statusBar.setState({ isOptionKeyPressed });
  };
  addEventListener('keydown', event => event.key === 'Alt' && hold(true));
  addEventListener('keyup', event => event.key === 'Alt' && hold(false));
  for (const type of ['mousemove', 'dragover', 'drag'] as const) addEventListener(type, event => hold(event.altKey));
}
