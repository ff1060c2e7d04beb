import type { Point } from '../../lib/layoutEdit/addPlaceholders';
import { type AspectLabel, aspectPresets } from '../../lib/layoutEdit/aspectPresets';
import { toggleGutterGap } from '../../project/changes/gutterGap';
import { saveAsTemplate, whyNotSaved } from '../../project/changes/saveAsTemplate';
import { currentSpread } from '../../project/changes/spreadRecords';
import type { ProjectStore } from '../../project/projectStore';
import type { Spread } from '../../types/spreads';
import type { PageSide } from '../../types/templates';
import type { MenuCommand, MenuEntry } from '../../ui/Menu';
import type { Canvas } from '../canvas';
import { withPhotos } from '../controls/photoCommands';
import { flipAndGapItems } from '../controls/PhotoMenu';
import { addToLayout, cleanUpEdges, copySize, currentLayout, deleteFromLayout, pasteSizes, setAspect, withSelection } from './layoutCommands';
import { leaveLayoutEditing } from './layoutMode';

/** The menu of a placeholder, or of the spread around them. New placeholders come to where it was opened. */
export function layoutMenuItems(canvas: Canvas, at: Point, id?: string): MenuEntry[] {
  const { store } = canvas;
  const spread = currentSpread(store);
  if (spread?.isCover) return coverMenuItems(canvas, spread, id);
  const isGapRemoved = spread?.gutterGapRemoved === true;
  const leave: MenuEntry = { label: 'Leave Template Editor', shortcut: 'E', onSelect: () => leaveLayoutEditing(store) };
  const add: MenuEntry = { label: 'Add Placeholder', submenu: aspectItems(aspect => addToLayout(store, aspect, at)) };
  const tidy: MenuEntry[] = [
    { label: 'Clean Up Edges', onSelect: () => cleanUpEdges(store) },
    { label: isGapRemoved ? 'Restore Gutter Gap' : 'Remove Gutter Gap', onSelect: () => toggleGutterGap(store) },
  ];
  if (id === undefined) {
    const save = saveTemplateItems(store);
    return [
      leave,
      'separator',
      add,
      'separator',
      ...tidy,
      'separator',
      { label: 'Save as Template', disabled: currentLayout(store).length === 0, submenu: save },
    ];
  }
  const ids = withSelection(store, id);
  const hasPhoto = withPhotos(canvas, [id]).length > 0;
  return [
    leave,
    'separator',
    ...(spread && hasPhoto ? flipAndGapItems(canvas, spread, ids) : []),
    'separator',
    { label: 'Set Aspect Ratio', submenu: aspectItems(aspect => setAspect(store, ids, aspect)) },
    'separator',
    ...sizeItems(store, id, ids),
    ...tidy,
    'separator',
    add,
    'separator',
    { label: 'Delete Placeholder', isDangerous: true, onSelect: () => deleteFromLayout(store, [id]) },
  ];
}

/** The cover has one photo, and no template. */
function coverMenuItems(canvas: Canvas, cover: Spread, id?: string): MenuEntry[] {
  const { store } = canvas;
  const leave: MenuEntry = { label: 'Leave Cover Editor', shortcut: 'E', onSelect: () => leaveLayoutEditing(store) };
  if (id === undefined) return [leave];
  const ids = withSelection(store, id);
  return [
    leave,
    'separator',
    ...(withPhotos(canvas, [id]).length > 0 ? flipAndGapItems(canvas, cover, ids) : []),
    'separator',
    { label: 'Set Aspect Ratio', submenu: aspectItems(aspect => setAspect(store, ids, aspect)) },
    'separator',
    ...sizeItems(store, id, ids),
    'separator',
    { label: 'Delete Placeholder', isDangerous: true, onSelect: () => deleteFromLayout(store, [id]) },
  ];
}

function sizeItems(store: ProjectStore, id: string, ids: readonly string[]): MenuEntry[] {
  return [
    { label: 'Copy Dimensions', shortcut: 'CmdOrCtrl+C', onSelect: () => copySize(store, id) },
    {
      label: `Paste Dimensions${ids.length > 1 ? ` (${ids.length})` : ''}`,
      shortcut: 'CmdOrCtrl+V',
      disabled: store.view.getState().layoutTools.copied.length === 0,
      onSelect: () => pasteSizes(store, ids),
    },
  ];
}

const endsGroup: readonly AspectLabel[] = ['1:1', '5:4', '9:16'];

function aspectItems(onSelect: (aspect: AspectLabel) => void): MenuEntry[] {
  return aspectPresets.flatMap(({ label, caption }): MenuEntry[] => [
    { label: caption, onSelect: () => onSelect(label) },
    endsGroup.includes(label) && 'separator',
  ]);
}

/** Saves the layout of the current spread or of one of its pages. The template editor ends with the spread's. */
export function saveTemplateItems(store: ProjectStore): MenuCommand[] {
  const layout = currentLayout(store);
  return (['spread', 'left', 'right'] as const).map(part => {
    const reason = whyNotSaved(layout, part);
    return {
      label: part === 'spread' ? 'Save spread as template' : `Save ${part} page as template`,
      disabled: reason !== undefined,
      hint: reason,
      onSelect: () => void save(part),
    };
  });

  async function save(part: 'spread' | PageSide): Promise<void> {
    const { currentSpreadId } = store;
    const isSaved = await saveAsTemplate(store, part);
    if (isSaved && part === 'spread' && store.currentSpreadId === currentSpreadId) leaveLayoutEditing(store);
  }
}
