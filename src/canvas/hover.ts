import { findPlacement } from '../project/changes/spreadRecords';
import type { ProjectStore } from '../project/projectStore';
import { chooseFrames, chosenFrames, isTextTyped } from '../project/surfaceMode';

/** A small frame is hovered a little later and longer, so that the way to its controls doesn't end at once. */
const enterMs = 60;
const leaveMs = 15;

/** After a change of the layout its frames glide, and for the browser they come and go beneath a resting pointer. */
const glideMs = 250;

/** The photo under the pointer, as the controls, the trays and the hint line know it. Empty frames don't count. */
export function createHover(store: ProjectStore) {
  let waiting: { timer: ReturnType<typeof setTimeout>; enteredId?: string } | undefined;
  let gliding: { timer: ReturnType<typeof setTimeout>; update: () => void } | undefined;

  /** The pointer is over a photo; every move of it may say so. */
  function enter(placeholderId: string, isCompact: boolean): void {
    if (gliding) return;
    const knownId = waiting ? waiting.enteredId : chosenFrames(store.view.getState()).hoveredPlaceholder?.placeholderId;
    if (knownId === placeholderId) return;
    stopWaiting();
    if (isCompact) waiting = { timer: setTimeout(() => set(placeholderId), enterMs), enteredId: placeholderId };
    else set(placeholderId);
  }

  function leave(isCompact: boolean): void {
    if (gliding) return;
    stopWaiting();
    if (isCompact) waiting = { timer: setTimeout(clear, leaveMs) };
    else clear();
  }

  /** A key that is pressed now means the photo that the pointer has reached. */
  function settle(): void {
    if (gliding) gliding.update();
    else if (waiting?.enteredId) set(waiting.enteredId);
  }

  /** The layout has changed: `look` tells which photo is under the pointer, now and when the frames have come to rest. */
  function lookAgain(look: () => string | undefined): void {
    const update = (): void => {
      const placeholderId = look();
      if (placeholderId === undefined) clear();
      else set(placeholderId);
    };
    update();
    clearTimeout(gliding?.timer);
    const timer = setTimeout(() => {
      gliding = undefined;
      update();
    }, glideMs);
    gliding = { timer, update };
  }

  function end(): void {
    clearTimeout(gliding?.timer);
    gliding = undefined;
    clear();
  }

  function set(placeholderId: string): void {
    stopWaiting();
    if (isTextTyped(store.view.getState())) return; // photos show no controls then
    const isZoomed = (findPlacement(store.project, { spreadId: store.currentSpreadId, placeholderId })?.transform?.scale ?? 1) > 1;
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

  return { enter, leave, settle, lookAgain, clear, end };
}
