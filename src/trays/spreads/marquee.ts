import { clamp } from '../../lib/records';
import type { ProjectStore } from '../../project/projectStore';
import { dragMarquee, type Pointer } from '../dragMarquee';
import { withFurther } from '../listSelection';
import { indexesWithin, type StripGeometry } from './stripGeometry';

interface ShownStrip {
  /** Scrolls the thumbnails. */
  scroller: HTMLElement;
  /** Holds them. */
  content: HTMLElement;
  /** The rectangle, drawn in the content. */
  drawn: HTMLElement;
  geometry: StripGeometry;
}

/** Near both ends of the strip it scrolls by itself: the nearer, the faster. */
const edgePx = 50;
const scrollStepPx = 15;

/** Selects the spreads that a drawn rectangle touches; with Shift they join the selection. */
export function startMarquee(
  { view, project }: ProjectStore,
  { scroller, content, drawn, geometry }: ShownStrip,
  press: Pick<PointerEvent, 'clientX' | 'clientY' | 'shiftKey'>,
): void {
  const { isVertical, breadth } = geometry;
  const baseIds = press.shiftKey ? view.getState().selectedSpreadIds : [];
  const start = pointInContent(press);

  function show(pointer: Pointer): void {
    const end = pointInContent(pointer);
    const [from, to] = [Math.min(start.along, end.along), Math.max(start.along, end.along)];
    const [near, far] = [Math.min(start.across, end.across), Math.max(start.across, end.across)];
    const touched = near <= breadth && far >= 0 ? indexesWithin(from, to, geometry, project.spreads.length) : [];
    const selected = withFurther(
      baseIds,
      touched.map(index => project.spreads[index]!.id),
    );
    if (selected.join() !== view.getState().selectedSpreadIds.join()) view.setState({ selectedSpreadIds: selected });
    const [left, top, width, height] = isVertical ? [near, from, far - near, to - from] : [from, near, to - from, far - near];
    Object.assign(drawn.style, { display: 'block', left: `${left}px`, top: `${top}px`, width: `${width}px`, height: `${height}px` });
  }

  function scroll(pointer: Pointer): boolean {
    const { left, top, width, height } = scroller.getBoundingClientRect();
    const [at, length] = isVertical ? [pointer.clientY - top, height] : [pointer.clientX - left, width];
    const [beforeStart, beyondEnd] = [edgePx - at, at - (length - edgePx)];
    const step = (depth: number): number => scrollStepPx * clamp(depth / edgePx, 0.3, 1);
    const by = beforeStart > 0 ? -step(beforeStart) : beyondEnd > 0 ? step(beyondEnd) : 0;
    if (by !== 0) scroller.scrollBy(isVertical ? { top: by } : { left: by });
    return by !== 0;
  }

  /** Limited to the content, which the rectangle would otherwise stretch. */
  function pointInContent({ clientX, clientY }: Pointer) {
    const { left, top, width, height } = content.getBoundingClientRect();
    const [x, y] = [clamp(clientX - left, 0, width), clamp(clientY - top, 0, height)];
    return isVertical ? { along: y, across: x } : { along: x, across: y };
  }

  dragMarquee(press, { drawn, show, scroll });
}
