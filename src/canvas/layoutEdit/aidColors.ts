import type { GridLineKind, GridType } from '../../lib/layoutEdit/gridAndRulers';
import type { SnapKind } from '../../lib/layoutEdit/snapGuides';

/** By what something snaps to; the Snapping Guide names them. */
export const guideColors: Readonly<Record<SnapKind, string>> = {
  gutterEdge: '#a855f7',
  center: '#3b82f6',
  gutter: '#f97316',
  canvas: '#22c55e',
  placeholder: '#ef4444',
  equalSpacing: '#eab308',
};

/** Vertical and horizontal lines of the grid, for the light and the dark theme. */
export const gridColors: Readonly<Record<GridLineKind, { x: string; y?: string; isDashed?: true }>> = {
  middle: { x: 'light-dark(rgb(139 92 246 / 0.55), rgb(168 85 247 / 0.7))', y: 'light-dark(rgb(59 130 246 / 0.4), rgb(96 165 250 / 0.5))' },
  quarter: { x: 'light-dark(rgb(59 130 246 / 0.3), rgb(96 165 250 / 0.45))' },
  eighth: { x: 'light-dark(rgb(148 163 184 / 0.2), rgb(148 163 184 / 0.3))' },
  third: { x: 'light-dark(rgb(217 119 6 / 0.4), rgb(251 191 36 / 0.55))', isDashed: true },
  golden: { x: 'light-dark(rgb(219 39 119 / 0.35), rgb(244 114 182 / 0.55))', isDashed: true },
};

export const gridDots: Readonly<Record<GridType, string>> = {
  halves: '#8b5cf6',
  thirds: '#d97706',
  quarters: '#3b82f6',
  eighths: '#94a3b8',
  golden: '#db2777',
};
