import { fillingCandidates } from '../../lib/justified/fillingCandidates';
import { candidateToTemplate, closeFoldGap, generatedTemplatePrefix, isGeneratedTemplateId } from '../../lib/justified/generatedTemplates';
import { pickTemplateForImages, pickVariedCandidate } from '../../lib/justified/pickTemplate';
import { rankLayoutCandidates } from '../../lib/justified/rankLayouts';
import { findBestTemplateForImages } from '../../lib/matching/chooseTemplate';
import { carryOverColorFills } from '../../lib/spreads/carryOverColorFills';
import { withoutPageMode } from '../../lib/spreads/pageMode';
import { allSpreadTemplates } from '../../lib/templates/catalogue';
import { snapGutterEdges } from '../../lib/templates/adjustLayoutForGap';
import { offeredTemplates } from '../../lib/templates/offeredTemplates';
import { userSetting } from '../../settings/userSettings';
import type { ImageFile } from '../../types/photos';
import type { Spread } from '../../types/spreads';
import type { PlaceholderRect, SpreadTemplate } from '../../types/templates';
import { bookShape } from '../derived';
import { type Guest, seatPhotos, sizedPhotos } from './seatPhotos';
import { type Book, withLayout } from './spreadRecords';

/** The layout for photos on a whole spread, as the user's fit policy says; nothing when no layout takes so many. */
export function chooseTemplate({ project }: Book, photos: readonly ImageFile[]): SpreadTemplate | undefined {
  const { dimension, spreadAspect, gaps } = bookShape(project);
  const chosen = pickTemplateForImages(sizedPhotos(photos), offeredTemplates(dimension), {
    policy: userSetting('layoutFitPolicy'),
    projectDimension: dimension,
    spreadAspectRatio: spreadAspect,
    preferVariety: true,
    placementMode: 'balanced',
    ...gaps,
  });
  return chosen ?? allSpreadTemplates.find(template => photos.length > 0 && template.images.length === photos.length);
}

/**
 * The layout for the photos that stay when others leave a spread, in the order of their slots. It leaves no more of the
 * spread blank than it must. A justified spread stays of its kind as long as no better template is left for so many photos.
 */
export function chooseTemplateForRemaining({ project }: Book, photos: readonly ImageFile[], currentTemplateId: string): SpreadTemplate | undefined {
  const { dimension, spreadAspect, gaps } = bookShape(project);
  const sized = sizedPhotos(photos);
  const offered = offeredTemplates(dimension);
  const classicAmong = (templates: readonly SpreadTemplate[]) =>
    findBestTemplateForImages(sized, templates, dimension, spreadAspect, false, 'balanced') ?? undefined;
  const classic = classicAmong(offered);
  const policy = userSetting('layoutFitPolicy');
  const ranking = rankLayoutCandidates(sized, offered, classic ?? null, {
    policy: policy === 'off' ? 'best' : policy,
    projectDimension: dimension,
    spreadAspectRatio: spreadAspect,
    ...gaps,
    ...(policy === 'off' && { generated: [] }),
  });
  const candidates = fillingCandidates(ranking.candidates);
  if (policy === 'off') return classicAmong(candidates.flatMap(candidate => (candidate.kind === 'template' ? candidate.template : []))) ?? classic;

  const sameKind = candidates.findIndex(candidate => candidate.kind === 'generated' && generatedTemplatePrefix + candidate.variant === currentTemplateId);
  const lastTemplate = candidates.findLastIndex(({ kind }) => kind === 'template');
  const staysOfItsKind = sameKind >= 0 && (lastTemplate < 0 || sameKind < lastTemplate);
  const candidate = staysOfItsKind ? candidates[sameKind] : pickVariedCandidate(candidates);
  return candidate ? candidateToTemplate(candidate, false) : classic;
}

/** What a spread must keep as its own layout when it takes the template's slots as they are. Photos that meet at the fold go on doing so. */
export function ownLayout(
  { project }: Pick<Book, 'project'>,
  { id, images }: Pick<SpreadTemplate, 'id' | 'images'>,
  { gutterGapRemoved = false }: Pick<Spread, 'gutterGapRemoved'>,
): readonly PlaceholderRect[] | null {
  if (isGeneratedTemplateId(id)) return gutterGapRemoved ? closeFoldGap(images, bookShape(project).gaps.gapX) : images;
  return gutterGapRemoved ? snapGutterEdges(images, project.imageGap) : null;
}

/** A spread with a template and photos in it. */
export function layOutSpread(book: Book, spread: Spread, template: SpreadTemplate, guests: readonly Guest[]): Spread {
  const layout = ownLayout(book, template, spread);
  const images = seatPhotos(book.project, layout ?? template.images, guests, { inOrder: isGeneratedTemplateId(template.id) });
  return withLayout({ ...withoutPageMode(spread), templateId: template.id, images: carryOverColorFills(spread.images, images) }, layout);
}
