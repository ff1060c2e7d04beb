import { userSetting } from '../settings/userSettings';
import type { ProjectStore } from './projectStore';

/**
 * Saves unsaved work whenever the user turns to another spread, if the user wants that. A change that brings another spread on screen,
 * such as a new one, is no turning; nor is undo.
 */
export function saveOnSpreadTurn(store: ProjectStore, save: () => Promise<boolean>): () => void {
  return store.state.subscribe((now, before) => {
    const isTurn = now.currentSpreadId !== before.currentSpreadId && now.project === before.project && now.undoGeneration === before.undoGeneration;
    if (isTurn && userSetting('autosaveOnSpreadTurn') && store.isUnsaved) void save();
  });
}
