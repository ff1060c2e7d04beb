import { applyBackgroundToAll, clearAllBackgrounds, removeSpreadBackground, setSpreadBackground } from '../../project/changes/backgrounds';
import { currentSpread, findSpread } from '../../project/changes/spreadRecords';
import { takeInHand } from '../../project/inHand';
import type { ProjectStore } from '../../project/projectStore';
import { enterMode, leaveMode } from '../../project/surfaceMode';
import type { ImageFile } from '../../types/photos';
import { notify } from '../../window/notify';

/** The photo behind the current spread is moved, zoomed and replaced. */
export function toggleBackgroundEditing(store: ProjectStore): void {
  if (isEditingBackground(store)) leaveMode(store.view, () => notify('info', 'Exited background editing mode.'));
  else if (currentSpread(store)?.isCover) notify('info', "The cover doesn't use a spread background - adjust its look in the cover settings.");
  else {
    enterMode(store.view, { name: 'background', showsPhotos: true }, () => {
      takeInHand(store.view, 'canvas');
      notify('info', 'Background editing mode activated.');
    });
  }
}

export function isEditingBackground({ view }: Pick<ProjectStore, 'view'>): boolean {
  return view.getState().mode.name === 'background';
}

export function togglePhotosOverBackground({ view }: ProjectStore): void {
  const { mode } = view.getState();
  if (mode.name === 'background') view.setState({ mode: { ...mode, showsPhotos: !mode.showsPhotos } });
}

/** From the menu of a placed photo: the user goes on to adjust it. */
export function takeAsBackground(store: ProjectStore, photo: ImageFile): void {
  if (setSpreadBackground(store, store.currentSpreadId, photo) && !isEditingBackground(store)) toggleBackgroundEditing(store);
}

export function removeBackground(store: ProjectStore): void {
  removeSpreadBackground(store, store.currentSpreadId);
  leaveMode(store.view);
}

export function removeAllBackgrounds(store: ProjectStore): void {
  if (clearAllBackgrounds(store)) leaveMode(store.view);
}

export function takeBackgroundForAll(store: ProjectStore): void {
  if (applyBackgroundToAll(store, store.currentSpreadId)) toggleBackgroundEditing(store);
}

/** A project opens as it was left: with the background of its spread still in hand. Answers what stops that. */
export function rememberBackgroundEditing(store: ProjectStore): () => void {
  const { isEditingBackgroundForSpreadId: spreadId } = store.project;
  if (spreadId === store.currentSpreadId && !findSpread(store.project, spreadId)?.isCover) {
    store.view.setState({ mode: { name: 'background', showsPhotos: true } });
  }
  const remember = (): void => {
    const isEditingBackgroundForSpreadId = isEditingBackground(store) ? store.currentSpreadId : null;
    store.adjust(project =>
      project.isEditingBackgroundForSpreadId === isEditingBackgroundForSpreadId ? project : { ...project, isEditingBackgroundForSpreadId },
    );
  };
  remember();
  return store.view.subscribe((now, before) => now.mode !== before.mode && remember());
}
