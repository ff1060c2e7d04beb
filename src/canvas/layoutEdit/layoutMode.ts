import { findOverlappingPlaceholders } from '../../lib/templates/overlaps';
import { isFreeOfOverlaps } from '../../project/changes/saveAsTemplate';
import { currentSpread } from '../../project/changes/spreadRecords';
import { isCoverShown } from '../../project/derived';
import type { EditorViewStore } from '../../project/editorView';
import { takeInHand } from '../../project/inHand';
import type { LayoutTools } from '../../project/layoutTools';
import type { ProjectStore } from '../../project/projectStore';
import { ask, okButton } from '../../project/questions';
import { editsLayout, enterMode, nothingChosen, photosMode, type SurfaceMode } from '../../project/surfaceMode';
import type { PlaceholderRect } from '../../types/templates';
import { notify } from '../../window/notify';

/** The template editor, or the cover editor: the placeholders of the current spread are moved and resized by hand. */
export function enterLayoutEditing(store: ProjectStore, then?: () => void): void {
  if (isEditingLayout(store)) return;
  const mode: SurfaceMode = isCoverShown(store)
    ? { name: 'cover', ...nothingChosen }
    : { name: 'layout', ...nothingChosen, mayLeave: () => isFreeOfOverlaps(store, ownLayout(store)) };
  enterMode(store.view, mode, () => {
    takeInHand(store.view, 'canvas'); // photos of the library may be selected: Delete doesn't mean them now
    then?.();
  });
}

export function leaveLayoutEditing(store: ProjectStore, then?: () => void): void {
  if (isEditingLayout(store)) enterMode(store.view, photosMode, then);
}

/** By its key, which leaves no button to look at. */
export function toggleLayoutEditing(store: ProjectStore): void {
  if (isEditingLayout(store)) leaveLayoutEditing(store, () => notify('info', 'Layout edit mode: Off'));
  else enterLayoutEditing(store, () => notify('info', 'Layout edit mode: On'));
}

export function isEditingLayout({ view }: Pick<ProjectStore, 'view'>): boolean {
  return editsLayout(view.getState().mode);
}

/** Files that come in while the layout is edited don't change it. */
export function tellFilesStayInLibrary(): void {
  notify('info', 'Template Editor mode is active - images imported to Photo Library only.', { durationMs: 4000 });
}

/** After a gesture: overlaps may stay while one goes on editing, but the user should know what they mean. */
export function warnOfOverlaps(store: ProjectStore): void {
  const { mode } = store.view.getState();
  if (mode.name !== 'layout' || mode.hasWarnedOfOverlap) return;
  if (findOverlappingPlaceholders(ownLayout(store)).length === 0) return;
  store.view.setState({ mode: { ...mode, hasWarnedOfOverlap: true } });
  void ask(store, {
    title: 'Overlapping Placeholders',
    text: 'You have placed placeholders that overlap with each other. While you can continue editing, overlapping placeholders cannot be used in your project and must be fixed before exiting the template editor.',
    dismissible: 'overlaps',
    buttons: [okButton],
  });
}

/** On the cover placeholders may overlap. */
function ownLayout(store: ProjectStore): readonly PlaceholderRect[] {
  const { isCover = false, layout = [] } = currentSpread(store) ?? {};
  return isCover ? [] : layout;
}

export function setLayoutTools(view: EditorViewStore, change: Partial<LayoutTools>): void {
  view.setState(({ layoutTools }) => ({ layoutTools: { ...layoutTools, ...change } }));
}

export function toggleGrid(view: EditorViewStore): void {
  const { grid } = view.getState().layoutTools;
  setLayoutTools(view, { grid: { ...grid, isShown: !grid.isShown } });
}

export function toggleRulers(view: EditorViewStore): void {
  const { rulers } = view.getState().layoutTools;
  setLayoutTools(view, { rulers: { ...rulers, isShown: !rulers.isShown } });
}
