import { dimensionToClassification } from '../lib/templates/classification';
import { applyFitTransformToSlots, computeFitModeTransform, getDesignSpreadAspect } from '../lib/templates/fitMode';
import { toInches } from '../lib/units';
import type { Project } from '../types/openProject';
import type { PlaceholderRect } from '../types/templates';
import { bookShape } from './derived';

/** Less paper than this beside a photo looks like a mistake of the cutter. */
const narrowestMarginIn = toInches(3, 'mm');

/** Templates in the proportions for which they were drawn, on spreads of another shape. */
export function designProportions(project: Project) {
  const { dimension, spreadAspect } = bookShape(project);
  const fit = computeFitModeTransform(getDesignSpreadAspect(dimensionToClassification(dimension)), spreadAspect, 'contain');
  const { widthPt, heightPt } = project.bookSize;
  const bandIn = Math.max(2 * widthPt * fit.offsetX, heightPt * fit.offsetY) / 72;

  /** Leaves free bands along two edges of the spread. */
  const keep = (slots: readonly PlaceholderRect[]): PlaceholderRect[] => applyFitTransformToSlots(slots, fit);

  /** The same, but where trimming would leave next to nothing of a band, frames at the edge of the design reach over it. */
  function keepForPrint(slots: readonly PlaceholderRect[]): PlaceholderRect[] {
    const kept = keep(slots);
    return bandIn < project.projectBleed + narrowestMarginIn ? kept.map((slot, index) => reachingOut(slot, slots[index]!)) : kept;
  }

  /** Stretches either of them over the whole spread again. */
  function stretch(slots: readonly PlaceholderRect[]): PlaceholderRect[] {
    const { scaleX, scaleY, offsetX, offsetY } = fit;
    const back = { scaleX: 1 / scaleX, scaleY: 1 / scaleY, offsetX: -offsetX / scaleX, offsetY: -offsetY / scaleY, needsClipping: false };
    return applyFitTransformToSlots(slots, back).map(slot => {
      const [left, top] = [Math.max(0, slot.x), Math.max(0, slot.y)];
      return { ...slot, x: left, y: top, width: Math.min(1, slot.x + slot.width) - left, height: Math.min(1, slot.y + slot.height) - top };
    });
  }

  return { keep, keepForPrint, stretch };
}

function reachingOut(slot: PlaceholderRect, design: PlaceholderRect): PlaceholderRect {
  const [x, width] = spanReachingOut([slot.x, slot.width], [design.x, design.width]);
  const [y, height] = spanReachingOut([slot.y, slot.height], [design.y, design.height]);
  return { ...slot, x, y, width, height };
}

type Span = readonly [start: number, length: number];

function spanReachingOut([start, length]: Span, [designStart, designLength]: Span): Span {
  const near = 1e-4;
  const [atStart, atEnd] = [designStart < near, designStart + designLength > 1 - near];
  if (!atStart && !atEnd) return [start, length];
  const [from, to] = [atStart ? 0 : start, atEnd ? 1 : start + length];
  return [from, to - from];
}
