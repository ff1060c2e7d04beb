/** A command that the application menu offers and the project window's page carries out. */
export interface MenuCommand {
  /** As tooltips and help name it. */
  label: string;
  /** As the menu names it, where that differs. */
  menuLabel?: string;
  /** The key that is shown, "CmdOrCtrl+S". */
  keys?: string;
  /** Further keys that do the same. */
  moreKeys?: readonly string[];
  /** A held key goes on doing it. */
  repeats?: true;
  /** Disabled on the start and setup screens. */
  needsProject?: true;
}

/** The host builds its menu from this table, the page its header, keys and help. */
export function menuCommands(isMac: boolean) {
  const [redoKey, otherRedoKey] = (isMac ? ['CmdOrCtrl+Shift+Z', 'CmdOrCtrl+Y'] : ['CmdOrCtrl+Y', 'CmdOrCtrl+Shift+Z']) as [string, string];
  return {
    newProject: { label: 'New Project', keys: 'CmdOrCtrl+N', needsProject: true },
    loadProject: { label: 'Load Project', menuLabel: 'Load Project...', keys: 'CmdOrCtrl+O' },
    save: { label: 'Save Project', menuLabel: 'Save', keys: 'CmdOrCtrl+S', needsProject: true },
    saveAs: { label: 'Save Project As', menuLabel: 'Save As...', keys: 'CmdOrCtrl+Shift+S', needsProject: true },
    duplicateForSize: { label: 'Duplicate for Different Size', menuLabel: 'Duplicate for Different Size…', needsProject: true },
    importImages: { label: 'Import Images', menuLabel: 'Import Images...', keys: 'CmdOrCtrl+I', needsProject: true },
    exportProject: { label: 'Export Project', menuLabel: 'Export Project...', keys: 'CmdOrCtrl+E', needsProject: true },
    openSettings: { label: 'Settings', menuLabel: 'Settings…', keys: 'CmdOrCtrl+,', needsProject: true },
    undo: { label: 'Undo', keys: 'CmdOrCtrl+Z', needsProject: true, repeats: true },
    redo: { label: 'Redo', keys: redoKey, moreKeys: [otherRedoKey], needsProject: true, repeats: true },
    toggleTheme: { label: 'Toggle Theme', keys: 'CmdOrCtrl+T' },
    showShortcuts: { label: 'Keyboard Shortcuts', keys: 'CmdOrCtrl+/', needsProject: true },
    featureTour: { label: 'Feature Tour', needsProject: true },
    showWhatsNew: { label: "What's New", needsProject: true },
    showAbout: { label: 'About Kestrolia', needsProject: true },
  } satisfies Record<string, MenuCommand>;
}

/** What every window answers, whatever it shows. */
export function windowKeys(isMac: boolean) {
  return { toggleFullScreen: isMac ? 'Ctrl+Cmd+F' : 'F11', minimize: 'CmdOrCtrl+M', closeWindow: 'CmdOrCtrl+W', quit: 'CmdOrCtrl+Q' };
}
