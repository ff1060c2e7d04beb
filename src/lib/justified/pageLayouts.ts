import type { BookDimension, PageSide, PageTemplate, SpreadTemplate } from '../../types/templates';
import type { ImagePlacementMode } from '../matching/assignImages';
import { findBestPageTemplateForImages } from '../matching/chooseTemplate';
import { getPageTemplatesByCount } from '../templates/pageTemplates';
import type { LayoutFitPolicy } from './fitPolicy';
import { defaultFitTuning, type FitTuning } from './fitTuning';
import { generateJustifiedLayouts } from './generateLayouts';
import { type GeneratedCandidate, type LayoutCandidate, type PhotoDimensions, type SizedPhoto } from './layoutCandidate';
import { pageBoxArea, pageBoxToPage, pageFitFrame, type PageGeometry } from './pageFrame';
import { rankLayoutCandidates } from './rankLayouts';

/** A page has no fold to keep clear. */
export const pageFitTuning: FitTuning = { ...defaultFitTuning, foldPenalty: 0 };

const maxPageImages = 25;

export interface PageChoiceOptions {
  geometry: PageGeometry;
  projectDimension: BookDimension;
  placementMode: ImagePlacementMode;
  /** Whether layouts made for the photos may be offered beside the page templates. */
  justified: boolean;
}

/** Justified layouts of one page, in fractions of the page. */
export function generatePageLayouts(photos: readonly PhotoDimensions[], side: PageSide, geometry: PageGeometry): GeneratedCandidate[] {
  const frame = pageFitFrame(geometry);
  if (!frame || photos.length > maxPageImages) return [];
  const { spreadAspectRatio, gapX, gapY } = pageBoxArea(frame);
  const layouts = generateJustifiedLayouts(photos, spreadAspectRatio, gapX, gapY, pageFitTuning, pageFitTuning.edgeSnapMaxCrop, true);
  return layouts.map(candidate => ({
    ...candidate,
    cells: candidate.cells.map(cell => pageBoxToPage(cell, side, frame)),
    metrics: { ...candidate.metrics, coverage: candidate.metrics.coverage * frame.boxFrac, foldCrossings: 0 },
  }));
}

export function getPageTemplateCandidates(projectDimension: BookDimension, side: PageSide, count: number): SpreadTemplate[] {
  return getPageTemplatesByCount(projectDimension, side, count).map(plainTemplate);
}

/** Which layouts suit the photos of one page, best first. */
export function pageLayoutCandidates(
  photos: readonly SizedPhoto[],
  side: PageSide,
  { policy, ...options }: PageChoiceOptions & { policy: Exclude<LayoutFitPolicy, 'off'> },
): LayoutCandidate[] {
  const frame = pageFitFrame(options.geometry);
  if (!frame || photos.length === 0) return [];
  const templates = getPageTemplateCandidates(options.projectDimension, side, photos.length);
  return rankLayoutCandidates(photos, templates, classicChoice(photos, side, frame.pageAR, options), {
    policy,
    spreadAspectRatio: frame.pageAR,
    projectDimension: options.projectDimension,
    gapX: frame.gapX,
    gapY: frame.gapY,
    tuning: { foldPenalty: 0 },
    generated: options.justified ? generatePageLayouts(photos, side, options.geometry) : [],
  }).candidates;
}

function classicChoice(
  photos: readonly SizedPhoto[],
  side: PageSide,
  pageAspect: number,
  { projectDimension, placementMode }: PageChoiceOptions,
): SpreadTemplate | null {
  const template = findBestPageTemplateForImages(photos, photos.length, side, projectDimension, pageAspect, placementMode);
  return template && plainTemplate(template);
}

const plainTemplate = ({ id, name, images, classification }: PageTemplate): SpreadTemplate => ({ id, name, images, classification });
