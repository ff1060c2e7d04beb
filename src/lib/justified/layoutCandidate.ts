import type { PlaceholderRect, SpreadTemplate } from '../../types/templates';
import type { Cell } from './cells';
import type { JustifiedVariant } from './variants';

/** Pixels. Callers give 1000 x 1000 for a photo of unknown size. */
export interface PhotoDimensions {
  naturalWidth: number;
  naturalHeight: number;
}

export interface SizedPhoto extends PhotoDimensions {
  id: string;
}

export interface CandidateMetrics {
  /** The largest crop of any photo, and the mean of all, 0..1. */
  worstCrop: number;
  meanCrop: number;
  /** The share of the spread that photos cover. */
  coverage: number;
  foldCrossings: number;
}

/** A layout made for the photos: slot i holds photo i. */
export interface GeneratedCandidate {
  kind: 'generated';
  variant: JustifiedVariant;
  cells: readonly PlaceholderRect[];
  metrics: CandidateMetrics;
}

export interface TemplateCandidate {
  kind: 'template';
  template: SpreadTemplate;
  /** Slot id to photo id. */
  placements: ReadonlyMap<string, string>;
  metrics: CandidateMetrics;
}

export type LayoutCandidate = GeneratedCandidate | TemplateCandidate;

export function imageAspect({ naturalWidth, naturalHeight }: PhotoDimensions): number {
  const aspect = naturalWidth / naturalHeight;
  return naturalWidth > 0 && naturalHeight > 0 && Number.isFinite(aspect) ? aspect : 1;
}

/** How much of a photo is lost in a frame of another shape, 0..1. */
export const cropAmount = (photoAspect: number, frameAspect: number): number => 1 - Math.min(photoAspect / frameAspect, frameAspect / photoAspect);

/** More than a tenth of the cell lies on either page. */
export const crossesFold = ({ x, width }: Cell): boolean => Math.min(0.5 - x, x + width - 0.5) > 0.1 * width;

export const coverageOf = (cells: readonly Cell[]): number => cells.reduce((total, { width, height }) => total + width * height, 0);
