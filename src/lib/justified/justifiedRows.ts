import { clamp } from '../records';
import { type Cell, type LayoutArea, sum } from './cells';

export interface RowOptions {
  /** More (or fewer) rows than the photos ask for. */
  rowBias?: number;
  /** Photos moved between the two outer rows and their neighbours: below 0 out of the first row, above 0 out of the last. */
  breakShift?: number;
  forceRows?: number;
}

/** Rows that shrink to less than this to fit the height become fewer rows instead. */
const minRowScale = 0.65;

/** Rows of photos in order, each exactly as wide as the area where the height allows it, centred in it. */
export function buildJustifiedRows(aspects: readonly number[], options: LayoutArea & RowOptions): Cell[] {
  const { spreadAspectRatio, gapX, gapY, rowBias = 0, breakShift = 0, forceRows } = options;
  if (aspects.length === 0) return [];
  const widths = aspects.map(aspect => aspect / spreadAspectRatio); // at the full height of the area
  let rowCount = clamp(forceRows ?? Math.round(Math.sqrt(sum(widths))) + rowBias, 1, aspects.length);
  if (breakShift !== 0) rowCount = Math.min(Math.max(rowCount, 2), aspects.length);

  let rows = layRows();
  while (rows.length > 1 && rows.totalHeight > 1 && rows.scaleToFit < minRowScale) {
    rowCount -= 1;
    rows = layRows();
  }
  return placeRows();

  function layRows() {
    const members = shiftBreaks(partition(widths, rowCount), breakShift);
    const heights = members.map(row => Math.max(1e-4, 1 - (row.length - 1) * gapX) / (sum(row.map(i => widths[i]!)) || 1));
    const heightOfPhotos = sum(heights);
    const heightOfGaps = (members.length - 1) * gapY;
    return {
      members,
      heights,
      length: members.length,
      totalHeight: heightOfPhotos + heightOfGaps,
      scaleToFit: Math.max(1e-4, (1 - heightOfGaps) / heightOfPhotos),
    };
  }

  function placeRows(): Cell[] {
    const scale = rows.totalHeight > 1 ? rows.scaleToFit : 1;
    let y = Math.max(0, (1 - rows.totalHeight) / 2);
    return rows.members.flatMap((row, r) => {
      const height = rows.heights[r]! * scale;
      const gaps = (row.length - 1) * gapX;
      let x = Math.max(0, (1 - gaps - scale * Math.max(0, 1 - gaps)) / 2);
      const cells = row.map(i => {
        const cell = { x, y, width: widths[i]! * height, height };
        x += cell.width + gapX;
        return cell;
      });
      y += height + gapY;
      return cells;
    });
  }
}

/** Consecutive runs of about equal width; the photo at a border goes where it misses the even share by less. */
function partition(widths: readonly number[], rowCount: number): number[][] {
  const total = sum(widths);
  const rows: number[][] = [];
  let row: number[] = [];
  let reached = 0;
  widths.forEach((width, i) => {
    row.push(i);
    reached += width;
    const target = (total * (rows.length + 1)) / rowCount;
    if (rows.length >= rowCount - 1 || reached < target) return;
    const endsBefore = target - (reached - width) < reached - target && row.length > 1;
    if (endsBefore) row.pop();
    rows.push(row);
    row = endsBefore ? [i] : [];
  });
  return row.length > 0 ? [...rows, row] : rows;
}

/** Changes `rows` in place; no row is emptied. */
function shiftBreaks(rows: number[][], shift: number): number[][] {
  const [first, second] = rows;
  const [beforeLast, last] = rows.slice(-2);
  if (!first || !second || !beforeLast || !last) return rows;
  if (shift < 0) second.unshift(...first.splice(Math.max(1, first.length + shift)));
  if (shift > 0) beforeLast.push(...last.splice(0, Math.min(shift, last.length - 1)));
  return rows;
}
