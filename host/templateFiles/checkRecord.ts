import { isFiniteNumber, isRecord } from '../../src/lib/records';
import type { TemplateRecord } from '../../src/lib/templates/generateTemplateBlock';
import type { LayoutClass, PageTemplate, PlaceholderRect } from '../../src/types/templates';

const shapes: readonly unknown[] = ['HORIZONTAL', 'VERTICAL', 'SQUARE', 'ALL'] satisfies LayoutClass[];

/** A template as it may stand in a table, without anything that tables don't hold; or an error that says what is wrong with it. */
export function checkRecord(value: unknown): TemplateRecord {
  if (!isRecord(value)) throw new Error("This isn't a template");
  const { id, name, imageCount, images, sourceSpreadId } = value;
  if (!isName(id) || !isName(name)) throw new Error('A template needs an id and a name');
  if (!Array.isArray(images)) throw new Error(`${id} has no list of photos`);
  if (imageCount !== undefined && imageCount !== images.length) throw new Error(`${id} has ${images.length} photos, not ${String(imageCount)}`);
  if (sourceSpreadId !== undefined && typeof sourceSpreadId !== 'string') throw new Error(`${id}: its spread must be named by an id`);
  const classification = [value.classification].flat();
  if (classification.length === 0 || !classification.every(shape => shapes.includes(shape)))
    throw new Error(`${id} must say for which books it is: ${shapes.join(', ')}`);
  return {
    id,
    name,
    ...(imageCount !== undefined && { imageCount: images.length }),
    images: images.map((slot, index) => checkSlot(slot, index, id)),
    classification: classification as LayoutClass[],
    ...(sourceSpreadId && { sourceSpreadId }),
  };
}

export function isPageTemplate(record: TemplateRecord): record is PageTemplate {
  return record.imageCount !== undefined && record.sourceSpreadId !== undefined;
}

function checkSlot(slot: unknown, index: number, id: string): PlaceholderRect {
  const { id: name, x, y, width, height } = isRecord(slot) ? slot : {};
  if (name !== `img${index + 1}`) throw new Error(`${id}: the photos must be named img1, img2 and so on in their order`);
  if (![x, y, width, height].every(isFiniteNumber)) throw new Error(`${id}: ${name} needs a place and a size`);
  return { id: name, x, y, width, height } as PlaceholderRect;
}

function isName(value: unknown): value is string {
  return typeof value === 'string' && value.trim() !== '';
}
