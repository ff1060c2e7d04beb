import { fail } from '../../src/types/results';
import type { Dispose, Host } from '../context';
import type { Desktop } from '../shell/desktop';
import type { ShellWindow } from '../shell/shellWindow';
import { type Bounds, boundsVisibleEnough, defaultBounds } from './libraryPlace';
import { createLibraryRelay } from './libraryRelay';

/** Nothing tells of a screen that goes, so the host looks whether they are all still there. */
const lookAtScreensMs = 3000;

/** The Photo Library in a window of its own, above all for a second screen. It returns to its place with the next project, unless the user closed it. */
export function registerLibraryWindow(host: Host, { library, windows }: Pick<Desktop, 'library' | 'windows'>): Dispose {
  const { bridge, log, preferences } = host;
  const relay = createLibraryRelay(host);
  let opening: Promise<void> | undefined;
  let watching: NodeJS.Timeout | undefined;

  async function open(project: ShellWindow): Promise<void> {
    const screens = await readScreens(project);
    const stored = preferences.get('libraryWindowState')?.bounds ?? null;
    const bounds = boundsVisibleEnough(stored, screens) ? stored : defaultBounds(await project.readPlace(), screens);
    await library.open(bounds);
    preferences.set('libraryWindowState', { bounds, wasOpen: true });
    project.send('library:opened');
    keepInView(screens);
  }

  /** A window whose screen has gone comes to a place that can be seen. One that the user himself moved half out of view stays. */
  function keepInView(screens: readonly Bounds[]): void {
    watching = setTimeout(async () => {
      const [project, window] = [windows.getMainWindow(), windows.getLibraryWindow()];
      if (!project || !window) return;
      try {
        const present = await readScreens(project);
        const place = await window.readPlace(); // each time: nothing else tells where the user has moved it before he maximises it
        const isOneGone = JSON.stringify(present) !== JSON.stringify(screens);
        if (isOneGone && !boundsVisibleEnough(place, present)) await window.moveTo(defaultBounds(await project.readPlace(), present));
        keepInView(present);
      } catch {
        // one of the windows is closing
      }
    }, lookAtScreensMs).unref();
  }

  bridge.handle('library:open', async () => {
    const project = windows.getMainWindow();
    if (!project) return fail('Main window not ready');
    const present = windows.getLibraryWindow();
    if (present && !opening) {
      const isThere = await present.bringForward().then(
        () => true,
        () => false, // the user is closing it
      );
      return isThere ? { success: true, alreadyOpen: true } : fail('The window has just been closed.');
    }
    try {
      await (opening ??= open(project));
      return { success: true };
    } catch (cause) {
      log.error('[Main Process] Photo Library window not opened:', cause);
      return fail('The window could not be opened.');
    } finally {
      opening = undefined;
    }
  });

  bridge.handle('library:close', async () => {
    await library.close();
    return { success: true };
  });

  bridge.handle('library:is-open', () => windows.getLibraryWindow() !== undefined);
  bridge.handle('library:should-restore', () => !windows.getLibraryWindow() && preferences.get('libraryWindowState')?.wasOpen === true);

  library.follow({
    async onLeaving(window, isByUser) {
      const bounds = (await window.readPlace().catch(() => undefined)) ?? preferences.get('libraryWindowState')?.bounds ?? null;
      preferences.set('libraryWindowState', { bounds, wasOpen: !isByUser });
    },
    onClosed() {
      clearTimeout(watching);
      relay.endDrag();
      windows.getMainWindow()?.send('library:closed');
    },
  });
  return relay.endDrag;
}

interface ScreenInfo {
  availLeft: number;
  availTop: number;
  availWidth: number;
  availHeight: number;
  isPrimary: boolean;
}

/** What windows may cover of each screen, the main one first. */
async function readScreens(window: ShellWindow): Promise<Bounds[]> {
  const { screenInfos } = await window.debug<{ screenInfos: ScreenInfo[] }>('Emulation.getScreenInfos');
  return screenInfos
    .toSorted((a, b) => Number(b.isPrimary) - Number(a.isPrimary))
    .map(({ availLeft, availTop, availWidth, availHeight }) => ({ x: availLeft, y: availTop, width: availWidth, height: availHeight }));
}
