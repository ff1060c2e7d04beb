import { messageOf } from '../lib/errors';
import { allSpreadTemplates } from '../lib/templates/catalogue';
import { layoutFlaw } from '../lib/templates/layoutFlaw';
import { getPageTemplateById } from '../lib/templates/pageTemplates';
import { fail, type Result } from '../types/results';
import type { PageTemplateInfo, SpreadTemplate } from '../types/templates';
import { hostBridge } from '../window/hostBridge';
import { notify } from '../window/notify';
import type { TemplateEditor, TemplateEditorState } from './editorState';
import { describeTemplate } from './templateInfo';
import { keepWritten, viewedTemplate } from './templateList';
import { typedTemplate, type TypedTemplate } from './templateText';

export interface WriteTarget {
  kind: 'template' | 'page template';
  /** Its table, from the root of the sources. */
  path: string;
  /** Only the host checks what was typed into it. */
  record: Pick<SpreadTemplate, 'id' | 'images'>;
}

/** Which record the text would replace, or why it can't be written. The text is what is written, under the id that it shows. */
export function findTarget(state: TemplateEditorState): Result<{ target: WriteTarget }> {
  const { pageTemplateInfo, spreadLayout, modifiedPlaceholders } = state;
  const typed = typedTemplate(state);
  if (!typed.success) return fail('Invalid JSON in modified template');
  const { template } = typed;
  const flaw = layoutFlaw(template.images);
  if (flaw) return fail(flaw);
  if (pageTemplateInfo) {
    const isBuiltIn = template['id'] === pageTemplateInfo.id && getPageTemplateById(pageTemplateInfo.id) !== undefined;
    return isBuiltIn ? targetPage(pageTemplateInfo, template) : notInCatalogue(template);
  }

  const layout = modifiedPlaceholders && spreadLayout;
  if (layout && !layout.origin)
    return fail(
      'This layout comes from a spread, not from a built-in template, so there is none to overwrite. To add it to the catalogue, copy the text into its table.',
    );
  const isProposal = layout?.proposal.id === template['id'];
  const named = isProposal ? layout?.origin : allSpreadTemplates.find(({ id }) => id === template['id']);
  if (!viewedTemplate(state)) return fail('No template selected');
  if (!named) return notInCatalogue(template);
  if (named.images.length === 0) return fail('The blank template stands in no table.');
  const { id, name, classification } = named;
  // the books for which a spread's layout is proposed are those like its own: its template may suit others too
  const record = { ...template, id, name, classification: isProposal ? classification : [template['classification']].flat() };
  return { success: true, target: { kind: 'template', record, path: `src/lib/templates/layouts/${named.images.length}-image.ts` } };
}

function notInCatalogue({ id }: TypedTemplate): Result<{ target: WriteTarget }> {
  return fail(`${String(id)} isn't in the catalogue yet. To add it, copy the text into its table.`);
}

function targetPage(page: PageTemplateInfo, { images }: TypedTemplate): Result<{ target: WriteTarget }> {
  const { id, name, imageCount, classification, sourceSpreadId, pageSide } = page;
  const shape = classification.includes('HORIZONTAL') ? 'horizontal' : classification.includes('VERTICAL') ? 'vertical' : 'square';
  const record = { id, name, imageCount, images, classification, sourceSpreadId };
  return { success: true, target: { kind: 'page template', record, path: `src/lib/templates/pages/${shape}/${imageCount}-${pageSide}.ts` } };
}

/** One after the other, so that the last press is what remains. */
let lastWrite = Promise.resolve();

/** Writes the text over its record in the program's own sources. The edits stay on the canvas. */
export async function overwriteTemplateOnDisk(editor: TemplateEditor): Promise<void> {
  const state = editor.state.getState();
  const found = findTarget(state);
  if (!found.success) return notify('error', found.error);
  const viewedId = describeTemplate(state)?.id;
  const { id } = found.target.record;
  if (id !== viewedId && !(await mayReplaceOther(id, viewedId))) return;
  lastWrite = lastWrite.then(() => write(editor, found.target));
  await lastWrite;
}

async function mayReplaceOther(id: string, viewedId = 'none'): Promise<boolean> {
  const answer = await hostBridge().confirmDialog({
    type: 'warning',
    title: 'Overwrite Another Template',
    message: `The text goes by the id ${id}, which is another layout than the one that you are viewing (${viewedId}).`,
    detail: `The layout of ${id} will be lost.`,
    buttons: ['Cancel', `Overwrite ${id}`],
    defaultId: 0,
    cancelId: 0,
  });
  return answer === 1;
}

async function write(editor: TemplateEditor, { kind, path, record }: WriteTarget): Promise<void> {
  const { id } = record;
  const notice = { id: 'overwrite-template' }; // the answer takes the place of the announcement
  notify('info', `Overwriting ${kind} ${id} in ${path}...`, notice);
  try {
    const answer = await hostBridge().updateTemplateInFile(path, id, JSON.stringify(record));
    if (answer.success) {
      notify('success', `${kind === 'template' ? 'Template' : 'Page template'} "${id}" overwritten successfully!`, { ...notice, durationMs: 3000 });
      console.log(`[TemplateEditor] ${id} written to`, answer.path);
      keepWritten(editor, record);
    } else {
      notify('error', `Failed to overwrite: ${answer.error}`, notice);
      console.error(`[TemplateEditor] ${id} not written:`, answer.error);
    }
  } catch (cause) {
    notify('error', `Error: ${messageOf(cause)}`, notice);
    console.error(`[TemplateEditor] ${id} not written:`, cause);
  }
}
