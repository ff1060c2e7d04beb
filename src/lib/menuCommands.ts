import type { bridgeEvents } from '../types/bridge';

/** A command that the application menu offers and the project window's page carries out. */
export interface MenuCommand {
  /** How the host has the page do it: one event for each command. */
  event: Extract<keyof typeof bridgeEvents, `onTrigger${string}`>;
  /** As tooltips and help name it. */
  label: string;
  /** As the menu names it, where that differs. */
  menuLabel?: string;
  /** The key that is shown, "CmdOrCtrl+S". */
  keys?: string;
  /** Further keys that do the same. */
  moreKeys?: readonly string[];
  /** Undo and redo: a held key goes on, and nothing happens behind a dialog or menu. */
  travels?: true;
  /** Disabled on the start and setup screens. */
  needsProject?: true;
}

/** The host builds its menu from this table, the page its header, keys and help. */
export function menuCommands(isMac: boolean) {
  const [redoKey, otherRedoKey] = (isMac ? ['CmdOrCtrl+Shift+Z', 'CmdOrCtrl+Y'] : ['CmdOrCtrl+Y', 'CmdOrCtrl+Shift+Z']) as [string, string];
  return {
    newProject: { event: 'onTriggerNewProject', label: 'New Project', keys: 'CmdOrCtrl+N', needsProject: true },
    loadProject: { event: 'onTriggerLoadProject', label: 'Load Project', menuLabel: 'Load Project...', keys: 'CmdOrCtrl+O' },
    save: { event: 'onTriggerSave', label: 'Save Project', menuLabel: 'Save', keys: 'CmdOrCtrl+S', needsProject: true },
    saveAs: { event: 'onTriggerSaveAs', label: 'Save Project As', menuLabel: 'Save As...', keys: 'CmdOrCtrl+Shift+S', needsProject: true },
    duplicateForSize: { event: 'onTriggerDuplicateForSize', label: 'Duplicate for Different Size', menuLabel: 'Duplicate for Different Size…', needsProject: true },
    importImages: { event: 'onTriggerImportImages', label: 'Import Images', menuLabel: 'Import Images...', keys: 'CmdOrCtrl+I', needsProject: true },
    exportProject: { event: 'onTriggerExportDialog', label: 'Export Project', menuLabel: 'Export Project...', keys: 'CmdOrCtrl+E', needsProject: true },
    openSettings: { event: 'onTriggerOpenSettings', label: 'Settings', menuLabel: 'Settings…', keys: 'CmdOrCtrl+,', needsProject: true },
    undo: { event: 'onTriggerUndo', label: 'Undo', keys: 'CmdOrCtrl+Z', needsProject: true, travels: true },
    redo: { event: 'onTriggerRedo', label: 'Redo', keys: redoKey, moreKeys: [otherRedoKey], needsProject: true, travels: true },
    toggleTheme: { event: 'onTriggerToggleTheme', label: 'Toggle Theme', keys: 'CmdOrCtrl+T' },
    showShortcuts: { event: 'onTriggerShowHelp', label: 'Keyboard Shortcuts', keys: 'CmdOrCtrl+/', needsProject: true },
    featureTour: { event: 'onTriggerFeatureTour', label: 'Feature Tour', needsProject: true },
    checkUpdates: { event: 'onTriggerCheckUpdates', label: 'Check for Updates...' },
    showWhatsNew: { event: 'onTriggerShowWhatsNew', label: "What's New", needsProject: true },
    showAbout: { event: 'onTriggerShowAbout', label: 'About Kestrolia', needsProject: true },
  } satisfies Record<string, MenuCommand>;
}

export type MenuCommandName = keyof ReturnType<typeof menuCommands>;

/** What every window answers, whatever it shows. */
export function windowKeys(isMac: boolean) {
  return { toggleFullScreen: isMac ? 'Ctrl+Cmd+F' : 'F11', minimize: 'CmdOrCtrl+M', closeWindow: 'CmdOrCtrl+W', quit: 'CmdOrCtrl+Q' };
}
