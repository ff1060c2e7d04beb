import type { SpreadTemplate } from '../../types/templates';
import { sum } from '../justified/cells';
import { cropAmount, imageAspect, type SizedPhoto } from '../justified/layoutCandidate';
import { scoreTemplateForImages } from '../justified/rankLayouts';
import { groupByCount } from './templatePool';

/** A selected photo as the planner of new spreads sees it. */
export interface VudadOrororPhoto {
  id: string;
  /** Pixels; 0 when unknown. */
  width: number;
  height: number;
  /** Milliseconds since 1970. The time of capture counts where it is known: editing a photo changes the other. */
  dateTaken?: number | null | undefined;
  lastModified?: number | null | undefined;
  isPortrait: boolean;
  isGrayscale: boolean;
}

/** One new spread. */
export interface VudadOrororInstruction {
  template: SpreadTemplate;
  imageCount: number;
  /** In the order of the photos given. */
  imageIds: readonly string[];
}

/** Photos on consecutive spreads: a full one, then a quiet one. */
const rhythm = [5, 2, 4, 3, 6, 2] as const;
const minPhotos = 2;
const maxPhotos = 6;

/** A layout comes back on the fifth spread after it at the earliest, as long as another one is left; later is better. */
const minSpreadsToRepeat = 5;
const rememberedSpreads = 20;

/** What counts against a spread: each photo away from the rhythm, a leap in time inside it, photos that no template suits. */
const cost = { offRhythm: 0.35, timeLeap: 3, crop: 3 };

export const toSizedPhoto = ({ id, width, height }: VudadOrororPhoto): SizedPhoto => ({ id, naturalWidth: width, naturalHeight: height });

/**
 * Photos in their order, shared out over spreads: cut where the time leaps, full and quiet ones in turn, shapes together
 * that some template suits. Of all ways to divide them it is the one that costs least. `preferLarger` says how to begin.
 */
export function divideIntoSpreads(
  photos: readonly VudadOrororPhoto[],
  templates: readonly SpreadTemplate[],
  spreadAspect: number,
  preferLarger: boolean,
): { spreads: VudadOrororPhoto[][]; nextPreferLarger: boolean } {
  if (photos.length < minPhotos) return { spreads: [[...photos]], nextPreferLarger: !preferLarger };
  const leaps = timeLeaps(photos);
  const aspects = photos.map(photo => imageAspect(toSizedPhoto(photo)));
  const misfit = misfitMeter(groupByCount(templates), spreadAspect);
  /** The cheapest way to lay out the photos before each position, by the step of the rhythm that comes next. */
  const plans: Map<number, { total: number; size: number }>[] = Array.from({ length: photos.length + 1 }, () => new Map());
  plans[0]!.set(preferLarger ? 0 : 1, { total: 0, size: 0 });
  plans.forEach((plan, from) => {
    if (plan.size === 0) return;
    for (let size = minPhotos; size <= Math.min(maxPhotos, photos.length - from); size++) {
      const leapsInside = sum(leaps.slice(from, from + size - 1));
      const own = cost.timeLeap * leapsInside + cost.crop * misfit(aspects.slice(from, from + size));
      for (const [step, { total }] of plan) {
        const newTotal = total + own + cost.offRhythm * Math.abs(size - rhythm[step]!);
        const nextStep = (step + 1) % rhythm.length;
        const reached = plans[from + size]!;
        if (newTotal < (reached.get(nextStep)?.total ?? Infinity)) reached.set(nextStep, { total: newTotal, size });
      }
    }
  });

  const spreads: VudadOrororPhoto[][] = [];
  let at = photos.length;
  let step = [...plans[at]!].reduce((best, plan) => (plan[1].total < best[1].total ? plan : best))[0];
  const nextPreferLarger = step % 2 === 0;
  while (at > 0) {
    const { size } = plans[at]!.get(step)!;
    spreads.unshift(photos.slice(at - size, at));
    at -= size;
    step = (step + rhythm.length - 1) % rhythm.length;
  }
  return { spreads, nextPreferLarger };
}

