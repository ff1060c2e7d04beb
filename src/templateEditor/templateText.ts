import { isFiniteNumber, isRecord, type UnknownRecord } from '../lib/records';
import type { PlaceholderRect } from '../types/templates';
import { fail, type Result } from '../types/results';
import type { TemplateEditorState } from './editorState';
import { viewedTemplate } from './templateList';

/** A template as the text holds it: its placeholders are sound, all else is as it was typed. */
export interface TypedTemplate extends UnknownRecord {
  images: readonly PlaceholderRect[];
}

/** What is on the canvas, with the names under which it would stand in the catalogue. */
export function shownTemplate(state: TemplateEditorState): TypedTemplate | undefined {
  const { pageTemplateInfo, modifiedPlaceholders, spreadLayout } = state;
  if (pageTemplateInfo) {
    const { id, name, imageCount, images, classification, sourceSpreadId } = pageTemplateInfo;
    return { id, name, imageCount, images: modifiedPlaceholders ?? images, classification, ...(sourceSpreadId && { sourceSpreadId }) };
  }
  if (modifiedPlaceholders && spreadLayout) {
    const { id, name, classification } = spreadLayout.proposal;
    return { id, name, images: modifiedPlaceholders, classification };
  }
  const viewed = viewedTemplate(state);
  return viewed && { ...viewed, images: modifiedPlaceholders ?? viewed.images };
}

export function textOfTemplate(state: TemplateEditorState): string {
  const shown = shownTemplate(state);
  return shown ? toText(shown) : state.templateJsonText;
}

export function toText(template: object): string {
  return JSON.stringify(template, null, 2);
}

export function readTemplateText(text: string): Result<{ template: TypedTemplate }> {
  let template: unknown;
  try {
    template = JSON.parse(text);
  } catch {
    return fail('Invalid JSON format');
  }
  if (!isRecord(template) || !Array.isArray(template['images'])) return fail('Invalid template format: Must have an "images" array');
  if (!template['images'].every(isPlaceholder)) return fail('Invalid template format: All images must have id, x, y, width, and height properties');
  return { success: true, template: template as TypedTemplate };
}

function isPlaceholder(value: unknown): value is PlaceholderRect {
  if (!isRecord(value) || typeof value['id'] !== 'string' || value['id'] === '') return false;
  const { x, y, width, height } = value;
  return isFiniteNumber(x) && isFiniteNumber(y) && isFiniteNumber(width) && isFiniteNumber(height) && width > 0 && height > 0;
}

/** The text as the user has it before him, or what is on the canvas while there is none. */
export function typedTemplate(state: TemplateEditorState): Result<{ template: TypedTemplate }> {
  if (state.templateJsonText.trim()) return readTemplateText(state.templateJsonText);
  const template = shownTemplate(state);
  return template ? { success: true, template } : fail('No template loaded');
}
