import type { CanvasHoverInfo } from '../settings/statusBar';

export interface HintSituation {
  isLayoutEditMode?: boolean;
  isEditingBackground?: boolean;
  isCoverActive?: boolean;
  isSpreadThumbnailHovered?: boolean;
  /** Photos selected in the photo library. */
  imageSelectionCount?: number;
  isMultiSelectActive?: boolean;
}

export const multiSelectHint = 'Multi-select mode active';

/** What mouse and keys do just now; the first case that applies. */
export function canvasHint(situation: HintSituation, { placeholderId, isZoomed }: CanvasHoverInfo): string {
  const { isLayoutEditMode, isEditingBackground, isCoverActive, isSpreadThumbnailHovered, imageSelectionCount = 0, isMultiSelectActive } = situation;
  if (isLayoutEditMode && isCoverActive) {
    return "Cover Editor: Drag the cover photo to move it, or drag its handles to resize. Press 'E' to exit with changes.";
  }
  if (isLayoutEditMode) {
    return "Template Editor: Drag to move/resize placeholders. Right-click on placeholder to set aspect ratio. Copy / Paste image dimensions from one placeholder to another. Press 'E' to exit with changes.";
  }
  if (isEditingBackground) {
    return "Background Edit: Drop image to apply or replace. Click eye icon to show / hide foreground images. Adjust zoom/pan and click 'Apply' to exit.";
  }
  if (isZoomed) return 'Top: Drag to Swap | Bottom: Pan';
  if (placeholderId === 'template-hover') return 'Use Up and Down Arrow Keys to Change Templates.';
  if (placeholderId) {
    return 'Top: Drag to Swap | Bottom: Pan | Space: Preview | Delete: Remove | Cmd (Mac) or Ctrl (Win) + click or click and drag to select multiple images';
  }
  if (isSpreadThumbnailHovered) return 'Select and Drag to Reorder Spreads. Left & Right Arrow Keys to Navigate.';
  if (imageSelectionCount === 1) return '1 image selected. Drag to canvas, spread tray or press delete to remove.';
  if (imageSelectionCount > 1) return `${imageSelectionCount} images selected. Drag to canvas, spread tray or press delete to remove.`;
  if (isMultiSelectActive) return multiSelectHint;
  if (isCoverActive) return 'Drop an image onto the front cover, then press E to open the Cover Editor and arrange it.';
  return 'Shift + Select, Cmd (Mac) / Ctrl (Win) + Select, or click and drag to select multiple images in Photo Library or Spread Design.';
}
