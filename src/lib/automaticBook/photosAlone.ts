import { coverageOf } from '../justified/layoutCandidate';
import type { ChosenDesign } from './planSpreads';

/** Shorter runs of photos have no spread to spare. */
const leastPhotos = 20;
/** About one spread in ten. */
const photosForEach = 36;
/** A leap in time that begins another scene. */
const sceneLeap = 0.3;
/** A photo with more flaws alone on a spread is no strong one there: it is cropped, not sharp, or far from filling a page. */
const bearableFlaws = 1.4;

/**
 * The positions of the photos that stand alone on a spread and let the book breathe, spread over the run: where a scene
 * begins or ends, the one with most stars, else the one that suits such a spread best. Those that fill a page or more go first.
 * `leaps`: the leap in time after each photo. `designAlone`: the layout for the photo at a position alone on a spread.
 */
export function choosePhotosAlone(
  photos: readonly { rating?: number | undefined }[],
  leaps: readonly number[],
  designAlone: (at: number) => ChosenDesign,
): ReadonlySet<number> {
  const chosen = new Set<number>();
  if (photos.length < leastPhotos) return chosen;
  const parts = Math.max(1, Math.round(photos.length / photosForEach));
  const partLength = photos.length / parts;
  let last = -Infinity;
  for (let part = 0; part < parts; part++) {
    let best: { at: number; merits: readonly number[] } | undefined;
    for (let at = Math.round(part * partLength); at < Math.round((part + 1) * partLength); at++) {
      // another photo would be left alone at an end of the run, or two such spreads come close to each other
      if (at === 1 || at === photos.length - 2 || at - last < partLength / 2) continue;
      const { template, flaws } = designAlone(at);
      if (!template || flaws > bearableFlaws) continue;
      const isAfterLeap = at > 0 && leaps[at - 1]! > sceneLeap;
      const isBesideLeap = isAfterLeap || (leaps[at] ?? 0) > sceneLeap;
      const merits = [
        Math.round(10 * Math.min(0.5, coverageOf(template.images))),
        Number(isBesideLeap),
        photos[at]!.rating ?? 0,
        -flaws,
        Number(isAfterLeap || at === 0),
      ];
      if (!best || isBetter(merits, best.merits)) best = { at, merits };
    }
    if (!best) continue;
    chosen.add(best.at);
    last = best.at;
  }
  return chosen;
}

/** The first merit in which they differ decides. */
function isBetter(merits: readonly number[], others: readonly number[]): boolean {
  const decisive = merits.findIndex((merit, i) => merit !== others[i]);
  return decisive >= 0 && merits[decisive]! > others[decisive]!;
}
