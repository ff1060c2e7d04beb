import { canvasKeys } from '../../../canvas/useCanvasKeys';
import { menuCommands } from '../../../lib/menuCommands';
import { slideshowKeys } from '../../../slideshow/Slideshow';
import { isMac } from '../../../ui/shortcutText';
import { commands } from '../commands';

export interface Shortcut {
  label: string;
  /** Each of them does it, or one for each way: "←" and "→". */
  keys: readonly string[];
  /** Shown only in builds that know where the help centre is. */
  needsHelpCentre?: true;
}

const menu = menuCommands(isMac);

/** Keys and mouse, as the help lists them. The keys are those of the tables that answer them. */
export const shortcutGroups: readonly { title: string; shortcuts: readonly Shortcut[] }[] = [
  {
    title: 'General',
    shortcuts: [
      { label: 'Undo', keys: [menu.undo.keys] },
      { label: 'Redo', keys: [menu.redo.keys] },
      { label: 'Save project', keys: [menu.save.keys] },
      { label: 'Open settings', keys: [menu.openSettings.keys] },
      { label: 'Toggle focus mode', keys: [commands.focusMode.keys] },
      { label: 'Toggle theme', keys: [menu.toggleTheme.keys] },
      { label: 'Toggle fullscreen', keys: [commands.fullscreen.keys] },
      { label: 'Toggle maximize window', keys: [commands.maximize.keys] },
      { label: 'Show this help', keys: [menu.showShortcuts.keys, commands.showShortcuts.keys] },
      { label: 'Help & Support - searchable topics and tutorials', keys: [isMac ? 'Help menu' : 'F1'], needsHelpCentre: true },
    ],
  },
  {
    title: 'Selection',
    shortcuts: [
      { label: 'Select all', keys: [canvasKeys.selectAll.keys] },
      { label: 'Range select', keys: ['Shift+Click'] },
      { label: 'Add/remove from selection', keys: ['CmdOrCtrl+Click'] },
      { label: 'Marquee select', keys: ['Click+Drag'] },
      { label: 'Clear selection', keys: [canvasKeys.stepBack.keys] },
    ],
  },
  {
    title: 'Navigation & Preview',
    shortcuts: [
      { label: 'Navigate spreads', keys: [commands.previousSpread.keys, commands.nextSpread.keys] },
      { label: 'Cycle spread templates', keys: [commands.previousLayout.keys, commands.nextLayout.keys] },
      { label: 'Cycle left page templates', keys: [commands.previousLeftPage.keys, commands.nextLeftPage.keys] },
      { label: 'Cycle right page templates', keys: [commands.previousRightPage.keys, commands.nextRightPage.keys] },
      { label: 'Switch Best fit / Full library', keys: [commands.fitPolicy.keys] },
      { label: 'Preview image on hover', keys: [canvasKeys.lookClosely.keys] },
      { label: 'Reset image zoom/pan', keys: ['Double-click'] },
    ],
  },
  {
    title: 'Editing',
    shortcuts: [
      { label: 'Remove hovered/selected', keys: [commands.deleteSelected.keys] },
      { label: 'Edit spread background', keys: [commands.editBackground.keys] },
      { label: 'Order by library', keys: [commands.orderByLibrary.keys] },
      { label: 'Toggle gutter gap', keys: [commands.gutterGap.keys] },
    ],
  },
  {
    title: 'View',
    shortcuts: [
      { label: 'Toggle book gutter', keys: [commands.bookGutter.keys] },
      { label: 'Toggle filename on hover', keys: [commands.filenameOnHover.keys] },
      { label: 'Toggle proofing numbers', keys: [commands.imageNumbers.keys] },
      { label: 'Toggle trim lines', keys: [commands.trimLines.keys] },
      { label: 'Toggle safety margin', keys: [commands.safetyMargin.keys] },
      { label: 'Toggle full-screen Photo Library', keys: [commands.photoLibrary.keys] },
      { label: 'Toggle trim & margin', keys: [commands.trimAndMargin.keys] },
      { label: 'Cycle bleed area display', keys: [commands.bleedArea.keys] },
    ],
  },
  {
    title: 'Template Editor',
    shortcuts: [
      { label: 'Enter/exit template editor', keys: [commands.editLayout.keys] },
      { label: 'Deselect placeholder', keys: [canvasKeys.stepBack.keys] },
      { label: 'Copy/paste dimensions', keys: [commands.copyPlaceholders.keys, commands.pastePlaceholders.keys] },
    ],
  },
  {
    title: 'Slideshow',
    shortcuts: [
      { label: 'Enter/exit slideshow', keys: [commands.slideshow.keys] },
      { label: 'Previous/next spread', keys: [slideshowKeys.previous.keys, slideshowKeys.next.keys] },
      { label: 'Exit slideshow', keys: [slideshowKeys.close.keys] },
    ],
  },
];
