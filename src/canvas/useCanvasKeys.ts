import { useEffect } from 'react';
import { isSomethingOpen, isTyping } from '../lib/keyTargets';
import { isKeyFor } from '../project/partUnderPointer';
import { chooseFrames, chosenFrames, leaveMode, nothingSelected } from '../project/surfaceMode';
import type { Canvas } from './canvas';
import { group, selectableIds } from './selection';

/** The keys that the design surface answers wherever the focus is, except while text is typed. Each press acts once. */
export function useCanvasKeys(canvas: Canvas): void {
  useEffect(() => {
    function onKeyDown(event: KeyboardEvent): void {
      if (event.defaultPrevented || isTyping(event.target) || isSomethingOpen()) return;
      const hasActed = event.key === 'Escape' ? stepBack(canvas) : isSelectAll(event) && selectAll(canvas);
      if (hasActed) event.preventDefault();
    }
    addEventListener('keydown', onKeyDown);
    return () => removeEventListener('keydown', onKeyDown);
  }, [canvas]);
}

/** Escape ends one thing at a time: an open control, the selection, the cover editor, focus mode. */
function stepBack({ state, store: { view } }: Canvas): boolean {
  if (state.getState().openControl) state.setState({ openControl: null });
  else if (chosenFrames(view.getState()).selectedPlaceholderIds.length > 0) chooseFrames(view, nothingSelected);
  else if (view.getState().mode.name === 'cover') leaveMode(view);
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
