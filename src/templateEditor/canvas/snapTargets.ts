import { type Axis, type Span, spanOf } from '../../lib/layoutEdit/boxes';
import type { PlaceholderRect } from '../../types/templates';

/** Positions that placeholders are pulled to, in fractions of the template, ascending. */
export interface SnapTargets {
  /** For edges. */
  x: readonly number[];
  y: readonly number[];
  centerX: readonly number[];
  centerY: readonly number[];
  /** Edges of other placeholders seen in a mirror in the middle of the template: those well clear of it. */
  symmetricX: readonly number[];
  /** The same, of all that don't reach over the middle: there a margin is as wide as that of another placeholder. */
  distanceX: readonly number[];
  distanceY: readonly number[];
  /** Where a distance between two others is repeated. */
  spacingX: readonly number[];
  spacingY: readonly number[];
}

/** For several placeholders that move together. */
export function buildGroupSnapTargets(placeholders: readonly PlaceholderRect[], movingIndices: readonly number[]): SnapTargets {
  const others = placeholders.filter((_, index) => !movingIndices.includes(index));
  const [across, down] = [others.map(other => spanOf(other, 'x')), others.map(other => spanOf(other, 'y'))];
  return {
    x: ascending([0, 0.25, 0.5, 0.75, 1, ...edgesOf(across)]),
    y: ascending([0, 0.5, 1, ...edgesOf(down)]),
    centerX: ascending([0.25, 0.5, 0.75, ...across.map(centerOf)]),
    centerY: ascending([0.5, ...down.map(centerOf)]),
    symmetricX: [],
    distanceX: [],
    distanceY: [],
    spacingX: [],
    spacingY: [],
  };
}

/** For a placeholder by itself. Its size must stay as it is for as long as the spacings are used. */
export function buildSnapTargets(placeholders: readonly PlaceholderRect[], movingIndex: number): SnapTargets {
  const others = placeholders.filter((_, index) => index !== movingIndex);
  const spacings = spacingsAmong(others);
  const size = placeholders[movingIndex] ?? { width: 0, height: 0 };
  return {
    ...buildGroupSnapTargets(placeholders, [movingIndex]),
    symmetricX: mirroredEdges(others, 'x', 0.05),
    distanceX: mirroredEdges(others, 'x', 0.02),
    distanceY: mirroredEdges(others, 'y', 0.02),
    spacingX: spacedPositions(others, 'x', spacings, size.width),
    spacingY: spacedPositions(others, 'y', spacings, size.height),
  };
}

const centerOf = ({ start, end }: Span): number => (start + end) / 2;
const edgesOf = (spans: readonly Span[]): number[] => spans.flatMap(({ start, end }) => [start, end]);

function mirroredEdges(others: readonly PlaceholderRect[], axis: Axis, clearance: number): number[] {
  const clear = others.map(other => spanOf(other, axis)).filter(({ start, end }) => end < 0.5 - clearance || start > 0.5 + clearance);
  return ascending(edgesOf(clear).map(edge => 1 - edge));
}

/** One set for both directions, so that a column can repeat the gap of a row. */
function spacingsAmong(others: readonly PlaceholderRect[]): number[] {
  const distances = others.flatMap((first, index) =>
    others.slice(index + 1).flatMap(second =>
      (['x', 'y'] as const).flatMap(axis => {
        const [a, b] = [spanOf(first, axis), spanOf(second, axis)];
        return [b.start - a.end, a.start - b.end, centerOf(a) - centerOf(b)].map(Math.abs);
      }),
    ),
  );
  return ascending(distances.filter(distance => distance > 0.02 && distance < 0.5));
}

/** Starts of a placeholder of this size at a known distance before or after another one, from edge to edge or centre to centre. */
function spacedPositions(others: readonly PlaceholderRect[], axis: Axis, spacings: readonly number[], size: number): number[] {
  return ascending(
    others.flatMap(other => {
      const span = spanOf(other, axis);
      const centered = centerOf(span) - size / 2;
      return spacings.flatMap(spacing => [span.end + spacing, span.start - spacing - size, centered - spacing, centered + spacing]);
    }),
  );
}

/** In order and without doubles, on the template alone. Positions that differ by an error of calculation are the same one. */
function ascending(positions: readonly number[]): number[] {
  const rounded = positions.map(position => Math.round(position * 1e8) / 1e8);
  return [...new Set(rounded)].filter(position => position >= 0 && position <= 1).toSorted((a, b) => a - b);
}
