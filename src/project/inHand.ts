import type { EditorPart, EditorView, EditorViewStore } from './editorView';
import { chooseFrames, chosenFrames, editsLayout, leaveMode, nothingSelected } from './surfaceMode';

/** The one thing that Delete, Space, the arrow keys and the hint line mean. */
export type InHand =
  | { what: 'text'; textId: string }
  /** Frames of the spread on screen. */
  | { what: 'frames'; placeholderIds: readonly string[] }
  /** Of the photo library. */
  | { what: 'photos'; photoIds: readonly string[] }
  | { what: 'spreads'; spreadIds: readonly string[] };

export type HandView = Pick<
  EditorView,
  'mode' | 'partInHand' | 'selectedPhotoIds' | 'selectedSpreadIds' | 'hoveredSpreadId' | 'isPhotoLibraryFullscreen' | 'isPhotoLibraryDetached'
>;

/** What was pressed last, or selected by Ctrl+A. Only a photo of the spread and a thumbnail need no press: the pointer has gone there. */
export function inHand(view: HandView): InHand | undefined {
  const { mode, partInHand, selectedPhotoIds, selectedSpreadIds, hoveredSpreadId, isPhotoLibraryFullscreen, isPhotoLibraryDetached } = view;
  const onSurface = isPhotoLibraryFullscreen ? undefined : inHandOnSurface({ mode }); // the library hides it
  if (onSurface) return onSurface;
  const isLibrarySeen = !isPhotoLibraryDetached; // its own window has keys of its own, and may lie behind this one
  if (partInHand === 'photos' && isLibrarySeen && selectedPhotoIds.length > 0) return { what: 'photos', photoIds: selectedPhotoIds };
  if (partInHand === 'spreads' && selectedSpreadIds.length > 0) return { what: 'spreads', spreadIds: selectedSpreadIds };
  if (hoveredSpreadId === null) return undefined;
  // the spread on screen counts as selected, but who only turned the page has nothing of the tray in hand
  return { what: 'spreads', spreadIds: selectedSpreadIds.includes(hoveredSpreadId) ? selectedSpreadIds : [hoveredSpreadId] };
}

function inHandOnSurface(view: Pick<EditorView, 'mode'>): InHand | undefined {
  const { mode } = view;
  if (mode.name === 'text') return { what: 'text', textId: mode.textId };
  const { selectedPlaceholderIds: selected, multiSelectMode, hoveredPlaceholder } = chosenFrames(view);
  // a group is framed in blue until something else is clicked; a single photo isn't, and the pointer may be over another one by now
  const isFramed = multiSelectMode || editsLayout(mode);
  const placeholderIds = hoveredPlaceholder && !(isFramed && selected.length > 0) ? [hoveredPlaceholder.placeholderId] : selected;
  return placeholderIds.length > 0 ? { what: 'frames', placeholderIds } : undefined;
}

/** Something was selected here without a press, by Ctrl+A: as by a press, nothing stays selected on the design surface. */
export function takeInHand(view: EditorViewStore, part: EditorPart): void {
  view.setState({ partInHand: part });
  if (part === 'canvas') return;
  if (view.getState().mode.name === 'text') leaveMode(view);
  chooseFrames(view, nothingSelected);
}

/**
 * The part is no longer seen: what is still selected there isn't meant by any key. Answers what takes it in hand again once it is back,
 * unless something else is by then.
 */
export function letGoOf(view: EditorViewStore, part: string): (() => void) | undefined {
  const { partInHand } = view.getState();
  if (partInHand !== part) return undefined;
  view.setState({ partInHand: null });
  return () => view.setState(now => ({ partInHand: now.partInHand ?? partInHand }));
}

/** Notes which part of the window is pressed. The design surface lets go by itself of what it had selected. */
export function followPresses(view: EditorViewStore): () => void {
  function onPress({ target }: PointerEvent): void {
    const partInHand = target instanceof Element && pressedPart(target);
    if (partInHand) view.setState({ partInHand });
  }
  addEventListener('pointerdown', onPress, { capture: true });
  return () => removeEventListener('pointerdown', onPress, { capture: true });
}

/**
 * None for what only does something: the header, toolbars, menus, dialogs, and buttons beside the photos, such as the arrows that
 * turn the page. What was in hand stays there.
 */
function pressedPart(target: Element): EditorPart | undefined {
  const part = target.closest<HTMLElement>('[data-editor-part]')?.dataset['editorPart'] as EditorPart | undefined;
  return part === 'canvas' && target.closest('button') && !target.closest('[data-placeholder-id]') ? undefined : part;
}
