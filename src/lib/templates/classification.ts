import type { BookDimension, LayoutClass, SpreadTemplate } from '../../types/templates';

export type BookClass = Exclude<LayoutClass, 'ALL'>;

const classes: Readonly<Record<BookDimension, BookClass>> = { horizontal: 'HORIZONTAL', vertical: 'VERTICAL', square: 'SQUARE' };

export function dimensionToClassification(dimension: BookDimension): BookClass {
  return classes[dimension] ?? 'SQUARE';
}

/** Whether a template is offered for books of this shape. */
export function isTemplateForDimension({ classification }: Pick<SpreadTemplate, 'classification'>, dimension: BookDimension): boolean {
  return classification.includes('ALL') || classification.includes(classes[dimension]);
}
