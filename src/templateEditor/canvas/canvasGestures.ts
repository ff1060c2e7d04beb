import { isSame } from '../../lib/records';
import type { PlaceholderRect } from '../../types/templates';
import { followPointer } from '../../ui/followPointer';
import { opensMenu } from '../../window/platform';
import { noGuides, type TemplateEditorState } from '../editorState';
import { canvasToTemplate } from './canvasTransform';
import { movePlaceholders } from './movePlaceholders';
import { resizePlaceholders } from './resizePlaceholders';
import { getSelectedIndices, indicesTouching, selectByPress } from './selection';
import { buildGroupSnapTargets, buildSnapTargets, type SnapTargets } from './snapTargets';
import { atRest, hitTest, placeholderAt, type Pointer, pointOn, type TemplateSheet, transformOf } from './templateSheet';

/** Below this the pointer has only trembled, and nothing may snap away from where it was placed. */
const leastMovePx = 3;

/** Selects what is pressed and moves or resizes it with the pointer. Beside all placeholders it draws a rectangle that selects. */
export function handleCanvasMouseDown(sheet: TemplateSheet, press: PointerEvent): void {
  if (opensMenu(press) || !press.isPrimary) return;
  const { editor } = sheet;
  const before = editor.state.getState();
  const isToggle = press.ctrlKey || press.metaKey;
  const { hoveredIndex: index, hoverMode } = isToggle || press.shiftKey ? placeholderAt(sheet, press) : hitTest(sheet, press);
  if (hoverMode === 'none') return drawMarquee(sheet, press, before);

  if (hoverMode === 'move') editor.state.setState(selectByPress(editor, index, { isToggle, isRange: press.shiftKey }));
  else if (index >= 0) editor.state.setState({ selectedIndex: index, multiSelection: [index] });
  const indices = getSelectedIndices(editor);
  if (index >= 0 && !indices.includes(index)) return; // the press took it out of the selection

  const atPress = editor.displayedPlaceholders();
  const { area } = transformOf(sheet);
  let targets: SnapTargets | undefined;
  runGesture(sheet, press, before, ({ clientX, clientY }) => {
    const movement = { dx: (clientX - press.clientX) / area.width, dy: (clientY - press.clientY) / area.height };
    const isSnapping = editor.state.getState().snapEnabled && (hoverMode === 'move' || indices.length === 1);
    if (isSnapping) targets ??= indices.length > 1 ? buildGroupSnapTargets(atPress, indices) : buildSnapTargets(atPress, indices[0]!);
    const drag = { atPress, indices, movement, targets: isSnapping ? targets : undefined };
    const { placeholders, guides } = hoverMode === 'move' ? movePlaceholders(drag) : resizePlaceholders(drag, hoverMode);
    sheet.dragState.setState({ draggedIndices: indices });
    editor.state.setState({ guides });
    return placeholders;
  });
}

/** With Shift it adds to what is selected. */
function drawMarquee(sheet: TemplateSheet, press: PointerEvent, before: TemplateEditorState): void {
  const { editor, dragState } = sheet;
  const kept = press.shiftKey ? getSelectedIndices(editor) : [];
  editor.state.setState({ selectedIndex: -1, multiSelection: kept });
  const placeholders = editor.displayedPlaceholders();
  const transform = transformOf(sheet);
  const start = canvasToTemplate(transform, pointOn(sheet, press));
  runGesture(sheet, press, before, pointer => {
    const end = canvasToTemplate(transform, pointOn(sheet, pointer));
    const marquee = { x: Math.min(start.x, end.x), y: Math.min(start.y, end.y), width: Math.abs(end.x - start.x), height: Math.abs(end.y - start.y) };
    dragState.setState({ marquee });
    editor.state.setState({ multiSelection: [...new Set([...kept, ...indicesTouching(placeholders, marquee)])] });
    return placeholders;
  });
}

/**
 * Follows the pointer until it is let go or lost. `follow` answers the placeholders as they are then; all of its changes are
 * one undo step, or none if nothing is different in the end. Escape takes the gesture back. Whatever else changes the
 * placeholders meanwhile, such as undo, ends it and counts.
 */
function runGesture(
  { editor, dragState }: TemplateSheet,
  press: Pointer,
  before: TemplateEditorState,
  follow: (pointer: Pointer) => readonly PlaceholderRect[],
): void {
  const { state, displayedPlaceholders } = editor;
  const atPress = displayedPlaceholders();
  let shown = atPress;
  let hasMoved = false;
  let isTakenBack = false;

  function onMove(event: PointerEvent): void {
    hasMoved ||= Math.hypot(event.clientX - press.clientX, event.clientY - press.clientY) >= leastMovePx;
    if (!hasMoved) return;
    const next = follow(event);
    if (next === atPress) return;
    if (shown === atPress) editor.saveState();
    shown = next;
    editor.edit(next);
  }

  function onEnd(): void {
    stopWatching();
    dragState.setState(atRest);
    const { modifiedPlaceholders, undoSteps, redoSteps, selectedIndex, multiSelection } = before;
    const isUnchanged = displayedPlaceholders() === shown && isSame(shown, atPress);
    state.setState({
      guides: noGuides,
      ...((isTakenBack || isUnchanged) && { modifiedPlaceholders, undoSteps, redoSteps }),
      ...(isTakenBack && { selectedIndex, multiSelection }),
    });
  }

  function onKey(event: KeyboardEvent): void {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    event.stopImmediatePropagation(); // at other times it clears the selection or leaves the editor
    isTakenBack = true;
    pointer.abort();
  }

  const pointer = followPointer(onMove, onEnd);
  const stopWatching = state.subscribe(() => {
    if (displayedPlaceholders() !== shown) pointer.abort();
  });
  addEventListener('keydown', onKey, { capture: true, signal: pointer.signal });
}
