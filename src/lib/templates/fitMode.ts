import type { PlaceholderRect } from '../../types/templates';
import type { BookClass } from './classification';

/** Maps spread fractions: x becomes x * scaleX + offsetX, and so on. */
export interface FitModeTransform {
  scaleX: number;
  scaleY: number;
  offsetX: number;
  offsetY: number;
  /** Slots reach past the edges of the spread. */
  needsClipping: boolean;
}

/** How a template drawn for another shape of spread is laid on it: stretched, whole with free bands, or filling it. */
export type FitMode = 'stretch' | 'contain' | 'expand';

interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Width / height of the whole spread for which the templates of a class are drawn. */
export const designSpreadAspects: Readonly<Record<BookClass, number>> = { HORIZONTAL: 3, SQUARE: 2, VERTICAL: 4 / 3 };

const identity: FitModeTransform = { scaleX: 1, scaleY: 1, offsetX: 0, offsetY: 0, needsClipping: false };

export function computeFitModeTransform(designAspect: number, spreadAspect: number, mode: FitMode = 'stretch'): FitModeTransform {
  if ((mode !== 'contain' && mode !== 'expand') || !aspectDiffers(designAspect, spreadAspect)) return identity;
  const needsClipping = mode === 'expand';
  const isWider = designAspect > spreadAspect;
  if (isWider === needsClipping) {
    const scaleX = designAspect / spreadAspect;
    return { scaleX, scaleY: 1, offsetX: (1 - scaleX) / 2, offsetY: 0, needsClipping };
  }
  const scaleY = spreadAspect / designAspect;
  return { scaleX: 1, scaleY, offsetX: 0, offsetY: (1 - scaleY) / 2, needsClipping };
}

export function getDesignSpreadAspect(classification: BookClass): number {
  return designSpreadAspects[classification];
}

/** Width / height of a spread of two such pages. */
export function getSpreadAspect(pageWidth: number, pageHeight: number): number {
  return (2 * pageWidth) / pageHeight;
}

export function aspectDiffers(aspect: number, other: number, tolerance = 0.02): boolean {
  return Math.abs(aspect - other) / aspect > tolerance;
}

export function applyFitTransformToFractionBox(x: number, y: number, width: number, height: number, fit: FitModeTransform): Rect {
  return { x: x * fit.scaleX + fit.offsetX, y: y * fit.scaleY + fit.offsetY, width: width * fit.scaleX, height: height * fit.scaleY };
}

/** The same for a box in points on a spread of the given size. */
export function applyFitTransformToBox(
  x: number,
  y: number,
  width: number,
  height: number,
  fit: FitModeTransform,
  spreadWidthPt: number,
  spreadHeightPt: number,
): Rect {
  return {
    x: x * fit.scaleX + fit.offsetX * spreadWidthPt,
    y: y * fit.scaleY + fit.offsetY * spreadHeightPt,
    width: width * fit.scaleX,
    height: height * fit.scaleY,
  };
}

export function applyFitTransformToSlots(slots: readonly PlaceholderRect[], fit: FitModeTransform): PlaceholderRect[] {
  return slots.map(slot => ({ ...slot, ...applyFitTransformToFractionBox(slot.x, slot.y, slot.width, slot.height, fit) }));
}

/** Whether two layouts hold the same rectangles, whatever their order and ids. */
export function sameLayout(layout: readonly Rect[], other: readonly Rect[], tolerance = 1e-4): boolean {
  if (layout.length !== other.length) return false;
  const unpaired = [...other];
  return layout.every(slot => {
    const match = unpaired.findIndex(candidate => (['x', 'y', 'width', 'height'] as const).every(side => Math.abs(slot[side] - candidate[side]) < tolerance));
    if (match >= 0) unpaired.splice(match, 1);
    return match >= 0;
  });
}
