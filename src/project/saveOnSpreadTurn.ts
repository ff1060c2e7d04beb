import { userSetting } from '../settings/userSettings';
import type { ProjectState, ProjectStore } from './projectStore';

/** Saves unsaved work whenever the user turns to another spread, or makes spreads of photos, if the user wants that. Undo is no turning. */
export function saveOnSpreadTurn(store: ProjectStore, save: () => Promise<boolean>): () => void {
  return store.state.subscribe((now, before) => {
    const goesOn = now.undoGeneration === before.undoGeneration && (isTurn(now, before) || hasNewPhotoSpread(now, before));
    if (goesOn && userSetting('autosaveOnSpreadTurn') && store.isUnsaved) void save();
  });
}

/** Whoever deletes the spread on screen hasn't turned away from it. */
function isTurn({ project, currentSpreadId }: ProjectState, before: ProjectState): boolean {
  return currentSpreadId !== before.currentSpreadId && project.spreads.some(({ id }) => id === before.currentSpreadId);
}

/** It may lie elsewhere in the book than the one on screen. */
function hasNewPhotoSpread({ project }: ProjectState, before: ProjectState): boolean {
  if (project.spreads === before.project.spreads) return false;
  const known = new Set(before.project.spreads.map(({ id }) => id));
  return project.spreads.some(({ id, images }) => !known.has(id) && images.length > 0);
}
