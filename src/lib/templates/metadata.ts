import type { SpreadTemplate, TemplateMetadata } from '../../types/templates';
import { allSpreadTemplates } from './catalogue';

/** How each built-in template lies over the fold, worked out once for everything that asks while it draws. */
const templateMetadataById: ReadonlyMap<string, TemplateMetadata> = new Map(
  allSpreadTemplates.map(template => [template.id, describeTemplate(template)]),
);

/** Nothing for layouts that aren't built in: they don't count as page-compatible. */
export function getTemplateMetadata(templateId: string): TemplateMetadata | undefined {
  return templateMetadataById.get(templateId);
}

export function describeTemplate({ id, images }: Pick<SpreadTemplate, 'id' | 'images'>): TemplateMetadata {
  const hasGutterCrossing = images.some(slot => slot.x < 0.5 && slot.x + slot.width > 0.5);
  return {
    templateId: id,
    hasGutterCrossing,
    leftImageCount: images.filter(slot => slot.x + slot.width <= 0.5).length,
    rightImageCount: images.filter(slot => slot.x >= 0.5).length,
    pageCompatible: !hasGutterCrossing,
  };
}
