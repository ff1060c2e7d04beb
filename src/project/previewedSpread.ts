import type { Spread } from '../types/spreads';
import { withTemplate } from './changes/applyTemplate';
import { layOutPages, placedOnPage } from './changes/layOutPages';
import { stayingGuest } from './changes/seatPhotos';
import type { Book } from './changes/spreadRecords';
import type { EditorView } from './editorView';

/** A spread as it would look with the layout under the pointer, photos included. Nothing in the project changes. */
export function previewedSpread(book: Book, spread: Spread, { template, side }: NonNullable<EditorView['preview']>): Spread {
  if (!side) return withTemplate(book, spread, template, { keepsCrops: true });
  const guests = placedOnPage(book.project, spread, side).flatMap(placement => stayingGuest(book, placement, { keepsCrop: true }));
  return layOutPages(book, spread, { [side]: { template, guests } });
}
