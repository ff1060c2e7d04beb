import type { BookDimension } from '../../types/templates';
import { isTemplateForDimension } from '../templates/classification';
import { suitsAutomaticBook } from '../templates/lastChoices';
import { createDesignJudge, type FitOptions } from './designJudge';
import { groupGrayscalePhotos } from './grayscaleGroups';
import { aspectOf, buildVudadOrororInstructions, divideIntoSpreads, type VudadOrororInstruction, type VudadOrororPhoto } from './planSpreads';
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
  const templates = vudadOrororTemplatePool.filter(template => isTemplateForDimension(template, dimension) && suitsAutomaticBook(template));
  if (templates.length === 0) {
    console.warn(`[Vudad Ororor] No templates available for ${dimension} project dimension`);
    return [];
  }

  const judge = createDesignJudge(templates, spreadAspect, fit);
  const positions = new Map(photos.map((photo, i) => [photo, i]));
  let preferLarger = true;
  return buildVudadOrororInstructions(divideAll(), judge);

  function divideAll(): VudadOrororPhoto[][] {
    if (photos.every(({ isGrayscale }) => isGrayscale)) return divide(photos);
    const groups = groupGrayscalePhotos(photos).filter(({ indices }) => indices.length > 1 || fillsSpread(photos[indices[0]!]!));
    const grouped = new Set(groups.flatMap(({ indices }) => indices));
    const others = photos.filter((_, i) => !grouped.has(i));
    const spreads = divide(others);
    /** How many of the other photos come before each of their spreads, and how many there are. */
    const boundaries = [0];
    for (const { length } of spreads) boundaries.push(boundaries.at(-1)! + length);

    const blocks: VudadOrororPhoto[][][] = boundaries.map(() => []);
    for (const { indices } of groups) {
      const othersBefore = others.filter(photo => positions.get(photo)! < indices[0]!).length;
      const distances = boundaries.map(boundary => Math.abs(boundary - othersBefore));
      blocks[distances.indexOf(Math.min(...distances))]!.push(...divide(indices.map(i => photos[i]!)));
    }
    return blocks.flatMap((block, i) => [...block, ...spreads.slice(i, i + 1)]);
  }

  /** Whether a lone photo looks well on a spread of its own. Otherwise it stays among its neighbours. */
  function fillsSpread(photo: VudadOrororPhoto): boolean {
    return judge.templatesFor([aspectOf(photo)])[0]!.flaws < 1;
  }

  function divide(part: readonly VudadOrororPhoto[]): VudadOrororPhoto[][] {
    const { spreads, nextPreferLarger } = divideIntoSpreads(part, judge, preferLarger);
    preferLarger = nextPreferLarger;
    return spreads;
  }
}
