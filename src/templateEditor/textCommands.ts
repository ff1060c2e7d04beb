import { counted } from '../lib/counted';
import type { PageSide } from '../types/templates';
import { notify } from '../window/notify';
import type { TemplateEditor } from './editorState';
import { cleanUpEdges, type MirrorWay, mirrored, pageOf, reorderByPage, snapToGutter } from './placeholderTools';
import { readTemplateText, shownTemplate, textOfTemplate, toText, type TypedTemplate, typedTemplate } from './templateText';

/** Brings the text's placeholders onto the canvas. Its id and name return to what they were. */
export function applyJsonChanges(editor: TemplateEditor): void {
  const typed = readTemplateText(editor.state.getState().templateJsonText);
  if (typed.success) editor.edit(typed.template.images);
  else notify('error', typed.error);
}

/** Counts the number in the id up: 4-07-r becomes 4-08-r. */
export function incrementTemplateId(editor: TemplateEditor): void {
  rename(editor, ({ id }) => {
    const [, start, number, rest] = /^([^-]*-)(\d+)(-.*)?$/.exec(String(id)) ?? [];
    return start && number && `${start}${String(Number(number) + 1).padStart(2, '0')}${rest ?? ''}`;
  });
}

export function applyOriginId(editor: TemplateEditor): void {
  rename(editor, () => editor.state.getState().spreadLayout?.origin?.id);
}

function rename({ state }: TemplateEditor, nameOf: (template: TypedTemplate) => string | undefined): void {
  const typed = readTemplateText(state.getState().templateJsonText);
  if (!typed.success) return console.warn('[TemplateEditor] The text has no id to change:', typed.error);
  const name = nameOf(typed.template);
  if (name) state.setState({ templateJsonText: toText({ ...typed.template, id: name, name }) });
}

/** Only the text is mirrored, until it is applied. */
export function mirrorJson({ state }: TemplateEditor, way: MirrorWay): void {
  const typed = typedTemplate(state.getState());
  if (!typed.success) return notify('error', `Error mirroring template ${way}`);
  state.setState({ templateJsonText: toText({ ...typed.template, images: mirrored(typed.template.images, way) }) });
}

const mirrors = {
  horizontally: { suffix: '-r', name: 'horizontal' },
  vertically: { suffix: '-rv', name: 'vertical' },
};

/** Makes the text that of the mirror image, ready for the catalogue: numbered anew, its edges clean, under an id of its own. */
export function exportMirror({ state }: TemplateEditor, way: MirrorWay): void {
  const { suffix, name } = mirrors[way];
  const typed = typedTemplate(state.getState());
  if (!typed.success) {
    console.error(`Error creating ${name} mirror for export:`, typed.error);
    return notify('error', `Error creating ${name} mirror template`);
  }
  const { template } = typed;
  const images = snapToGutter(cleanUpEdges(reorderByPage(mirrored(template.images, way))));
  state.setState({ templateJsonText: toText({ ...template, id: `${template['id']}${suffix}`, name: `${template['name']}${suffix}`, images }) });
}

/** Puts one page of the spread on the clipboard, as a page template for the catalogue. */
export async function copyAsPage({ state }: TemplateEditor, side: PageSide): Promise<void> {
  const now = state.getState();
  if (now.pageTemplateInfo) return notify('error', 'Already in page mode - this is for spread templates');
  const typed = typedTemplate(now);
  const template = typed.success ? typed.template : shownTemplate(now);
  if (!template) return notify('error', 'No template loaded');
  const images = pageOf(template.images, side);
  if (images.length === 0) return notify('error', `No images found on the ${side} side of the spread`);

  const sideName = side === 'left' ? 'Left' : 'Right';
  const { id, name, classification } = template;
  const text = toText({
    id: `${id}-${side}`,
    name: `${name} (${sideName})`,
    imageCount: images.length,
    images,
    classification: [classification].flat().filter(shape => shape !== 'ALL'),
    sourceSpreadId: id,
  });
  try {
    await navigator.clipboard.writeText(text);
    notify('success', `${sideName} page template copied to clipboard (${counted(images.length, 'image')})`);
  } catch {
    state.setState({ templateJsonText: text });
    notify('info', `${sideName} page template placed in editor (clipboard unavailable)`);
  }
}

/** The template again as it stands in the catalogue. The layout of a spread is found nowhere else in the editor, so undo brings it back. */
export function discardEdits({ state, saveState }: TemplateEditor): void {
  const { modifiedPlaceholders, spreadLayout } = state.getState();
  if (modifiedPlaceholders && spreadLayout) saveState();
  const reset = { modifiedPlaceholders: null, spreadLayout: spreadLayout?.origin ? spreadLayout : null };
  state.setState({ ...reset, templateJsonText: textOfTemplate({ ...state.getState(), ...reset }) });
}
