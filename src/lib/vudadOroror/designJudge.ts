import type { PlaceholderRect, SpreadTemplate } from '../../types/templates';
import { type Cell, sum } from '../justified/cells';
import type { LayoutFitPolicy } from '../justified/fitPolicy';
import { candidateToTemplate } from '../justified/generatedTemplates';
import { generateJustifiedLayouts } from '../justified/generateLayouts';
import { coverageOf, cropAmount } from '../justified/layoutCandidate';
import { classifyAspectRatio, type WithAspect, withSlotAspects } from '../matching/aspect';
import { assignImagesToSlots } from '../matching/assignImages';
import { photoInFrame } from '../photoInFrame';
import { groupByCount } from './templatePool';

/** A layout for some photos and what speaks against it: 0 is a full spread in order that crops nothing. */
export interface JudgedDesign {
  template: SpreadTemplate;
  flaws: number;
  /** Photos, by their place among those judged, that lie on both pages. */
  acrossFold: readonly { photo: number; cell: Cell }[];
}

export interface DesignJudge {
  /** The templates that suit photos of these shapes, best first. Only shapes count, so each answer serves many photos. */
  templatesFor: (aspects: readonly number[]) => readonly JudgedDesign[];
  /** Layouts made for these photos, best first; none where the user wants templates alone. */
  justifiedFor: (aspects: readonly number[]) => readonly JudgedDesign[];
  /** What it costs that the fold runs through the subject of a photo. */
  subjectFlaws: (design: JudgedDesign, aspects: readonly number[], subjects: readonly (number | undefined)[]) => number;
}

export interface FitOptions {
  policy: LayoutFitPolicy;
  /** The image gap in fractions of the spread. */
  gapX: number;
  gapY: number;
}

/** A photo that loses more is cropped noticeably. */
const noticeableCrop = 0.08;

/** A fold this close to the middle of a photo or to its subject, in widths of the photo, splits it. */
const splitBand = 0.15;

/** A photo over the fold reaches across by this share of its width and is this high, in spreads, or it looks like a mistake. */
const leastOverFold = 0.2;
const leastHeightOverFold = 0.6;

/** What counts against a design: for each photo, for each pair of neighbours out of order, and for the whole spread. */
const cost = {
  crop: 1.5,
  noticeableCrop: 0.6,
  /** For what is lost beyond a quarter of the photo. */
  hardCrop: 12,
  neighboursSwapped: 0.25,
  pagesSwapped: 1.5,
  emptyPage: 3,
  split: 4,
  smallOverFold: 1,
  uncovered: 1,
};

/** So many templates are judged closely, those whose slots come nearest to the shapes of the photos. */
const maxJudged = 10;

interface Design {
  template: SpreadTemplate;
  slots: readonly (PlaceholderRect & WithAspect)[];
  sortedAspects: readonly number[];
  pageOfSlot: readonly ('left' | 'right' | 'both')[];
  /** Flaws that no photo changes. */
  ownFlaws: number;
}

export function createDesignJudge(templates: readonly SpreadTemplate[], spreadAspect: number, fit: FitOptions | undefined): DesignJudge {
  const byCount = groupByCount(templates);
  const counts = [...byCount.keys()];
  const designs = new Map<number, readonly Design[]>();

  return {
    templatesFor: rememberByShape(2, aspects => judgeTemplates(aspects, designsFor(aspects.length))),
    justifiedFor: rememberByShape(3, aspects => {
      if (!fit || fit.policy === 'off') return [];
      const photos = aspects.map(aspect => ({ naturalWidth: aspect, naturalHeight: 1 }));
      return generateJustifiedLayouts(photos, spreadAspect, fit.gapX, fit.gapY)
        .map(candidate => judge(toDesign(candidateToTemplate(candidate, false), spreadAspect), aspects, [...aspects.keys()]))
        .sort((a, b) => a.flaws - b.flaws);
    }),
    subjectFlaws({ acrossFold }, aspects, subjects) {
      const split = acrossFold.filter(({ photo, cell }) => {
        const subject = subjects[photo];
        if (subject === undefined) return false;
        const frame = { width: cell.width * spreadAspect, height: cell.height };
        const { left, width } = photoInFrame({ width: aspects[photo]!, height: 1 }, frame, { focalX: subject });
        return Math.abs(((0.5 - cell.x) * spreadAspect - left) / width - subject) < splitBand;
      });
      return cost.split * split.length;
    },
  };

  /** Those with one slot for each photo, or else with a few more. */
  function designsFor(count: number): readonly Design[] {
    const slotCount = Math.min(...counts.filter(slots => slots >= count));
    const found = designs.get(slotCount) ?? (byCount.get(slotCount) ?? []).map(template => toDesign(template, spreadAspect));
    designs.set(slotCount, found);
    return found;
  }
}

