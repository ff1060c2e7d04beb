import type { BookDimension, PlaceholderRect, SpreadTemplate } from '../../types/templates';
import { allSpreadTemplates } from './catalogue';
import { isTemplateForDimension } from './classification';
import { lastChoicesLast } from './lastChoices';

/** Layouts whose edges lie no further apart than this part of a page look the same. */
const sameLook = 0.02;

const offered = new Map<BookDimension, readonly SpreadTemplate[]>();

/**
 * The built-in layouts to choose from for a book of this shape, without the blank one. A few layouts stand in the
 * catalogue under two ids, since projects name both; here only the first is listed.
 */
export function offeredTemplates(dimension: BookDimension): readonly SpreadTemplate[] {
  let list = offered.get(dimension);
  if (!list) {
    const suited = allSpreadTemplates.filter(template => template.images.length > 0 && isTemplateForDimension(template, dimension));
    const different = suited.filter((template, index) => !suited.slice(0, index).some(earlier => looksLike(earlier.images, template.images)));
    list = lastChoicesLast(different);
    offered.set(dimension, list);
  }
  return list;
}

export function looksLike(layout: readonly PlaceholderRect[], other: readonly PlaceholderRect[]): boolean {
  return layout.length === other.length && layout.every(slot => other.some(twin => liesOn(slot, twin)));
}

function liesOn(a: PlaceholderRect, b: PlaceholderRect): boolean {
  return (
    2 * Math.abs(a.x - b.x) < sameLook &&
    2 * Math.abs(a.x + a.width - b.x - b.width) < sameLook &&
    Math.abs(a.y - b.y) < sameLook &&
    Math.abs(a.y + a.height - b.y - b.height) < sameLook
  );
}
