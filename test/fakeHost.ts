import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished, vi } from 'vitest';
import type { Host, OpenProject, PageWindow } from '../host/context';
import { giveOwnLine } from '../host/files/drives';
import { createPreferences } from '../host/preferences/preferences';
import type { EventChannel, RequestChannel, RequestOf, SendChannel, SendPayload } from '../src/types/bridge';
import type { MessageBoxOptions, OpenDialogOptions, SaveDialogOptions } from '../src/types/shell';

type Call<Channel extends RequestChannel> = RequestOf<Channel> extends (...args: infer Args) => infer Answer ? { args: Args; answer: Awaited<Answer> } : never;

/** A host for tests of its services: real files and preferences in a temporary folder, stand-ins for windows, dialogs and the system. */
export interface FakeHost extends Host {
  /** The temporary folder; it holds `folders` and goes when the test ends. */
  folder: string;
  /** What a page would get for this request. */
  request<Channel extends RequestChannel>(channel: Channel, ...args: Call<Channel>['args']): Promise<Call<Channel>['answer']>;
  /** A one-way send, as it comes from the page of one of the windows. */
  receive<Channel extends SendChannel>(channel: Channel, payload: SendPayload<Channel>, from?: PageWindow['kind']): void;
  /** Called for each event that the host sends to the project window. */
  onEvent: (channel: EventChannel, payload: unknown) => void;
  events: { channel: EventChannel; payload: unknown }[];
  /** What the user does in each dialog, in turn: the label of a button, a path, or null to cancel. */
  choices: (string | null)[];
  /** The dialogs that were shown. */
  shown: (MessageBoxOptions | OpenDialogOptions | SaveDialogOptions)[];
  /** Set it to have a dialog stay open. */
  isDialogOpen: boolean;
  /** What the system was asked to open or show. */
  opened: string[];
  logLines: string[];
  /** Plays the desktop layer: the user wants to quit or to close the window. */
  wantsToLeave(what: 'quit' | 'close'): void;
  left: ('quit' | 'close')[];
  /** What is done before the system ends the program. */
  keepWork(): Promise<void>;
}

export function createFakeHost({ isPackaged = false, platform = process.platform }: Partial<Pick<Host, 'isPackaged' | 'platform'>> = {}): FakeHost {
  const folder = mkdtempSync(join(tmpdir(), 'kestrolia-'));
  onTestFinished(() => {
    try {
      rmSync(folder, { recursive: true, force: true });
    } catch {
      // Windows keeps what is still open, such as a log
    }
  });
  const inFolder = (name: string): string => join(folder, name);
  const users = { documents: inFolder('Documents'), pictures: inFolder('Pictures'), desktop: inFolder('Desktop'), downloads: inFolder('Downloads') };
  const folders = { userData: inFolder('user data'), resources: inFolder('resources'), ...users, home: folder };
  for (const path of Object.values(folders)) mkdirSync(path, { recursive: true });
  // the second because Windows has all temporary folders in one place, and a test may leave a silent drive behind
  for (const own of [folders.userData, folder]) giveOwnLine(own);

  const handlers = new Map<string, (...args: unknown[]) => unknown>();
  const listeners = new Map<string, Set<(page: PageWindow, payload: unknown) => void>>();
  const logLines: string[] = [];
  const write = (...values: unknown[]): void => void logLines.push(values.map(String).join(' '));
  const log = { info: write, warn: write, error: write };
  let current: OpenProject['current'] = null;
  let giveUpWork = async (): Promise<void> => undefined;
  let askToLeave: (what: 'quit' | 'close') => void = () => undefined;

  const projectWindow: PageWindow = {
    kind: 'project',
    isOpen: true,
    openDevTools: async () => void host.opened.push('developer tools'),
    toggleDevTools: async () => void host.opened.push('developer tools, or closed them'),
    send: (channel: EventChannel, payload?: unknown) => {
      host.events.push({ channel, payload });
      host.onEvent(channel, payload);
    },
  };
  const libraryWindow: PageWindow = { ...projectWindow, kind: 'library', send: () => undefined };

  function choose(options: FakeHost['shown'][number]): string | null {
    host.shown.push(options);
    const choice = host.choices.shift();
    if (choice === undefined) throw new Error(`Nobody said what to choose in "${options.title}"`);
    return choice;
  }

  const host: FakeHost = {
    folder,
    folders,
    isPackaged,
    platform,
    log,
    logLines,
    app: { name: 'Kestrolia', version: '1.2.3' },
    profiles: { srgb: { path: '', bytes: null }, adobeRgb: { path: '', bytes: null } },
    preferences: createPreferences(folders.userData, log),
    openProject: {
      get current() {
        return current;
      },
      set: project => (current = project),
    },
    projectView: { current: 'start' },
    bridge: {
      handle: (channel, handler) => void handlers.set(channel, handler as unknown as (...args: unknown[]) => unknown),
      listen(channel, listener) {
        const all = listeners.get(channel) ?? new Set();
        listeners.set(channel, all.add(listener as (page: PageWindow, payload: unknown) => void));
        return () => all.delete(listener as (page: PageWindow, payload: unknown) => void);
      },
    },
    windows: { getMainWindow: () => projectWindow, getLibraryWindow: () => undefined, sendToProjectWindows: projectWindow.send },
    dialogs: {
      async showMessageBox(_owner, options) {
        const choice = choose(options);
        return choice === null ? (options.cancelId ?? 0) : (options.buttons ?? []).indexOf(choice);
      },
      async showOpenDialog(_owner, options) {
        const choice = choose(options);
        return { canceled: choice === null, filePaths: choice === null ? [] : [choice] };
      },
      showSaveDialog: async (_owner, options) => choose(options),
      cancelPickers: () => undefined,
      get isAnyOpen() {
        return host.isDialogOpen;
      },
    },
    system: {
      openPath: async path => void host.opened.push(path),
      showItemInFolder: async path => void host.opened.push(path),
      openExternal: async url => void host.opened.push(url),
      openInOwnBrowser: async () => undefined,
    },
    lifecycle: {
      requestQuit: () => askToLeave('quit'),
      onRequest: ask => (askToLeave = ask),
      quit: async () => void host.left.push('quit'),
      quitUnasked: () => host.keepWork(),
      onQuitUnasked: keepWork => (host.keepWork = keepWork),
      giveUpWork: () => giveUpWork(),
      onGiveUpWork: giveUp => (giveUpWork = giveUp),
      closeProjectWindow: async () => void host.left.push('close'),
    },
    request: async (channel, ...args) => {
      const handler = handlers.get(channel);
      if (!handler) throw new Error(`No service answers ${channel}`);
      return (await handler(projectWindow, ...args)) as never;
    },
    receive: (channel, payload, from = 'project') => {
      for (const listener of listeners.get(channel) ?? []) listener(from === 'project' ? projectWindow : libraryWindow, payload);
    },
    onEvent: () => undefined,
    events: [],
    choices: [],
    shown: [],
    isDialogOpen: false,
    opened: [],
    wantsToLeave: what => askToLeave(what),
    left: [],
    keepWork: async () => undefined,
  };
  return host;
}

/** The system's temporary folder, until the test ends. */
export function useAsTemporary(folder: string): void {
  for (const name of ['TMPDIR', 'TEMP']) vi.stubEnv(name, folder);
  onTestFinished(() => void vi.unstubAllEnvs());
}
