import { withShortNumbers } from '../lib/layoutEdit/boxes';
import { isSame } from '../lib/records';
import { pageSlotToSpread } from '../lib/templates/fold';
import type { PlaceholderRect, SpreadTemplate } from '../types/templates';
import { notify } from '../window/notify';
import type { TemplateEditor } from './editorState';
import * as tools from './placeholderTools';

type Placeholders = readonly PlaceholderRect[];

/** One undo step, if anything changes. Without placeholders there is nothing to do. */
function apply(editor: TemplateEditor, tool: (placeholders: Placeholders) => Placeholders): { before: Placeholders; after: Placeholders } {
  const before = editor.displayedPlaceholders();
  if (before.length === 0) return { before, after: before };
  const after = tool(before);
  if (!isSame(after, before)) editor.saveState();
  editor.edit(after);
  return { before, after };
}

export function reorderLeftToRight(editor: TemplateEditor): void {
  apply(editor, tools.reorderLeftToRight);
}

export function reorderByPage(editor: TemplateEditor): void {
  apply(editor, tools.reorderByPage);
}

export function cleanUpEdges(editor: TemplateEditor): void {
  if (apply(editor, tools.cleanUpEdges).before.length > 0) notify('success', 'Edges cleaned up');
}

export function snapToGutter(editor: TemplateEditor): void {
  apply(editor, tools.snapToGutter);
}

export function snapToMidline(editor: TemplateEditor): void {
  const { before, after } = apply(editor, tools.snapToMidline);
  const count = after.filter((placeholder, index) => !isSame(placeholder, before[index])).length;
  if (count > 0) notify('success', `Snapped ${count} placeholder edge(s) to midline`);
  else if (before.length > 0) notify('info', 'No placeholders found near the midline');
}

export function normalizeSizes(editor: TemplateEditor): void {
  const { normalizeThreshold } = editor.state.getState();
  const before = editor.displayedPlaceholders();
  if (before.length < 2) return notify('info', 'Need at least 2 placeholders to normalize');
  const { placeholders, members, groups } = tools.normalizeSizes(before, normalizeThreshold);
  apply(editor, () => placeholders);
  if (groups > 0) notify('success', `Normalized ${members} placeholders in ${groups} group(s)`);
  else notify('info', `No similar-sized placeholders found (threshold: ${percentText(normalizeThreshold)}%)`);
}

export function percentText(fraction: number): string {
  return (100 * fraction).toFixed(1);
}

/** What the generator keeps of a page that it doesn't draw, in fractions of the whole spread. */
export function placeholdersOnSpread({ state, displayedPlaceholders }: TemplateEditor): Placeholders {
  const { pageTemplateInfo } = state.getState();
  const placeholders = displayedPlaceholders();
  return pageTemplateInfo ? placeholders.map(placeholder => pageSlotToSpread(placeholder, pageTemplateInfo.pageSide)) : placeholders;
}

/** Takes a generated spread, whose kept pages came from the canvas. A page template takes its own page of it. */
export function takeGenerated(editor: TemplateEditor, { images }: SpreadTemplate, isLeftKept: boolean, isRightKept: boolean): void {
  const { pageTemplateInfo } = editor.state.getState();
  editor.saveState();
  editor.edit(pageTemplateInfo ? tools.pageOf(images, pageTemplateInfo.pageSide) : images.map(withShortNumbers));
  notify('success', isLeftKept ? 'Right page generated' : isRightKept ? 'Left page generated' : 'Template generated successfully');
}
