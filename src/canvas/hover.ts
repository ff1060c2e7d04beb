import type { ProjectStore } from '../project/projectStore';
import { chooseFrames, chosenFrames } from '../project/surfaceMode';
import { storedCrop } from './cropDraft';

/** A small frame is hovered a little later and longer, so that the way to its controls doesn't end at once. */
const enterMs = 60;
const leaveMs = 15;

/** The photo under the pointer, as the controls, the trays and the hint line know it. Empty frames don't count. */
export function createHover(store: ProjectStore) {
  let waiting: { timer: ReturnType<typeof setTimeout>; enteredId?: string } | undefined;

  /** The pointer is over a photo; every move of it may say so. */
  function enter(placeholderId: string, isCompact: boolean): void {
    const knownId = waiting ? waiting.enteredId : chosenFrames(store.view.getState()).hoveredPlaceholder?.placeholderId;
    if (knownId === placeholderId) return;
    stopWaiting();
    if (isCompact) waiting = { timer: setTimeout(() => set(placeholderId), enterMs), enteredId: placeholderId };
    else set(placeholderId);
  }

  function leave(isCompact: boolean): void {
    stopWaiting();
    if (isCompact) waiting = { timer: setTimeout(clear, leaveMs) };
    else clear();
  }

  function set(placeholderId: string): void {
    stopWaiting();
    const isZoomed = (storedCrop(store, { spreadId: store.currentSpreadId, placeholderId })?.scale ?? 1) > 1;
    chooseFrames(store.view, { hoveredPlaceholder: { placeholderId, isZoomed } });
  }

  function clear(): void {
    stopWaiting();
    if (chosenFrames(store.view.getState()).hoveredPlaceholder) chooseFrames(store.view, { hoveredPlaceholder: null });
  }

  function stopWaiting(): void {
    clearTimeout(waiting?.timer);
    waiting = undefined;
  }

  return { enter, leave, clear };
}
