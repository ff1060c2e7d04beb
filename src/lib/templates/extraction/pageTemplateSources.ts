import type { BookDimension, PageSide, PageTemplate } from '../../../types/templates';
import { counted } from '../../counted';
import { generateTemplateBlock } from '../generateTemplateBlock';
import { bookDimensions, type ExtractionResult } from './extractPageTemplates';
import { imageCounts } from './formatExtractionReport';

const pageSides = ['left', 'right'] as const;

const typeImport = (folder: string) => `import type { PageTemplate } from '${folder}types/templates';`;
const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);
const listName = (dimension: BookDimension, side: PageSide, count: number) => `${dimension}${capitalised(side)}${count}ImageTemplates`;

/** All files of the page template library: name (without extension) and text, the index first. */
export function buildPageTemplateFiles(result: ExtractionResult, threshold: number, skipSimilarityCheck: boolean): Map<string, string> {
  const files = new Map([['index', buildPageTemplateIndexSource(result, threshold, skipSimilarityCheck)]]);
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

/** The source text that joins the lists and answers the queries over them. */
export function buildPageTemplateIndexSource(result: ExtractionResult, threshold: number, skipSimilarityCheck: boolean): string {
  const settings = skipSimilarityCheck
    ? [' * - Similarity Checking: SKIPPED (all page templates exported)', ' * - No deduplication applied']
    : [
        ` * - Similarity Threshold: ${threshold.toFixed(2)} (${strictness(threshold)})`,
        ' * - Lower threshold = more templates filtered (catches more visual duplicates)',
      ];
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
    buildPageTemplateListSource(result),
    indexQueries,
  ].join('\n');
}

/** The imports of all library files and `allPageTemplates`, which joins them in the order in which pages are offered. */
function buildPageTemplateListSource(result: ExtractionResult): string {
  const lists = libraryLists(result).map(({ dimension, side, count }) => ({
    name: listName(dimension, side, count),
    path: `./${dimension}/${count}-${side}`,
  }));
  return [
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

const indexQueries = `/** The templates of one side with this many photos that suit the book's shape */
export function getPageTemplatesByCount(dimension: string, side: 'left' | 'right', imageCount: number): PageTemplate[] {
  return allPageTemplates.filter(page => page.imageCount === imageCount && isOffered(page, dimension, side));
}

/** Whether the library holds any page templates */
export function hasCuratedPageTemplates(): boolean {
  return allPageTemplates.length > 0;
}

/** The template with this id */
export function getPageTemplateById(id: string): PageTemplate | undefined {
  return allPageTemplates.find(page => page.id === id);
}

/** The largest number of photos that a template of this side offers; 0 when there is none */
export function getMaxPageTemplateSize(dimension: string, side: 'left' | 'right'): number {
  return Math.max(0, ...allPageTemplates.filter(page => isOffered(page, dimension, side)).map(page => page.imageCount));
}

function isOffered({ id, classification }: PageTemplate, dimension: string, side: 'left' | 'right'): boolean {
  const shapes: readonly string[] = classification;
  return id.endsWith(\`-\${side}\`) && (shapes.includes(dimension.toUpperCase()) || shapes.includes('ALL'));
}
`;
