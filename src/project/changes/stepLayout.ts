import type { SpreadTemplate } from '../../types/templates';
import { notify } from '../../window/notify';
import type { ProjectStore } from '../projectStore';
import { placedOn } from '../derived';
import { chooseSpreadTemplate } from './applyTemplate';
import { listCurrentLayouts, positionOf, withCount } from './listLayouts';
import { currentSpread } from './spreadRecords';

/**
 * Gives the current spread the next or previous layout of those that the templates tray lists for spreads. One after
 * the other they are one undo step. On a spread without photos the layouts for another number of photos follow the last one.
 */
export function stepLayout(store: ProjectStore, direction: 'next' | 'previous'): void {
  const { view } = store;
  const spread = currentSpread(store);
  if (!spread || spread.isCover) return;
  const { layoutFilters: before, partInHand, sidePanelTab } = view.getState();
  const staysInList = before.tab === 'spread' && (!before.ownFor || (partInHand === 'sidePanel' && sidePanelTab === 'templates'));
  const filters = staysInList ? before : { ...before, tab: 'spread' as const, ownFor: null };
  const { templates, count } = listCurrentLayouts(store, spread, filters);
  const position = positionOf(templates, spread, 'spread');
  const isNext = direction === 'next';
  const wraps = position === (isNext ? templates.length - 1 : 0);

  const isFree = placedOn(store.project, spread).length === 0;
  const other = wraps && isFree && count !== 'all' ? withOtherCount() : undefined;
  view.setState({ sidePanelTab: 'templates', preview: null, layoutFilters: other ? withCount(store, spread, filters, other.images.length) : filters });
  const template = other ?? templates.at(position < 0 ? (isNext ? 0 : -1) : (position + (isNext ? 1 : -1)) % templates.length);
  if (!template || template === templates[position]) return; // the only one: applied again, it would reset the crops
  if (wraps && !other && templates.length > 1) {
    notify('info', isNext ? 'Reached end of templates, wrapping to beginning' : 'Reached beginning of templates, wrapping to end', { id: 'templates-wrapped' });
  }
  void chooseSpreadTemplate(store, template, spread.id, { step: `layouts of ${spread.id}` });

  /** The first layout with the next number of photos. */
  function withOtherCount(): SpreadTemplate | undefined {
    const { templates: all } = listCurrentLayouts(store, spread!, withCount(store, spread!, filters, 'all'));
    const counts = [...new Set(all.map(({ images }) => images.length))].toSorted((a, b) => a - b);
    const next = counts.at((counts.indexOf(count as number) + (isNext ? 1 : -1)) % counts.length);
    return next === count ? undefined : all.find(({ images }) => images.length === next);
  }
}
