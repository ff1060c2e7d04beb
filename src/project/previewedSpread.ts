import type { Spread } from '../types/spreads';
import { withTemplate } from './changes/applyTemplate';
import { withPageTemplate } from './changes/pageTemplates';
import type { Book } from './changes/spreadRecords';
import type { EditorView } from './editorView';

/** A spread as it would look with the layout under the pointer, photos included. Nothing in the project changes. */
export function previewedSpread(book: Book, spread: Spread, { template, side }: NonNullable<EditorView['preview']>): Spread {
  const options = { keepsCrops: true };
  return side ? withPageTemplate(book, spread, template, side, options) : withTemplate(book, spread, template, options);
}
