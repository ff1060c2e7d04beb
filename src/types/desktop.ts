import type { MessageBoxOptions, OpenDialogOptions, SaveDialogOptions } from './shell';

/** What the page draws for the desktop layer: the application menu, message boxes and pickers. */

export interface MenuItem {
  /** What the page sends back when the item is chosen; absent on separators. */
  id?: string;
  label?: string;
  /** "CmdOrCtrl+Shift+S". The page shows it in the system's way and listens for it. */
  accelerator?: string;
  /** Further keys that do the same; not shown. */
  moreAccelerators?: readonly string[];
  /** Undo and redo: a held key goes on, and nothing happens behind a dialog or menu. */
  travels?: true;
  enabled?: boolean;
  checked?: boolean;
  separator?: true;
  submenu?: MenuItem[];
}

export interface MenuSection {
  label: string;
  items: MenuItem[];
}

/** A dialog that the host asks for; the page answers under the same id. */
export type DesktopDialog =
  | { id: number; kind: 'message'; options: MessageBoxOptions }
  | { id: number; kind: 'open'; options: OpenDialogOptions }
  | { id: number; kind: 'save'; options: SaveDialogOptions };

export interface DialogAnswer {
  id: number;
  /** message: index of the button; pickers: the chosen paths, none when cancelled. */
  answer: number | string[];
}

export interface FolderEntry {
  name: string;
  isFolder: boolean;
  /** Milliseconds since 1970. Null when the drive tells no more than the name. */
  modified: number | null;
  /** Bytes. */
  size: number | null;
}

export interface FolderListing {
  path: string;
  /** Null at the top. */
  parent: string | null;
  /** Hidden entries are left out. */
  entries: FolderEntry[];
  /** Home, Documents, Pictures, drives: where people keep photos. */
  places: { name: string; path: string }[];
}
