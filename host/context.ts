import type { EventChannel, EventPayload, RequestChannel, RequestOf, SendChannel, SendPayload } from '../src/types/bridge';
import type { UnansweredProof } from '../src/types/proofs';
import type { FileFilter, MessageBoxOptions, OpenDialogAnswer, OpenDialogOptions, ProjectView, SaveDialogOptions } from '../src/types/shell';

/**
 * What a host service is handed. Each service is registered by one function that takes this record,
 * in the order of the list in `main.ts`, and may answer a function that closes what it opened.
 */
export interface Host {
  bridge: Bridge;
  windows: Windows;
  dialogs: Dialogs;
  system: SystemShell;
  preferences: Preferences;
  log: Log;
  openProject: OpenProject;
  /** What the project window shows, as its page last reported it. */
  projectView: { current: ProjectView };
  folders: Folders;
  lifecycle: Lifecycle;
  /** "Kestrolia" and the version that package.json declares. */
  app: { name: string; version: string };
  profiles: ColourProfiles;
  /** True in what `npm start` and installers run, false in a development build. */
  isPackaged: boolean;
  platform: NodeJS.Platform;
}

export type Service = (host: Host) => void | Dispose;
export type Dispose = () => void | Promise<void>;

/** One of the program's two page windows, seen from a service. */
export interface PageWindow {
  readonly kind: 'project' | 'library';
  /** False once the window has closed; sending to it then does nothing. */
  readonly isOpen: boolean;
  /** Only when one of the page's workers asks: aborts when that worker ends. What it still waits for can be dropped. */
  readonly ended?: AbortSignal;
  /** Shows the browser's inspector for this window. Only the developer-tools lock calls it. */
  openDevTools(): Promise<void>;
  /** Closes the inspector if it is there. */
  toggleDevTools(): Promise<void>;
  send<Channel extends EventChannel>(channel: Channel, ...payload: EventPayload<Channel> extends void ? [] : [EventPayload<Channel>]): void;
}

type Handler<Channel extends RequestChannel> =
  RequestOf<Channel> extends (...args: infer Args) => infer Answer ? (page: PageWindow, ...args: Args) => Answer | Promise<Awaited<Answer>> : never;

/** The host's end of the bridge. Arguments carry the table's types but come from a page: check them before use. */
export interface Bridge {
  handle<Channel extends RequestChannel>(channel: Channel, handler: Handler<Channel>): void;
  /** Listens to a one-way send; the answer stops listening. */
  listen<Channel extends SendChannel>(channel: Channel, listener: (page: PageWindow, payload: SendPayload<Channel>) => void): () => void;
}

export interface Windows {
  getMainWindow(): PageWindow | undefined;
  getLibraryWindow(): PageWindow | undefined;
  /** To the project window, then to the Photo Library window, each only if it exists. */
  sendToProjectWindows: PageWindow['send'];
}

/**
 * Quitting and closing. The desktop layer notices that the user wants to go and does the going;
 * the quit flow in between asks what has to be asked.
 */
export interface Lifecycle {
  /** What the Quit menu item does. The project window's close button comes the same way. */
  requestQuit(): void;
  /**
   * The quit flow registers itself here, once. "close" comes on macOS alone, where the project window closes
   * and the program goes on. Nothing closes until `quit` or `closeProjectWindow` is called.
   */
  onRequest(ask: (what: 'quit' | 'close') => Promise<void>): void;
  /** Closes all windows, lets the browser write the pages' storage, disposes the services and ends the program. */
  quit(): Promise<void>;
  /** The same when the system ends the program (log-off, SIGTERM). Nobody can be asked then, so unsaved work is kept first. */
  quitUnasked(): Promise<void>;
  /** Says how unsaved work is kept, once. */
  onQuitUnasked(keepWork: () => Promise<void>): void;
  /** The user leaves without saving on purpose: nothing of it is offered the next time. */
  giveUpWork(): Promise<void>;
  /** Says how it is given up, once. */
  onGiveUpWork(giveUp: () => Promise<void>): void;
  closeProjectWindow(): Promise<void>;
}

/** Message boxes and pickers, drawn by the page of the window that owns them (none: the project window). */
export interface Dialogs {
  /** Answers the index of the chosen button, or `cancelId`, also when the question goes by itself with the signal. */
  showMessageBox(owner: PageWindow | undefined, options: MessageBoxOptions, until?: AbortSignal): Promise<number>;
  showOpenDialog(owner: PageWindow | undefined, options: OpenDialogOptions): Promise<OpenDialogAnswer>;
  /** Answers the chosen path, or null. */
  showSaveDialog(owner: PageWindow | undefined, options: SaveDialogOptions): Promise<string | null>;
  /** What was to be chosen is for a project that the user has left. */
  cancelPickers(): void;
  /** True while any of them is open: the user is deciding, so no clock should run out. */
  readonly isAnyOpen: boolean;
}

export type { FileFilter };

/** What the operating system does for us. Each fails with an error whose message may be shown. */
export interface SystemShell {
  openPath(path: string): Promise<void>;
  showItemInFolder(path: string): Promise<void>;
  openExternal(url: string): Promise<void>;
  /** Opens an address in this browser as the user has it, beside the one that shows our windows. */
  openInOwnBrowser(program: string, url: string): Promise<void>;
}

export interface Folders {
  userData: string;
  documents: string;
  pictures: string;
  desktop: string;
  downloads: string;
  home: string;
  /** Where the program's own files lie: colour profiles, built pages. */
  resources: string;
}

/** Bytes are null when the file couldn't be read; the path is set all the same. */
export interface ColourProfile {
  readonly path: string;
  readonly bytes: Buffer | null;
}

export interface ColourProfiles {
  readonly srgb: ColourProfile;
  readonly adobeRgb: ColourProfile;
}

/** The one preferences store; every write is on disk when `set` returns. */
export interface Preferences {
  get<Key extends keyof UserPreferences>(key: Key): UserPreferences[Key];
  set<Key extends keyof UserPreferences>(key: Key, value: UserPreferences[Key]): void;
}

export interface UserPreferences {
  lastProjectParentPath: string | null;
  hasInitializedDefaultFolder: boolean;
  hasInitializedReturnFolder: boolean;
  recentProjects: { name: string; path: string }[];
  photoshopPath: string | null;
  externalEditors: (string | null)[];
  returnFolderPath: string | null;
  nonDestructiveEditing: boolean;
  proofToProjectMapping: Record<string, string>;
  /** By project file. */
  unansweredProofs: Readonly<Record<string, UnansweredProof>>;
  libraryWindowState: { bounds: { x: number; y: number; width: number; height: number } | null; wasOpen: boolean };
  nativeThemeSource: 'dark' | 'light' | undefined;
  /** Digest of the code that unlocked the developer tools; a build with another code is locked again. */
  devToolsUnlockedBy: string | null;
}

/** The log file. Values are written as text; paths and addresses in warnings go through the sanitisers first. */
export interface Log {
  info(...values: unknown[]): void;
  warn(...values: unknown[]): void;
  error(...values: unknown[]): void;
}

/**
 * The project that the host saves, backs up and keeps caches for. Both are null until one was opened.
 * Long work keeps the record it started with, so that it never touches a project opened meanwhile.
 */
export interface OpenProject {
  readonly current: { readonly folder: string; readonly file: string } | null;
  set(project: { folder: string; file: string } | null): void;
}
