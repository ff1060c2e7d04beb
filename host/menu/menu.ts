import { messageOf } from '../../src/lib/errors';
import { withoutLooseSeparators } from '../../src/lib/separators';
import type { MenuItem, MenuSection } from '../../src/types/desktop';
import type { Host } from '../context';
import { createDevToolsLock } from './devToolsLock';
import { menuEntries, type MenuCommand, type MenuEntry, type MenuLinks, type WindowCommands } from './menuEntries';

interface MenuNeeds {
  windowCommands?: WindowCommands;
  links?: MenuLinks;
  hasUpdates?: boolean;
  /** See `createDevToolsLock`. */
  devToolsDigest?: string;
}

/** The application menu, which the pages draw. It changes with the project window's view and with the developer tools. */
export function createMenu(host: Host, { windowCommands = {}, links = {}, hasUpdates = false, devToolsDigest = '' }: MenuNeeds = {}): void {
  const { bridge, dialogs, log, platform, projectView, windows } = host;
  const lock = createDevToolsLock(host, devToolsDigest, announce);

  const menus = (): ReturnType<typeof menuEntries> => menuEntries({ platform, hasDevTools: lock.isOpen, hasUpdates, links, windowCommands });
  const isOnStartPage = (): boolean => projectView.current === 'start' || projectView.current === 'setup';
  const isAvailable = (command: MenuCommand): boolean => !command.needsProject || !isOnStartPage();

  function build(): MenuSection[] {
    return menus()
      .map(({ label, entries }) => ({ label, items: withoutLooseSeparators(entries).map(toItem) }))
      .filter(section => section.items.length > 0);
  }

  function toItem(entry: MenuEntry): MenuItem {
    if (entry === 'separator') return { separator: true };
    const { id, label, key, moreKeys, travels } = entry;
    return {
      id,
      label,
      enabled: isAvailable(entry),
      ...(key && { accelerator: key }),
      ...(moreKeys && { moreAccelerators: moreKeys }),
      ...(travels && { travels }),
    };
  }

  function announce(): void {
    windows.sendToProjectWindows('desktop:menu-changed', build());
  }

  bridge.handle('desktop:get-menu', build);

  bridge.handle('desktop:run-menu-command', async (page, id) => {
    const command = menus()
      .flatMap(menu => menu.entries)
      .find(entry => entry !== 'separator' && entry.id === id);
    if (!command || command === 'separator' || !isAvailable(command)) return;
    try {
      await command.run(host, page);
    } catch (cause) {
      log.warn(`[Main Process] Menu command "${command.id}" failed:`, cause);
      void dialogs.showMessageBox(page, { type: 'warning', title: command.label, message: messageOf(cause), buttons: ['OK'] });
    }
  });

  bridge.handle('app:view-changed', (page, view) => {
    if (page.kind !== 'project') return { success: true }; // quitting relies on what the project window shows
    const wasOnStartPage = isOnStartPage();
    projectView.current = view;
    dialogs.cancelPickers();
    if (isOnStartPage() !== wasOnStartPage) announce();
    return { success: true };
  });
}
