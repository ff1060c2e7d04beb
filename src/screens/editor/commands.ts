import { hostBridge } from '../../lib/hostBridge';
import { notify } from '../../lib/notify';
import { cyclePageTemplate } from '../../project/changes/pageTemplates';
import { navigateSpread } from '../../project/changes/spreadList';
import { addImages } from '../../project/photoFiles/importPhotos';
import type { ProjectSession } from '../../project/projectSession';
import { isUnsaved, type ProjectState, type ProjectStore } from '../../project/projectStore';
import { isDialogOpen } from '../../project/questions';
import { notifyTemplateCycling, toggleImageNumbers } from '../../settings/imageNumbers';
import type { SettingName, UserSettings } from '../../settings/settingsTable';
import { setUserSetting, userSetting } from '../../settings/userSettings';
import type { PageSide } from '../../types/templates';
import { isMac } from '../../ui/shortcutText';
import { deleteSelected } from './deleteSelected';

/** What commands work with. */
export interface Editor {
  store: ProjectStore;
  session: ProjectSession;
}

/** One thing that the user can have done, however it is asked for. */
export interface Command {
  /** As tooltips and help name it. */
  label: string;
  /** The key that is shown, "CmdOrCtrl+S". A small letter stands for that letter alone, not with Caps Lock. */
  keys?: string;
  /** Further keys that do the same. */
  moreKeys?: readonly string[];
  /** The application menu has the command too, and answers `keys` for it. */
  isInMenu?: true;
  isAvailable?: (state: ProjectState) => boolean;
  /** Also works while the photo library covers the window. */
  worksInLibrary?: true;
  worksWhileTyping?: true;
  /** False: there was nothing to do, and the key is free for others. */
  run(editor: Editor): unknown;
}

type FlagName = { [Name in SettingName]: UserSettings[Name] extends boolean ? Name : never }[SettingName];

const hasCoverOnScreen = ({ project, currentSpreadId }: ProjectState): boolean => project.spreads[0]?.isCover === true && project.spreads[0].id === currentSpreadId;
const isOnSpread = (state: ProjectState): boolean => !hasCoverOnScreen(state);

/** Every command of the editor. Header, menu and keys read it here. */
export const commands = {
  newProject: { label: 'New Project', keys: 'CmdOrCtrl+N', isInMenu: true, run: ({ session }) => session.startNewProject() },
  loadProject: { label: 'Load Project', keys: 'CmdOrCtrl+O', isInMenu: true, run: ({ session }) => session.openAnotherProject() },
  save: { label: 'Save Project', keys: 'CmdOrCtrl+S', isInMenu: true, isAvailable: isUnsaved, run: ({ session }) => session.save() },
  undo: { label: 'Undo', keys: 'CmdOrCtrl+Z', isInMenu: true, isAvailable: state => state.undoSteps.length > 0, worksInLibrary: true, run: undo },
  redo: { ...redoKeys(), label: 'Redo', isInMenu: true, isAvailable: state => state.redoSteps.length > 0, worksInLibrary: true, run: redo },
  importImages: { label: 'Import Images', keys: 'CmdOrCtrl+I', isInMenu: true, run: ({ store }) => addImages(store) },

  previousSpread: { label: 'Previous spread', keys: 'ArrowLeft', run: ({ store }) => turnPages(store, 'prev') },
  nextSpread: { label: 'Next spread', keys: 'ArrowRight', run: ({ store }) => turnPages(store, 'next') },
  previousLeftPage: { label: 'Previous layout of the left page', keys: '-', run: ({ store }) => cyclePage(store, 'left', 'previous') },
  nextLeftPage: { label: 'Next layout of the left page', keys: '=', run: ({ store }) => cyclePage(store, 'left', 'next') },
  previousRightPage: { label: 'Previous layout of the right page', keys: '[', run: ({ store }) => cyclePage(store, 'right', 'previous') },
  nextRightPage: { label: 'Next layout of the right page', keys: ']', run: ({ store }) => cyclePage(store, 'right', 'next') },
  deleteSelected: { label: 'Delete', keys: 'Delete', moreKeys: ['Backspace'], worksInLibrary: true, run: ({ store }) => deleteSelected(store) },

  focusMode: { label: 'Focus mode', keys: 'CmdOrCtrl+F', worksWhileTyping: true, run: ({ store }) => toggleFocusMode(store) },
  photoLibrary: { label: 'Photo Library full screen', keys: 'P', worksInLibrary: true, run: ({ store }) => toggleFullscreenLibrary(store) },
  fullscreen: { label: 'Fullscreen', keys: 'Shift+F', run: toggleFullscreen },
  maximize: { label: 'Maximize Window', keys: 'Shift+M', run: toggleMaximize },

  fitPolicy: { label: 'Best fit or full library of layouts', keys: 'L', run: toggleFitPolicy },
  bookGutter: { label: 'Book gutter', keys: 'g', isAvailable: isOnSpread, run: () => toggle('showBookGutter', 'Book gutter') },
  filenames: { label: 'Filenames in the photo library', keys: 'f', run: () => toggle('showFilenames') },
  imageNumbers: { label: 'Image numbering', keys: 'n', run: () => notify('info', `Image numbering: ${shown(toggleImageNumbers())}`) },
  filenameOnHover: { label: 'Filename on hover', keys: 'i', run: () => toggle('showImageNameOnHover', 'Filename on hover') },
  qualityIndicators: { label: 'Image Quality Indicators', keys: 'q', run: () => toggle('showQualityIndicators', 'Image Quality Indicators') },
  trimAndMargin: { label: 'Trim lines and safety margin', keys: 'Shift+T', isAvailable: isOnSpread, run: toggleTrimAndMargin },
  trimLines: { label: 'Trim lines', keys: 'T', isAvailable: isOnSpread, run: () => toggle('showBleedLines', 'Trim lines') },
  bleedArea: { label: 'Bleed area', keys: 'Shift+B', isAvailable: isOnSpread, run: nextBleedAreaMode },
  safetyMargin: { label: 'Safety margin', keys: 'M', isAvailable: isOnSpread, run: () => toggle('showSafetyMargin', 'Safety Margin') },
} satisfies Record<string, Command>;


