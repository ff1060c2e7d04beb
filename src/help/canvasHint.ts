/*
 * Picks the one line of help text that suits the state of the canvas, through a chain of early
 * returns whose order is the priority. An open editing mode wins over what the pointer is on, that
 * wins over what is selected, and general advice comes last. Everything is worked out from the
 * situation passed in, and nothing is remembered between calls. A new case therefore has to be
 * placed with care: put too low, an earlier and broader test answers first.
 */
import { counted } from '../lib/counted';
import type { EditorView } from '../project/editorView';
import { type HandView, inHand } from '../project/inHand';
import { chosenFrames } from '../project/surfaceMode';
import { keyNames } from '../ui/shortcutText';

export interface HintSituation extends HandView, Pick<EditorView, 'isTemplateHovered'> {
  isCoverActive: boolean;
  /** A click would add to the selection. */
  isMultiSelectActive: boolean;
}

export const multiSelectHint = 'Multi-select mode active';

/** Of the template editor. */
export const longestHint =
  "Template Editor: Drag to move/resize placeholders. Right-click on placeholder to set aspect ratio. Copy / Paste image dimensions from one placeholder to another. Press 'E' to exit with changes.";

/** What mouse and keys do just now; the first case that applies. */
export function canvasHint(situation: HintSituation): string {
  const { mode, isTemplateHovered, hoveredSpreadId, isCoverActive, isMultiSelectActive } = situation;
  const { hoveredPlaceholder } = chosenFrames(situation);
  const hand = inHand({ ...situation, isPhotoLibraryDetached: false }); // also of photos that are selected in the library's own window
  // Text mode lies over another mode and names it in "over", so text opened over the layout still
  // gives the layout's hint.
  const doing = mode.name === 'text' ? mode.over.name : mode.name;
  if (doing === 'cover') {
    return "Cover Editor: Drag the cover photo to move it, or drag its handles to resize. Press 'E' to exit with changes.";
  }
  if (doing === 'layout') return longestHint;
  if (doing === 'background') {
    return "Background Edit: Drop image to apply or replace. Click eye icon to show / hide foreground images. Adjust zoom/pan and click 'Apply' to exit.";
  }
  // This has to stand before the longer placeholder hint, whose test would also match. A zoomed
  // frame gets the short text, and so does a hovered frame while text is in hand.
  if (hoveredPlaceholder?.isZoomed || (hoveredPlaceholder && hand?.what === 'text')) return 'Top: Drag to Swap | Bottom: Pan';
  if (isTemplateHovered) return 'Use Up and Down Arrow Keys to Change Templates.';
  if (hoveredPlaceholder) {
    return `Top: Drag to Swap | Bottom: Pan | Space: Preview | Delete: Remove | ${keyNames.command} + click or click and drag to select multiple images`;
  }
  // Only null means that no spread is hovered, so the test is not for truthiness.
  if (hoveredSpreadId !== null) return 'Select and Drag to Reorder Spreads. Left & Right Arrow Keys to Navigate.';
  if (hand?.what === 'photos') return `${counted(hand.photoIds.length, 'image')} selected. Drag to canvas, spread tray or press delete to remove.`;
  if (isMultiSelectActive) return multiSelectHint;
  if (isCoverActive) return 'Drop an image onto the front cover, then press E to open the Cover Editor and arrange it.';
  return `Shift + Select, ${keyNames.command} + Select, or click and drag to select multiple images in Photo Library or Spread Design.`;
}
