import { resolve } from 'node:path';
import { messageOf } from '../../src/lib/errors';
import { isRecord } from '../../src/lib/records';
import { fail } from '../../src/types/results';
import type { Host } from '../context';
import { realpath, stat } from '../files/drives';
import { ALLOWED_IMAGE_EXTENSIONS, extensionOf } from '../paths/pathGuards';

const openableExtensions = new Set([...ALLOWED_IMAGE_EXTENSIONS, '.pdf', '.ks', '.kestrolia']);

/** On macOS these folders are programs, or start an installation when they are opened. */
const bundleExtensions = new Set([
  '.app',
  '.appex',
  '.bundle',
  '.plugin',
  '.prefpane',
  '.saver',
  '.qlgenerator',
  '.kext',
  '.workflow',
  '.action',
  '.pkg',
  '.mpkg',
]);

/** The message box and the pickers that pages ask for, and what they have the operating system open. */
export function registerDialogRequests({ bridge, dialogs, log, platform, system }: Host): void {
  bridge.handle('dialog:confirm', async (page, options) => {
    const cancelled = options?.cancelId ?? 0;
    if (!page.isOpen || !isRecord(options)) return cancelled;
    try {
      return await dialogs.showMessageBox(page, { type: 'question', buttons: ['Cancel', 'OK'], title: 'Confirm', ...options });
    } catch (cause) {
      log.info('[Main Process] Message box not shown:', cause);
      return cancelled;
    }
  });

  bridge.handle('dialog:showSaveDialog', async (page, options) => {
    try {
      return page.isOpen ? await dialogs.showSaveDialog(page, options) : null;
    } catch (cause) {
      log.info('[Main Process] Save picker not shown:', cause);
      return null;
    }
  });

  bridge.handle('dialog:showOpenDialog', async (page, options) => {
    const cancelled = { canceled: true, filePaths: [] };
    try {
      return page.isOpen ? await dialogs.showOpenDialog(page, options) : cancelled;
    } catch (cause) {
      log.info('[Main Process] Open picker not shown:', cause);
      return cancelled;
    }
  });

  bridge.handle('shell:openPath', async (page, filePath: unknown) => {
    if (typeof filePath !== 'string' || filePath === '') return;
    const path = resolve(filePath);
    const isFolder = await stat(path).then(
      found => found.isDirectory(),
      () => false,
    );
    const extension = extensionOf(isFolder ? await realpath(path) : path); // a link may lead to a program
    const isAllowed = isFolder ? platform !== 'darwin' || !bundleExtensions.has(extension) : openableExtensions.has(extension);
    if (!isAllowed) return log.warn(`[Security] shell:openPath blocked file with extension: ${extension}`);
    try {
      await system.openPath(path);
    } catch (cause) {
      log.info('[Main Process] Not opened:', path, cause);
      void dialogs.showMessageBox(page, { type: 'warning', title: 'Not Opened', message: messageOf(cause), detail: path, buttons: ['OK'] });
    }
  });

  bridge.handle('shell:showItemInFolder', async (_page, filePath: unknown) => {
    if (typeof filePath !== 'string' || filePath === '') return fail('Invalid file path provided.');
    try {
      await system.showItemInFolder(filePath);
      return { success: true };
    } catch (cause) {
      return fail(messageOf(cause));
    }
  });

  bridge.handle('shell:openExternal', async (_page, url: unknown) => {
    if (typeof url !== 'string' || url === '') {
      log.error('[Main Process] Invalid URL for shell:openExternal');
      return fail('Invalid URL');
    }
    if (!URL.canParse(url)) {
      log.error('[Main Process] Invalid URL format for shell:openExternal');
      return fail('Invalid URL format');
    }
    const { protocol } = new URL(url);
    if (protocol !== 'https:' && protocol !== 'http:') {
      log.warn('[Security] Blocked shell:openExternal with non-http(s) protocol:', protocol);
      return fail('Only https and http URLs are allowed');
    }
    try {
      await system.openExternal(url);
      log.info('[Main Process] Opened external URL');
      return { success: true };
    } catch (cause) {
      log.error('[Main Process] Failed to open external URL:', cause);
      return fail(messageOf(cause));
    }
  });
}
