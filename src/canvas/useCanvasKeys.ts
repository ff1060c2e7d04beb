import { useEffect } from 'react';
import { isSomethingOpen, isTyping } from '../lib/keyTargets';
import { findPlacement } from '../project/changes/spreadRecords';
import { photoOf } from '../project/derived';
import { isKeyFor } from '../project/partUnderPointer';
import { chooseFrames, chosenFrames, leaveMode, nothingSelected } from '../project/surfaceMode';
import { areDevToolsEnabled } from '../settings/devTools';
import { isEditingBackground, toggleBackgroundEditing } from './background/backgroundMode';
import type { Canvas } from './canvas';
import { group, selectableIds } from './selection';

/** The keys that the design surface answers wherever the focus is, except while text is typed. Each press acts once. */
export function useCanvasKeys(canvas: Canvas): void {
  useEffect(() => {
    function onKeyDown(event: KeyboardEvent): void {
      if (event.defaultPrevented || isTyping(event.target) || isSomethingOpen()) return;
      const hasActed = event.key === 'Escape' ? stepBack(canvas) : event.code === 'Space' ? lookClosely(canvas, event) : isSelectAll(event) && selectAll(canvas);
      if (hasActed) event.preventDefault();
    }
    addEventListener('keydown', onKeyDown);
    return () => removeEventListener('keydown', onKeyDown);
  }, [canvas]);
}

/** The photo under the pointer at full size; with Shift, for developers, what subject detection found on all of them. */
function lookClosely({ state, store, preview }: Canvas, { shiftKey, repeat }: KeyboardEvent): boolean {
  if (shiftKey && areDevToolsEnabled()) {
    if (!repeat) state.setState(({ showsSubjects }) => ({ showsSubjects: !showsSubjects }));
    return true;
  }
  const { hoveredPlaceholder } = chosenFrames(store.view.getState());
  const { project, currentSpreadId: spreadId } = store;
  const photo = hoveredPlaceholder ? photoOf(project, findPlacement(project, { spreadId, ...hoveredPlaceholder })) : undefined;
  if (photo && !repeat) void preview.show(photo);
  return photo !== undefined;
}

/** Escape ends one thing at a time: an open control, the selection, the cover editor, background editing, focus mode. */
function stepBack({ state, store }: Canvas): boolean {
  const { view } = store;
  if (state.getState().openControl) state.setState({ openControl: null });
  else if (chosenFrames(view.getState()).selectedPlaceholderIds.length > 0) chooseFrames(view, nothingSelected);
  else if (view.getState().mode.name === 'cover') leaveMode(view);
  else if (isEditingBackground(store)) toggleBackgroundEditing(store);
  else if (view.getState().isFocusMode) view.setState({ isFocusMode: false });
  else return false;
  return true;
}

function isSelectAll({ key, ctrlKey, metaKey }: KeyboardEvent): boolean {
  return (ctrlKey || metaKey) && key.toLowerCase() === 'a';
}

function selectAll({ store }: Canvas): boolean {
  const photos = isKeyFor('canvas', store) ? selectableIds(store, { withFills: false }) : [];
  if (photos.length > 0) chooseFrames(store.view, group(photos));
  return photos.length > 0;
}
