/** Records of windows, dialogs and the application itself that cross the bridge. */

export interface AppInfo {
  version: string;
  name: string;
  platform: string;
  maker: string;
  /** There is a service that knows of newer versions. */
  hasUpdates: boolean;
  /** Pages of the maker's. Those that this build has no address for are missing. */
  links: { help?: string; download?: string; changelog?: string; community?: string };
}

export type ProjectView = 'start' | 'setup' | 'loading' | 'editor';

/**
 * Work that would be cut off if the program ended: photos on their way into the library or to an editor, an export, the pages of a
 * proof, a proof or a comment on its way to the client, a copy of the project.
 */
export type WorkKind = 'photos' | 'edits' | 'book' | 'pages' | 'proof' | 'comment' | 'copy';

export interface CaptionColours {
  color: string;
  symbolColor: string;
}

export interface WindowFrameState {
  maximized: boolean;
  fullscreen: boolean;
}

export interface FileFilter {
  name: string;
  /** Without the dot; "*" stands for every file. */
  extensions: string[];
}

export interface MessageBoxOptions {
  type?: 'question' | 'warning' | 'info' | 'error';
  title?: string;
  message?: string;
  detail?: string;
  buttons?: string[];
  /** Index of the button that Enter presses. */
  defaultId?: number;
  /** What closing without a button answers. */
  cancelId?: number;
}

export interface OpenDialogOptions {
  title?: string;
  message?: string;
  defaultPath?: string;
  buttonLabel?: string;
  filters?: FileFilter[];
  properties?: ('openFile' | 'openDirectory' | 'multiSelections' | 'createDirectory')[];
}

export interface SaveDialogOptions {
  title?: string;
  message?: string;
  defaultPath?: string;
  buttonLabel?: string;
  filters?: FileFilter[];
}

export interface OpenDialogAnswer {
  canceled: boolean;
  filePaths: string[];
}
