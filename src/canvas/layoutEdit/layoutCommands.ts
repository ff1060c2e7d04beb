import { addCopies, addPlaceholder, hasRoomFor, type Point, setPlaceholderAspect } from '../../lib/layoutEdit/addPlaceholders';
import {
  type Alignment,
  alignPlaceholders,
  distributePlaceholders,
  type FlippedPart,
  flipLayout,
  matchPlaceholderSize,
  resizeAboutCenter,
} from '../../lib/layoutEdit/arrange';
import type { AspectLabel } from '../../lib/layoutEdit/aspectPresets';
import { type Box, boundingBox, slotsWithIds, withSlots } from '../../lib/layoutEdit/boxes';
import { cleanUpLayoutEdges } from '../../lib/layoutEdit/cleanUpLayoutEdges';
import { clamp } from '../../lib/records';
import { maxPlaceholders } from '../../lib/templates/overlaps';
import { deletePlaceholders, editLayout, layoutToEdit, withEditedLayout } from '../../project/changes/editLayout';
import { currentSpread, putSpread } from '../../project/changes/spreadRecords';
import { bookShape, photosStartAt } from '../../project/derived';
import type { ProjectStore } from '../../project/projectStore';
import { ask, okButton } from '../../project/questions';
import { chooseFrames, chosenFrames } from '../../project/surfaceMode';
import type { PlaceholderRect } from '../../types/templates';
import { notify } from '../../window/notify';
import { setLayoutTools } from './layoutMode';

/*
 * What the template editor does to the layout of the current spread, however it is asked for: by toolbar, menu or key.
 * Each is one undo step.
 */

type Layout = readonly PlaceholderRect[];

const selectedIds = ({ view }: ProjectStore): readonly string[] => chosenFrames(view.getState()).selectedPlaceholderIds;

/** The placeholders that a command for this one is for: all of the selection, if it belongs to it. */
export function withSelection(store: ProjectStore, id: string): readonly string[] {
  const selected = selectedIds(store);
  return selected.includes(id) ? selected : [id];
}

export function currentLayout(store: ProjectStore): Layout {
  const spread = currentSpread(store);
  return spread ? layoutToEdit(store.project, spread) : [];
}

const leftLimit = (store: ProjectStore): number => photosStartAt(store.project, currentSpread(store) ?? {});

/** Edges that met already, gaps that were equal, a symmetric layout that is flipped: no step that undo would take back without a trace. */
function edit(store: ProjectStore, label: string, change: (layout: Layout) => Layout): void {
  const sides = ['x', 'y', 'width', 'height'] as const;
  editLayout(store, store.currentSpreadId, label, layout => {
    const next = change(layout);
    const isSame =
      next.length === layout.length &&
      next.every((slot, index) => slot.id === layout[index]?.id && sides.every(side => Math.abs(slot[side] - layout[index]![side]) < 1e-6));
    return isSame ? layout : next;
  });
}

/** The shape that the next placeholder gets. */
export function nextAspect({ project, view }: ProjectStore): AspectLabel {
  const ofBook = { horizontal: '3:2', vertical: '2:3', square: '1:1' } as const;
  return view.getState().layoutTools.nextAspect ?? ofBook[bookShape(project).dimension];
}

export function addToLayout(store: ProjectStore, aspect = nextAspect(store), center?: Point): void {
  setLayoutTools(store.view, { nextAspect: aspect });
  if (!hasRoom(store, 1)) return;
  const { spreadAspect } = bookShape(store.project);
  const { layout, added } = addPlaceholder(currentLayout(store), { aspect, spreadAspect, ...(center && { center }) });
  edit(store, 'Add placeholder', () => layout);
  select(store, [added]);
  notify('success', `Added ${aspect} placeholder`);
}

export function duplicateSelected(store: ProjectStore): void {
  const copied = slotsWithIds(currentLayout(store), selectedIds(store));
  if (addCopiesOf(store, 'Duplicate placeholders', copied))
    notify('success', copied.length === 1 ? 'Duplicated placeholder' : `Duplicated ${copied.length} placeholders`);
}

function addCopiesOf(store: ProjectStore, label: string, boxes: readonly Box[]): readonly PlaceholderRect[] | null {
  if (boxes.length === 0 || !hasRoom(store, boxes.length)) return null;
  const { layout, added } = addCopies(currentLayout(store), boxes);
  edit(store, label, () => layout);
  select(store, added);
  return added;
}

function select({ view }: ProjectStore, slots: Layout): void {
  chooseFrames(view, { selectedPlaceholderIds: slots.map(({ id }) => id), multiSelectMode: slots.length > 1 });
}

function hasRoom(store: ProjectStore, count: number): boolean {
  if (currentSpread(store)?.isCover) {
    notify('info', 'The cover holds a single image.', { id: 'cover-single-image', durationMs: 3000 });
    return false;
  }
  const hasSome = hasRoomFor(currentLayout(store), count);
  const text = `You have reached the maximum limit of ${maxPlaceholders} placeholders per template. Please remove some placeholders before adding new ones.`;
  if (!hasSome) void ask(store, { title: 'Maximum Placeholders Reached', text, buttons: [okButton] });
  return hasSome;
}

/** Deletes the selection, or else the placeholder under the pointer. False: there is neither. */
export function deleteFromLayout(store: ProjectStore, ids = selectedOrHovered(store)): boolean {
  if (ids.length === 0) return false;
  const count = deleteAndForget(store, ids);
  if (count > 0) notify('info', count === 1 ? 'Placeholder removed from template.' : `${count} placeholders removed from template.`);
  return true;
}

