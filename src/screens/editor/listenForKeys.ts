import { isSomethingOpen, isTyping } from '../../lib/keyTargets';
import { menuCommands, windowKeys } from '../../lib/menuCommands';
import { isAccelerator } from '../../shell/menuKeys';
import { isMac } from '../../ui/shortcutText';
import { type Command, commands, type Editor } from './commands';

/** Runs the editor's commands by their keys, except where text is typed or something is open over the page. */
export function listenForKeys(editor: Editor): () => void {
  const { view, state } = editor.store;

  function onKeyDown(event: KeyboardEvent): void {
    const typing = isTyping(event.target);
    const isInLibrary = view.getState().isPhotoLibraryFullscreen;
    const mode = view.getState().mode.name;
    const command = Object.values<Command>(commands).find(
      candidate => candidate.modes?.includes(mode) !== false && keysOf(candidate).some(keys => isPressed(event, keys)),
    );
    if (!command || (typing ? !command.worksWhileTyping : event.defaultPrevented)) return;
    if ((isInLibrary && !command.worksInLibrary) || isSomethingOpen()) return;
    if (command.isAvailable?.(state.getState()) === false) return;
    if ((event.repeat && !command.repeats) || command.run(editor, event.repeat) !== false) event.preventDefault();
  }

  /** Before anyone else, since the library's own Escape would come first. */
  function leaveLibrary(event: KeyboardEvent): void {
    if (event.key !== 'Escape' || !view.getState().isPhotoLibraryFullscreen || isSomethingOpen()) return;
    event.preventDefault();
    event.stopPropagation();
    view.setState({ isPhotoLibraryFullscreen: false });
  }

  addEventListener('keydown', onKeyDown);
  addEventListener('keydown', leaveLibrary, { capture: true });
  return () => {
    removeEventListener('keydown', onKeyDown);
    removeEventListener('keydown', leaveLibrary, { capture: true });
  };
}

const { save, saveAs } = menuCommands(isMac);
const { slideshow, fullscreen, maximize } = commands;
const keysInSlideshow = [save.keys, saveAs.keys, slideshow.keys, fullscreen.keys, maximize.keys, ...Object.values(windowKeys(isMac))];

/** While the book is shown, the editor behind it only saves, minds its window and ends the show. */
export function worksInSlideshow(event: KeyboardEvent): boolean {
  return keysInSlideshow.some(keys => isPressed(event, keys));
}

/** The application menu answers its own keys. */
function keysOf({ keys, moreKeys = [], isInMenu }: Command): readonly string[] {
  return keys && !isInMenu ? [keys, ...moreKeys] : [];
}

function isPressed(event: KeyboardEvent, keys: string): boolean {
  const isSmallOnly = /^[a-z]$/.test(keys);
  return isAccelerator(event, keys, isMac) && !(isSmallOnly && /^[A-Z]$/.test(event.key));
}
