import { generatedPageRegistry } from '../justified/generatedPageTemplates';
import { parseFavoritePageLayout } from '../matching/favorites';
import { getPageTemplateById, type SpreadLayout } from './pageTemplates';

/** The page template, generated page or starred page with this id, its slots in fractions of the page. */
export function lookupPageTemplate(id: string): SpreadLayout | undefined {
  return getPageTemplateById(id) ?? generatedPageRegistry.get(id) ?? parseFavoritePageLayout(id) ?? undefined;
}