export function deleteSelected(store: ProjectStore): void {
  const count = deleteAndForget(store, selectedIds(store));
  if (count > 0) notify('info', count === 1 ? 'Placeholder removed' : `Removed ${count} placeholders`);
}

function deleteAndForget(store: ProjectStore, ids: readonly string[]): number {
  const left = selectedIds(store).filter(id => !ids.includes(id));
  const count = deletePlaceholders(store, store.currentSpreadId, ids);
  chooseFrames(store.view, { selectedPlaceholderIds: left, hoveredPlaceholder: null });
  return count;
}

function selectedOrHovered(store: ProjectStore): readonly string[] {
  const { selectedPlaceholderIds, hoveredPlaceholder } = chosenFrames(store.view.getState());
  return selectedPlaceholderIds.length === 0 && hoveredPlaceholder ? [hoveredPlaceholder.placeholderId] : selectedPlaceholderIds;
}

export function setAspect(store: ProjectStore, ids: readonly string[], aspect: AspectLabel): void {
  const { spreadAspect } = bookShape(store.project);
  edit(store, 'Set aspect ratio', layout => setPlaceholderAspect(layout, ids, aspect, spreadAspect, leftLimit(store)));
  notify('success', `Applied ${aspect} aspect ratio${ids.length > 1 ? ` to ${ids.length} placeholders` : ''}`);
}

export function alignSelected(store: ProjectStore, alignment: Alignment): void {
  edit(store, 'Align placeholders', layout => alignPlaceholders(layout, selectedIds(store), alignment));
}

export function distributeSelected(store: ProjectStore, direction: 'horizontal' | 'vertical'): void {
  if (selectedIds(store).length < 3) return notify('info', 'Select 3 or more placeholders to distribute');
  edit(store, 'Distribute placeholders', layout => distributePlaceholders(layout, selectedIds(store), direction));
}

export function matchSelected(store: ProjectStore): void {
  const ids = selectedIds(store);
  edit(store, 'Match size', layout => matchPlaceholderSize(layout, ids, leftLimit(store)));
  notify('success', `Matched ${ids.length - 1} placeholder(s) to reference size`);
}

export function copySize(store: ProjectStore, id: string): void {
  if (copy(store, [id]) > 0) notify('success', 'Placeholder dimensions copied');
}

/** Copies placeholders, whose sizes can be given to others. */
export function copySelected(store: ProjectStore): boolean {
  const count = copy(store, selectedIds(store));
  if (count > 0) notify('success', count === 1 ? 'Copied placeholder' : `Copied ${count} placeholders`);
  return count > 0;
}

function copy(store: ProjectStore, ids: readonly string[]): number {
  const copied = slotsWithIds(currentLayout(store), ids);
  if (copied.length > 0) setLayoutTools(store.view, { copied });
  return copied.length;
}

/** Gives the copied sizes to placeholders, one after the other. */
export function pasteSizes(store: ProjectStore, ids: readonly string[]): void {
  const { copied } = store.view.getState().layoutTools;
  edit(store, 'Paste dimensions', layout => resizeAboutCenter(layout, ids, copied, leftLimit(store)));
  notify('success', `Placeholder dimensions pasted${ids.length > 1 ? ` to ${ids.length} placeholders` : ''}`);
}

/** Gives the copied sizes to the selection; without one the copied placeholders are added, each time a little further on. */
export function paste(store: ProjectStore): boolean {
  const { copied } = store.view.getState().layoutTools;
  if (copied.length === 0) return false;
  if (selectedIds(store).length > 0) pasteSizes(store, selectedIds(store));
  else {
    const added = addCopiesOf(store, 'Paste placeholders', copied);
    if (added) setLayoutTools(store.view, { copied: added });
    if (added) notify('success', added.length === 1 ? 'Pasted placeholder' : `Pasted ${added.length} placeholders`);
  }
  return true;
}

export function cleanUpEdges(store: ProjectStore): void {
  if (currentLayout(store).length === 0) return notify('info', 'No placeholders to clean up');
  edit(store, 'Clean up edges', cleanUpLayoutEdges);
  notify('success', 'Template edges cleaned up');
}

export function flip(store: ProjectStore, part: FlippedPart, direction: 'horizontal' | 'vertical'): void {
  if (currentLayout(store).length > 0) edit(store, 'Flip layout', layout => flipLayout(layout, part, direction));
}

/** Moves the selection by points, as far as there is room for all of it. A key that is held down is one step. */
export function nudgeSelected(store: ProjectStore, xPt: number, yPt: number): boolean {
  const layout = currentLayout(store);
  const moving = slotsWithIds(layout, selectedIds(store));
  if (moving.length === 0) return false;
  const { widthPt, heightPt } = store.project.bookSize;
  const { x, y, width, height } = boundingBox(moving);
  const dx = clamp(xPt / (2 * widthPt), -x, 1 - x - width);
  const dy = clamp(yPt / heightPt, -y, 1 - y - height);
  const moved = withSlots(
    layout,
    moving.map(slot => ({ ...slot, x: slot.x + dx, y: slot.y + dy })),
  );
  if (dx !== 0 || dy !== 0) {
    store.slide('Move placeholders', project => putSpread(project, withEditedLayout(currentSpread(store)!, moved)));
  }
  return true;
}
