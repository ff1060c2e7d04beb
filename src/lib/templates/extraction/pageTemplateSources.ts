import type { BookDimension, PageSide, PageTemplate } from '../../../types/templates';
import { counted } from '../../counted';
import { generateTemplateBlock } from '../generateTemplateBlock';
import { bookDimensions, type ExtractionResult } from './extractPageTemplates';
import { imageCounts } from './formatExtractionReport';

const pageSides = ['left', 'right'] as const;

const typeImport = (folder: string) => `import type { PageTemplate } from '${folder}types/templates';`;
const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);
const listName = (dimension: BookDimension, side: PageSide, count: number) => `${dimension}${capitalised(side)}${count}ImageTemplates`;

/** The list that the program reads, which joins all others. */
export const pageTemplateIndex = 'allPageTemplates';

/** All files of the page template library: name (without extension) and text, the index first. */
export function buildPageTemplateFiles(result: ExtractionResult, threshold: number, skipSimilarityCheck: boolean): Map<string, string> {
  const files = new Map([[pageTemplateIndex, buildPageTemplateIndexSource(result, threshold, skipSimilarityCheck)]]);
  for (const { dimension, side, count, pages } of libraryLists(result)) {
    files.set(`${dimension}/${count}-${side}`, buildPageTemplateModuleSource(pages, dimension, side, count));
  }
  return files;
}

/** The source text that holds the pages of one book shape, side and number of photos. */
export function buildPageTemplateModuleSource(pages: readonly PageTemplate[], dimension: BookDimension, side: PageSide, count: number): string {
  return [
    '/**',
    ` * ${capitalised(dimension)} ${capitalised(side)} Page Templates - ${counted(count, 'Image')}`,
    ' *',
    ' * Auto-generated from spread templates',
    ' * These templates are used for page-level template swapping',
    ' */',
    '',
    typeImport('../../../../'),
    '',
    `export const ${listName(dimension, side, count)}: readonly PageTemplate[] = [`,
    pages.map(page => `  ${generateTemplateBlock(page)}`).join(',\n'),
    '];',
    '',
  ].join('\n');
}

/** The source text that imports all library files and joins them in the order in which pages are offered. */
export function buildPageTemplateIndexSource(result: ExtractionResult, threshold: number, skipSimilarityCheck: boolean): string {
  const settings = skipSimilarityCheck
    ? [' * - Similarity Checking: SKIPPED (all page templates exported)', ' * - No deduplication applied']
    : [
        ` * - Similarity Threshold: ${threshold.toFixed(2)} (${strictness(threshold)})`,
        ' * - Lower threshold = more templates filtered (catches more visual duplicates)',
      ];
  const lists = libraryLists(result).map(({ dimension, side, count }) => ({
    name: listName(dimension, side, count),
    path: `./${dimension}/${count}-${side}`,
  }));
  return [
    '/**',
    ' * Page Template Library - Main Index',
    ' *',
    ' * Exports all curated page templates for page-level template swapping',
    ' * Auto-generated from spread templates',
    ' *',
    ' * Extraction Settings:',
    ...settings,
    ' */',
    '',
    typeImport('../../../'),
    '',
    ...lists.map(({ name, path }) => `import { ${name} } from '${path}';`),
    '',
    '/** All page templates organized by dimension, page, and image count */',
    'export const allPageTemplates: readonly PageTemplate[] = [',
    ...lists.map(({ name }) => `  ...${name},`),
    '];',
    '',
  ].join('\n');
}

function libraryLists(result: ExtractionResult) {
  return bookDimensions.flatMap(dimension =>
    pageSides.flatMap(side =>
      imageCounts(result[dimension][side]).map(count => ({
        dimension,
        side,
        count,
        pages: result[dimension][side].filter(page => page.imageCount === count),
      })),
    ),
  );
}

function strictness(threshold: number): string {
  if (threshold >= 0.95) return 'Very Strict';
  if (threshold >= 0.9) return 'Strict';
  return threshold >= 0.85 ? 'Moderate' : 'Loose';
}
