import type { Cell, LayoutArea } from './cells';
import { buildBandLayout } from './band';
import { buildJustifiedColumns } from './columns';
import { buildFeaturePageLayout } from './featurePage';
import { buildMirroredPages, buildPageMosaics, buildSpreadMosaics } from './mosaics';
import { buildSpreadRows, type SpreadRowOptions } from './spreadRows';
import { buildStackedLayout } from './stackedPairs';

/** Every kind of justified layout with its name on screen. The keys stand in project files; their order decides between equal layouts. */
export const variantLabels = {
  standard: 'Rows',
  denser: 'Rows, denser',
  densest: 'Rows, densest',
  heroTop: 'Large top row',
  heroBottom: 'Large bottom row',
  pages: 'By page',
  pagesMoreLeft: 'By page, more on left',
  pagesMoreRight: 'By page, more on right',
  pagesDenser: 'By page, denser',
  columns: 'Columns',
  columnsDenser: 'Columns, denser',
  stackedLandscapes: 'Stacked landscapes',
  stackedPairs: 'Stacked pairs',
  heroPageLeft: 'Feature image, left page',
  heroPageRight: 'Feature image, right page',
  bandTop: 'Wide image across the top',
  bandBottom: 'Wide image across the bottom',
  mosaicA: 'Mosaic A',
  mosaicB: 'Mosaic B',
  mosaicC: 'Mosaic C',
  mosaicPagesA: 'Mosaic by page A',
  mosaicPagesB: 'Mosaic by page B',
  pagesMirrored: 'Mirrored pages',
  pagesMatched: 'Matching pages',
  gallery: 'Gallery inset',
} as const;

export type JustifiedVariant = keyof typeof variantLabels;

/** Laid out one page at a time: no photo lies across the fold. */
export const perPageVariants: ReadonlySet<string> = new Set<JustifiedVariant>([
  'pages',
  'pagesMoreLeft',
  'pagesMoreRight',
  'pagesDenser',
  'heroPageLeft',
  'heroPageRight',
  'mosaicPagesA',
  'mosaicPagesB',
  'pagesMirrored',
  'pagesMatched',
]);

type Arrangements = Partial<Record<JustifiedVariant, Cell[] | null | undefined>>;

/** What each variant makes of the photos, null where it can't take them. `single`: the area is one page, without a fold. */
export function buildArrangements(aspects: readonly number[], area: LayoutArea, single: boolean): Arrangements {
  const count = aspects.length;
  const rows = (options: SpreadRowOptions = {}): Cell[] => buildSpreadRows(aspects, { ...area, ...options });
  const heroShift = Math.max(1, Math.round(0.15 * count));
  const mosaics = buildSpreadMosaics(aspects, area);
  const arrangements: Arrangements = {
    standard: rows(),
    denser: rows({ rowBias: 1 }),
    densest: rows({ rowBias: 2 }),
    heroTop: count > 2 ? rows({ breakShift: -heroShift }) : null,
    heroBottom: count > 2 ? rows({ breakShift: heroShift }) : null,
    columns: buildJustifiedColumns(aspects, area, 0),
    columnsDenser: buildJustifiedColumns(aspects, area, 1),
    stackedLandscapes: buildStackedLayout(aspects, area, 'landscapes'),
    stackedPairs: buildStackedLayout(aspects, area, 'all'),
    bandTop: buildBandLayout(aspects, area, 'top'),
    bandBottom: buildBandLayout(aspects, area, 'bottom'),
    mosaicA: mosaics[0],
    mosaicB: mosaics[1],
    mosaicC: mosaics[2],
  };
  if (single || count < 2) return arrangements;

  const pageMosaics = buildPageMosaics(aspects, area);
  const alike = buildMirroredPages(aspects, area);
  return {
    ...arrangements,
    pages: rows({ perPage: true }),
    pagesMoreLeft: rows({ perPage: true, splitShift: 1 }),
    pagesMoreRight: rows({ perPage: true, splitShift: -1 }),
    pagesDenser: rows({ perPage: true, rowBias: 1 }),
    heroPageLeft: buildFeaturePageLayout(aspects, area, 'left'),
    heroPageRight: buildFeaturePageLayout(aspects, area, 'right'),
    mosaicPagesA: pageMosaics[0],
    mosaicPagesB: pageMosaics[1],
    pagesMirrored: alike.mirrored,
    pagesMatched: alike.matched,
  };
}
