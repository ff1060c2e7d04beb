import type { LayoutCandidate } from './layoutCandidate';

/** Photos that cover less leave a spread, or a page, that looks unfinished. */
const wellCovered = 0.75;

/**
 * The candidates that leave no large part blank, in their order. Photos of some shapes can't cover that much without
 * losing a lot themselves: then those that come near the fullest.
 */
export function fillingCandidates(candidates: readonly LayoutCandidate[]): LayoutCandidate[] {
  const fullest = Math.max(0, ...candidates.map(({ metrics }) => metrics.coverage));
  const enough = fullest >= wellCovered ? wellCovered : 0.7 * fullest;
  return candidates.filter(({ metrics }) => metrics.coverage >= enough);
}
