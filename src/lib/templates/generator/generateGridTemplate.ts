import type { PlaceholderRect } from '../../../types/templates';
import type { BookClass } from '../classification';
import { designSpreadAspects } from '../fitMode';
import { fitAspectInBox, gridCellAspects } from './fitAspectInBox';

export interface GridCandidate {
  /** In fractions of the spread, ids still empty. */
  images: PlaceholderRect[];
  /** Share of the page that the photos cover. */
  coverage: number;
  deadSpace: number;
}

interface Page {
  count: number;
  x: number;
  width: number;
  height: number;
  spreadAspect: number;
}

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The slots of `generateGridTemplate`; none for a page without photos. */
export function generateGridTemplateImages(
  count: number,
  isLeftPage: boolean,
  pageWidth: number,
  pageHeight: number,
  shape: BookClass,
  variation: number,
): PlaceholderRect[] {
  return count === 0 ? [] : generateGridTemplate(count, isLeftPage, pageWidth, pageHeight, shape, variation).images;
}

/**
 * Lays `count` photos of 3:2, 1:1 or 2:3 out on one page. Of the layouts that come within a tenth of the best cover,
 * `variation` picks one in turn.
 */
export function generateGridTemplate(
  count: number,
  isLeftPage: boolean,
  pageWidth: number,
  pageHeight: number,
  shape: BookClass,
  variation = 0,
): GridCandidate {
  const page: Page = { count, x: isLeftPage ? 0 : 0.5, width: pageWidth, height: pageHeight, spreadAspect: designSpreadAspects[shape] };
  const candidates = [...uniformGrids(page, shape), ...largeOverSmall(page), ...rowPatterns(page), bestUniformGrid(page)].map(images => {
    const covered = images.reduce((sum, slot) => sum + slot.width * slot.height, 0);
    const coverage = covered / (pageWidth * pageHeight);
    return { images, coverage, deadSpace: 1 - coverage };
  });
  const leastDeadSpaceFirst = (list: GridCandidate[]) => [...list].sort((a, b) => a.deadSpace - b.deadSpace);

  const usable = leastDeadSpaceFirst(candidates.filter(candidate => !overlaps(candidate.images)));
  const best = usable[0]?.coverage ?? 0;
  const shortlist = usable.filter(candidate => candidate.coverage >= 0.9 * best);
  const chosen = shortlist[variation % shortlist.length] ?? leastDeadSpaceFirst(candidates)[0];
  return chosen ?? { images: [], coverage: 0, deadSpace: 1 };
}

/** Grids of several proportions, each with photos of one shape throughout. */
function uniformGrids(page: Page, shape: BookClass): PlaceholderRect[][] {
  const n = page.count;
  const square = Math.ceil(Math.sqrt(n));
  const grids: [columns: number, rows: number][] = [
    [square, Math.ceil(n / square)],
    [Math.ceil(n / 2), 2],
    [Math.ceil(n / 3), 3],
    ...[3, 4, 5, 6].map((columns): [number, number] => [columns, Math.ceil(n / columns)]),
  ];
  return Object.values(gridCellAspects).flatMap(aspect => {
    const portraitColumns = Math.min(Math.ceil(n / 3), 8);
    const first: typeof grids = aspect === gridCellAspects.PORTRAIT_2_3 && shape === 'HORIZONTAL' ? [[portraitColumns, Math.ceil(n / portraitColumns)]] : [];
    return [...first, ...grids].map(([columns, rows]) => placeGrid(page, columns, rows, aspect));
  });
}

/** Fifteen photos: a row of three large ones above two rows of six portraits. */
function largeOverSmall(page: Page): PlaceholderRect[][] {
  if (page.count !== 15) return [];
  const { LANDSCAPE_3_2, PORTRAIT_2_3 } = gridCellAspects;
  return [
    [
      ...placeRow(page, { top: 0, height: 0.35, columns: 3, aspect: LANDSCAPE_3_2 }),
      ...placeRow(page, { top: 0.35, height: 0.325, columns: 6, aspect: PORTRAIT_2_3 }),
      ...placeRow(page, { top: 0.675, height: 0.325, columns: 6, aspect: PORTRAIT_2_3 }),
    ],
  ];
}

