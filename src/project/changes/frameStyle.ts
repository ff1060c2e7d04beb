import { getGeneratedPageVariant } from '../../lib/justified/generatedPageTemplates';
import { isGeneratedTemplateId } from '../../lib/justified/generatedTemplates';
import { changeEach } from '../../lib/records';
import { isPlaceholderOnLeftPage, isPlaceholderOnRightPage } from '../../lib/templates/fold';
import type { ColorFill, Placement, Spread } from '../../types/spreads';
import { notify } from '../../window/notify';
import type { ProjectStore } from '../projectStore';
import { emptyFrameTransform } from './crops';
import { updateSpread, withPlacements } from './placements';
import { slotsOf } from '../spreadLayouts';
import { currentSpread } from './spreadRecords';

/** The colour that a frame is filled with first. */
export const firstFill: ColorFill = { type: 'solid', color: '#C9962B' };

/**
 * Changes how frames of the current spread look. As long as the hand doesn't let go it is one undo step;
 * with a `step`, all changes that name the same one are.
 */
export function styleFrames(
  store: ProjectStore,
  label: string,
  placeholderIds: readonly string[],
  style: (frame: Placement) => Placement,
  step?: unknown,
): boolean {
  const update = (project: ProjectStore['project']) =>
    updateSpread(project, store.currentSpreadId, spread => {
      const frames = placeholderIds.map(id => frameOf(spread, id));
      const styled = changeEach(frames, style);
      return styled === frames ? spread : withPlacements(spread, styled);
    });
  return step === undefined ? store.slide(label, update) : store.change(label, update, { step });
}

/** What a frame holds; one that was never touched is empty. */
export function frameOf({ images }: Spread, placeholderId: string): Placement {
  return images.find(frame => frame.placeholderId === placeholderId) ?? { placeholderId, transform: emptyFrameTransform };
}

/** Justified layouts give each photo the room that its shape needs. A frame whose gap was removed before can always get it back. */
export function isGapFixed(spread: Spread, placeholderIds: readonly string[]): boolean {
  if (placeholderIds.some(id => frameOf(spread, id).noImageGap)) return false;
  if (isGeneratedTemplateId(spread.templateId)) return true;
  if (!spread.layout) return false;
  const slots = slotsOf(spread).filter(({ id }) => placeholderIds.includes(id));
  const isJustified = { left: getGeneratedPageVariant(spread, 'left') !== null, right: getGeneratedPageVariant(spread, 'right') !== null };
  return (isJustified.left && slots.some(isPlaceholderOnLeftPage)) || (isJustified.right && slots.some(isPlaceholderOnRightPage));
}

/** Shows all photos of the current spread in black and white, or each as it was. */
export function toggleSpreadGrayscale(store: ProjectStore): void {
  const isOn = !currentSpread(store)?.allImagesGrayscale;
  store.change('Black and white', project => updateSpread(project, store.currentSpreadId, spread => ({ ...spread, allImagesGrayscale: isOn })));
  notify('info', isOn ? 'All spread images converted to B&W' : 'All spread images restored to color');
}
