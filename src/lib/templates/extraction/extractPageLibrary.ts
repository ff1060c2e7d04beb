import type { BookDimension, PageSide, PageTemplate, SpreadTemplate } from '../../../types/templates';
import { bookDimensions, cutPage, type ExtractionResult, extractPageTemplates } from './extractPageTemplates';
import { pageDecisions } from './pageDecisions';
import { pageSources } from './pageSources';

/** The page library as the program has it: what the comparison of pages leaves, with what was decided by hand. */
export function extractPageLibrary(spreadTemplates: readonly SpreadTemplate[], threshold = 0.95, skipSimilarityCheck = false): ExtractionResult {
  const found = extractPageTemplates(pageSources(spreadTemplates), threshold, skipSimilarityCheck);
  if (skipSimilarityCheck) return found;
  const both = (dimension: BookDimension) => ({
    left: decidePages(found[dimension].left, dimension, 'left', spreadTemplates),
    right: decidePages(found[dimension].right, dimension, 'right', spreadTemplates),
  });
  const library = { horizontal: both('horizontal'), vertical: both('vertical'), square: both('square') };
  const count = (side: PageSide) => bookDimensions.reduce((sum, dimension) => sum + library[dimension][side].length, 0);
  return { ...library, statistics: { ...found.statistics, uniqueLeftPages: count('left'), uniqueRightPages: count('right') } };
}

const { placed, leftOut, slots } = pageDecisions;
const decidedIds = new Set([...leftOut, ...placed.map(([id]) => id)]);

function decidePages(found: readonly PageTemplate[], dimension: BookDimension, side: PageSide, templates: readonly SpreadTemplate[]): PageTemplate[] {
  const pages = found.filter(({ id }) => !decidedIds.has(id));
  for (const [id, shape, follows] of placed) {
    const source = shape === dimension && templates.find(template => `${template.id}-${side}` === id);
    const page = source && cutPage(source, side, dimension);
    if (!page) continue;
    const before = pages.findIndex(other => other.id === follows);
    const last = pages.findLastIndex(({ imageCount }) => imageCount <= page.imageCount);
    pages.splice((before < 0 ? last : before) + 1, 0, page);
  }
  return pages.map(page => ({ ...page, images: slots[page.id] ?? page.images }));
}
