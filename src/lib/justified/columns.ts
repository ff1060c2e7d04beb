import type { Cell, LayoutArea } from './cells';
import { buildJustifiedRows } from './justifiedRows';

/** Columns are rows of the spread laid on its side. */
export function buildJustifiedColumns(aspects: readonly number[], area: LayoutArea, rowBias: 0 | 1): Cell[] | null {
  if (aspects.length < 2) return null;
  const rows = buildJustifiedRows(
    aspects.map(aspect => 1 / aspect),
    { spreadAspectRatio: 1 / area.spreadAspectRatio, gapX: area.gapY, gapY: area.gapX, rowBias },
  );
  return rows.map(({ x, y, width, height }) => ({ x: y, y: x, width: height, height: width }));
}
