import { isValidColorFill } from '../lib/drawing/colorFill';
import { spreadsInside } from '../lib/spreads/coverAndInside';
import { blankTemplateId, hasOwnText } from '../lib/spreads/spreads';
import type { Project } from '../types/openProject';
import type { Spread } from '../types/spreads';
import { photoOf } from './derived';
import { slotsOf } from './spreadLayouts';

/** What "empty" can mean. A frame whose photo has left the library holds nothing. */

/** There are no frames yet: no template was chosen and no photo dropped. */
export function isBlank(spread: Pick<Spread, 'layout' | 'templateId'>): boolean {
  return slotsOf(spread).length === 0;
}

/** The design surface says in its middle how to begin. */
export function hasHint(spread: Spread): boolean {
  return !spread.isCover && isBlank(spread) && !hasOwnText(spread);
}

/** Somebody has worked on the spread: it has a colour, a background or words of its own, or something in a frame. */
export function spreadHasContent(project: Project, spread: Spread): boolean {
  if (!spread.isCover && (spread.backgroundColor || hasOwnBackground(project, spread))) return true;
  if (hasOwnText(spread)) return true;
  return (spread.layout !== undefined || spread.templateId !== blankTemplateId) && hasFilledFrame(project, spread);
}

/** Not the one that every new spread begins with. */
export function hasOwnBackground({ defaultSpreadBackground }: Project, { spreadBackgroundData }: Spread): boolean {
  const path = spreadBackgroundData?.imagePath;
  return Boolean(path) && path !== defaultSpreadBackground?.imagePath;
}

/** A photo or a colour lies in one of its frames. */
export function hasFilledFrame(project: Project, spread: Spread): boolean {
  return spread.images.some(placement => photoOf(project, placement) || isValidColorFill(placement.colorFill));
}

/** The spreads inside the cover that have no content. */
export function emptySpreads(project: Project): Spread[] {
  return spreadsInside(project).filter(spread => !spreadHasContent(project, spread));
}
