import { checkForUpdates } from '../help/updateNotices';
import { menuCommands, type MenuCommandName } from '../lib/menuCommands';
import { toggleTheme } from '../settings/theme';
import { isMac } from '../ui/shortcutText';
import type { OpenBook, ProjectWindow } from './projectWindow';

const menu = menuCommands(isMac);

/** The application menu's commands that work in every view of the project window, and when the editor has failed. All others are the editor's. */
export const projectWindowMenu = {
  newProject: { ...menu.newProject, run: startNewProject },
  loadProject: { ...menu.loadProject, run: loadProject },
  save: { ...menu.save, run: window => openBook(window)?.session.save() },
  saveAs: { ...menu.saveAs, run: window => openBook(window)?.session.saveAs() },
  toggleTheme: { ...menu.toggleTheme, run: toggleTheme },
  checkUpdates: { ...menu.checkUpdates, run: checkForUpdates },
} satisfies Partial<Record<MenuCommandName, { run(window: ProjectWindow): unknown }>>;

function openBook({ state }: ProjectWindow): OpenBook | undefined {
  const view = state.getState();
  return view.name === 'editor' ? view.book : undefined;
}

function startNewProject(window: ProjectWindow): void {
  const book = openBook(window);
  if (book) void book.session.startNewProject();
  else window.showStart();
}

function loadProject(window: ProjectWindow): void {
  const book = openBook(window);
  if (book) void book.session.openAnotherProject();
  else if (window.state.getState().name === 'start') void window.openByDialog();
  else window.showStart();
}
