import { boundsOf, type Cell } from '../justified/cells';

/** White between a page's photos and its sides, in inches: 0 where they run off the page or meet the fold. */
interface PageMargins {
  outer: number;
  fold: number;
  top: number;
  bottom: number;
}

export interface PageSize {
  widthIn: number;
  heightIn: number;
}

/** White up to this many inches beside the fold is an image gap and no margin. */
const gapIn = 0.2;
/** Nobody sees less than this. */
const hairIn = 0.03;
/** A narrower margin looks like a mistake, and trimming may eat it. */
const leastMarginIn = 0.4;
/** So wide must a margin be to look meant between two sides on which the photos run off the page, and so wide to look good. */
const leastBetweenBleedsIn = 1;
const goodBetweenBleedsIn = 1.5;

/** Photos that run across a page and leave two thirds of it white, above and below them, look lost on it. */
const mostAroundRibbon = 0.65;

/** What counts against white around the photos, once for a spread. */
const cost = { strip: 4, narrow: 0.7, lopsided: 2, clash: 3, ribbon: 1.5 };

export function marginFlaws(cells: readonly Cell[], page: PageSize): number {
  const [left, right] = pageMargins(cells, page);
  const isLopsided = (left && looksSlipped(left, right)) || (right && looksSlipped(right, left));
  const narrowness = hasStrip(cells, page) ? cost.strip : hasStrip(cells, page, goodBetweenBleedsIn) ? cost.narrow : 0;
  const isRibbon = [left, right].some(margins => margins?.outer === 0 && margins.fold === 0 && margins.top + margins.bottom > mostAroundRibbon * page.heightIn);
  return narrowness + (isLopsided ? cost.lopsided : 0) + (left && right && clash(left, right) ? cost.clash : 0) + (isRibbon ? cost.ribbon : 0);
}

/** Whether the photos leave a strip of white on a page that looks like a mistake. */
export function hasStrip(cells: readonly Cell[], page: PageSize, betweenBleedsIn = leastBetweenBleedsIn): boolean {
  // a margin of just an inch is one
  const isStrip = (margin: number, isBetweenBleeds: boolean): boolean => margin > 0 && margin < (isBetweenBleeds ? betweenBleedsIn : leastMarginIn) - 1e-6;
  return pageMargins(cells, page).some(margins => {
    if (!margins) return false;
    const { outer, fold, top, bottom } = margins;
    return [outer, fold].some(margin => isStrip(margin, top + bottom === 0)) || [top, bottom].some(margin => isStrip(margin, outer + fold === 0));
  });
}

/** Of the left and the right page; nothing for a page without photos, which is white on purpose. */
function pageMargins(cells: readonly Cell[], { widthIn, heightIn }: PageSize): readonly (PageMargins | undefined)[] {
  const inches = (share: number, side: number, tolerance = hairIn): number => (share * side > tolerance ? share * side : 0);
  return [0, 0.5].map(start => {
    const onPage = cells.filter(({ x, width }) => inches(Math.min(x + width, start + 0.5) - Math.max(x, start), 2 * widthIn, gapIn) > 0);
    if (onPage.length === 0) return undefined;
    const bounds = boundsOf(onPage);
    const [left, right] = [bounds.left - start, start + 0.5 - bounds.right];
    const [outer, fold] = start === 0 ? [left, right] : [right, left];
    return {
      outer: inches(outer, 2 * widthIn),
      fold: inches(fold, 2 * widthIn, gapIn),
      top: inches(bounds.top, heightIn),
      bottom: inches(1 - bounds.bottom, heightIn),
    };
  });
}

/** Photos that run off a page on one side only, or round a corner of it. */
function looksSlipped({ outer, fold, top, bottom }: PageMargins, other: PageMargins | undefined): boolean {
  if (outer + fold === 0 || top + bottom === 0) return false;
  const isPanel = outer > 0 && (fold > 0 || other?.fold === 0) && top > 0 && bottom > 0;
  return !isPanel;
}

/** Two pages that don't go together: their photos run off different sides, or meet at the fold without being level. */
function clash(left: PageMargins, right: PageMargins): boolean {
  const [kind, otherKind] = [left, right].map(({ outer, fold, top, bottom }) => `${outer + fold === 0} ${top + bottom === 0}`);
  const isFull = 'true true';
  if (kind !== otherKind && kind !== isFull && otherKind !== isFull) return true;
  const differ = (a: number, b: number): boolean => a > 0 && b > 0 && Math.abs(a - b) > hairIn;
  return left.fold + right.fold === 0 && (differ(left.top, right.top) || differ(left.bottom, right.bottom));
}
