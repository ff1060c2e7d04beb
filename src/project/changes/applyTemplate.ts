import { generatedTemplateRegistry, isGeneratedTemplateId } from '../../lib/justified/generatedTemplates';
import { reorderLayoutForImages } from '../../lib/matching/assignImages';
import { isFavoriteLayoutId, parseFavoriteLayout } from '../../lib/matching/favorites';
import { notify } from '../../lib/notify';
import { carryOverColorFills } from '../../lib/spreads/carryOverColorFills';
import { withoutPageMode } from '../../lib/spreads/pageMode';
import { blankTemplateId, copyPlacementStyle } from '../../lib/spreads/spreads';
import { snapGutterEdges } from '../../lib/templates/adjustLayoutForGap';
import { allSpreadTemplates } from '../../lib/templates/catalogue';
import type { Placement, Spread } from '../../types/spreads';
import type { PlaceholderRect, SpreadTemplate } from '../../types/templates';
import { bookShape, placedOn } from '../derived';
import type { ProjectStore } from '../projectStore';
import { slotsOf, surfaceGap, templateMap } from '../spreadLayouts';
import { carriedTransform, emptyFrameTransform } from './crops';
import { type Book, findSpread, type LaidOutSpread, putSpread } from './spreadRecords';

/** More photos than this fit on no template. */
export const maxTemplatePhotos = 26;

/** The built-in, generated or starred layout with this id. */
export function findTemplate(templateId: string): SpreadTemplate | undefined {
  return templateMap.get(templateId) ?? generatedTemplateRegistry.get(templateId) ?? parseFavoriteLayout(templateId) ?? undefined;
}

/** The user chose a template. Asks first when photos would have to leave the spread. */
export function chooseSpreadTemplate(store: ProjectStore, template: SpreadTemplate, spreadId = store.currentSpreadId): void {
  const spread = findSpread(store.project, spreadId);
  if (!spread || refusesTemplates(spread)) return;
  const photoCount = Math.min(slotsOf(store.project, spread).length, placedOn(store.project, spread).length);
  if (photoCount > maxTemplatePhotos) {
    store.view.setState({ dialog: { type: 'customTemplateExceedsLimit', currentImageCount: photoCount } });
  } else if (template.images.length < photoCount) {
    const photosToRemove = photoCount - template.images.length;
    store.view.setState({ dialog: { type: 'templateDowngrade', template, photosToRemove, spreadId } });
  } else {
    applyTemplate(store, template, spreadId);
  }
}

/** Gives a spread another layout. Photos beyond its last slot leave the spread and stay in the library. */
export function applyTemplate(store: ProjectStore, template: SpreadTemplate, spreadId = store.currentSpreadId): void {
  const spread = findSpread(store.project, spreadId);
  if (!spread || refusesTemplates(spread)) return;
  store.change('Apply template', project => putSpread(project, withTemplate(store, spread, template)));
}

/** The cover is laid out freely; says so. */
export function refusesTemplates(spread: Spread): boolean {
  if (!spread.isCover) return false;
  notify('info', 'The cover uses a freeform layout. Drop an image and press E to adjust it.', { id: 'cover-freeform-info', durationMs: 4000 });
  return true;
}

function withTemplate(book: Book, spread: Spread, template: SpreadTemplate): LaidOutSpread {
  const { project } = book;
  const placed = placedOn(project, spread);
  const isGenerated = isGeneratedTemplateId(template.id);
  const snapped = (slots: readonly PlaceholderRect[]): readonly PlaceholderRect[] =>
    spread.gutterGapRemoved ? snapGutterEdges(slots, surfaceGap(project.imageGap)) : slots;

  const reordered = isGenerated
    ? null
    : reorderLayoutForImages(placed, template.images, project.images, bookShape(project).spreadAspect, 'balanced');
  if (reordered) {
    const layout = snapped(reordered.reorderedLayout);
    return laidOut(template.id, layout, layout);
  }
  if (isGenerated) return laidOut(template.id, template.images, template.images);
  // without photos, a layout of one's own keeps its slots and goes by the name of a built-in one
  if (isFreeform(template)) return laidOut(nearestBuiltIn(template, spread), template.images, snapped(template.images));
  return laidOut(template.id, template.images, spread.gutterGapRemoved ? snapped(template.images) : null);

  function laidOut(templateId: string, slots: readonly PlaceholderRect[], layout: LaidOutSpread['layout']): LaidOutSpread {
    const images = slots.map((slot, index): Placement => {
      const placement = placed[index];
      if (!placement?.imageId) return { placeholderId: slot.id, transform: emptyFrameTransform };
      return {
        placeholderId: slot.id,
        imageId: placement.imageId,
        transform: carriedTransform(book, placement),
        ...copyPlacementStyle(placement),
      };
    });
    return { spread: { ...withoutPageMode(spread), templateId, images: carryOverColorFills(spread.images, images) }, layout };
  }
}

function isFreeform({ id }: SpreadTemplate): boolean {
  return id.startsWith('custom-') || isFavoriteLayoutId(id);
}

function nearestBuiltIn({ images }: SpreadTemplate, spread: Spread): string {
  const sameCount = allSpreadTemplates.find(({ id, images: slots }) => id !== blankTemplateId && slots.length === images.length);
  return sameCount?.id ?? spread.templateId;
}
