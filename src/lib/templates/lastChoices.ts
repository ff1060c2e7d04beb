import type { SpreadTemplate } from '../../types/templates';

/** A small photo hangs at the corner of a large one, with a hole beside it. */
const cornered = new Set(['9-88', '9-90', '14-153', '17-141', '17-141-r', '18-171', '18-171-r']);

/** Trimming could eat the white beside its photos. */
const nearlyTrimmed = new Set(['4-21-bac']);

/** Whether an automatic book may use the layout; whoever chooses by hand finds them all. */
export function suitsAutomaticBook({ id }: Pick<SpreadTemplate, 'id'>): boolean {
  return !cornered.has(id) && !nearlyTrimmed.has(id);
}

/** The same layouts, with those that few will want after all others for as many photos. */
export function lastChoicesLast(templates: readonly SpreadTemplate[]): readonly SpreadTemplate[] {
  return templates.toSorted((a, b) => a.images.length - b.images.length || Number(cornered.has(a.id)) - Number(cornered.has(b.id)));
}
