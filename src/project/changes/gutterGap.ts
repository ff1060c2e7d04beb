import { justifiedLayoutUnavailableText } from '../../lib/justified/generatedTemplates';
import { isJustifiedSpread } from '../../lib/spreads/pageMode';
import { hasGutterGap, snapGutterEdges } from '../../lib/templates/adjustLayoutForGap';
import type { Project } from '../../types/openProject';
import type { Spread } from '../../types/spreads';
import { notify } from '../../window/notify';
import type { ProjectStore } from '../projectStore';
import { slotsOf } from '../spreadLayouts';
import { findSpread, putSpread } from './spreadRecords';

/** Whether the image gap at the fold of a spread can be taken away or given back, and why not. */
export interface GutterGapState {
  canUse: boolean;
  isRemoved: boolean;
  reason: string;
  /** The reason is that the layout was made for its photos. */
  isJustified: boolean;
}

export function gutterGapState({ imageGap }: Pick<Project, 'imageGap'>, spread: Spread | undefined): GutterGapState {
  const unavailable = (reason: string, isJustified = false): GutterGapState => ({ canUse: false, isRemoved: false, reason, isJustified });
  if (!spread) return unavailable('No spread selected');
  const slots = slotsOf(spread);
  if (slots.length === 0) return unavailable('This template has no image placeholders');
  if (isJustifiedSpread(spread)) return unavailable(justifiedLayoutUnavailableText, true);
  if (spread.gutterGapRemoved) return { canUse: true, isRemoved: true, reason: '', isJustified: false };
  if (hasGutterGap(slots, imageGap)) return { canUse: true, isRemoved: false, reason: '', isJustified: false };
  return unavailable('This template has no images touching the book gutter');
}

/** Makes the photos of a spread meet at the fold, or opens the image gap between them again. */
export function toggleGutterGap(store: ProjectStore, spreadId = store.currentSpreadId): void {
  const { project } = store;
  const spread = findSpread(project, spreadId);
  const { canUse, isRemoved, reason } = gutterGapState(project, spread);
  if (!spread || !canUse) return notify('info', reason);
  const layout = isRemoved ? slotsOf(spread) : snapGutterEdges(slotsOf(spread), project.imageGap);
  store.change(isRemoved ? 'Restore gutter gap' : 'Remove gutter gap', before => putSpread(before, { ...spread, layout, gutterGapRemoved: !isRemoved }));
  if (!isRemoved) notify('success', 'Gutter gap removed for this spread');
  else if (!project.bookSize.isSocialCarousel) notify('success', 'Gutter gap restored');
  else notify('warning', 'Gutter gap enabled - exported pages may have an offset white strip on one edge', { durationMs: 5000 });
}
