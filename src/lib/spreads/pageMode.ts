import type { Spread } from '../../types/spreads';
import type { PageSide, PlaceholderRect } from '../../types/templates';
import { getGeneratedPageVariant, isGeneratedPageTemplateId } from '../justified/generatedPageTemplates';
import { isGeneratedTemplateId } from '../justified/generatedTemplates';
import { isPlaceholderOnLeftPage, placeholderSpansGutter } from '../templates/fold';
import { getTemplateMetadata } from '../templates/metadata';

/** Spreads that were laid out page by page name the page template of each side. */
export const pageTemplateField = { left: 'leftPageTemplateId', right: 'rightPageTemplateId' } as const satisfies Record<PageSide, keyof Spread>;

export function oppositePage(side: PageSide): PageSide {
  return side === 'left' ? 'right' : 'left';
}

export function pageOfSlot(slot: PlaceholderRect): PageSide {
  return isPlaceholderOnLeftPage(slot) ? 'left' : 'right';
}

/** Whether the pages can be laid out one by one: no slot reaches far into both. */
export function isPageCompatibleLayout(slots: readonly PlaceholderRect[]): boolean {
  return !slots.some(placeholderSpansGutter);
}

/** The same for a spread as it stands. */
export function isPageCompatible({ layout, templateId }: Pick<Spread, 'layout' | 'templateId'>): boolean {
  return layout ? isPageCompatibleLayout(layout) : (getTemplateMetadata(templateId)?.pageCompatible ?? false);
}

/** The page template that a side shows. A layout made for the photos counts only as long as it is in use. */
export function getSidePageTemplateId(spread: Spread | undefined, side: PageSide): string | null {
  const id = spread?.[pageTemplateField[side]];
  if (!id) return null;
  return isGeneratedPageTemplateId(id) && !getGeneratedPageVariant(spread, side) ? null : id;
}

/** Whether a spread, or one page of it, has a layout that was made for its photos. */
export function isJustifiedSpread(spread: Spread | undefined): boolean {
  if (!spread) return false;
  const pageVariant = getGeneratedPageVariant(spread, 'left') ?? getGeneratedPageVariant(spread, 'right');
  return isGeneratedTemplateId(spread.templateId) || pageVariant !== null;
}

export function pagesModePatch(spread: Pick<Spread, 'templateMode'>, force: boolean): Pick<Spread, 'templateMode'> {
  return force || spread.templateMode === 'pages' ? { templateMode: 'pages' } : {};
}

/** The spread without what says that it was laid out page by page. */
export function withoutPageMode(spread: Spread): Spread {
  const { templateMode: _mode, leftPageTemplateId: _left, rightPageTemplateId: _right, ...rest } = spread;
  return rest;
}
