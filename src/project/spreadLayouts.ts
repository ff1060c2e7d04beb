import { adjustCustomLayoutForGap } from '../lib/templates/adjustCustomLayoutForGap';
import { adjustLayoutForGap } from '../lib/templates/adjustLayoutForGap';
import { horizontalGapFactor } from '../lib/templates/adjustTemplateForGap';
import { allSpreadTemplates } from '../lib/templates/catalogue';
import type { Project } from '../types/openProject';
import type { Spread } from '../types/spreads';
import type { AdjustedBox, GapValue, PlaceholderRect, SpreadTemplate } from '../types/templates';

/** The built-in templates by id. */
export const templateMap: ReadonlyMap<string, SpreadTemplate> = new Map(allSpreadTemplates.map(template => [template.id, template]));

/** The most photos that any template takes. */
export const maxTemplateSize = Math.max(0, ...allSpreadTemplates.map(template => template.images.length));

const noSlots: readonly PlaceholderRect[] = [];

/** The slots that a spread shows: its own layout when it has one, else its template's. */
export function slotsOf({ layout, templateId }: Pick<Spread, 'layout' | 'templateId'>): readonly PlaceholderRect[] {
  return layout ?? templateMap.get(templateId)?.images ?? noSlots;
}

/** The image gap as the design surface measures it: a whole spread lies over one page width there, so across it counts half. */
export function surfaceGap(imageGapPt: number): GapValue {
  return imageGapPt > 0 ? { horizontal: imageGapPt * horizontalGapFactor, vertical: imageGapPt } : 0;
}

type LayoutInputs = readonly [slots: readonly PlaceholderRect[], imageGap: number, widthPt: number, heightPt: number, gutterGapRemoved: boolean];
const surfaceBoxes = new WeakMap<Spread, { inputs: LayoutInputs; boxes: readonly AdjustedBox[] }>();

/**
 * The frames of a spread with the image gap opened, for the design surface: x and width run over ONE page width
 * for the whole spread, y and height over the page height. The same list comes back until something in it changed.
 */
export function surfaceBoxesOf(project: Project, spread: Spread): readonly AdjustedBox[] {
  const { widthPt, heightPt } = project.bookSize;
  const slots = slotsOf(spread);
  const inputs: LayoutInputs = [slots, project.imageGap, widthPt, heightPt, spread.gutterGapRemoved ?? false];
  const known = surfaceBoxes.get(spread);
  if (known && inputs.every((input, index) => input === known.inputs[index])) return known.boxes;

  const gap = surfaceGap(project.imageGap);
  const template = templateMap.get(spread.templateId);
  const boxes = spread.layout
    ? adjustCustomLayoutForGap(spread.layout, gap, widthPt, heightPt, spread.gutterGapRemoved)
    : template && slots.length > 0
      ? adjustLayoutForGap(template, gap, widthPt, heightPt, spread.gutterGapRemoved)
      : [];
  const drawn = withoutImageGap(boxes, spread, slots, widthPt, heightPt);
  surfaceBoxes.set(spread, { inputs, boxes: drawn });
  return drawn;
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
