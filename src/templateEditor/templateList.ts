import { allSpreadTemplates } from '../lib/templates/catalogue';
import type { SpreadTemplate } from '../types/templates';
import { notify } from '../window/notify';
import type { TemplateEditor, TemplateEditorState } from './editorState';

let catalogue = allSpreadTemplates;

type Filters = Pick<TemplateEditorState, 'imageCountFilter' | 'classificationFilter' | 'searchText'>;

export const imageCountOptions = [...new Set(allSpreadTemplates.map(({ images }) => images.length))].toSorted((a, b) => a - b);
export const classificationOptions = [...new Set(allSpreadTemplates.flatMap(({ classification }) => classification))].toSorted();

/** A text to search for goes before the filters. */
export function filterTemplates({ searchText, imageCountFilter, classificationFilter }: Filters): readonly SpreadTemplate[] {
  const wanted = searchText.trim().toLowerCase();
  if (wanted) return catalogue.filter(template => isNamed(template, wanted));
  return catalogue.filter(
    ({ images, classification }) =>
      (imageCountFilter === 'all' || String(images.length) === imageCountFilter) &&
      (classificationFilter === 'all' || classification.some(shape => shape === classificationFilter)),
  );
}

function isNamed({ id, name }: SpreadTemplate, text: string): boolean {
  return id.toLowerCase().includes(text) || name.toLowerCase().includes(text);
}

export function findTemplate(id: unknown): SpreadTemplate | undefined {
  return catalogue.find(template => template.id === id);
}

/** The program still has the old template until its page loads anew. Whoever comes back to it here must not begin with that. */
export function keepWritten({ state }: TemplateEditor, written: Pick<SpreadTemplate, 'id' | 'images'>): void {
  const { templates, pageTemplateInfo } = state.getState();
  if (pageTemplateInfo) return state.setState({ pageTemplateInfo: { ...pageTemplateInfo, images: written.images } });
  const template = { ...findTemplate(written.id)!, ...written };
  const replaced = (list: readonly SpreadTemplate[]): SpreadTemplate[] => list.map(each => (each.id === written.id ? template : each));
  catalogue = replaced(catalogue);
  state.setState({ templates: replaced(templates) });
}

export function viewedTemplate({ templates, templateIndex }: Pick<TemplateEditorState, 'templates' | 'templateIndex'>): SpreadTemplate | undefined {
  return templates[templateIndex];
}

/** Another list, or another place in it. Edits belong to the template that they were made on, and go with it. */
export function browse({ state }: TemplateEditor, change: Partial<Filters & Pick<TemplateEditorState, 'templateIndex'>>): void {
  const before = state.getState();
  if (before.pageTemplateInfo) return;
  const next = { ...before, ...change };
  const templates = filterTemplates(next);
  const templateIndex = change.templateIndex ?? placeIn(templates, before);
  const isOther = templates[templateIndex] !== viewedTemplate(before) || next.imageCountFilter !== before.imageCountFilter;
  const untouched = { modifiedPlaceholders: null, spreadLayout: null, undoSteps: [], redoSteps: [], hoveredIndex: -1, hoverMode: 'none' } as const;
  state.setState({ ...change, templates, templateIndex, ...(isOther && untouched) });
}

/** The template that the editor was opened for is found again in every list that holds it. */
function placeIn(templates: readonly SpreadTemplate[], { startTemplateId, templateIndex }: TemplateEditorState): number {
  if (!startTemplateId) return 0;
  const start = templates.findIndex(({ id }) => id === startTemplateId);
  if (start >= 0) return start;
  return templateIndex < templates.length ? templateIndex : 0;
}

export function stepTemplate(editor: TemplateEditor, by: 1 | -1): void {
  const { templates, templateIndex, pageTemplateInfo } = editor.state.getState();
  if (pageTemplateInfo || templates.length === 0) return;
  const next = templateIndex + by;
  if (next < 0) notify('info', 'Reached beginning of templates, wrapping to end');
  if (next === templates.length) notify('info', 'Reached end of templates, wrapping to beginning');
  browse(editor, { templateIndex: (next + templates.length) % templates.length });
}

export function nextClassification(editor: TemplateEditor): void {
  const all = ['all', ...classificationOptions];
  const { classificationFilter } = editor.state.getState();
  browse(editor, { classificationFilter: all[(all.indexOf(classificationFilter) + 1) % all.length]! });
}

/** Goes to the template of this id, or lists all whose names hold the text. */
export function searchTemplateById(editor: TemplateEditor): void {
  const { searchText } = editor.state.getState();
  const wanted = searchText.trim().toLowerCase();
  if (!wanted) return;
  const found = catalogue.find(({ id }) => id.toLowerCase() === wanted);
  const isAny = found !== undefined || catalogue.some(template => isNamed(template, wanted));
  if (!isAny) return notify('error', `No template found matching "${searchText}"`);
  const filters = { imageCountFilter: 'all', classificationFilter: 'all', searchText: found?.id ?? searchText };
  browse(editor, { ...filters, templateIndex: found ? filterTemplates(filters).indexOf(found) : 0 });
  if (found) notify('success', `Found: ${found.name}`);
  else notify('info', `Showing matches for "${searchText}"`);
}