/** A template for each spread, in the order of the book, so that no layout comes back soon. */
export function buildVudadOrororInstructions(
  spreads: readonly (readonly VudadOrororPhoto[])[],
  templates: readonly SpreadTemplate[],
  spreadAspect: number,
): VudadOrororInstruction[] {
  const byCount = groupByCount(templates);
  const usedTemplates: SpreadTemplate[] = [];
  return spreads.map(photos => {
    const template = chooseTemplate(photos.map(toSizedPhoto), templatesFor(photos.length, byCount), spreadAspect, usedTemplates);
    usedTemplates.push(template);
    return { template, imageCount: photos.length, imageIds: photos.map(({ id }) => id) };
  });
}

/** How much longer than usual the time between each photo and the next is: 0 for the usual pace, 1 for a hundred times that. */
function timeLeaps(photos: readonly VudadOrororPhoto[]): number[] {
  const times = photos.map(photo => photo.dateTaken ?? photo.lastModified ?? null);
  const pauses = times.slice(1).map((time, i) => (time === null || times[i] == null ? 0 : Math.abs(time - times[i])));
  const usual = Math.max(30_000, pauses.toSorted((a, b) => a - b)[Math.floor(pauses.length / 2)]!);
  return pauses.map(pause => Math.min(1, Math.max(0, Math.log(pause / usual) / Math.log(100))) ** 2);
}

/** Estimates how much the best template crops some photos. Only shapes count, so the answers serve many photos. */
function misfitMeter(byCount: ReadonlyMap<number, readonly SpreadTemplate[]>, spreadAspect: number) {
  const slotAspects = new Map<number, number[][]>();
  const known = new Map<string, number>();
  return (aspects: readonly number[]): number => {
    const sorted = aspects.toSorted((a, b) => a - b);
    const key = sorted.map(aspect => aspect.toFixed(2)).join();
    const answer = known.get(key);
    if (answer !== undefined) return answer;
    const candidates =
      slotAspects.get(sorted.length) ??
      templatesFor(sorted.length, byCount).map(({ images }) =>
        images.map(({ width, height }) => (width * spreadAspect) / height).sort((a, b) => a - b),
      );
    slotAspects.set(sorted.length, candidates);
    const crops = candidates.map(slots => sorted.reduce((total, aspect, i) => total + cropAmount(aspect, slots[i]!), 0) / sorted.length);
    const least = Math.min(...crops);
    known.set(key, least);
    return least;
  };
}

/** Templates with one slot for each photo, or else the next larger ones. */
function templatesFor(count: number, byCount: ReadonlyMap<number, readonly SpreadTemplate[]>): readonly SpreadTemplate[] {
  const counts = [...byCount.keys()].filter(slots => slots >= count);
  return byCount.get(Math.min(...counts)) ?? [];
}

/** Weighs what a template crops and leaves empty against how lately a layout like it was used. */
function chooseTemplate(
  photos: readonly SizedPhoto[],
  templates: readonly SpreadTemplate[],
  spreadAspect: number,
  usedTemplates: readonly SpreadTemplate[],
): SpreadTemplate {
  const recent = usedTemplates.slice(-rememberedSpreads).toReversed();
  const judged = templates.map(template => {
    const { worstCrop, meanCrop, coverage } = scoreTemplateForImages(template, photos, spreadAspect).metrics;
    const spreadsSince = recent.findIndex(used => looksAlike(template, used)) + 1;
    const repetition = spreadsSince === 0 ? 0 : spreadsSince < minSpreadsToRepeat ? 100 : 2 / spreadsSince;
    return { template, flaws: worstCrop + 2 * meanCrop + 0.3 * (1 - coverage) + repetition };
  });
  return judged.reduce((best, candidate) => (candidate.flaws < best.flaws ? candidate : best)).template;
}

/** Nearly the same frames, as drawn or mirrored. */
function looksAlike({ images: a }: SpreadTemplate, { images: b }: SpreadTemplate): boolean {
  const isNear = (one: number, other: number): boolean => Math.abs(one - other) < 0.08;
  const matches = (mirrored: boolean): boolean =>
    a.every(slot =>
      b.some(
        ({ x, y, width, height }) =>
          isNear(slot.x, mirrored ? 1 - x - width : x) && isNear(slot.y, y) && isNear(slot.width, width) && isNear(slot.height, height),
      ),
    );
  return a.length === b.length && (matches(false) || matches(true));
}
