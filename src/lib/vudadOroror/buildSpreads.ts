import type { BookDimension } from '../../types/templates';
import { isTemplateForDimension } from '../templates/classification';
import { groupGrayscalePhotos } from './grayscaleGroups';
import { type FitOptions, replaceMismatchedTemplate } from './orientationFit';
import { buildVudadOrororInstructions, divideIntoSpreads, toSizedPhoto, type VudadOrororInstruction, type VudadOrororPhoto } from './planSpreads';
import { vudadOrororTemplatePool } from './templatePool';

/**
 * A run of new spreads for any number of photos, in their order. Black-and-white photos get spreads of their own where
 * they stood among the colour photos. Empty without photos or without a template for books of this shape.
 */
export function buildVudadOrororSpreads(
  photos: readonly VudadOrororPhoto[],
  dimension: BookDimension = 'horizontal',
  spreadAspect = 1.5,
  fit?: FitOptions,
): VudadOrororInstruction[] {
  if (photos.length === 0) return [];
  const templates = vudadOrororTemplatePool.filter(template => isTemplateForDimension(template, dimension));
  if (templates.length === 0) {
    console.warn(`[Vudad Ororor] No templates available for ${dimension} project dimension`);
    return [];
  }

  let preferLarger = true;
  const plan = buildVudadOrororInstructions(divideAll(), templates, spreadAspect);
  if (!fit || fit.policy === 'off') return plan;
  const sizedPhotos = new Map(photos.map(photo => [photo.id, toSizedPhoto(photo)]));
  return plan.map(instruction => {
    const onSpread = instruction.imageIds.map(id => sizedPhotos.get(id)!);
    return { ...instruction, template: replaceMismatchedTemplate(instruction.template, onSpread, dimension, spreadAspect, fit) };
  });

  function divideAll(): VudadOrororPhoto[][] {
    const colour = photos.filter(photo => !photo.isGrayscale);
    if (colour.length === 0 || colour.length === photos.length) return divide(photos);
    const colourSpreads = divide(colour);
    /** How many colour photos come before each colour spread, and how many there are. */
    const boundaries = [0];
    for (const { length } of colourSpreads) boundaries.push(boundaries.at(-1)! + length);

    const blocks: VudadOrororPhoto[][][] = boundaries.map(() => []);
    for (const { indices } of groupGrayscalePhotos(photos)) {
      const colourBefore = photos.slice(0, indices[0]).filter(photo => !photo.isGrayscale).length;
      const distances = boundaries.map(boundary => Math.abs(boundary - colourBefore));
      blocks[distances.indexOf(Math.min(...distances))]!.push(...divide(indices.map(i => photos[i]!)));
    }
    return blocks.flatMap((block, i) => [...block, ...colourSpreads.slice(i, i + 1)]);
  }

  function divide(part: readonly VudadOrororPhoto[]): VudadOrororPhoto[][] {
    const { spreads, nextPreferLarger } = divideIntoSpreads(part, templates, spreadAspect, preferLarger);
    preferLarger = nextPreferLarger;
    return spreads;
  }
}
