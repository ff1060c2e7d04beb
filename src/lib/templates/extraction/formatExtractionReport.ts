import type { PageTemplate } from '../../../types/templates';
import { counted } from '../../counted';
import { bookDimensions, type ExtractionResult } from './extractPageTemplates';

/** What the extraction found, as text for the developer. */
export function formatExtractionReport(result: ExtractionResult): string {
  const { statistics } = result;
  const lines = [
    '=== Page Template Extraction Report ===',
    '',
    `Total Spread Templates: ${statistics.totalSpreadTemplates}`,
    `Page-Compatible Templates: ${statistics.pageCompatibleTemplates}`,
    `Duplicates Found (removed): ${statistics.duplicatesFound}`,
    `Unique Left Pages: ${statistics.uniqueLeftPages}`,
    `Unique Right Pages: ${statistics.uniqueRightPages}`,
    '',
  ];
  for (const dimension of bookDimensions) {
    const { left, right } = result[dimension];
    lines.push(`--- ${dimension.toUpperCase()} ---`, `  Left Pages: ${left.length}`, `  Right Pages: ${right.length}`);
    for (const count of imageCounts([...left, ...right])) {
      const withCount = (pages: PageTemplate[]) => pages.filter(page => page.imageCount === count).length;
      lines.push(`    ${counted(count, 'image')}: ${withCount(left)} left, ${withCount(right)} right`);
    }
    lines.push('');
  }
  return lines.join('\n');
}

/** The numbers of photos that occur, ascending. */
export function imageCounts(pages: readonly PageTemplate[]): number[] {
  return [...new Set(pages.map(page => page.imageCount))].sort((a, b) => a - b);
}
