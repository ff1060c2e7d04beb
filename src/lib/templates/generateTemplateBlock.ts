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
  const slots = images.map(
    slot => `${indent}    { id: ${quoted(slot.id)}, x: ${slot.x}, y: ${slot.y}, width: ${slot.width}, height: ${slot.height} }`,
  );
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

const quoted = (text: string) => `'${text.replace(/[\\']/g, '\\$&')}'`;
