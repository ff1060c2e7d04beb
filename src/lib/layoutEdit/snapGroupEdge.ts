import { type Axis, spanOf } from './boxes';
import { centerLines, mirrorGuides, nearestWithin, noGuides, plainGuides, type Snapped, type SnapScene } from './snapGuides';

/** Where a side of the box around a group, or a seam between placeholders, comes to lie when it is dragged to `value`. */
export function snapGroupEdge(value: number, axis: Axis, { others, switches, leftLimit }: SnapScene): Snapped {
  const unchanged: Snapped = { value, kind: null, guides: noGuides };
  if (!switches) return unchanged;
  const edges = others.flatMap(other => [spanOf(other, axis).start, spanOf(other, axis).end]);
  const pool = [
    ...(axis === 'x' && switches.gutterEdge ? [{ kind: 'gutterEdge' as const, at: 0.5 }] : []),
    ...(switches.center
      ? centerLines(axis, leftLimit)
          .filter(at => axis === 'y' || at !== 0.5)
          .map(at => ({ kind: 'center' as const, at }))
      : []),
    ...(switches.canvas ? [0, 1].map(at => ({ kind: 'canvas' as const, at })) : []),
    ...(switches.placeholder ? edges.map(at => ({ kind: 'placeholder' as const, at })) : []),
  ];
  const mirrors =
    axis === 'x' && switches.gutter
      ? edges.flatMap(edge => [edge, 1 - edge]).filter(mirror => mirror >= 0 && mirror <= 1) // exactly those edges: they are looked up below
      : [];

  const inReach = pool.filter(({ kind, at }) => Math.abs(at - value) < (kind === 'gutterEdge' ? 0.03 : 0.02)).map(({ at }) => at);
  const snapped = nearestWithin(value, inReach, Infinity) ?? nearestWithin(value, mirrors, 0.025);
  if (snapped === null) return unchanged;
  const kind = pool.find(({ at }) => at === snapped)?.kind ?? 'gutter';
  if (kind === 'gutterEdge') return { value: snapped, kind, guides: { ...noGuides, gutterVertical: [0.5] } };
  return { value: snapped, kind, guides: mirrors.includes(snapped) ? mirrorGuides(snapped) : plainGuides(axis, [snapped]) };
}
