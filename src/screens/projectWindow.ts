import { createStore } from 'zustand/vanilla';
import { hostBridge } from '../lib/hostBridge';
import { notify } from '../lib/notify';
import { newProject, projectToData } from '../lib/projectFile/projectData';
import type { EditingSettings } from '../project/editingSettings';
import { createProjectSession, type ProjectSession } from '../project/projectSession';
import { createProjectStore, type ProjectStore } from '../project/projectStore';
import type { BookSize } from '../types/book';
import type { Project } from '../types/openProject';
import { fail, type Result } from '../types/results';
import { prepareLoadedProject, type PreparedProject } from './prepareLoadedProject';

/** The project that the editor shows. It lives outside the screen, so that nothing is lost when the screen fails. */
export interface OpenBook {
  store: ProjectStore;
  session: ProjectSession;
  /** Where the project lies now; Save As changes it. */
  filePath: string;
}

export type ProjectWindowView = { name: 'start' } | { name: 'setup' } | { name: 'loading' } | { name: 'editor'; book: OpenBook };

export type ProjectWindow = ReturnType<typeof createProjectWindow>;

/** What survives a reload of the page. The project itself is read from its file again. */
const sessionKey = 'projectState';

/** Long enough to read why a project can't be opened. */
const errorMs = 6000;

/** Which of its four views the project window shows, and the ways from one to the next. */
export function createProjectWindow(storage: Storage, readSettings?: () => EditingSettings) {
  const state = createStore<ProjectWindowView>(() => ({ name: 'start' }));
  /** Counts the changes of view: a file that arrives after the user went elsewhere is not opened. */
  let step = 0;
  /** The last view but "loading": what comes back when a project can't be opened. */
  let settled = state.getState();
  let isMaximized: boolean | undefined;
  let detachSession: (() => void) | undefined;

  function show(view: ProjectWindowView): void {
    step++;
    detachSession?.();
    detachSession = view.name === 'editor' ? view.book.session.attach() : undefined;
    state.setState(view, true);
    void hostBridge().notifyViewChanged?.(view.name);
    if (view.name === 'loading') return;
    settled = view;
    if (view.name === 'editor') remember(view.book.filePath);
    else storage.removeItem(sessionKey);
    void fitWindow(view.name === 'editor');
  }

  /** The editor fills the screen. Between start and setup the window keeps the size that the user gave it. */
  async function fitWindow(maximize: boolean): Promise<void> {
    if (isMaximized === maximize) return;
    isMaximized = maximize;
    const host = hostBridge();
    await host.setMaximized?.(maximize);
    if (!maximize) await host.setWindowSize?.('default');
  }

  function remember(projectFilePath: string): void {
    storage.setItem(sessionKey, JSON.stringify({ currentView: 'editor', projectFilePath }));
  }

  function followSaveAs(filePath: string): void {
    const view = state.getState();
    if (view.name !== 'editor') return;
    settled = { ...view, book: { ...view.book, filePath } };
    state.setState(settled, true);
    remember(filePath);
  }

  function showStart(): void {
    show({ name: 'start' });
  }

  function showSetup(): void {
    show({ name: 'setup' });
  }

  function edit(project: Project, filePath: string): OpenBook {
    const store = createProjectStore(project, undefined, readSettings);
    const session = createProjectSession({ store, filePath, onSavedAs: followSaveAs, onLeave: showStart, onOpenProject: load });
    const book = { store, session, filePath };
    show({ name: 'editor', book });
    return book;
  }

  /** The host asks for a folder and makes the project's file there. A cancelled question leaves the setup as it is. */
  async function createProject(name: string, bookSize: BookSize): Promise<void> {
    const host = hostBridge();
    if (!host.createNewProjectFile) return notify('error', 'Error: Project creation functionality is unavailable.');
    try {
      const answer = await host.createNewProjectFile(name);
      // saved at once, so that the file holds a whole project from the first moment
      if (answer.success) await edit(newProject(bookSize), answer.filePath).session.save();
      else if (!('canceled' in answer)) notify('error', `Error creating project: ${answer.error || 'Unknown error'}`);
    } catch (cause) {
      reportUnexpected('Error during project creation:', cause);
    }
  }

  async function openByDialog(): Promise<void> {
    const host = hostBridge();
    if (!host.openProjectFile) return notify('error', 'Error: Project loading functionality is unavailable.');
    try {
      const answer = await host.openProjectFile();
      if (answer.success) await load(answer.filePath);
      else if (!('canceled' in answer)) notify('error', `Error selecting project file: ${answer.error || 'Unknown error'}`);
    } catch (cause) {
      reportUnexpected('Error during open project process:', cause);
    }
  }

  /** Opens a project in place of what the window shows, after asking about unsaved changes. */
  async function open(path: string, proofId?: string | number): Promise<void> {
    const view = state.getState();
    await (view.name === 'editor' ? view.book.session.openProject(path, proofId) : load(path, proofId));
  }

  /** A project that can't be opened leaves the window as it was. */
  async function load(path: string, proofId?: string | number, { isReload = false } = {}): Promise<void> {
    show({ name: 'loading' });
    const loading = step;
    const read = await readProject(path, proofId, isReload);
    if (step !== loading) return;
    if (!read.success) {
      notify('error', read.error, { durationMs: errorMs });
      return show(settled);
    }
    const { store, session } = edit(read.project, read.filePath);
    if (read.isBackup) store.adjust(project => ({ ...project }), { unsaved: true });
    if (read.dropped > 0) notify('warning', damageReport(read.dropped), { durationMs: 10_000 });
    if (read.isStub) await session.save();
  }

  /** Keeps the project as it stands, unsaved changes included, beside its file. Answers whether that worked. */
  async function backUp(): Promise<boolean> {
    const view = state.getState();
    if (view.name !== 'editor') return false;
    const answer = await hostBridge().backUpProject?.(projectToData(view.book.store.project, { includeProofing: true }));
    return answer?.success ?? false;
  }

  /** Shows the first view: after a reload the project that was open, read from its file. Answers what stops listening to the host. */
  function start(): () => void {
    const path = rememberedPath(storage);
    if (path) void load(path, undefined, { isReload: true });
    else showStart();

    const host = hostBridge();
    const stop = [
      host.onFileOpened?.(openFromSystem),
      host.onTriggerNewProject?.(() => state.getState().name !== 'editor' && showStart()),
      host.onTriggerLoadProject?.(() => {
        const { name } = state.getState();
        if (name === 'start') void openByDialog();
        else if (name !== 'editor') showStart();
      }),
    ];
    return () => stop.forEach(detach => detach?.());
  }

  function openFromSystem(path: string): void {
    if (/\.ks$/i.test(path)) void open(path);
    else console.warn('[Index] Received file-opened event with non-.ks file:', path);
  }

  return { state, start, showStart, showSetup, createProject, openByDialog, open, backUp };
}

