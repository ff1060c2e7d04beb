import type { BookDimension, SpreadTemplate } from '../../types/templates';
import type { ImagePlacementMode } from '../matching/assignImages';
import { findBestTemplateForImages } from '../matching/chooseTemplate';
import type { LayoutFitPolicy } from './fitPolicy';
import { candidateToTemplate } from './generatedTemplates';
import type { LayoutCandidate, SizedPhoto } from './layoutCandidate';
import { rankLayoutCandidates } from './rankLayouts';

export interface TemplateChoiceOptions {
  policy: LayoutFitPolicy;
  projectDimension: BookDimension;
  spreadAspectRatio: number;
  /** Not always the same layout for the same photos, where several are equally good. */
  preferVariety: boolean;
  placementMode: ImagePlacementMode;
  gapX: number;
  gapY: number;
}

/** The layout for photos that were dropped on a spread. */
export function pickTemplateForImages(
  photos: readonly SizedPhoto[],
  templates: readonly SpreadTemplate[],
  { policy, preferVariety, placementMode, ...options }: TemplateChoiceOptions,
): SpreadTemplate | null {
  if (photos.length === 0) return null;
  const classicChoice = (withVariety: boolean): SpreadTemplate | null =>
    findBestTemplateForImages(photos, templates, options.projectDimension, options.spreadAspectRatio, withVariety, placementMode);
  if (policy === 'off') return classicChoice(preferVariety);

  const current = classicChoice(false);
  const { candidates } = rankLayoutCandidates(photos, templates, current, { policy, ...options });
  const candidate = preferVariety ? pickVariedCandidate(candidates) : candidates[0];
  return candidate ? candidateToTemplate(candidate) : current;
}

/** The first candidate, or by chance another template near the top that crops hardly more. */
export function pickVariedCandidate(candidates: readonly LayoutCandidate[]): LayoutCandidate | undefined {
  const [first] = candidates;
  if (first?.kind !== 'template') return first;
  const asGood = candidates
    .slice(0, 6)
    .filter(
      ({ kind, metrics }) => kind === 'template' && metrics.worstCrop <= first.metrics.worstCrop + 0.03 && metrics.meanCrop <= first.metrics.meanCrop + 0.03,
    )
    .slice(0, 3);
  return asGood[Math.floor(Math.random() * asGood.length)];
}
