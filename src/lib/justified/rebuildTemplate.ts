import type { PlaceholderRect, SpreadTemplate } from '../../types/templates';
import { isOnLeftHalf, liesAcrossFold } from '../templates/fold';
import { type Cell, type LayoutArea, layoutArea } from './cells';
import { snapLayoutToEdges } from './edgeSnapping';
import { defaultFitTuning } from './fitTuning';
import { candidateToTemplate, generatedTemplateName, generatedTemplatePrefix, isGeneratedTemplateId } from './generatedTemplates';
import { generateJustifiedLayouts } from './generateLayouts';
import { type GeneratedCandidate, imageAspect, type PhotoDimensions } from './layoutCandidate';
import { keepsGutterRelation, layoutDistance, maxLayoutDistance } from './layoutDistance';
import { refitLayoutToAspects } from './refitLayout';
import { perPageVariants } from './variants';

/**
 * A spread's generated layout made anew, for other photos or another gap, under the ids of its slots. With the present
 * cells the result stays the same arrangement to the eye, or there is none; the answer's id names its variant, which
 * may have changed. Without them any layout of the same variant will do.
 */
export function rebuildJustifiedTemplate(
  templateId: string,
  photos: readonly PhotoDimensions[],
  spreadAspectRatio: number,
  gapX: number,
  gapY: number,
  slotIds: readonly string[],
  currentCells?: readonly Cell[] | null,
): SpreadTemplate | null {
  if (!isGeneratedTemplateId(templateId) || slotIds.length !== photos.length) return null;
  const variant = templateId.slice(generatedTemplatePrefix.length);
  const candidates = generateJustifiedLayouts(photos, spreadAspectRatio, gapX, gapY);
  const sameVariant = candidates.find(candidate => candidate.variant === variant);
  const toTemplate = (candidate: GeneratedCandidate): SpreadTemplate => withSlotIds(candidateToTemplate(candidate, false), slotIds);

  if (!currentCells) {
    const candidate = sameVariant ?? candidates[0];
    return candidate ? toTemplate(candidate) : null;
  }
  const distance = (candidate: GeneratedCandidate): number => layoutDistance(candidate.cells, currentCells);
  const nearest = candidates.reduce<GeneratedCandidate | undefined>(
    (best, candidate) => (best && distance(best) <= distance(candidate) ? best : candidate),
    undefined,
  );
  const fresh = sameVariant ?? nearest;
  if (fresh && distance(fresh) <= maxLayoutDistance && keepsGutterRelation(fresh.cells, currentCells, gapX)) return toTemplate(fresh);

  const refitted = refitGeneratedCells(variant, currentCells, photos.map(imageAspect), layoutArea(spreadAspectRatio, gapX, gapY));
  if (refitted) {
    const images = refitted.map((cell, i) => ({ ...cell, id: slotIds[i]! }));
    return { id: templateId, name: generatedTemplateName(variant), images, classification: ['ALL'] };
  }
  return nearest && distance(nearest) <= maxLayoutDistance ? toTemplate(nearest) : null;
}

function refitGeneratedCells<C extends Cell>(variant: string, cells: readonly C[], aspects: readonly number[], area: LayoutArea): C[] | null {
  const refitted = refitLayoutToAspects(cells, aspects, area);
  if (!refitted) return null;
  const byPage = perPageVariants.has(variant) && !refitted.some(liesAcrossFold) && refitted.some(isOnLeftHalf) && !refitted.every(isOnLeftHalf);
  return snapLayoutToEdges(refitted, { area, byPage, tuning: defaultFitTuning, cropLimit: defaultFitTuning.edgeSnapMaxCrop }).cells;
}

function withSlotIds(template: SpreadTemplate, slotIds: readonly string[]): SpreadTemplate {
  return { ...template, images: template.images.map((slot, i): PlaceholderRect => ({ ...slot, id: slotIds[i]! })) };
}
