import { type Cell, type LayoutArea, sum } from './cells';
import { fitCellGroup } from './layoutTree';

/** One photo, or two neighbours one above the other, standing in a row. */
interface Unit {
  photos: readonly [number] | readonly [number, number];
  /** Of the whole unit, without its gap. */
  aspect: number;
}

/** Rows in which neighbouring landscape photos (or all neighbours) share one place, one above the other. */
export function buildStackedLayout(aspects: readonly number[], area: LayoutArea, mode: 'landscapes' | 'all'): Cell[] | null {
  const units = pairUp(aspects, mode);
  if (aspects.length < 3 || units.length < 2 || units.length === aspects.length) return null;

  const { spreadAspectRatio, gapY } = area;
  const gapAcross = area.gapX * spreadAspectRatio;
  const cells: Cell[] = [];
  let y = 0;
  for (const row of splitEvenly(units, spreadAspectRatio)) {
    const pairs = row.filter(unit => unit.photos.length === 2);
    const height = (spreadAspectRatio - (row.length - 1) * gapAcross + gapY * sum(pairs.map(unit => unit.aspect))) / sum(row.map(unit => unit.aspect));
    if (height <= gapY) return null;
    let x = 0;
    for (const { photos, aspect } of row) {
      const width = aspect * (photos.length === 2 ? height - gapY : height);
      let top = y;
      for (const photo of photos) {
        const cell = { x: x / spreadAspectRatio, y: top, width: width / spreadAspectRatio, height: width / aspects[photo]! };
        cells.push(cell);
        top += cell.height + gapY;
      }
      x += width + gapAcross;
    }
    y += height + gapY;
  }

  const total = y - gapY;
  if (total <= 1) return cells.map(cell => ({ ...cell, y: cell.y + (1 - total) / 2 }));
  const group = fitCellGroup(cells, area);
  if (!group) return null;
  const width = (1 - group.q) / group.p;
  return width >= 0.65 ? group.layAt(width, 0.5, 0.5) : null;
}

function pairUp(aspects: readonly number[], mode: 'landscapes' | 'all'): Unit[] {
  const units: Unit[] = [];
  for (let i = 0; i < aspects.length; i++) {
    const aspect = aspects[i]!;
    const next = aspects[i + 1];
    if (next && (mode === 'all' || (aspect > 1.05 && next > 1.05))) {
      units.push({ photos: [i, i + 1], aspect: 1 / (1 / aspect + 1 / next) });
      i++;
    } else {
      units.push({ photos: [i], aspect });
    }
  }
  return units;
}

function splitEvenly(units: readonly Unit[], spreadAspectRatio: number): Unit[][] {
  const total = sum(units.map(unit => unit.aspect));
  const rowCount = Math.min(units.length, Math.max(1, Math.round(Math.sqrt(total / spreadAspectRatio))));
  const rows: Unit[][] = [[]];
  let reached = 0;
  units.forEach((unit, i) => {
    rows.at(-1)!.push(unit);
    reached += unit.aspect;
    const isFull = reached >= (total * rows.length) / rowCount - unit.aspect / 2;
    if (isFull && rows.length < rowCount && i < units.length - 1) rows.push([]);
  });
  return rows;
}
