import { useEffect } from 'react';
import { findPlacement } from '../project/changes/spreadRecords';
import { photoOf } from '../project/derived';
import { inHand, takeInHand } from '../project/inHand';
import { isKeyFor, selectAllKeys } from '../project/partUnderPointer';
import { chooseFrames, chosenFrames, leaveMode, nothingSelected } from '../project/surfaceMode';
import { areDevToolsEnabled } from '../settings/devTools';
import { answerKeys, type KeyTable } from '../window/keys';
import { isEditingBackground, toggleBackgroundEditing } from './background/backgroundMode';
import type { Canvas } from './canvas';
import { group, selectableIds } from './selection';

/** The keys that the design surface answers wherever the focus is, while it can be seen. */
export const canvasKeys = {
  stepBack: { keys: 'Escape', run: stepBack },
  lookClosely: { keys: 'Space', run: lookClosely },
  showSubjects: { keys: 'Shift+Space', run: showSubjects },
  selectAll: { ...selectAllKeys, run: selectAll },
} satisfies KeyTable<Canvas>;

/** For what is open beside or over a photo, also while one types in it. */
const controlKeys = { close: { keys: 'Escape', worksWhileTyping: true, run: closeControl } } satisfies KeyTable<Canvas>;

export function useCanvasKeys(canvas: Canvas): void {
  useEffect(() => {
    const isSeen = (): boolean => !canvas.store.view.getState().isPhotoLibraryFullscreen;
    const stops = [answerKeys('overSurface', controlKeys, canvas, isSeen), answerKeys('canvas', canvasKeys, canvas, isSeen)];
    return () => stops.forEach(stop => stop());
  }, [canvas]);
}

/** The photo under the pointer at full size. */
function lookClosely({ store, preview }: Canvas): boolean {
  if (inHand(store.view.getState())?.what === 'text') return false;
  const { hoveredPlaceholder } = chosenFrames(store.view.getState());
  const { project, currentSpreadId: spreadId } = store;
  const photo = hoveredPlaceholder ? photoOf(project, findPlacement(project, { spreadId, ...hoveredPlaceholder })) : undefined;
  if (photo) void preview.show(photo);
  return photo !== undefined;
}

/** For developers: what subject detection found on all of them. */
function showSubjects(canvas: Canvas): boolean {
  if (!areDevToolsEnabled()) return lookClosely(canvas);
  canvas.state.setState(({ showsSubjects }) => ({ showsSubjects: !showsSubjects }));
  return true;
}

function closeControl({ state }: Canvas): boolean {
  const isOpen = state.getState().openControl !== null;
  if (isOpen) state.setState({ openControl: null });
  return isOpen;
}

/** Escape ends one thing at a time: an open control, the selection, the cover editor, background editing, focus mode. */
function stepBack({ store }: Canvas): boolean {
  const { view } = store;
  if (chosenFrames(view.getState()).selectedPlaceholderIds.length > 0) chooseFrames(view, nothingSelected);
  else if (view.getState().mode.name === 'cover') leaveMode(view);
  else if (isEditingBackground(store)) toggleBackgroundEditing(store);
  else if (view.getState().isFocusMode) view.setState({ isFocusMode: false });
  else return false;
  return true;
}

/** A text in hand is let go of: Delete then means what is framed. */
function selectAll({ store, texts }: Canvas): boolean {
  const photos = isKeyFor('canvas', store) ? selectableIds(store, { withFills: false }) : [];
  if (photos.length === 0) return false;
  texts.letGo();
  takeInHand(store.view, 'canvas');
  chooseFrames(store.view, group(photos));
  return true;
}
