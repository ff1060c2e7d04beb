import { useState, type MouseEvent, type ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { isValidColorFill, mayHaveTransparency } from '../../lib/drawing/colorFill';
import { justifiedLayoutUnavailableText } from '../../lib/justified/generatedTemplates';
import { wholeCrop } from '../../lib/photoInFrame';
import { isPageCompatibleLayout } from '../../lib/spreads/pageMode';
import { isPlaceholderOnLeftPage, isPlaceholderOnRightPage } from '../../lib/templates/fold';
import { frameOf, isGapFixed } from '../../project/changes/frameStyle';
import { orderByLibrary } from '../../project/changes/orderByLibrary';
import type { RemoveMode } from '../../project/changes/removePhotos';
import { fitHints, templateFit, toggleTemplateFit } from '../../project/changes/templateFit';
import { photoOf, placedOn } from '../../project/derived';
import { editorEntries, useExternalEditors } from '../../project/editedPhotos/externalEditors';
import { sendImagesToExternalEditor } from '../../project/editedPhotos/sendToEditor';
import { regeneratePreviews } from '../../project/photoFiles/regeneratePreviews';
import { revealPhoto } from '../../project/photoFiles/revealPhoto';
import { slotsOf } from '../../project/spreadLayouts';
import { chosenFrames } from '../../project/surfaceMode';
import type { ExternalEditorSlots } from '../../types/files';
import type { ImageFile } from '../../types/photos';
import type { Placement, Spread } from '../../types/spreads';
import { Menu, type MenuEntry } from '../../ui/Menu';
import type { Point } from '../../ui/Popover';
import { revealInFolderLabel } from '../../window/platform';
import { takeAsBackground } from '../background/backgroundMode';
import { useCanvas, type Canvas } from '../canvas';
import { enterLayoutEditing } from '../layoutEdit/layoutMode';
import { editFill, removeFill, replaceByFill, toggleImageGap } from './frameCommands';
import { flipHorizontally, removeImagesWithMode, withPhotos } from './photoCommands';

interface OpenMenu {
  at: Point;
  clickedId: string;
  /** The group that was selected when the menu opened. */
  selectedIds: readonly string[];
}

/** The context menu of the frames inside it. */
export function PhotoMenu({ spread, children }: { spread: Spread; children: ReactNode }) {
  const canvas = useCanvas();
  const [menu, setMenu] = useState<OpenMenu>();
  const editors = useExternalEditors();

  function open(event: MouseEvent): void {
    const clickedId = (event.target as Element).closest<HTMLElement>('[data-placeholder-id]')?.dataset['placeholderId'];
    event.preventDefault();
    if (clickedId === undefined) return;
    const { multiSelectMode, selectedPlaceholderIds } = chosenFrames(canvas.store.view.getState());
    setMenu({ at: { x: event.clientX, y: event.clientY }, clickedId, selectedIds: multiSelectMode ? selectedPlaceholderIds : [] });
  }

  return (
    <div className="contents" onContextMenu={open}>
      {children}
      {createPortal(
        // out of the sliding strip, in which no place of the window can be named
        <Menu items={() => (menu ? frameItems(canvas, spread, menu, editors) : [])} at={menu?.at} onOpenChange={isOpen => !isOpen && setMenu(undefined)} />,
        document.body,
      )}
    </div>
  );
}

function frameItems(canvas: Canvas, spread: Spread, menu: OpenMenu, editors: ExternalEditorSlots): readonly MenuEntry[] {
  const frame = frameOf(spread, menu.clickedId);
  const photo = photoOf(canvas.store.project, frame);
  if (!photo) return [...fillItems(canvas, frame), 'separator', ...spreadItems(canvas, spread)];
  return photoItems(canvas, spread, menu, { frame, photo, editors });
}

/** What concerns all photos of the spread. */
function spreadItems({ store }: Canvas, spread: Spread): MenuEntry[] {
  const fit = templateFit(store.project, spread);
  return [
    { label: spread.isCover ? 'Cover Editor' : 'Template Editor', shortcut: 'E', onSelect: () => enterLayoutEditing(store) },
    !spread.isCover && placedOn(store.project, spread).length > 1 && { label: 'Order by Library', onSelect: () => orderByLibrary(store) },
    fit !== 'hidden' && {
      label: fit === 'on' ? 'Original Proportions Shown' : 'Show Original Proportions',
      hint: fitHints[fit],
      onSelect: () => toggleTemplateFit(store),
    },
  ];
}

function fillItems(canvas: Canvas, { placeholderId, colorFill }: Placement): MenuEntry[] {
  const hasFill = isValidColorFill(colorFill);
  return [
    { label: hasFill ? 'Edit Color Fill' : 'Fill with Color', onSelect: () => editFill(canvas, placeholderId) },
    hasFill && { label: 'Remove Color Fill', isDangerous: true, onSelect: () => removeFill(canvas, placeholderId) },
  ];
}

/** A colour behind a photo, where one could see it. */
function backgroundFillItems(canvas: Canvas, { placeholderId, colorFill, transform }: Placement, { originalPath }: ImageFile): MenuEntry[] {
  const hasFill = isValidColorFill(colorFill);
  const { fit, rotation } = wholeCrop(transform);
  const isSeen = hasFill || fit === 'contain' || rotation !== 0 || mayHaveTransparency(originalPath);
  return [
    isSeen && { label: hasFill ? 'Edit Background Fill' : 'Fill Behind with Color', onSelect: () => editFill(canvas, placeholderId) },
    hasFill && { label: 'Remove Background Fill', isDangerous: true, onSelect: () => removeFill(canvas, placeholderId) },
  ];
}

interface Clicked {
  frame: Placement;
  photo: ImageFile;
  editors: ExternalEditorSlots;
}

function photoItems(canvas: Canvas, spread: Spread, { clickedId, selectedIds }: OpenMenu, { frame, photo, editors }: Clicked): MenuEntry[] {
  const { store } = canvas;
  const groupIds = selectedIds.includes(clickedId) ? selectedIds : [clickedId];
  const editIn = (slot: number): void => {
    const photos = withPhotos(canvas, groupIds).flatMap(placement => photoOf(store.project, placement) ?? []);
    void sendImagesToExternalEditor(store, { slot, path: editors[slot] ?? null }, photos);
  };
  const regenerated = withPhotos(canvas, groupIds).flatMap(({ imageId }) => imageId ?? []);
  return [
    ...spreadItems(canvas, spread),
    'separator',
    { label: 'Image Preview', hint: 'Keyboard shortcut: Space', onSelect: () => void canvas.preview.show(photo) },
    { label: 'Edit Image...', onSelect: () => canvas.state.setState({ openControl: { kind: 'compactControls', placeholderId: clickedId } }) },
    { label: revealInFolderLabel, onSelect: () => void revealPhoto(photo) },
    ...editorEntries(editors, editIn, groupIds.length),
    'separator',
    { label: withCount('Regenerate Preview', regenerated.length), onSelect: () => void regeneratePreviews(store, regenerated) },
    'separator',
    !spread.isCover && { label: 'Use as Spread Background', onSelect: () => takeAsBackground(store, photo) },
    ...backgroundFillItems(canvas, frame, photo),
    'separator',
    ...removeItems(canvas, spread, clickedId, groupIds),
    'separator',
    ...flipAndGapItems(canvas, spread, groupIds),
  ];
}

/** Also offered while the layout is edited. */
export function flipAndGapItems(canvas: Canvas, spread: Spread, ids: readonly string[]): MenuEntry[] {
  const flipped = withPhotos(canvas, ids);
  const isFixed = isGapFixed(spread, ids);
  const hasNoGap = ids.some(id => frameOf(spread, id).noImageGap);
  return [
    {
      label: withCount('Flip Horizontal', flipped.length),
      onSelect: () =>
        flipHorizontally(
          canvas,
          flipped.map(({ placeholderId }) => placeholderId),
        ),
      ...(flipped.length === 1 && { checked: flipped[0]!.transform?.flipH === true }),
    },
    {
      label: withCount(hasNoGap ? 'Restore Image Gap' : 'Remove Image Gap', ids.length),
      disabled: isFixed,
      ...(isFixed && { hint: justifiedLayoutUnavailableText }),
      onSelect: () => toggleImageGap(canvas, ids),
    },
  ];
}

function removeItems(canvas: Canvas, spread: Spread, clickedId: string, groupIds: readonly string[]): MenuEntry[] {
  const targets = withPhotos(canvas, groupIds).map(({ placeholderId }) => placeholderId);
  const remove = (mode?: RemoveMode) => () => removeImagesWithMode(canvas, targets, mode);
  const fill: MenuEntry = { label: 'Remove & Fill with Color', onSelect: () => replaceByFill(canvas, clickedId) };
  if (spread.isCover) return [{ label: withCount('Remove Image', targets.length), isDangerous: true, onSelect: remove() }, fill];

  const slots = slotsOf(spread);
  const removed = slots.filter(({ id }) => targets.includes(id));
  const isByPage = isPageCompatibleLayout(slots);
  const [left, right] = [removed.some(isPlaceholderOnLeftPage), removed.some(isPlaceholderOnRightPage)];
  const pageLabel = left && right ? 'Rebuild Each Page Separately' : 'Rebuild This Page Only';
  const submenu: MenuEntry[] = [
    { label: 'Remove (Use My Settings)', isDangerous: true, onSelect: remove() },
    'separator',
    {
      label: isByPage ? pageLabel : `${pageLabel} (layout spans pages)`,
      disabled: !isByPage || removed.length < targets.length || !(left || right),
      onSelect: remove('page-only'),
    },
    { label: targets.length > 1 ? 'Keep Placeholders Empty' : 'Keep Placeholder Empty', onSelect: remove('keep-placeholder') },
    { label: 'Rebuild Whole Spread', onSelect: remove('spread') },
    ...(targets.length === 1 ? ['separator' as const, fill] : []),
  ];
  return [{ label: withCount('Remove Image', targets.length), isDangerous: true, submenu }];
}

function withCount(label: string, count: number): string {
  return count > 1 ? `${label} (${count})` : label;
}
