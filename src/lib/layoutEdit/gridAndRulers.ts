import type { LengthUnit } from '../../types/book';

const gridTypes = ['halves', 'thirds', 'quarters', 'eighths', 'golden'] as const;
export type GridType = (typeof gridTypes)[number];

/** Lines are told apart by their weight: the middle is the strongest. */
export type GridLineKind = 'middle' | 'quarter' | 'eighth' | 'third' | 'golden';

export interface GridLine {
  /** A fraction of the spread's width and of its height: each line stands on both axes. */
  at: number;
  kind: GridLineKind;
}

const golden = 0.6180339887498948;

const linesOf: readonly { kind: GridLineKind; types: readonly GridType[]; positions: readonly number[] }[] = [
  { kind: 'middle', types: ['halves', 'quarters', 'eighths'], positions: [0.5] },
  { kind: 'quarter', types: ['quarters', 'eighths'], positions: [0.25, 0.75] },
  { kind: 'eighth', types: ['eighths'], positions: [0.125, 0.375, 0.625, 0.875] },
  { kind: 'third', types: ['thirds'], positions: [1 / 3, 2 / 3] },
  { kind: 'golden', types: ['golden'], positions: [1 - golden, golden] },
];

export function gridLines(chosen: ReadonlySet<GridType>): GridLine[] {
  return linesOf.filter(({ types }) => types.some(type => chosen.has(type))).flatMap(({ kind, positions }) => positions.map(at => ({ at, kind })));
}

export interface RulerTick {
  /** Pixels from the ruler's beginning. */
  at: number;
  isMajor: boolean;
  /** The value at a major tick; none at 0. */
  label?: string;
}

/** From so many pixels per unit on, the distances of major and minor ticks. */
const rulerSteps: Readonly<Record<'metric' | 'large', readonly { from: number; major: number; minor: number }[]>> = {
  metric: [
    { from: 20, major: 10, minor: 1 },
    { from: 3, major: 10, minor: 5 },
    { from: 1.5, major: 20, minor: 10 },
    { from: 0, major: 50, minor: 10 },
  ],
  large: [
    { from: 80, major: 1, minor: 0.25 },
    { from: 40, major: 1, minor: 0.5 },
    { from: 20, major: 2, minor: 1 },
    { from: 0, major: 5, minor: 1 },
  ],
};

/** The ticks of a ruler that shows `length` units on `pixels` pixels. */
export function rulerTicks(length: number, pixels: number, unit: LengthUnit): RulerTick[] {
  if (!(length > 0) || !(pixels > 0)) return [];
  const steps = rulerSteps[unit === 'mm' ? 'metric' : 'large'];
  const { major, minor } = steps.find(({ from }) => pixels / length >= from)!;
  return Array.from({ length: Math.floor((length + 0.001) / minor) + 1 }, (_, index) => {
    const value = index * minor;
    const isMajor = Math.abs(value - Math.round(value / major) * major) < 0.001;
    const label = Number.isInteger(value) ? String(value) : value.toFixed(1);
    return { at: (value / length) * pixels, isMajor, ...(isMajor && value > 0 && { label }) };
  });
}
