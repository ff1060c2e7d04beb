import { userSetting } from '../settings/userSettings';
import type { ProjectStore } from './projectStore';

/** Saves unsaved work whenever the user turns to another spread, if the user wants that. Undo is no turning, nor is the loss of the present spread. */
export function saveOnSpreadTurn(store: ProjectStore, save: () => Promise<boolean>): () => void {
  return store.state.subscribe((now, before) => {
    const isTurn =
      now.currentSpreadId !== before.currentSpreadId &&
      now.undoGeneration === before.undoGeneration &&
      now.project.spreads.some(({ id }) => id === before.currentSpreadId);
    if (isTurn && userSetting('autosaveOnSpreadTurn') && store.isUnsaved) void save();
  });
}
