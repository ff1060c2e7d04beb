import type { PlaceholderRect } from '../../types/templates';
import { acrossAxis, type Axis, type Box, type Span, spanOf, spansOverlap } from './boxes';
import { type EqualSpacingGroup, gapsBetween } from './snapGuides';

/** Gaps that differ by less count as equal. */
const sameGap = 0.005;

/** The boxes whose extent across the axis meets the band, from the first to the last along the axis. */
export function boxesInBand<B extends Box>(boxes: readonly B[], axis: Axis, band: Span): B[] {
  return boxes.filter(box => spansOverlap(spanOf(box, acrossAxis(axis)), band)).toSorted((a, b) => spanOf(a, axis).start - spanOf(b, axis).start);
}

/** Runs of two or more equal gaps between consecutive spans. */
export function equalGapGroups(spans: readonly Span[], axis: Axis, cross: Span): EqualSpacingGroup[] {
  const gaps = gapsBetween(spans, sameGap);
  const groups: EqualSpacingGroup[] = [];
  for (let first = 0; first < gaps.length;) {
    const gapSize = gaps[first]!.to - gaps[first]!.from;
    let next = first + 1;
    while (next < gaps.length && Math.abs(gaps[next]!.to - gaps[next]!.from - gapSize) < sameGap) next += 1;
    if (next - first >= 2) groups.push({ axis, gaps: gaps.slice(first, next), gapSize, crossStart: cross.start, crossEnd: cross.end });
    first = next;
  }
  return groups;
}

/** The equal gaps in the row and in the column of one placeholder. */
export function findEqualSpacingGroups(layout: readonly PlaceholderRect[], id: string): EqualSpacingGroup[] {
  const slot = layout.find(each => each.id === id);
  if (!slot) return [];
  return (['x', 'y'] as const).flatMap(axis => {
    const row = boxesInBand(layout, axis, spanOf(slot, acrossAxis(axis)));
    return equalGapGroups(
      row.map(box => spanOf(box, axis)),
      axis,
      extentOf(row, acrossAxis(axis)),
    );
  });
}

export function extentOf(boxes: readonly Box[], axis: Axis): Span {
  const spans = boxes.map(box => spanOf(box, axis));
  return { start: Math.min(...spans.map(span => span.start)), end: Math.max(...spans.map(span => span.end)) };
}
