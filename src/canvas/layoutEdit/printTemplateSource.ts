import { dimensionToClassification } from '../../lib/templates/classification';
import { currentSpread } from '../../project/changes/spreadRecords';
import { bookShape } from '../../project/derived';
import type { ProjectStore } from '../../project/projectStore';
import { slotsOf, templateMap } from '../../project/spreadLayouts';
import { areDevToolsEnabled } from '../../settings/devTools';

const line = (sign: string): string => sign.repeat(40);
const round = (value: number): number => Number(value.toFixed(5));

/** For developers, who take a layout drawn in the program into its catalogue: prints it to the console as it is written there. */
export function printTemplateSource(store: ProjectStore): void {
  const spread = currentSpread(store);
  if (!areDevToolsEnabled() || !spread) return;
  const template = templateMap.get(spread.templateId);
  const classification = template?.classification ?? [dimensionToClassification(bookShape(store.project).dimension)];
  const name = template?.name ?? 'Custom Page-Swapped Template';
  const images = slotsOf(spread).map(({ id, x, y, width, height }) => ({ id, x: round(x), y: round(y), width: round(width), height: round(height) }));
  const source = JSON.stringify({ id: `${spread.templateId}-custom`, name: `${name}-custom`, images, classification }, null, 2);
  console.log(
    [
      '',
      line('='),
      'CUSTOM TEMPLATE CODE - COPY & PASTE',
      line('='),
      `Original Template: ${spread.templateId || 'PAGE-swapped'}`,
      `Template Name: ${name}`,
      `Spread: ${spread.id}`,
      `Classification: ${classification.join(', ')}`,
      line('-'),
      '',
      source,
      '',
      line('='),
      '',
    ].join('\n'),
  );
}