type ReadProject = Result<PreparedProject & { filePath: string; isBackup: boolean }>;

/** After a reload of the page, a backup that holds later work than the file takes its place. */
async function readProject(path: string, proofId: string | number | undefined, isReload: boolean): Promise<ReadProject> {
  const host = hostBridge();
  if (!host.loadProject) return fail('Error: Project loading functionality is unavailable.');
  try {
    const answer = await host.loadProject(path);
    if (!answer.success) return fail(`Error loading project: ${answer.message || 'Unknown error loading project data'}`);
    const { filePath } = answer;
    const newer = isReload ? await host.loadNewerBackup?.(filePath) : undefined;
    const backup = newer && prepareLoadedProject(newer.data);
    if (backup?.success) return { ...backup, filePath, isBackup: true };
    const prepared = prepareLoadedProject(answer.data, proofId);
    return prepared.success ? { ...prepared, filePath, isBackup: false } : prepared;
  } catch (cause) {
    console.error('Error during project loading:', cause);
    return fail(unexpected(cause));
  }
}

function rememberedPath(storage: Storage): string | undefined {
  try {
    const { currentView, projectFilePath } = JSON.parse(storage.getItem(sessionKey) ?? '{}') as Record<string, unknown>;
    return currentView === 'editor' && typeof projectFilePath === 'string' ? projectFilePath : undefined;
  } catch (cause) {
    console.warn('Failed to parse saved project state', cause);
    return undefined;
  }
}

function damageReport(dropped: number): string {
  return dropped === 1
    ? '1 damaged entry of this project could not be read and was left out.'
    : `${dropped} damaged entries of this project could not be read and were left out.`;
}

function reportUnexpected(label: string, cause: unknown): void {
  console.error(label, cause);
  notify('error', unexpected(cause));
}

function unexpected(cause: unknown): string {
  return `An unexpected error occurred: ${cause instanceof Error ? cause.message : String(cause)}`;
}
