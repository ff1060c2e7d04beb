import type { BookDimension, PageSide, PageTemplate, PlaceholderRect, SpreadTemplate } from '../../types/templates';
import { isTemplateForDimension } from '../templates/classification';
import { getPageTemplatesByCount } from '../templates/pageTemplates';
import { withImageAspects, withSlotAspects, type PhotoSize, type WithAspect } from './aspect';
import { assignImagesToSlots, summarizeMatches, type ImagePlacementMode, type MatchStatistics, type SlotAssignment } from './assignImages';

type Template = Pick<SpreadTemplate, 'id' | 'images' | 'classification'>;

export interface TemplateChoice<T extends Template = SpreadTemplate> {
  template: T | null;
  score: number;
  /** `null`: no template suits the photos, and this one only has enough slots. */
  stats?: MatchStatistics | null;
}

interface Candidate<T extends Template> {
  template: T;
  score: number;
  stats: MatchStatistics;
  /** How far the slots reach across the spread, and how much of it they cover. */
  fullness: number;
  sequenceBonus: number;
}

/** Below this average the photos' shapes don't suit the slots at all. */
const minimumAverageScore = 0.3;

export function findBestTemplateForImages<T extends Template>(...args: Parameters<typeof findBestTemplateForImagesWithScore<T>>): T | null {
  return findBestTemplateForImagesWithScore<T>(...args).template;
}

/**
 * The template whose slots suit the photos best. It has as many slots as there are photos, or, when the book's
 * shape has none such, a few more. With `preferVariety` it is one of the best, so that spreads don't all look alike.
 */
export function findBestTemplateForImagesWithScore<T extends Template>(
  photos: readonly PhotoSize[],
  templates: readonly T[],
  dimension: BookDimension,
  spreadAspect = 1.5,
  preferVariety = false,
  mode: ImagePlacementMode = 'balanced',
  random: () => number = Math.random,
): TemplateChoice<T> {
  const suitable = photos.length > 0 ? candidatesFor(photos.length, templates, dimension) : [];
  const [first] = suitable;
  if (!first) return { template: null, score: 0 };
  const withAspects = withImageAspects(photos);
  const positions = new Map(photos.map(({ id }, index) => [id, index]));
  const ranked = suitable.map(template => evaluate(template, withAspects, positions, spreadAspect, mode)).toSorted((a, b) => b.score - a.score);
  const chosen = preferVariety ? pickVaried(ranked, mode, random) : pickFullest(ranked);
  if (chosen.stats.averageScore < minimumAverageScore) return { template: first, score: 0, stats: null };
  return { template: chosen.template, score: chosen.score, stats: chosen.stats };
}

/** The page template of one side with this number of slots that suits the photos best. */
export function findBestPageTemplateForImages(
  photos: readonly PhotoSize[],
  imageCount: number,
  side: PageSide,
  dimension: BookDimension,
  pageAspect = 0.75,
  mode: ImagePlacementMode = 'balanced',
): PageTemplate | null {
  if (photos.length === 0) return null;
  const candidates = getPageTemplatesByCount(dimension, side, imageCount);
  const [first] = candidates;
  if (!first || candidates.length === 1) return first ?? null;
  if (imageCount === 1) return candidates.reduce((best, template) => (singlePhotoScore(template) > singlePhotoScore(best) ? template : best));
  return findBestTemplateForImages(photos, candidates, dimension, pageAspect, false, mode) ?? first;
}

/** A single photo should be large and near the middle of its page. */
function singlePhotoScore({ images: [slot] }: PageTemplate): number {
  if (!slot) return 0;
  const distance = Math.hypot(slot.x + slot.width / 2 - 0.5, slot.y + slot.height / 2 - 0.5);
  return 0.7 * slot.width * slot.height + 0.3 * (1 - distance / 0.707);
}

function candidatesFor<T extends Template>(count: number, templates: readonly T[], dimension: BookDimension): T[] {
  const offered = templates.filter(template => template.images.length >= count && isTemplateForDimension(template, dimension));
  const exact = offered.filter(template => template.images.length === count);
  if (exact.length > 0 || offered.length === 0) return exact;
  return [offered.reduce((fewest, template) => (template.images.length < fewest.images.length ? template : fewest))];
}

