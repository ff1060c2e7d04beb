import { messageOf } from '../../src/lib/errors';
import { type MenuCommand as PageCommand, menuCommands, windowKeys } from '../../src/lib/menuCommands';
import { bridgeEvents } from '../../src/types/bridge';
import { helpCentre, privacyPage, realAddress, termsPage } from '../config';
import type { Host, PageWindow } from '../context';
import { logFilePath } from '../log/log';

/** A menu command: its label, its key, when it is available and what it does. */
export interface MenuCommand {
  id: string;
  label: string;
  key?: string;
  moreKeys?: readonly string[];
  /** Undo and redo: a held key goes on, and nothing happens behind a dialog or menu. */
  travels?: true;
  /** Disabled on the start and setup screens. */
  needsProject?: true;
  run(host: Host, page: PageWindow): void | Promise<void>;
}

export type MenuEntry = MenuCommand | 'separator';

/** What the desktop layer does for the window whose page asks. An entry whose command is missing isn't shown. */
export type WindowCommand =
  | 'cut'
  | 'copy'
  | 'paste'
  | 'selectAll'
  | 'reload'
  | 'forceReload'
  | 'toggleFullScreen'
  | 'minimize'
  | 'zoom'
  | 'allToFront'
  | 'closeWindow';
export type WindowCommands = Partial<Record<WindowCommand, (page: PageWindow) => void | Promise<void>>>;

/** Outside addresses are settings of the build. An entry isn't shown while its address is missing or a placeholder on ".example". */
export type MenuLinks = { [Link in 'website' | 'community' | 'videoTutorials' | 'proofingSite' | 'supportEmail']?: string | undefined };

interface MenuNeeds {
  platform: NodeJS.Platform;
  hasDevTools: boolean;
  /** The build has a service that knows of newer versions. */
  hasUpdates: boolean;
  links: MenuLinks;
  windowCommands: WindowCommands;
}

/** Every menu with its entries, one a line, in the order in which they are shown. */
export function menuEntries({ platform, hasDevTools, hasUpdates, links, windowCommands }: MenuNeeds): { label: string; entries: MenuEntry[] }[] {
  const isMac = platform === 'darwin';
  const site = links.website;
  const ofPage = menuCommands(isMac);
  const keys = windowKeys(isMac);

  const ofWindow = (id: WindowCommand, label: string, key?: string): MenuEntry[] => {
    const run = windowCommands[id];
    return run ? [{ id, label, ...(key && { key }), run: (_host, page) => run(page) }] : [];
  };
  const link = (id: string, label: string, url: string | undefined, key?: string): MenuEntry[] =>
    realAddress(url) ? [{ id, label, ...(key && { key }), run: host => host.system.openExternal(url!) }] : [];

  const settings = toPage(ofPage.openSettings);
  const quit: MenuCommand = { id: 'quit', label: 'Quit', key: keys.quit, run: host => host.lifecycle.requestQuit() };

  const developerEntries = [...ofWindow('reload', 'Reload', 'CmdOrCtrl+R'), ...ofWindow('forceReload', 'Force Reload', 'CmdOrCtrl+Shift+R'), devTools];

  return [
    ...(isMac ? [{ label: 'Kestrolia', entries: [settings, 'separator' as const, quit] }] : []),
    {
      label: 'File',
      entries: [
        toPage(ofPage.newProject),
        'separator',
        toPage(ofPage.loadProject),
        toPage(ofPage.save),
        toPage(ofPage.saveAs),
        toPage(ofPage.duplicateForSize),
        'separator',
        toPage(ofPage.importImages),
        toPage(ofPage.exportProject),
        'separator',
        ...(isMac ? ofWindow('closeWindow', 'Close Window', keys.closeWindow) : [settings, 'separator' as const, quit]),
      ],
    },
    {
      label: 'Edit',
      entries: [
        toPage(ofPage.undo),
        toPage(ofPage.redo),
        'separator',
        ...ofWindow('cut', 'Cut'), // no keys here: text fields know them, and a page that listened would take them away
        ...ofWindow('copy', 'Copy'),
        ...ofWindow('paste', 'Paste'),
        'separator',
        ...ofWindow('selectAll', 'Select All'),
      ],
    },
    {
      label: 'View',
      entries: [
        ...(hasDevTools ? developerEntries : []),
        'separator',
        ...ofWindow('toggleFullScreen', 'Toggle Full Screen', keys.toggleFullScreen),
        'separator',
        toPage(ofPage.toggleTheme),
      ],
    },
    {
      label: 'Window',
      entries: [
        ...ofWindow('minimize', 'Minimize', keys.minimize),
        ...ofWindow('zoom', 'Zoom'),
        ...(isMac ? ofWindow('allToFront', 'Bring All to Front') : ofWindow('closeWindow', 'Close', keys.closeWindow)),
      ],
    },
    {
      label: 'Help',
      entries: [
        ...link('help', 'Help & Support', site && `${helpCentre(site)}?utm_source=app&utm_medium=help_menu`, isMac ? undefined : 'F1'),
        'separator',
        toPage(ofPage.showShortcuts),
        toPage(ofPage.featureTour),
        'separator',
        ...(hasUpdates ? [toPage(ofPage.checkUpdates)] : []),
        toPage(ofPage.showWhatsNew),
        'separator',
        ...link('community', 'Join Discord Community', links.community),
        ...link('video-tutorials', 'Watch Video Tutorials', links.videoTutorials),
        ...link('dashboard', 'Open Photographer Dashboard', links.proofingSite),
        'separator',
        ...link('report-issue', 'Report an Issue...', links.supportEmail && `mailto:${links.supportEmail}?subject=Kestrolia%20Issue%20Report`),
        { id: 'show-log', label: 'Show Log File', run: showLog },
        'separator',
        ...link('privacy', 'Privacy Policy', site && privacyPage(site)),
        ...link('terms', 'Terms of Service', site && termsPage(site)),
        'separator',
        toPage(ofPage.showAbout),
      ],
    },
  ];
}

const devTools: MenuCommand = {
  id: 'toggle-dev-tools',
  label: 'Toggle Developer Tools',
  key: 'CmdOrCtrl+Shift+I',
  moreKeys: ['CmdOrCtrl+Alt+I', 'F12'],
  run: (_host, page) => page.toggleDevTools(),
};

/** Most commands are carried out by the project window's page, also while another window has the focus. */
function toPage({ event, label, menuLabel = label, keys, ...command }: PageCommand): MenuCommand {
  const { channel } = bridgeEvents[event];
  return { ...command, id: channel, label: menuLabel, ...(keys && { key: keys }), run: host => host.windows.getMainWindow()?.send(channel) };
}

/** Whoever needs the log will ask for it, so the answer says where it lies when the system can't show it. */
async function showLog({ system, folders }: Host): Promise<void> {
  const file = logFilePath(folders.userData);
  await system.showItemInFolder(file).catch((cause: unknown) => {
    throw new Error(`${messageOf(cause)} The log file is ${file}.`);
  });
}
