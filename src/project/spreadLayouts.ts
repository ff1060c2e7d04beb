import { fitOnSpread, framesOnSpread, type FramePlace } from '../lib/spreads/framesOnSpread';
import { adjustCustomLayoutForGap } from '../lib/templates/adjustCustomLayoutForGap';
import { adjustLayoutForGap } from '../lib/templates/adjustLayoutForGap';
import { allSpreadTemplates } from '../lib/templates/catalogue';
import { applyFitTransformToSlots } from '../lib/templates/fitMode';
import type { BookSize } from '../types/book';
import type { Project } from '../types/openProject';
import type { Spread } from '../types/spreads';
import type { AdjustedBox, PlaceholderRect, SpreadTemplate } from '../types/templates';

/** The built-in templates by id. */
export const templateMap: ReadonlyMap<string, SpreadTemplate> = new Map(allSpreadTemplates.map(template => [template.id, template]));

/** The most photos that any template takes. */
export const maxTemplateSize = Math.max(0, ...allSpreadTemplates.map(template => template.images.length));

const noSlots: readonly PlaceholderRect[] = [];

/** The slots that a spread shows: its own layout when it has one, else its template's. */
export function slotsOf({ layout, templateId }: Pick<Spread, 'layout' | 'templateId'>): readonly PlaceholderRect[] {
  return layout ?? templateMap.get(templateId)?.images ?? noSlots;
}

/** The same where they lie on the spread: a template that is shown in its own proportions leaves free bands. */
export function slotsOnSpread(spread: Spread, bookSize: BookSize): readonly PlaceholderRect[] {
  const slots = slotsOf(spread);
  return spread.fitMode ? applyFitTransformToSlots(slots, fitOnSpread(spread, bookSize)) : slots;
}

type LayoutInputs = readonly [slots: readonly PlaceholderRect[], imageGap: number, widthPt: number, heightPt: number, gutterGapRemoved: boolean];
const knownPlaces = new WeakMap<Spread, { inputs: LayoutInputs; places: readonly FramePlace[] }>();

/** Where the frames of a spread are drawn and printed, the image gap opened. The same list comes back until something in it changed. */
export function framePlaces({ bookSize, imageGap }: Pick<Project, 'bookSize' | 'imageGap'>, spread: Spread): readonly FramePlace[] {
  const [widthPt, heightPt] = [2 * bookSize.widthPt, bookSize.heightPt];
  const { layout, templateId, gutterGapRemoved = false } = spread;
  const slots = slotsOf(spread);
  const inputs: LayoutInputs = [slots, imageGap, widthPt, heightPt, gutterGapRemoved];
  const known = knownPlaces.get(spread);
  if (known && inputs.every((input, index) => input === known.inputs[index])) return known.places;

  const boxes = layout
    ? adjustCustomLayoutForGap(layout, imageGap, widthPt, heightPt, gutterGapRemoved)
    : adjustLayoutForGap(templateMap.get(templateId) ?? noSlots, imageGap, widthPt, heightPt, gutterGapRemoved);
  const places = framesOnSpread(withoutImageGap(boxes, spread, slots, widthPt, heightPt), spread, bookSize);
  knownPlaces.set(spread, { inputs, places });
  return places;
}

/** Frames that ignore the image gap get their plain slot back. */
function withoutImageGap(
  boxes: readonly AdjustedBox[],
  spread: Spread,
  slots: readonly PlaceholderRect[],
  widthPt: number,
  heightPt: number,
): readonly AdjustedBox[] {
  const ungapped = new Set(spread.images.filter(placement => placement.noImageGap).map(placement => placement.placeholderId));
  if (ungapped.size === 0) return boxes;
  return boxes.map(box => {
    const slot = ungapped.has(box.id) && slots.find(({ id }) => id === box.id);
    if (!slot) return box;
    return {
      id: box.id,
      adjustedX_pt: slot.x * widthPt,
      adjustedY_pt: slot.y * heightPt,
      adjustedWidth_pt: slot.width * widthPt,
      adjustedHeight_pt: slot.height * heightPt,
    };
  });
}