/** Ten to twenty photos in rows of equal height but different numbers of photos. */
function rowPatterns(page: Page): PlaceholderRect[][] {
  const n = page.count;
  if (n < 10 || n > 20) return [];
  const patterns = [
    [Math.ceil(n / 3), Math.floor(n / 3), n - Math.ceil(n / 3) - Math.floor(n / 3)],
    [Math.ceil(n / 2), Math.floor(n / 2)],
    [3, Math.ceil((n - 3) / 2), Math.floor((n - 3) / 2)],
    ...[4, 5, 6].map(row => [row, row, n - 2 * row]),
  ].filter(rows => rows.every(columns => columns >= 1 && columns <= 8));
  return patterns.map(rows =>
    rows.flatMap((columns, index) => {
      const height = 1 / rows.length;
      const aspect = aspectForCell(page.width / columns, page.height * height, page.spreadAspect);
      return placeRow(page, { top: index * height, height, columns, aspect });
    }),
  );
}

function bestUniformGrid(page: Page): PlaceholderRect[] {
  const { count: n, width, height, spreadAspect } = page;
  let best = { score: 1, columns: 1, rows: n };
  for (let columns = 1; columns <= Math.min(n, 8); columns += 1) {
    const rows = Math.ceil(n / columns);
    if (rows > 8) continue;
    const slot = fitAspectInBox(aspectForCell(width / columns, height / rows, spreadAspect), spreadAspect, width / columns, height / rows);
    const score = 1 - (n * n * slot.width * slot.height) / (width * height * columns * rows);
    if (score < best.score) best = { score, columns, rows };
  }
  return placeGrid(page, best.columns, best.rows, aspectForCell(width / best.columns, height / best.rows, spreadAspect));
}

function aspectForCell(width: number, height: number, spreadAspect: number): number {
  const printAspect = (width * spreadAspect) / height;
  if (printAspect > 1.3) return gridCellAspects.LANDSCAPE_3_2;
  return printAspect < 0.8 ? gridCellAspects.PORTRAIT_2_3 : gridCellAspects.SQUARE_1_1;
}

function placeGrid(page: Page, columns: number, rows: number, aspect: number): PlaceholderRect[] {
  const width = page.width / columns;
  const height = page.height / rows;
  return Array.from({ length: page.count }, (_, index) => {
    const cell = { x: page.x + (index % columns) * width, y: Math.floor(index / columns) * height, width, height };
    return centredSlot(cell, aspect, page.spreadAspect);
  });
}

/** `top` and `height` are shares of the page's height. */
function placeRow(page: Page, row: { top: number; height: number; columns: number; aspect: number }): PlaceholderRect[] {
  const width = page.width / row.columns;
  return Array.from({ length: row.columns }, (_, column) => {
    const cell = { x: page.x + column * width, y: row.top * page.height, width, height: row.height * page.height };
    return centredSlot(cell, row.aspect, page.spreadAspect);
  });
}

function centredSlot(cell: Box, aspect: number, spreadAspect: number): PlaceholderRect {
  const { width, height } = fitAspectInBox(aspect, spreadAspect, cell.width, cell.height);
  return { id: '', x: cell.x + (cell.width - width) / 2, y: cell.y + (cell.height - height) / 2, width, height };
}

function overlaps(slots: readonly PlaceholderRect[]): boolean {
  const meet = (aStart: number, aSize: number, bStart: number, bSize: number) => aStart < bStart + bSize - 0.001 && aStart + aSize > bStart + 0.001;
  for (const [index, a] of slots.entries()) {
    const other = slots.findIndex((b, at) => at > index && meet(a.x, a.width, b.x, b.width) && meet(a.y, a.height, b.y, b.height));
    if (other >= 0) {
      console.warn(`Overlap detected between images ${index} and ${other}`);
      return true;
    }
  }
  return false;
}
