import { boundsOf, type Cell, type LayoutArea } from './cells';
import { buildJustifiedRows } from './justifiedRows';

/** The first (or last) photo from edge to edge of the spread, the others in rows below (or above) it. */
export function buildBandLayout(aspects: readonly number[], area: LayoutArea, position: 'top' | 'bottom'): Cell[] | null {
  if (aspects.length < 3) return null;
  const isTop = position === 'top';
  const { spreadAspectRatio, gapY } = area;
  const bandAspect = aspects.at(isTop ? 0 : -1)!;
  const bandHeight = spreadAspectRatio / bandAspect;
  const rest = 1 - bandHeight - gapY;
  if (bandAspect < 1.3 || bandHeight > 0.55 || rest <= 0.2) return null;

  const others = buildJustifiedRows(isTop ? aspects.slice(1) : aspects.slice(0, -1), {
    ...area,
    spreadAspectRatio: spreadAspectRatio / rest,
    gapY: gapY / rest,
  }).map(cell => ({ ...cell, y: cell.y * rest, height: cell.height * rest }));
  const { top, bottom } = boundsOf(others);
  const othersHeight = bottom - top;
  const margin = (1 - (bandHeight + gapY + othersHeight)) / 2;
  const band = { x: 0, y: isTop ? margin : margin + othersHeight + gapY, width: 1, height: bandHeight };
  const shift = (isTop ? margin + bandHeight + gapY : margin) - top;
  const moved = others.map(cell => ({ ...cell, y: cell.y + shift }));
  return isTop ? [band, ...moved] : [...moved, band];
}
