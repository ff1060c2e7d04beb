import type { SpreadTemplate, TemplateMetadata } from '../../types/templates';
import { allSpreadTemplates } from './catalogue';
import { layoutPages } from './fold';

/** How each built-in template lies over the fold, worked out once for everything that asks while it draws. */
const templateMetadataById: ReadonlyMap<string, TemplateMetadata> = new Map(allSpreadTemplates.map(template => [template.id, describeTemplate(template)]));

/** Nothing for layouts that aren't built in: they don't count as page-compatible. */
export function getTemplateMetadata(templateId: string): TemplateMetadata | undefined {
  return templateMetadataById.get(templateId);
}

export function describeTemplate({ id, images }: Pick<SpreadTemplate, 'id' | 'images'>): TemplateMetadata {
  const { left, right, crossesFold } = layoutPages(images);
  return {
    templateId: id,
    hasGutterCrossing: crossesFold,
    leftImageCount: left.length,
    rightImageCount: right.length,
    pageCompatible: !crossesFold,
  };
}