/** A question of the editor is about the book as it stands. */
function undo({ store }: Editor): void {
  if (!isDialogOpen(store.view.getState()) && store.undo()) notify('info', 'Undo');
}

function redo({ store }: Editor): void {
  if (!isDialogOpen(store.view.getState()) && store.redo()) notify('info', 'Redo');
}

function redoKeys(): Pick<Command, 'keys' | 'moreKeys'> {
  const [keys, other] = isMac ? ['CmdOrCtrl+Shift+Z', 'CmdOrCtrl+Y'] : ['CmdOrCtrl+Y', 'CmdOrCtrl+Shift+Z'];
  return { keys, moreKeys: [other] };
}

function turnPages(store: ProjectStore, direction: 'prev' | 'next'): void {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  navigateSpread(store, direction);
}

function cyclePage(store: ProjectStore, side: PageSide, direction: 'previous' | 'next'): void {
  notifyTemplateCycling();
  cyclePageTemplate(store, side, direction);
}

function toggleFocusMode({ view }: ProjectStore): void {
  view.setState(({ isFocusMode }) => ({ isFocusMode: !isFocusMode }));
}

function toggleFullscreenLibrary({ view }: ProjectStore): void {
  view.setState(({ isPhotoLibraryFullscreen }) => ({ isPhotoLibraryFullscreen: !isPhotoLibraryFullscreen }));
}

async function toggleFullscreen(): Promise<void> {
  const host = hostBridge();
  await host.setNativeFullScreen?.(!(await host.isNativeFullScreen?.()));
}

async function toggleMaximize(): Promise<void> {
  const host = hostBridge();
  await host.setMaximized?.(!(await host.isMaximized?.()));
}

function toggle(name: FlagName, title?: string): void {
  const isOn = !userSetting(name);
  setUserSetting(name, isOn);
  if (title) notify('info', `${title}: ${shown(isOn)}`);
}

function shown(isShown: boolean): string {
  return isShown ? 'Shown' : 'Hidden';
}

function toggleTrimAndMargin(): void {
  const isOn = !userSetting('showBleedLines') && !userSetting('showSafetyMargin');
  setUserSetting('showBleedLines', isOn);
  setUserSetting('showSafetyMargin', isOn);
  notify('info', `Trim & Margin: ${shown(isOn)}`);
}

function nextBleedAreaMode(): void {
  const [mode, text] = ({
    hide: ['indicate', 'Indicated'],
    indicate: ['ignore', 'Showing Full Canvas'],
    ignore: ['hide', 'Hidden'],
  } as const)[userSetting('bleedAreaMode')];
  setUserSetting('bleedAreaMode', mode);
  setUserSetting('showBleedArea', mode === 'indicate');
  notify('info', `Bleed Area: ${text}`);
}

function toggleFitPolicy(): void {
  const policy = userSetting('layoutFitPolicy') === 'off' ? 'best' : 'off';
  setUserSetting('layoutFitPolicy', policy);
  notify('info', policy === 'off' ? 'Full library' : 'Best fit', { id: 'fit-policy-toggle', durationMs: 1500 });
}
