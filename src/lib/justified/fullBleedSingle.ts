import type { BookDimension, SpreadTemplate } from '../../types/templates';
import { isTemplateForDimension } from '../templates/classification';

/** One photo over the whole spread. */
export function isFullBleedSingleTemplate({ images }: Pick<SpreadTemplate, 'images'>): boolean {
  const [slot, ...others] = images;
  return Boolean(slot && others.length === 0 && slot.x <= 0.001 && slot.y <= 0.001 && slot.x + slot.width >= 0.999 && slot.y + slot.height >= 0.999);
}

/** A list for one photo offers the whole spread in second place, unless it already begins with it. */
export function promoteFullBleedSingle(
  templates: readonly SpreadTemplate[],
  catalogue: readonly SpreadTemplate[],
  projectDimension: BookDimension,
): readonly SpreadTemplate[] {
  const [first, ...others] = templates;
  if (first?.images.length !== 1 || isFullBleedSingleTemplate(first)) return templates;
  const fullBleed =
    others.find(isFullBleedSingleTemplate) ??
    catalogue.find(template => isFullBleedSingleTemplate(template) && isTemplateForDimension(template, projectDimension));
  return fullBleed ? [first, fullBleed, ...others.filter(template => template !== fullBleed)] : templates;
}
