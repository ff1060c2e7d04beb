import { createStore } from 'zustand/vanilla';
import type { BookDimension, PlaceholderRect } from '../types/templates';

/** What the book editor shows, so that the template editor can open with the same. */
interface TemplateEditorNav {
  currentDimension: BookDimension;
  /** Empty on a blank spread. */
  currentTemplateId: string;
  /** "all", or a number of photos as text. */
  currentImageCountFilter: string;
  currentClassificationFilter: string;
  /** The boxes of the current spread. */
  customTemplateImages: readonly PlaceholderRect[] | null;
}

export const templateEditorNav = createStore<TemplateEditorNav>(() => ({
  currentDimension: 'square',
  currentTemplateId: '',
  currentImageCountFilter: 'all',
  currentClassificationFilter: 'all',
  customTemplateImages: null,
}));
