import type { SpreadTemplate } from '../../../types/templates';

/**
 * The spread templates that page templates are cut from. Designs 400 and up are drawn each for one mix of landscape
 * and portrait photos; their pages repeat those of other designs too closely to be offered beside them.
 */
export function pageSources(templates: readonly SpreadTemplate[]): SpreadTemplate[] {
  return templates.filter(({ id }) => !/^\d+-4\d\d-/.test(id));
}
