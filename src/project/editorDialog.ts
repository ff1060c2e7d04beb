import type { ImageFile } from '../types/photos';
import type { SpreadLayout } from '../lib/templates/pageTemplates';
import type { PageSide, SpreadTemplate } from '../types/templates';

/** How a photo fills its frame when it is placed. */
export type InitialFit = 'cover' | 'contain';

/** The editor's questions and dialogs, each with the request that waits for its answer. */
export type EditorDialog =
  | { type: 'templateDowngrade'; template: SpreadTemplate; photosToRemove: number; spreadId: string }
  | { type: 'pageTemplateDowngrade'; template: SpreadLayout; side: PageSide; photosToRemove: number; spreadId: string }
  | { type: 'customTemplateExceedsLimit'; currentImageCount: number }
  | { type: 'image'; photoIds: readonly string[] }
  | { type: 'spread'; spreadIds: readonly string[] }
  | { type: 'missingFiles' }
  | UsedPhotosQuestion
  | VudadOrororQuestion;

/**
 * Photos are about to be placed again. "duplicate": on a spread that exists; "newSpreadDuplicate": on a new one;
 * "vudadDuplicate": on several that are built from a selection.
 * The answer closes it; closed without one it counts as "no".
 */
export interface UsedPhotosQuestion {
  type: 'duplicate' | 'newSpreadDuplicate' | 'vudadDuplicate';
  /** Those of the photos that are placed already. */
  usedPhotos: readonly ImageFile[];
  /** How many photos are to be placed in all. */
  photoCount: number;
  answer(useAgain: boolean): void;
}

/**
 * Several spreads are to be built: for photos that one can't hold ("tooManyForSpread", "noTemplate"), for very many
 * ("largeSelection"), or for those selected in the photo library ("selectedPhotos"). The answer calls `buildSpreads`:
 * at `insertIndex`, after the present spread, or at the end of the book.
 */
export interface VudadOrororQuestion {
  type: 'vudad-ororor';
  question: 'tooManyForSpread' | 'noTemplate' | 'largeSelection' | 'selectedPhotos';
  photos: readonly ImageFile[];
  fit: InitialFit;
  insertIndex: number;
  /** "tooManyForSpread": how many more the spread could take. */
  freePlaces?: number;
}

/** Other parts stop what they float over the screen while a dialog is open; they listen to this window event. */
export interface DeletionFlow {
  phase: 'open' | 'closed';
  type: Exclude<EditorDialog['type'], 'vudadDuplicate'> | 'photoLibraryFullscreen';
}