function evaluate<T extends Template>(
  template: T,
  photos: readonly (PhotoSize & WithAspect)[],
  positions: ReadonlyMap<string, number>,
  spreadAspect: number,
  mode: ImagePlacementMode,
): Candidate<T> {
  const slots = withSlotAspects(template.images, spreadAspect);
  const assignment = assignImagesToSlots(photos, slots, mode, positions);
  const stats = summarizeMatches(assignment, photos, slots);
  const fullness = fullnessOf(slots);
  const sequenceBonus = mode === 'balanced' && assignment.size > 1 ? sequenceAlignment(photos, slots, assignment, positions) : 0;
  const poorShapes = stats.poorMatches > 0 ? 8 * stats.poorMatches + 15 * (1 - stats.averageScore) : 0;
  const goodShapes = 3 * stats.perfectMatches + 2 * stats.goodMatches + 10 * stats.averageScore;
  return { template, score: goodShapes - poorShapes + 2 * fullness + sequenceBonus, stats, fullness, sequenceBonus };
}

function fullnessOf(slots: readonly PlaceholderRect[]): number {
  if (slots.length === 0) return 0;
  const width = Math.max(...slots.map(slot => slot.x + slot.width)) - Math.min(...slots.map(slot => slot.x));
  const area = slots.reduce((sum, slot) => sum + slot.width * slot.height, 0);
  return 0.6 * width + 0.4 * area;
}

/** 0..3: how well the slots, as listed, follow the photos: in their order, in their shapes, and in how the shapes change. */
function sequenceAlignment(
  photos: readonly (PhotoSize & WithAspect)[],
  slots: readonly (PlaceholderRect & WithAspect)[],
  assignment: SlotAssignment,
  positions: ReadonlyMap<string, number>,
): number {
  const order = slots.flatMap(slot => positions.get(assignment.get(slot.id) ?? '') ?? []);
  const rising = order.filter((position, index) => index > 0 && position > order[index - 1]!).length;
  const length = Math.min(photos.length, slots.length);
  const shapeOf = (index: number) => ({ photo: photos[index]!.aspectRatio, slot: slots[index]!.aspectRatio });
  let sameShapes = 0;
  let sameTrends = 0;
  for (let index = 0; index < length; index++) {
    const { photo, slot } = shapeOf(index);
    if (photo.category === slot.category) sameShapes++;
    if (index === 0) continue;
    const before = shapeOf(index - 1);
    if (Math.sign(photo.ratio - before.photo.ratio) === Math.sign(slot.ratio - before.slot.ratio)) sameTrends++;
  }
  return rising / (order.length - 1) + sameShapes / length + sameTrends / (length - 1);
}

function pickFullest<T extends Template>(ranked: readonly Candidate<T>[]): Candidate<T> {
  const best = ranked[0]!;
  return ranked
    .filter(candidate => best.score - candidate.score < 0.01)
    .reduce((fullest, candidate) => (candidate.fullness > fullest.fullness ? candidate : fullest));
}

/** One of the few best at random, the better ones more often. */
function pickVaried<T extends Template>(ranked: readonly Candidate<T>[], mode: ImagePlacementMode, random: () => number): Candidate<T> {
  const best = ranked[0]!;
  const lowestScore = best.score - 0.25 * Math.abs(best.score);
  let pool = ranked.filter(({ score, stats }) => score >= lowestScore && stats.averageScore >= minimumAverageScore).slice(0, 5);
  if (mode === 'balanced') {
    const highestBonus = Math.max(...pool.map(candidate => candidate.sequenceBonus));
    pool = pool.filter(candidate => candidate.sequenceBonus >= highestBonus - 0.5);
  }
  const last = pool.at(-1);
  if (!last) return best;
  const weightOf = (candidate: Candidate<T>) => candidate.score - last.score + 1;
  let remainder = random() * pool.reduce((sum, candidate) => sum + weightOf(candidate), 0);
  return pool.find(candidate => (remainder -= weightOf(candidate)) <= 0) ?? pool[0]!;
}
