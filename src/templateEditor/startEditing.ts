import { dimensionToClassification } from '../lib/templates/classification';
import { numbered } from '../lib/templates/numberedSlots';
import type { BookDimension, PageTemplateInfo, PlaceholderRect, SpreadTemplate } from '../types/templates';
import { createTemplateEditor, type SpreadLayout, type TemplateEditor, type TemplateEditorState } from './editorState';
import { filterTemplates, findTemplate, viewedTemplate } from './templateList';
import { textOfTemplate } from './templateText';

/** What the book behind the editor shows. */
export interface ShownSpread {
  dimension: BookDimension;
  /** Empty on a blank spread. */
  templateId: string;
  /** "all", or a number of photos as text. */
  imageCountFilter: string;
  placeholders: readonly PlaceholderRect[];
}

/** Opens the editor for a page template, for the layout of the spread on screen, or for the whole catalogue. */
export function startEditing(spread: ShownSpread | undefined, page: PageTemplateInfo | null): TemplateEditor {
  const editor = createTemplateEditor(page ? startWithPage(page, spread?.dimension) : startWithSpread(spread));
  const { state } = editor;
  state.setState({ templateJsonText: textOfTemplate(state.getState()) });
  state.subscribe((now, before) => {
    const isSame =
      now.modifiedPlaceholders === before.modifiedPlaceholders && viewedTemplate(now) === viewedTemplate(before) && now.spreadLayout === before.spreadLayout;
    if (!isSame) state.setState({ templateJsonText: textOfTemplate(now) });
  });
  return editor;
}

function startWithPage(page: PageTemplateInfo, dimension: BookDimension = 'square'): Partial<TemplateEditorState> {
  const shape = (['horizontal', 'vertical', 'square'] as const).find(candidate => page.classification.includes(dimensionToClassification(candidate)));
  return { pageTemplateInfo: page, modifiedPlaceholders: page.images, dimension: shape ?? dimension };
}

function startWithSpread(spread: ShownSpread | undefined): Partial<TemplateEditorState> {
  if (!spread) return { templates: filterTemplates({ searchText: '', imageCountFilter: 'all', classificationFilter: 'all' }) };
  const { dimension, templateId, placeholders } = spread;
  const hasLayout = placeholders.length > 0;
  const imageCountFilter = hasLayout ? String(placeholders.length) : spread.imageCountFilter;
  const templates = filterTemplates({ searchText: '', imageCountFilter, classificationFilter: 'all' });
  const spreadLayout = describeLayout(templates, templateId, placeholders.length, dimension);
  return {
    dimension,
    imageCountFilter,
    templates,
    templateIndex: Math.max(
      0,
      templates.findIndex(({ id }) => id === templateId),
    ),
    startTemplateId: templateId,
    ...(hasLayout && { modifiedPlaceholders: numberedLike(spreadLayout.origin, placeholders), spreadLayout }),
  };
}

/**
 * A spread keeps its frames in the order of its own photos. Here they get back the numbers that they have in their template;
 * those that were moved since take the ones that are left.
 */
function numberedLike(origin: SpreadTemplate | undefined, placeholders: readonly PlaceholderRect[]): PlaceholderRect[] {
  if (!origin) return numbered(placeholders);
  const places = origin.images.map(slot => placeholders.find(placeholder => isSamePlace(slot, placeholder)));
  const moved = placeholders.filter(placeholder => !places.includes(placeholder));
  return numbered(places.map(place => place ?? moved.shift()!));
}

function isSamePlace(a: PlaceholderRect, b: PlaceholderRect): boolean {
  return (['x', 'y', 'width', 'height'] as const).every(side => Math.abs(a[side] - b[side]) < 1e-6);
}

/** `templates`: all with as many photos. */
function describeLayout(templates: readonly SpreadTemplate[], templateId: string, count: number, dimension: BookDimension): SpreadLayout {
  const number = Number(/^[^-]*-(\d+)(-|$)/.exec(templates.at(-1)?.id ?? '')?.[1] ?? NaN);
  const name = Number.isNaN(number) ? undefined : nextFreeId(count, number + 1);
  return {
    origin: templates.find(({ id }) => id === templateId),
    proposal: { id: name ?? `custom-${count}`, name: name ?? `Custom ${count}`, classification: [dimensionToClassification(dimension)] },
  };
}

function nextFreeId(count: number, number: number): string {
  const id = `${count}-${String(number).padStart(2, '0')}`;
  return findTemplate(id) ? nextFreeId(count, number + 1) : id;
}
