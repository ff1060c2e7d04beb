import { isGeneratedPageTemplateId } from '../../lib/justified/generatedPageTemplates';
import { isGeneratedTemplateId } from '../../lib/justified/generatedTemplates';
import { favoriteLayoutId, favoritePageLayoutId } from '../../lib/matching/favorites';
import type { BookShape } from '../../project/derived';
import type { LayoutFilters } from '../../project/editorView';
import { setUserSetting, userSetting } from '../../settings/userSettings';
import type { BookDimension, SpreadTemplate } from '../../types/templates';
import { notify } from '../../window/notify';

/** Favorites belong to the books of one shape. */
export const bookKinds = { horizontal: 'landscape', vertical: 'portrait', square: 'square' } satisfies Record<BookDimension, string>;

/** What a star stores. A layout that was made for photos is stored itself, and found again by its look. */
export function favoriteId({ id, images }: SpreadTemplate, tab: LayoutFilters['tab'], { dimension, gaps }: BookShape, favorites: readonly string[]): string {
  if (tab !== 'spread' && isGeneratedPageTemplateId(id)) return favoritePageLayoutId(images, dimension, tab, favorites);
  return isGeneratedTemplateId(id) ? favoriteLayoutId(images, dimension, favorites, gaps) : id;
}

export function toggleFavorite(id: string): void {
  const favorites = userSetting('favoriteTemplates');
  const isFavorite = favorites.includes(id);
  setUserSetting('favoriteTemplates', isFavorite ? favorites.filter(other => other !== id) : [...favorites, id]);
  notify(isFavorite ? 'info' : 'success', isFavorite ? 'Template removed from favorites' : 'Template added to favorites');
}
