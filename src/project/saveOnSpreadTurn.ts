import { isUnsaved, type ProjectStore } from './projectStore';

/** Saves unsaved changes whenever the user turns to another spread, if that is what the settings say. Answers what stops it. */
export function saveOnSpreadTurn(store: ProjectStore, save: () => Promise<boolean>): () => void {
  return store.state.subscribe((now, before) => {
    const isTurned = now.currentSpreadId !== before.currentSpreadId && now.undoGeneration === before.undoGeneration;
    if (isTurned && isUnsaved(before) && store.settings.autosaveOnSpreadTurn) void save();
  });
}
