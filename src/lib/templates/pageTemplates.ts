import type { Spread } from '../../types/spreads';
import type { BookDimension, PageSide, PageTemplate, PlaceholderRect, SpreadTemplate } from '../../types/templates';
import { timeId } from '../timeId';
import { isTemplateForDimension } from './classification';
import { isPlaceholderOnLeftPage, isPlaceholderOnRightPage, pageSlotToSpread } from './fold';
import { getTemplateMetadata } from './metadata';
import { numbered } from './numberedSlots';
import { looksLike } from './offeredTemplates';
import { allPageTemplates } from './pages/allPageTemplates';

/** The layout of a whole spread, wherever its slots come from. */
export type SpreadLayout = Pick<SpreadTemplate, 'id' | 'name' | 'images' | 'classification'>;

export const noOtherTemplate = 'Could not find next template';

export type CycleResult = { success: true; newTemplate: SpreadLayout; page: PageSide } | { success: false; message: string };

const sides = {
  left: { isOnPage: isPlaceholderOnLeftPage, pageId: 'leftPageTemplateId', count: 'leftImageCount' },
  right: { isOnPage: isPlaceholderOnRightPage, pageId: 'rightPageTemplateId', count: 'rightImageCount' },
} as const;

export function getPageTemplatesByCount(dimension: BookDimension, side: PageSide, imageCount: number): PageTemplate[] {
  return pageTemplatesFor(dimension, side).filter(template => template.imageCount === imageCount);
}

export function getPageTemplateById(id: string): PageTemplate | undefined {
  return allPageTemplates.find(template => template.id === id);
}

/** The most photos that one page can take; 0 without any page template. */
export function getMaxPageTemplateSize(dimension: BookDimension, side: PageSide): number {
  return Math.max(0, ...pageTemplatesFor(dimension, side).map(template => template.imageCount));
}

function pageTemplatesFor(dimension: BookDimension, side: PageSide): PageTemplate[] {
  return allPageTemplates.filter(template => template.id.endsWith(`-${side}`) && isTemplateForDimension(template, dimension));
}

/** A page template in its half of the spread. */
export function convertPageTemplateToSpread({ id, name, images, classification }: PageTemplate, side: PageSide): SpreadLayout {
  return { id, name, images: images.map(slot => pageSlotToSpread(slot, side)), classification };
}

/**
 * A spread from a new left page, a new right page or both, each already in its half of the spread.
 * The page that stays keeps its slot ids, so its photos stay where they are.
 */
export function combinePageTemplates(
  leftPage: Pick<SpreadLayout, 'images'> | null,
  rightPage: Pick<SpreadLayout, 'images'> | null,
  base: Pick<SpreadLayout, 'images' | 'classification'>,
): SpreadLayout {
  const left = leftPage?.images ?? base.images.filter(isPlaceholderOnLeftPage);
  const right = rightPage?.images ?? base.images.filter(isPlaceholderOnRightPage);
  return {
    id: `combined-${timeId()}`,
    name: 'Combined Page Templates',
    images: joinPages(),
    classification: base.classification,
  };

  function joinPages(): PlaceholderRect[] {
    if (leftPage && rightPage) return numbered([...left, ...right]);
    return leftPage ? [...renamed(left, 'left', right), ...right] : [...left, ...renamed(right, 'right', left)];
  }
}

function renamed(slots: readonly PlaceholderRect[], side: PageSide, kept: readonly PlaceholderRect[]): PlaceholderRect[] {
  const used = new Set(kept.map(slot => slot.id));
  return slots.map((slot, index) => {
    const name = `${side}-img${index + 1}`;
    let id = name;
    for (let copy = 2; used.has(id); copy++) id = `${name}-${copy}`;
    used.add(id);
    return { ...slot, id };
  });
}

/**
 * From a position in the list on, the next layout (`step` 1) or the one before (-1) that looks other than the slots on that page of the
 * spread. Of several that look alike only the first is ever reached, so that stepping back returns to where one was.
 */
export function nextPageTemplate<Layout extends Pick<SpreadTemplate, 'images'>>(
  templates: readonly Layout[],
  position: number,
  step: 1 | -1,
  { side, slots }: { side: PageSide; slots: readonly PlaceholderRect[] },
): Layout | undefined {
  const different: Layout[] = [];
  for (const template of templates) {
    const onSpread = template.images.map(slot => pageSlotToSpread(slot, side));
    if (!different.some(earlier => pageLooksLike(earlier, side, onSpread))) different.push(template);
  }
  const inOrder = templates.map((_, index) => templates.at((position + step * (index + 1)) % templates.length)!);
  return inOrder.find(template => different.includes(template) && !pageLooksLike(template, side, slots));
}

function pageLooksLike({ images }: Pick<SpreadTemplate, 'images'>, side: PageSide, slots: readonly PlaceholderRect[]): boolean {
  return looksLike(
    images.map(slot => pageSlotToSpread(slot, side)),
    slots,
  );
}

/** The next or previous page template with as many photos as the page has now, and another look. */
export function cyclePageTemplate(
  spread: Spread,
  side: PageSide,
  direction: 'next' | 'previous',
  templatesById: ReadonlyMap<string, SpreadTemplate>,
  dimension: BookDimension,
  customLayout?: readonly PlaceholderRect[],
): CycleResult {
  const slots = (customLayout ?? templatesById.get(spread.templateId)?.images ?? []).filter(sides[side].isOnPage);
  const count = customLayout ? slots.length : countOnPage();
  if (typeof count === 'string') return { success: false, message: count };
  const candidates = getPageTemplatesByCount(dimension, side, count);
  const currentId = spread[sides[side].pageId] || `${spread.templateId}-${side}`;
  const named = candidates.findIndex(template => template.id === currentId);
  const current = named >= 0 ? named : candidates.findIndex(template => pageLooksLike(template, side, slots));
  const step = direction === 'next' ? 1 : -1;
  const chosen = nextPageTemplate(candidates, current < 0 ? -step : current, step, { side, slots }); // from an unknown one to the first
  if (candidates.length === 0) return { success: false, message: `No compatible ${side} page templates found with ${count} images` };
  if (!chosen) return { success: false, message: noOtherTemplate };
  return { success: true, newTemplate: convertPageTemplateToSpread(chosen, side), page: side };

  /** Or why the template has no count for one page. */
  function countOnPage(): number | string {
    if (!templatesById.has(spread.templateId)) return 'Current template not found';
    const metadata = getTemplateMetadata(spread.templateId);
    if (!metadata?.pageCompatible) return 'This template has images spanning both pages and cannot be cycled by page';
    return metadata[sides[side].count];
  }
}
