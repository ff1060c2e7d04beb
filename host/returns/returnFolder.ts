import { mkdir, stat } from 'node:fs/promises';
import { watch, type FSWatcher } from 'chokidar';
import { fail } from '../../src/types/results';
import type { Dispose, Host } from '../context';
import { fileErrorText } from '../files/fileErrorText';
import { finishedWrites } from '../photos/photoChanges';
import { getDefaultReturnFolderPath } from '../startUp/firstRunFolders';
import { findWholeFiles, isReturnedImage, listImages, returnedFile } from './returnedFiles';

/** A folder that went with its drive, or was deleted, is noticed and found again after this time at most. */
const lookAgainMs = 5000;

/** Editors that can't save over a photo export into the Return Folder. The pages are told of each image that arrives there. */
export function registerReturnFolder({ bridge, dialogs, folders, log, platform, preferences, windows }: Host): Dispose {
  let watcher: FSWatcher | undefined;
  /** Folders are changed one after the other. */
  let lastChange: Promise<unknown> = Promise.resolve();

  const currentFolder = (): string | null => preferences.get('returnFolderPath') || null;

  function announce(path: string): void {
    if (isReturnedImage(path)) windows.getMainWindow()?.send('return-folder:file-detected', returnedFile(path));
  }

  /** Files that are there already, each when it is whole. */
  async function announceWhenWhole(paths: readonly string[]): Promise<void> {
    const folder = currentFolder();
    for (let open = paths; open.length > 0 && folder === currentFolder(); ) {
      const { whole, growing } = await findWholeFiles(open);
      whole.forEach(announce);
      open = growing;
    }
  }

  async function stopWatching(): Promise<void> {
    const former = watcher;
    watcher = undefined;
    await former?.close();
  }

  /** Watches the chosen folder as soon as it is there. Only the start of the program leaves its files to the page's own list. */
  function follow({ anew = false, announcesFiles = true } = {}): Promise<void> {
    const following = lastChange.then(async () => {
      const folder = currentFolder();
      const isThere = folder !== null && (await stat(folder).then(found => found.isDirectory(), () => false));
      if (anew || !isThere) await stopWatching();
      if (!isThere || watcher) return;
      const started = watch(folder, { ...finishedWrites(platform), depth: 0 });
      watcher = started;
      started.on('add', announce);
      started.on('error', cause => {
        log.info('[Main Process] Return Folder no longer watched:', folder, cause);
        if (watcher === started) void stopWatching();
      });
      await new Promise<void>(done => started.once('ready', done));
      if (announcesFiles) void announceWhenWhole(await listImages(folder));
    });
    lastChange = following.catch((cause: unknown) => log.info('[Main Process] Return Folder not watched:', cause));
    return lastChange as Promise<void>;
  }

  bridge.handle('app:getReturnFolder', currentFolder);

  bridge.handle('app:chooseReturnFolder', async page => {
    const { canceled, filePaths } = await dialogs.showOpenDialog(page, {
      title: 'Select Return Folder',
      defaultPath: currentFolder() ?? folders.pictures,
      properties: ['openDirectory', 'createDirectory'],
    });
    const [path] = filePaths;
    if (canceled || !path) return { success: false, canceled: true };
    preferences.set('returnFolderPath', path);
    await follow({ anew: true });
    return { success: true, path };
  });

  bridge.handle('app:useDefaultReturnFolder', async () => {
    const path = getDefaultReturnFolderPath(folders);
    try {
      await mkdir(path, { recursive: true });
    } catch (cause) {
      return fail(fileErrorText(cause) || 'Could not create the default Return Folder.');
    }
    preferences.set('returnFolderPath', path);
    await follow({ anew: true });
    return { success: true, path };
  });

  bridge.handle('app:clearReturnFolder', async () => {
    preferences.set('returnFolderPath', null);
    await follow();
    return { success: true };
  });

  bridge.handle('returnFolder:listFiles', async () => {
    const folder = currentFolder();
    if (!folder) return [];
    try {
      const { whole, growing } = await findWholeFiles(await listImages(folder));
      void announceWhenWhole(growing);
      return whole.map(returnedFile);
    } catch (cause) {
      log.info('[Main Process] Return Folder not listed:', folder, cause);
      return [];
    }
  });

  void follow({ announcesFiles: false });
  const lookingAgain = setInterval(follow, lookAgainMs).unref();
  return async () => {
    clearInterval(lookingAgain);
    await lastChange;
    await stopWatching();
  };
}
