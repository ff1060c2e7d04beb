import type { PageSide } from '../../types/templates';
import type { Cell, LayoutArea } from './cells';
import { buildPageRows, pageBox } from './spreadRows';

/** One photo alone on its page, the others in rows on the opposite one. */
export function buildFeaturePageLayout(aspects: readonly number[], area: LayoutArea, side: PageSide): Cell[] | null {
  if (aspects.length < 3) return null;
  const isFirst = side === 'left';
  const page = pageBox(side, area);
  const aspect = aspects.at(isFirst ? 0 : -1)!;
  const pageAspect = page.width * area.spreadAspectRatio;
  const width = aspect >= pageAspect ? page.width : aspect / area.spreadAspectRatio;
  const height = aspect >= pageAspect ? pageAspect / aspect : 1;
  const feature = { x: page.x + (page.width - width) / 2, y: (1 - height) / 2, width, height };
  return isFirst ? [feature, ...buildPageRows(aspects.slice(1), 'right', area)] : [...buildPageRows(aspects.slice(0, -1), 'left', area), feature];
}
