import type { LayoutCandidate } from './layoutCandidate';

/** Photos that cover less leave a spread, or a page, that looks unfinished. */
const wellCovered = 0.75;

/** A photo that loses more is spoilt: heads go first. */
export const mostCropped = 0.3;

/**
 * The candidates that spoil no photo and leave no large part blank, in their order. Photos of some shapes can't cover that much
 * without losing a lot themselves: then those that come near the fullest. Where every layout spoils one, those that crop the others least.
 */
export function fillingCandidates(candidates: readonly LayoutCandidate[]): LayoutCandidate[] {
  const unspoilt = candidates.filter(({ metrics }) => metrics.worstCrop <= mostCropped);
  const leastCropped = Math.min(...candidates.map(({ metrics }) => metrics.meanCrop));
  const sparing = unspoilt.length > 0 ? unspoilt : candidates.filter(({ metrics }) => metrics.meanCrop <= leastCropped + 0.01);
  const fullest = Math.max(0, ...sparing.map(({ metrics }) => metrics.coverage));
  const enough = fullest >= wellCovered ? wellCovered : 0.8 * fullest;
  return sparing.filter(({ metrics }) => metrics.coverage >= enough);
}