/** Photos whose shapes agree to so many decimals get the same answer. */
function rememberByShape<Answer>(decimals: number, work: (aspects: readonly number[]) => Answer): (aspects: readonly number[]) => Answer {
  const known = new Map<string, Answer>();
  return aspects => {
    const key = aspects.map(aspect => aspect.toFixed(decimals)).join();
    const answer = known.get(key) ?? work(aspects);
    known.set(key, answer);
    return answer;
  };
}

function toDesign(template: SpreadTemplate, spreadAspect: number): Design {
  const slots = withSlotAspects(template.images, spreadAspect);
  const pageOfSlot = slots.map(({ x, width }) => (x + width <= 0.51 ? 'left' : x >= 0.49 ? 'right' : 'both'));
  const isOnePageEmpty = pageOfSlot.every(page => page === 'left') || pageOfSlot.every(page => page === 'right');
  const overFold = slots.filter((_, i) => pageOfSlot[i] === 'both').map(foldFlaws);
  return {
    template,
    slots,
    pageOfSlot,
    sortedAspects: slots.map(({ aspectRatio }) => aspectRatio.ratio).sort((a, b) => a - b),
    ownFlaws: cost.uncovered * (1 - coverageOf(slots)) + sum(overFold) + (isOnePageEmpty ? cost.emptyPage : 0),
  };
}

/** Only a landscape may lie on both pages, and not by half. */
function foldFlaws({ x, width, height, aspectRatio }: PlaceholderRect & WithAspect): number {
  const share = Math.min(0.5 - x, x + width - 0.5) / width;
  if (aspectRatio.ratio < 1 || share > 0.5 - splitBand) return cost.split;
  return share < leastOverFold || height < leastHeightOverFold ? cost.smallOverFold : 0;
}

function judgeTemplates(aspects: readonly number[], designs: readonly Design[]): JudgedDesign[] {
  const sorted = aspects.toSorted((a, b) => a - b);
  const photos = aspects.map((aspect, i) => ({ id: String(i), aspectRatio: classifyAspectRatio(aspect, 1) }));
  const positions = new Map(photos.map(({ id }, i) => [id, i]));
  return designs
    .map(design => ({ design, least: design.ownFlaws + sum(sorted.map((aspect, i) => cropFlaws(aspect, design.sortedAspects[i]!))) }))
    .sort((a, b) => a.least - b.least)
    .slice(0, maxJudged)
    .map(({ design }) => {
      const seats = assignImagesToSlots(photos, design.slots, 'balanced', positions);
      return judge(design, aspects, design.slots.map(({ id }) => Number(seats.get(id) ?? -1)));
    })
    .sort((a, b) => a.flaws - b.flaws);
}

/** `seats`: the photo in each slot, -1 for none. */
function judge({ template, slots, pageOfSlot, ownFlaws }: Design, aspects: readonly number[], seats: readonly number[]): JudgedDesign {
  let flaws = ownFlaws;
  let lastOnLeft = -1;
  let firstOnRight = Infinity;
  const acrossFold: { photo: number; cell: Cell }[] = [];
  seats.forEach((photo, i) => {
    if (photo < 0) return;
    flaws += cropFlaws(aspects[photo]!, slots[i]!.aspectRatio.ratio);
    if (i > 0 && photo < seats[i - 1]!) flaws += cost.neighboursSwapped;
    if (pageOfSlot[i] === 'left') lastOnLeft = Math.max(lastOnLeft, photo);
    else if (pageOfSlot[i] === 'right') firstOnRight = Math.min(firstOnRight, photo);
    else acrossFold.push({ photo, cell: slots[i]! });
  });
  if (lastOnLeft > firstOnRight) flaws += cost.pagesSwapped;
  return { template, flaws, acrossFold };
}

function cropFlaws(photoAspect: number, slotAspect: number): number {
  const crop = cropAmount(photoAspect, slotAspect);
  return cost.crop * crop + (crop > noticeableCrop ? cost.noticeableCrop : 0) + cost.hardCrop * Math.max(0, crop - 0.25);
}
