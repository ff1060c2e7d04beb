import { useState, type MouseEvent, type ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { isPageCompatibleLayout } from '../../lib/spreads/pageMode';
import { isPlaceholderOnLeftPage, isPlaceholderOnRightPage } from '../../lib/templates/pageTemplates';
import type { RemoveMode } from '../../project/changes/removePhotos';
import { slotsOf } from '../../project/spreadLayouts';
import { chosenFrames } from '../../project/surfaceMode';
import type { Spread } from '../../types/spreads';
import { Menu, type MenuEntry } from '../../ui/Menu';
import type { Point } from '../../ui/Popover';
import { useCanvas, type Canvas } from '../canvas';
import { enterLayoutEditing } from '../layoutEdit/layoutMode';
import { flipHorizontally, removeImagesWithMode, withPhotos } from './photoCommands';

interface OpenMenu {
  at: Point;
  clickedId: string;
  /** The group that was selected when the menu opened. */
  selectedIds: readonly string[];
}

/** The context menu of the photos inside it. */
export function PhotoMenu({ spread, children }: { spread: Spread; children: ReactNode }) {
  const canvas = useCanvas();
  const [menu, setMenu] = useState<OpenMenu>();

  function open(event: MouseEvent): void {
    const clickedId = (event.target as Element).closest<HTMLElement>('[data-placeholder-id]')?.dataset['placeholderId'];
    event.preventDefault();
    if (clickedId === undefined || withPhotos(canvas, [clickedId]).length === 0) return;
    const { multiSelectMode, selectedPlaceholderIds } = chosenFrames(canvas.store.view.getState());
    setMenu({ at: { x: event.clientX, y: event.clientY }, clickedId, selectedIds: multiSelectMode ? selectedPlaceholderIds : [] });
  }

  return (
    <div className="contents" onContextMenu={open}>
      {children}
      {createPortal( // out of the sliding strip, in which no place of the window can be named
        <Menu items={() => (menu ? photoItems(canvas, spread, menu) : [])} at={menu?.at} onOpenChange={isOpen => !isOpen && setMenu(undefined)} />,
        document.body,
      )}
    </div>
  );
}

function photoItems(canvas: Canvas, spread: Spread, { clickedId, selectedIds }: OpenMenu): MenuEntry[] {
  const isOfSelection = selectedIds.includes(clickedId);
  const flipped = withPhotos(canvas, isOfSelection ? selectedIds : [clickedId]);
  return [
    !spread.isCover && { label: 'Template Editor', shortcut: 'E', onSelect: () => enterLayoutEditing(canvas.store) },
    'separator',
    removeItem(canvas, spread, { clickedId, selectedIds }),
    'separator',
    {
      label: withCount('Flip Horizontal', flipped.length),
      onSelect: () => flipHorizontally(canvas, flipped.map(({ placeholderId }) => placeholderId)),
      ...(flipped.length === 1 && { checked: flipped[0]!.transform?.flipH === true }),
    },
  ];
}

function removeItem(canvas: Canvas, spread: Spread, { clickedId, selectedIds }: Pick<OpenMenu, 'clickedId' | 'selectedIds'>): MenuEntry {
  const targets = withPhotos(canvas, selectedIds.length > 0 ? selectedIds : [clickedId]).map(({ placeholderId }) => placeholderId);
  const remove = (mode?: RemoveMode) => () => removeImagesWithMode(canvas, targets, mode);
  if (spread.isCover || (selectedIds.length > 0 && !selectedIds.includes(clickedId))) {
    return { label: withCount('Remove Image', selectedIds.length), isDangerous: true, onSelect: remove() };
  }

  const slots = slotsOf(spread);
  const removed = slots.filter(({ id }) => targets.includes(id));
  const isByPage = isPageCompatibleLayout(slots);
  const [left, right] = [removed.some(isPlaceholderOnLeftPage), removed.some(isPlaceholderOnRightPage)];
  const pageLabel = left && right ? 'Rebuild Each Page Separately' : 'Rebuild This Page Only';
  return {
    label: withCount('Remove Image', targets.length),
    isDangerous: true,
    submenu: [
      { label: 'Remove (Use My Settings)', isDangerous: true, onSelect: remove() },
      'separator',
      {
        label: isByPage ? pageLabel : `${pageLabel} (layout spans pages)`,
        disabled: !isByPage || removed.length < targets.length || !(left || right),
        onSelect: remove('page-only'),
      },
      { label: targets.length > 1 ? 'Keep Placeholders Empty' : 'Keep Placeholder Empty', onSelect: remove('keep-placeholder') },
      { label: 'Rebuild Whole Spread', onSelect: remove('spread') },
    ],
  };
}

function withCount(label: string, count: number): string {
  return count > 1 ? `${label} (${count})` : label;
}
