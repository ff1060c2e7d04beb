import type { BookDimension, LayoutClass, PageSide, PageTemplate, SpreadTemplate } from '../../../types/templates';
import { layoutPages, spreadSlotToPage } from '../fold';
import { numbered } from '../numberedSlots';
import { pageLayoutQuality, pageLayoutSimilarity } from './comparePages';

export const bookDimensions = ['horizontal', 'vertical', 'square'] as const satisfies readonly BookDimension[];

export interface ExtractionResult extends Record<BookDimension, Record<PageSide, PageTemplate[]>> {
  statistics: {
    totalSpreadTemplates: number;
    pageCompatibleTemplates: number;
    uniqueLeftPages: number;
    uniqueRightPages: number;
    duplicatesFound: number;
  };
}

interface RatedPage {
  page: PageTemplate;
  quality: number;
}

/**
 * Cuts the spread templates without a slot over the fold into pages. Of pages that look alike (whatever the shape of
 * their books) one is kept: the better one, which takes the place and the shape of the first.
 */
export function extractPageTemplates(spreadTemplates: readonly SpreadTemplate[], threshold = 0.95, skipSimilarityCheck = false): ExtractionResult {
  const kept = { horizontal: sides(), vertical: sides(), square: sides() };
  let pageCompatibleTemplates = 0;
  let duplicatesFound = 0;

  for (const template of spreadTemplates) {
    if (layoutPages(template.images).crossesFold) continue;
    pageCompatibleTemplates += 1;
    const dimension = templateDimension(template.classification);
    for (const side of ['left', 'right'] as const) {
      const page = cutPage(template, side, dimension);
      if (!page) continue;
      const quality = pageLayoutQuality(page.images);
      const match = skipSimilarityCheck ? undefined : mostSimilar(page, side, kept, threshold);
      if (!match) {
        kept[dimension][side].push({ page, quality });
        continue;
      }
      duplicatesFound += 1;
      if (quality > match.rated.quality) {
        match.rated.page = { ...page, classification: match.rated.page.classification };
        match.rated.quality = quality;
      }
    }
  }

  const sorted = (pages: RatedPage[]): PageTemplate[] =>
    [...pages].sort((a, b) => a.page.imageCount - b.page.imageCount || b.quality - a.quality).map(({ page }) => page);
  const count = (side: PageSide) => bookDimensions.reduce((sum, dimension) => sum + kept[dimension][side].length, 0);
  const both = (dimension: BookDimension) => ({ left: sorted(kept[dimension].left), right: sorted(kept[dimension].right) });
  return {
    horizontal: both('horizontal'),
    vertical: both('vertical'),
    square: both('square'),
    statistics: {
      totalSpreadTemplates: spreadTemplates.length,
      pageCompatibleTemplates,
      uniqueLeftPages: count('left'),
      uniqueRightPages: count('right'),
      duplicatesFound,
    },
  };
}

const sides = (): Record<PageSide, RatedPage[]> => ({ left: [], right: [] });

/** The one book shape that stands for a template that suits several. */
function templateDimension(classification: readonly LayoutClass[]): BookDimension {
  return (['horizontal', 'vertical', 'square'] as const).find(name => classification.includes(shapeOf(name))) ?? 'horizontal';
}

const shapeOf = (dimension: BookDimension) => dimension.toUpperCase() as LayoutClass;

/** One page of a spread as a template of its own; nothing if it has no photos. */
export function cutPage(template: SpreadTemplate, side: PageSide, dimension: BookDimension): PageTemplate | undefined {
  const images = numbered(layoutPages(template.images)[side].map(slot => spreadSlotToPage(slot, side)));
  if (images.length === 0) return undefined;
  return {
    id: `${template.id}-${side}`,
    name: `${template.name} (${side === 'left' ? 'Left' : 'Right'})`,
    imageCount: images.length,
    images,
    classification: [shapeOf(dimension)],
    sourceSpreadId: template.id,
  };
}

function mostSimilar(page: PageTemplate, side: PageSide, kept: Record<BookDimension, Record<PageSide, RatedPage[]>>, threshold: number) {
  let best: { rated: RatedPage; similarity: number } | undefined;
  for (const dimension of bookDimensions) {
    for (const rated of kept[dimension][side]) {
      if (rated.page.imageCount !== page.imageCount) continue; // most are told apart by this alone
      const similarity = pageLayoutSimilarity(page.images, rated.page.images);
      if (similarity >= threshold && similarity > (best?.similarity ?? 0)) best = { rated, similarity };
    }
  }
  return best;
}
