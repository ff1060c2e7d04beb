import type { Placement } from '../../types/spreads';
import { borderEdges, type EdgeFlags, type FrameOnSpread } from './frameEdges';

/** The radius of each corner, in the unit of the surface that is drawn on. */
export interface CornerRadii {
  tl: number;
  tr: number;
  br: number;
  bl: number;
}

const largestRadiusPt = 72;

/** A frame's own radius comes before the project's, also when it is 0. */
export function getCornerRadiusPt(placement: Pick<Placement, 'cornerRadiusPt'> | null | undefined, projectRadiusPt: number): number {
  if (!placement) return 0;
  const radius = placement.cornerRadiusPt ?? projectRadiusPt;
  return Number.isFinite(radius) && radius > 0 ? Math.min(radius, largestRadiusPt) : 0;
}

/** The radius that fits the frame. */
export function clampCornerRadius(radius: number, width: number, height: number): number {
  return radius > 0 && width > 0 && height > 0 ? Math.min(radius, width / 2, height / 2) : 0;
}

/** A corner is round only where both of its sides may carry a border; those in the bleed or at a closed fold stay square. */
export function computeCornerRadii(frame: FrameOnSpread & { radiusPt: number }): { radii: CornerRadii; maxRadius: number; edges: EdgeFlags } {
  const radius = clampCornerRadius(frame.radiusPt, frame.widthPt, frame.heightPt);
  const edges = borderEdges(frame);
  const { top, right, bottom, left } = edges;
  const radii = dropCornerRadiiOnSides(toCornerRadii(radius), { top: !top, right: !right, bottom: !bottom, left: !left });
  return { radii, maxRadius: Math.max(...cornerRadiiList(radii)), edges };
}

export function toCornerRadii(radius: number | CornerRadii): CornerRadii {
  return typeof radius === 'number' ? { tl: radius, tr: radius, br: radius, bl: radius } : radius;
}

/** One radius for all corners is first made to fit the frame. */
export function fittedRadii(radius: number | CornerRadii, width: number, height: number): CornerRadii {
  return toCornerRadii(typeof radius === 'number' ? clampCornerRadius(radius, width, height) : radius);
}

export function scaleCornerRadii({ tl, tr, br, bl }: CornerRadii, scale: number): CornerRadii {
  return { tl: tl * scale, tr: tr * scale, br: br * scale, bl: bl * scale };
}

/** Squares off every corner that touches one of the given sides. */
function dropCornerRadiiOnSides({ tl, tr, br, bl }: CornerRadii, { top, right, bottom, left }: EdgeFlags): CornerRadii {
  return { tl: top || left ? 0 : tl, tr: top || right ? 0 : tr, br: bottom || right ? 0 : br, bl: bottom || left ? 0 : bl };
}

/** In the order of a canvas's rounded rectangle. */
export function cornerRadiiList({ tl, tr, br, bl }: CornerRadii): [tl: number, tr: number, br: number, bl: number] {
  return [tl, tr, br, bl];
}
