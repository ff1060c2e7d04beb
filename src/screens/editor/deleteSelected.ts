import { removeImagesWithMode } from '../../canvas/controls/photoCommands';
import { deleteFromLayout } from '../../canvas/layoutEdit/layoutCommands';
import { selectableIds } from '../../canvas/selection';
import { askToRemovePhotosFromLibrary } from '../../project/changes/library';
import { removePhotosFromSpreads } from '../../project/changes/removePhotos';
import { askToDeleteSpreads } from '../../project/changes/spreadList';
import { deleteText } from '../../project/changes/texts';
import { imageSpreadNumberMap } from '../../project/derived';
import type { ProjectStore } from '../../project/projectStore';
import { chosenFrames, editsLayout, nothingChosen } from '../../project/surfaceMode';

/** Deletes what the pointer, the focus and the selections together point at. False: that is nothing. */
export function deleteSelected(store: ProjectStore): boolean {
  const view = store.view.getState();
  if (view.mode.name === 'text' && !view.isPhotoLibraryFullscreen) {
    deleteText(store, { spreadId: store.currentSpreadId, textId: view.mode.textId });
    return true;
  }
  const { focusedPart, selectedPhotoIds, selectedSpreadIds, hoveredSpreadId, isPhotoLibraryFullscreen } = view;
  const { selectedPlaceholderIds, hoveredPlaceholder, multiSelectMode } = isPhotoLibraryFullscreen ? nothingChosen : chosenFrames(view); // it hides them
  const hasFrames = selectedPlaceholderIds.length > 0;

  const isOverTray = focusedPart === 'photos' || focusedPart === 'spreads' || hoveredSpreadId !== null;
  if (editsLayout(view.mode) && (hasFrames || !isOverTray) && !isPhotoLibraryFullscreen) return deleteFromLayout(store);

  // a group is framed in blue until something else is clicked; a single photo isn't, and the pointer may be over another one by now
  if (multiSelectMode && hasFrames) return removeFromSpread(store, selectedPlaceholderIds);
  if (hoveredPlaceholder) return removeFromSpread(store, [hoveredPlaceholder.placeholderId]);
  if (focusedPart === 'canvas' && hasFrames) return removeFromSpread(store, selectedPlaceholderIds);
  if (focusedPart === 'photos' && selectedPhotoIds.length > 0) {
    const placed = imageSpreadNumberMap(store.project);
    if (isPhotoLibraryFullscreen)
      removePhotosFromSpreads(
        store,
        selectedPhotoIds.filter(id => placed.has(id)),
      );
    else void askToRemovePhotosFromLibrary(store, selectedPhotoIds);
    return true;
  }
  if (hasFrames && focusedPart !== 'spreads' && hoveredSpreadId === null) return removeFromSpread(store, selectedPlaceholderIds);
  if (selectedSpreadIds.length > 0 && (focusedPart === 'spreads' || hoveredSpreadId !== null)) {
    void askToDeleteSpreads(store, selectedSpreadIds);
    return true;
  }
  if (hoveredSpreadId !== null) void askToDeleteSpreads(store, [hoveredSpreadId]);
  return hoveredSpreadId !== null;
}

function removeFromSpread(store: ProjectStore, placeholderIds: readonly string[]): boolean {
  const removable = selectableIds(store, { withFills: true });
  removeImagesWithMode(
    { store },
    placeholderIds.filter(id => removable.includes(id)),
  );
  return true;
}
