import type { BookDimension, SpreadTemplate } from '../../types/templates';
import type { LayoutFitPolicy } from '../justified/fitPolicy';
import { defaultFitTuning } from '../justified/fitTuning';
import { candidateToTemplate } from '../justified/generatedTemplates';
import { generateJustifiedLayouts, maxGeneratedImages } from '../justified/generateLayouts';
import { imageAspect, type SizedPhoto } from '../justified/layoutCandidate';
import { rankLayoutCandidates, scoreGeneratedCandidate, scoreTemplateForImages } from '../justified/rankLayouts';
import { vudadOrororTemplatesByCount } from './templatePool';

export interface FitOptions {
  policy: LayoutFitPolicy;
  gapX: number;
  gapY: number;
}

const orientationMismatchThreshold = 0.3;

/** Whether a slot would hold a photo across its orientation and cut much of it away. */
export function hasOrientationMismatch({ images }: Pick<SpreadTemplate, 'images'>, photos: readonly SizedPhoto[], spreadAspect: number): boolean {
  const { placements, perPhotoCrop } = scoreTemplateForImages({ images }, photos, spreadAspect);
  return images.some(({ id, width, height }) => {
    const photo = photos.find(candidate => candidate.id === placements.get(id));
    if (!photo || perPhotoCrop.get(photo.id)! <= orientationMismatchThreshold) return false;
    const [aspect, slotAspect] = [imageAspect(photo), (width * spreadAspect) / height];
    return (aspect < 0.95 && slotAspect > 1.05) || (aspect > 1.05 && slotAspect < 0.95);
  });
}

/** The template, or a layout that suits the photos better where it would hold one across its orientation. */
export function replaceMismatchedTemplate(
  template: SpreadTemplate,
  photos: readonly SizedPhoto[],
  dimension: BookDimension,
  spreadAspect: number,
  { policy, gapX, gapY }: FitOptions,
): SpreadTemplate {
  const hasSizes = photos.every(({ naturalWidth, naturalHeight }) => naturalWidth > 0 && naturalHeight > 0);
  if (!hasSizes || photos.length > maxGeneratedImages || !hasOrientationMismatch(template, photos, spreadAspect)) return template;

  const strong = generateJustifiedLayouts(photos, spreadAspect, gapX, gapY)
    .map(candidate => ({ candidate, score: scoreGeneratedCandidate(candidate, photos.length, defaultFitTuning) }))
    .filter(({ score }) => score >= defaultFitTuning.genMinCoverage);
  if (strong.length > 0) {
    return candidateToTemplate(strong.reduce((best, next) => (next.score > best.score ? next : best)).candidate, false);
  }
  const [first] = rankLayoutCandidates(photos, vudadOrororTemplatesByCount.get(photos.length) ?? [], template, {
    policy: policy === 'perfect' ? 'perfect' : 'best',
    spreadAspectRatio: spreadAspect,
    projectDimension: dimension,
    gapX,
    gapY,
  }).candidates;
  if (!first || (first.kind === 'template' && hasOrientationMismatch(first.template, photos, spreadAspect))) return template;
  return candidateToTemplate(first, false);
}
