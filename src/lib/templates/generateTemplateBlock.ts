import type { PlaceholderRect } from '../../types/templates';

export interface TemplateRecord {
  id: string;
  name: string;
  imageCount?: number;
  images: readonly PlaceholderRect[];
  classification: readonly string[] | string;
  sourceSpreadId?: string;
}

/**
 * A record as it stands in the template source files, beginning at its opening brace. All writers of these files use
 * this one form, so that a single record can be found and replaced later.
 */
export function generateTemplateBlock(template: TemplateRecord, indent = '  '): string {
  const { id, name, imageCount, images, classification, sourceSpreadId } = template;
  const shapes = typeof classification === 'string' ? [classification] : classification;
  const slots = images.map(slot => `${indent}    { id: ${quoted(slot.id)}, x: ${slot.x}, y: ${slot.y}, width: ${slot.width}, height: ${slot.height} }`);
  return [
    '{',
    `${indent}  id: ${quoted(id)},`,
    `${indent}  name: ${quoted(name)},`,
    ...(imageCount === undefined ? [] : [`${indent}  imageCount: ${imageCount},`]),
    `${indent}  images: [`,
    ...(slots.length > 0 ? [slots.join(',\n')] : []),
    `${indent}  ],`,
    `${indent}  classification: [${shapes.map(quoted).join(', ')}]${sourceSpreadId ? ',' : ''}`,
    ...(sourceSpreadId ? [`${indent}  sourceSpreadId: ${quoted(sourceSpreadId)}`] : []),
    `${indent}}`,
  ].join('\n');
}

/** As a literal between single quotes. What can't stand in one as it is, line breaks included, is escaped. */
export function quoted(text: string): string {
  const escaped = JSON.stringify(text).slice(1, -1).replaceAll('\\"', '"').replaceAll("'", "\\'");
  return `'${escaped.replace(/[\u007f-\u009f\u2028\u2029]/g, character => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`)}'`;
}
