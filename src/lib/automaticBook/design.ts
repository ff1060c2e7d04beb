import type { PlaceholderRect, SpreadTemplate } from '../../types/templates';
import { sum } from '../justified/cells';
import { coverageOf } from '../justified/layoutCandidate';
import { type WithAspect, withSlotAspects } from '../matching/aspect';
import { marginFlaws, type PageSize } from './pageMargins';

/** A layout as far as it can be judged without photos. */
export interface Design {
  template: SpreadTemplate;
  slots: readonly (PlaceholderRect & WithAspect)[];
  sortedAspects: readonly number[];
  pageOfSlot: readonly ('left' | 'right' | 'both')[];
  /** Flaws that no photo changes. */
  ownFlaws: number;
}

/** A fold this close to the middle of a photo or to its subject, in widths of the photo, splits it. */
export const splitBand = 0.15;
export const splitFlaws = 4;

/** A photo over the fold reaches across by this share of its width and is this high, in spreads, or it looks like a mistake. */
const leastOverFold = 0.2;
const leastHeightOverFold = 0.6;

/** In inches: the shorter side of a photo that is no stamp. */
const leastSideIn = 1.5;

/** What counts against a design whatever photos it holds. From 3 on it is a mistake, not a matter of taste. */
const cost = {
  emptyPage: 6,
  smallOverFold: 3,
  stamp: 1,
  white: 1,
  /** For what is white beyond three fifths of the spread. */
  sparse: 5,
};

export function toDesign(template: SpreadTemplate, page: PageSize): Design {
  const slots = withSlotAspects(template.images, (2 * page.widthIn) / page.heightIn);
  const pageOfSlot = slots.map(({ x, width }) => (x + width <= 0.51 ? 'left' : x >= 0.49 ? 'right' : 'both'));
  const overFold = slots.filter((_, i) => pageOfSlot[i] === 'both');
  const stamps = slots.filter(({ height, aspectRatio }) => height * Math.min(1, aspectRatio.ratio) * page.heightIn < leastSideIn);
  const white = 1 - coverageOf(slots);
  const isAlone = slots.length === 1;
  const isPageEmpty = new Set(pageOfSlot).size === 1 && overFold.length === 0;
  return {
    template,
    slots,
    pageOfSlot,
    sortedAspects: slots.map(({ aspectRatio }) => aspectRatio.ratio).sort((a, b) => a - b),
    ownFlaws:
      cost.white * white +
      cost.sparse * Math.max(0, white - 0.6) +
      cost.stamp * stamps.length +
      sum(overFold.map(isAlone ? foldFlawsAlone : foldFlaws)) +
      (isPageEmpty && !isAlone ? cost.emptyPage : 0) + // a page beside a photo alone is white on purpose
      marginFlaws(slots, page),
  };
}

/** Only a landscape may lie on both pages, and not by half. */
function foldFlaws({ x, width, height, aspectRatio }: PlaceholderRect & WithAspect): number {
  const share = Math.min(0.5 - x, x + width - 0.5) / width;
  if (aspectRatio.ratio < 1 || share > 0.5 - splitBand) return splitFlaws;
  return share < leastOverFold || height < leastHeightOverFold ? cost.smallOverFold : 0;
}

/** One landscape alone fills both pages, or one of them and part of the other. */
function foldFlawsAlone({ x, y, width, height, aspectRatio }: PlaceholderRect & WithAspect): number {
  if (aspectRatio.ratio < 1.1) return splitFlaws;
  return y < 0.01 && height > 0.99 && (x < 0.01 || x + width > 0.99) ? 0 : cost.smallOverFold;
}
