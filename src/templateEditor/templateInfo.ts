import type { TemplateEditorState } from './editorState';
import { viewedTemplate } from './templateList';

export interface TemplateInfo {
  id: string;
  name: string;
  count: number;
  classification: string;
  /** Of what is pending; empty while the template is as the catalogue has it. */
  status: 'Modified' | 'From Spread' | '';
  source?: string | undefined;
}

/** What the editor says of the template on its canvas. */
export function describeTemplate(state: TemplateEditorState): TemplateInfo | undefined {
  const { pageTemplateInfo: page, modifiedPlaceholders, spreadLayout } = state;
  const status = modifiedPlaceholders ? 'Modified' : '';
  if (page)
    return { id: page.id, name: page.name, count: page.imageCount, classification: page.classification.join(', '), status, source: page.sourceSpreadId };
  const layout = modifiedPlaceholders && spreadLayout;
  if (layout && !layout.origin)
    return { ...layout.proposal, count: modifiedPlaceholders.length, classification: layout.proposal.classification.join(', '), status };
  const viewed = layout ? layout.origin : viewedTemplate(state);
  return (
    viewed && {
      id: viewed.id,
      name: viewed.name,
      count: viewed.images.length,
      classification: viewed.classification.join(', '),
      status: layout ? 'From Spread' : status,
    }
  );
}
