import type { Host } from '../context';

/** A drag whose end got lost must not keep the project window waiting for photos. */
const longestDragMs = 60_000;

/** Passes on what the two windows tell each other: the project's library one way, what the user wants with it the other. */
export function createLibraryRelay({ bridge, windows }: Pick<Host, 'bridge' | 'windows'>) {
  /** For a library window that opens later. */
  let lastState: unknown = null;
  let drag: NodeJS.Timeout | undefined;

  bridge.listen('library:relay-state', (page, state) => {
    if (page.kind !== 'project') return;
    lastState = state;
    windows.getLibraryWindow()?.send('library:state', state);
  });

  bridge.handle('library:request-sync', () => {
    windows.getMainWindow()?.send('library:sync-requested');
    return lastState as never;
  });

  bridge.listen('library:action', (page, action) => {
    if (page.kind === 'library') windows.getMainWindow()?.send('library:action', action);
  });

  bridge.listen('library:drag-start', (page, session) => {
    if (page.kind !== 'library') return;
    clearTimeout(drag);
    drag = setTimeout(endDrag, longestDragMs).unref();
    windows.getMainWindow()?.send('library:drag-started', session);
  });

  bridge.listen('library:drag-end', endDrag);

  function endDrag(): void {
    if (drag === undefined) return;
    clearTimeout(drag);
    drag = undefined;
    windows.getMainWindow()?.send('library:drag-ended');
  }

  return { endDrag };
}
