import { getPageTemplateCandidates } from '../../lib/justified/pageLayouts';
import { parseFavoriteLayout, parseFavoritePageLayout } from '../../lib/matching/favorites';
import { pageOfSlot } from '../../lib/spreads/pageMode';
import { dimensionToClassification, isTemplateForDimension } from '../../lib/templates/classification';
import { spreadSlotToPage } from '../../lib/templates/fold';
import { looksLike, offeredTemplates } from '../../lib/templates/offeredTemplates';
import { getMaxPageTemplateSize } from '../../lib/templates/pageTemplates';
import { userSetting } from '../../settings/userSettings';
import type { Spread } from '../../types/spreads';
import type { PlaceholderRect, SpreadTemplate } from '../../types/templates';
import { type CustomTemplates, customTemplates } from '../customTemplates';
import { bookShape, placedOn } from '../derived';
import type { LayoutCount, LayoutFilters } from '../editorView';
import type { ProjectStore } from '../projectStore';
import { maxTemplateSize, slotsOf } from '../spreadLayouts';
import { placedOnPage } from './layOutPages';
import { fitTemplates, type LayoutBook, justifiedPageTemplates, justifiedTemplates, pageFitTemplates } from './suggestLayouts';

export interface LayoutList {
  templates: readonly SpreadTemplate[];
  /** The number of photos that they take. */
  count: LayoutCount;
  /** They are ranked for the photos that are there. */
  isRanked: boolean;
}

export interface LayoutSources {
  favorites: readonly string[];
  own: CustomTemplates;
}

/** The layouts to choose from for a spread, as the templates tray shows them. */
export function listLayouts(book: LayoutBook, spread: Spread, filters: LayoutFilters, { favorites, own }: LayoutSources): LayoutList {
  const { tab, favoritesOnly, ownFor } = filters;
  const { dimension } = bookShape(book.project);
  const photoCount = photosOf(book, spread, tab);
  const chosen = chosenCount(filters, photoCount);

  const mayRank = !favoritesOnly && !ownFor && (!chosen || chosen.count === chosen.photoCount);
  const ranked = !mayRank ? [] : tab === 'spread' ? fitTemplates(book, spread) : pageFitTemplates(book, spread, tab);
  if (ranked.length > 0) return { templates: ranked, count: photoCount, isRanked: true };

  const slotCount = shownSlots(spread, tab).length;
  const usual = slotCount > 0 && slotCount <= maxTemplateSize && !ownFor ? slotCount : 'all'; // one's own are few
  const count = chosen?.count ?? usual;
  return { templates: listed().filter(({ images }) => count === 'all' || images.length === count), count, isRanked: false };

  function listed(): readonly SpreadTemplate[] {
    if (ownFor) {
      const layouts = tab === 'spread' ? own.spreadLayouts : own.pageLayouts.filter(({ side }) => side === tab);
      return layouts.filter(layout => isTemplateForDimension(layout, ownFor));
    }
    const builtIn = tab === 'spread' ? offeredTemplates(dimension) : allPageLayouts();
    if (favoritesOnly) return [...builtIn.filter(({ id }) => favorites.includes(id)), ...favoriteLayouts()];
    if (count !== photoCount) return builtIn;
    return [...builtIn, ...(tab === 'spread' ? justifiedTemplates(book, spread) : justifiedPageTemplates(book, spread, tab))];
  }

  function allPageLayouts(): readonly SpreadTemplate[] {
    if (tab === 'spread') return [];
    if (count !== 'all') return getPageTemplateCandidates(dimension, tab, count);
    return Array.from({ length: getMaxPageTemplateSize(dimension, tab) }, (_, index) => getPageTemplateCandidates(dimension, tab, index + 1)).flat();
  }

  /** Those that hold their layout in their id. */
  function favoriteLayouts(): readonly SpreadTemplate[] {
    const layouts = favorites.flatMap(id => {
      if (tab === 'spread') return parseFavoriteLayout(id) ?? [];
      const layout = parseFavoritePageLayout(id);
      return layout?.side === tab ? layout : [];
    });
    return layouts.filter(layout => layout.dimension === dimensionToClassification(dimension));
  }
}

/** The same for the spread on screen, from the stores. */
export function listCurrentLayouts({ project, view }: ProjectStore, spread: Spread, filters = view.getState().layoutFilters): LayoutList {
  return listLayouts({ project }, spread, filters, { favorites: userSetting('favoriteTemplates'), own: customTemplates() });
}

/** The filters with a count that the user chose. */
export function withCount(book: LayoutBook, spread: Spread, filters: LayoutFilters, count: LayoutCount): LayoutFilters {
  const { tab } = filters;
  return { ...filters, count: { count, photoCount: photosOf(book, spread, tab), tab } };
}

function chosenCount({ count: choice, tab }: LayoutFilters, photoCount: number): LayoutFilters['count'] {
  if (choice?.tab !== tab) return null;
  const haveLeftForIt = photoCount < choice.photoCount && photoCount === choice.count;
  return choice.photoCount === photoCount || haveLeftForIt ? choice : null;
}

function photosOf({ project }: LayoutBook, spread: Spread, tab: LayoutFilters['tab']): number {
  return (tab === 'spread' ? placedOn(project, spread) : placedOnPage(project, spread, tab)).length;
}

/** The slots of a spread, or of one page in fractions of it. */
function shownSlots(spread: Spread, tab: LayoutFilters['tab']): readonly PlaceholderRect[] {
  const slots = slotsOf(spread);
  return tab === 'spread' ? slots : slots.filter(slot => pageOfSlot(slot) === tab).map(slot => spreadSlotToPage(slot, tab));
}

/** Where the present layout of a spread or page stands in a list; -1 when it isn't there. Several may look alike: then its id decides. */
export function positionOf(templates: readonly SpreadTemplate[], spread: Spread, tab: LayoutFilters['tab']): number {
  const slots = shownSlots(spread, tab);
  const id = tab === 'spread' ? spread.templateId : spread[tab === 'left' ? 'leftPageTemplateId' : 'rightPageTemplateId'];
  const named = templates.findIndex(template => template.id === id);
  if (named >= 0 && looksLike(templates[named]!.images, slots)) return named;
  const alike = slots.length > 0 ? templates.findIndex(({ images }) => looksLike(images, slots)) : -1;
  return alike >= 0 ? alike : named;
}
