import type { SpreadTemplate } from '../../types/templates';
import { sum } from '../justified/cells';
import { imageAspect, type SizedPhoto } from '../justified/layoutCandidate';
import type { DesignJudge, JudgedDesign } from './designJudge';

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
  /** Where the subject stands across the photo, 0..1. */
  subjectX?: number | undefined;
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

/** What counts against a spread besides the flaws of its designs: each photo away from the rhythm, a leap in time inside it. */
const cost = { offRhythm: 0.5, timeLeap: 3 };

/** A template with more flaws crops, splits or repeats something: then a layout made for the photos is likely to be better. */
const bearableFlaws = 1.2;

export const toSizedPhoto = ({ id, width, height }: VudadOrororPhoto): SizedPhoto => ({ id, naturalWidth: width, naturalHeight: height });

export const aspectOf = (photo: VudadOrororPhoto): number => imageAspect(toSizedPhoto(photo));

/**
 * Photos in their order, shared out over spreads: cut where the time leaps, full and quiet ones in turn, shapes together
 * that some template suits. Of all ways to divide them it is the one that costs least. `preferLarger` says how to begin.
 */
export function divideIntoSpreads(
  photos: readonly VudadOrororPhoto[],
  judge: DesignJudge,
  preferLarger: boolean,
): { spreads: VudadOrororPhoto[][]; nextPreferLarger: boolean } {
  if (photos.length < minPhotos) return { spreads: [[...photos]], nextPreferLarger: !preferLarger };
  const leaps = timeLeaps(photos);
  const aspects = photos.map(aspectOf);
  /** The cheapest way to lay out the photos before each position, by the step of the rhythm that comes next. */
  const plans: Map<number, { total: number; size: number }>[] = Array.from({ length: photos.length + 1 }, () => new Map());
  plans[0]!.set(preferLarger ? 0 : 1, { total: 0, size: 0 });
  plans.forEach((plan, from) => {
    if (plan.size === 0) return;
    for (let size = minPhotos; size <= Math.min(maxPhotos, photos.length - from); size++) {
      const leapsInside = sum(leaps.slice(from, from + size - 1));
      const own = cost.timeLeap * leapsInside + typicalFlaws(judge.templatesFor(aspects.slice(from, from + size)));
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

/**
 * A layout for each spread, in the order of the book, so that none comes back soon: a template, or one made for the photos
 * where the templates left do them harm.
 */
export function buildVudadOrororInstructions(spreads: readonly (readonly VudadOrororPhoto[])[], judge: DesignJudge): VudadOrororInstruction[] {
  const usedTemplates: SpreadTemplate[] = [];
  return spreads.map(photos => {
    const aspects = photos.map(aspectOf);
    const subjects = photos.map(({ subjectX }) => subjectX);
    const recent = usedTemplates.slice(-rememberedSpreads).toReversed();
    const flawsNow = (design: JudgedDesign): number => design.flaws + judge.subjectFlaws(design, aspects, subjects) + repetition(design.template, recent);
    let chosen = leastFlawed(judge.templatesFor(aspects), flawsNow);
    if (chosen.flaws > bearableFlaws && photos.every(({ width, height }) => width > 0 && height > 0)) {
      const justified = leastFlawed(judge.justifiedFor(aspects), flawsNow);
      if (justified.flaws < chosen.flaws) chosen = justified;
    }
    const template = chosen.template!;
    usedTemplates.push(template);
    return { template, imageCount: photos.length, imageIds: photos.map(({ id }) => id) };
  });
}

/** Of designs that stand best first, by their own flaws. */
function leastFlawed(designs: readonly JudgedDesign[], flawsNow: (design: JudgedDesign) => number): { template?: SpreadTemplate; flaws: number } {
  let best: ReturnType<typeof leastFlawed> = { flaws: Infinity };
  for (const design of designs) {
    if (design.flaws >= best.flaws) break;
    const flaws = flawsNow(design);
    if (flaws < best.flaws) best = { template: design.template, flaws };
  }
  return best;
}

/** What it costs to use a layout again, by the layouts used before it, the last one first. */
function repetition(template: SpreadTemplate, recent: readonly SpreadTemplate[]): number {
  const spreadsSince = recent.findIndex(used => looksAlike(template, used)) + 1;
  if (spreadsSince === 0) return 0;
  return (spreadsSince < minSpreadsToRepeat ? 10 : 2) / spreadsSince;
}

/** What a spread of these photos will probably cost: the best design isn't free each time. */
function typicalFlaws(designs: readonly JudgedDesign[]): number {
  const best = designs.slice(0, 3);
  return Math.min(bearableFlaws, sum(best.map(({ flaws }) => flaws)) / best.length);
}

/** How much longer than usual the time between each photo and the next is: 0 for the usual pace, 1 for a hundred times that. */
function timeLeaps(photos: readonly VudadOrororPhoto[]): number[] {
  const times = photos.map(photo => photo.dateTaken ?? photo.lastModified ?? null);
  const pauses = times.slice(1).map((time, i) => (time === null || times[i] == null ? 0 : Math.abs(time - times[i])));
  const usual = Math.max(30_000, pauses.toSorted((a, b) => a - b)[Math.floor(pauses.length / 2)]!);
  return pauses.map(pause => Math.min(1, Math.max(0, Math.log(pause / usual) / Math.log(100))) ** 2);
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
