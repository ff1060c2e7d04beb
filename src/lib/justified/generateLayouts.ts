import { isOnLeftHalf, liesAcrossFold } from '../templates/fold';
import { boundsOf, type Cell, type LayoutArea, layoutArea, sameCells, sum } from './cells';
import { scaleCells, snapLayoutToEdges } from './edgeSnapping';
import { defaultFitTuning, type FitTuning } from './fitTuning';
import { moveSeamToFold } from './foldSeam';
import { coverageOf, crossesFold, type GeneratedCandidate, imageAspect, type PhotoDimensions } from './layoutCandidate';
import { fitCellGroup, relativeShapes } from './layoutTree';
import { buildArrangements, type JustifiedVariant, perPageVariants, variantLabels } from './variants';

const maxGeneratedImages = 26;

/** Layouts with a photo thinner than this, in heights of the spread, are left out while enough others remain. */
const minCellSide = 0.11;

/** Thinner than this, nobody would see a photo in print: no layout may do that to one. */
const leastVisibleSide = 0.02;
const galleryScale = 0.85;

/** Lists by what they were made from, oldest first. */
const generatedLayoutCache = new Map<string, readonly GeneratedCandidate[]>();
const maxCachedLists = 12;

/**
 * Layouts in which every photo keeps its shape, best first. `gapX` and `gapY` are the image gap in fractions of the
 * spread's width and height; `single` means that the area is one page, without a fold.
 */
export function generateJustifiedLayouts(
  photos: readonly PhotoDimensions[],
  spreadAspectRatio: number,
  gapX = 0,
  gapY = 0,
  tuning = defaultFitTuning,
  cropLimit = tuning.edgeSnapMaxCrop,
  single = false,
): readonly GeneratedCandidate[] {
  if (photos.length === 0 || photos.length > maxGeneratedImages) return [];
  const area = layoutArea(spreadAspectRatio, gapX, gapY);
  const aspects = photos.map(imageAspect);
  const key = [
    area.spreadAspectRatio.toFixed(5),
    area.gapX.toFixed(6),
    area.gapY.toFixed(6),
    cropLimit,
    tuning === defaultFitTuning ? 'd' : Object.values(tuning).join(),
    single ? 'single' : 'spread',
    ...aspects.map(aspect => aspect.toFixed(5)),
  ].join('|');
  const cached = generatedLayoutCache.get(key);
  if (cached) return cached;

  const layouts = generate(aspects, area, tuning, cropLimit, single);
  generatedLayoutCache.set(key, layouts);
  if (generatedLayoutCache.size > maxCachedLists) generatedLayoutCache.delete(generatedLayoutCache.keys().next().value!);
  return layouts;
}

function generate(aspects: readonly number[], area: LayoutArea, tuning: FitTuning, cropLimit: number, single: boolean): GeneratedCandidate[] {
  const arrangements = buildArrangements(aspects, area, single);
  const shapes = relativeShapes(aspects, area);
  const candidates: GeneratedCandidate[] = [];
  const seen = new Set<string>();
  for (const variant of Object.keys(variantLabels) as JustifiedVariant[]) {
    const arranged = arrangements[variant];
    if (arranged?.length !== aspects.length) continue;
    const byPage = perPageVariants.has(variant);
    const snapped = snapLayoutToEdges(arranged, { area, byPage, tuning, cropLimit });
    const { cells, crops } = (single || byPage ? null : moveSeamToFold(snapped.cells, shapes, area, cropLimit)) ?? snapped;
    const shape = cells.map(({ x, y, width, height }) => [x, y, width, height].map(value => value.toFixed(3)).join()).join(';');
    if (seen.has(shape)) continue;
    seen.add(shape);
    candidates.push({
      kind: 'generated',
      variant,
      cells: cells.map((cell, i) => ({ id: `fit-${i}`, ...cell })),
      metrics: {
        worstCrop: Math.max(...crops),
        meanCrop: sum(crops) / crops.length,
        coverage: coverageOf(cells),
        foldCrossings: cells.filter(crossesFold).length,
      },
    });
  }

  const score = ({ metrics }: GeneratedCandidate): number => metrics.coverage - (tuning.foldPenalty * metrics.foldCrossings) / aspects.length;
  const different: GeneratedCandidate[] = [];
  for (const candidate of candidates.sort((a, b) => score(b) - score(a))) {
    if (!different.some(earlier => sameCells(candidate.cells, earlier.cells, 0.02))) different.push(candidate);
  }
  if (different[0]) different.push(galleryInset(different[0], area, single));

  const inArea = different.filter(({ cells }) => isInArea(cells)); // large gaps can push rows off it
  const withCellsOf = (side: number): GeneratedCandidate[] =>
    inArea.filter(({ cells }) => cells.every(({ width, height }) => Math.min(width * area.spreadAspectRatio, height) >= side));
  const roomy = withCellsOf(minCellSide);
  return roomy.length >= 3 ? roomy : withCellsOf(leastVisibleSide);
}

function isInArea(cells: readonly Cell[]): boolean {
  const { left, right, top, bottom } = boundsOf(cells);
  return Math.min(left, top, 1 - right, 1 - bottom) > -1e-3;
}

/** The same layout with a wide margin around it, on each page where none of its photos lies across the fold. */
function galleryInset(best: GeneratedCandidate, area: LayoutArea, single: boolean): GeneratedCandidate {
  const { cells } = best;
  const byPage = !single && !cells.some(liesAcrossFold) && cells.some(isOnLeftHalf) && !cells.every(isOnLeftHalf);
  const groups = byPage ? [cells.filter(isOnLeftHalf), cells.filter(cell => !isOnLeftHalf(cell))] : [cells];
  const inset = new Map(groups.flatMap(group => shrink(group, area)).map(cell => [cell.id, cell]));
  const moved = cells.map(({ id }) => inset.get(id)!);
  return {
    kind: 'generated',
    variant: 'gallery',
    cells: moved,
    metrics: {
      ...best.metrics,
      coverage: best.metrics.coverage * galleryScale ** 2,
      foldCrossings: moved.filter(crossesFold).length,
    },
  };
}

function shrink<C extends Cell>(cells: readonly C[], area: LayoutArea): C[] {
  const { left, right, top, bottom } = boundsOf(cells);
  const centre = { x: (left + right) / 2, y: (top + bottom) / 2 };
  const group = fitCellGroup(cells, area);
  const fills = group && Math.abs(group.p * (right - left) + group.q - (bottom - top)) < 0.01; // a row may be narrower than the others
  return fills ? group.layAt((right - left) * galleryScale, centre.x, centre.y) : scaleCells(cells, galleryScale, centre);
}
