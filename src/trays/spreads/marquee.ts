import { clamp } from '../../lib/records';
import type { ProjectStore } from '../../project/projectStore';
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

/** Below this the pointer has only trembled. */
const smallestPx = 5;
/** Near both ends of the strip it scrolls by itself: the nearer, the faster. */
const edgePx = 50;
const scrollStepPx = 15;

/** Selects the spreads that a drawn rectangle touches; with Shift they join the selection. */
export function startMarquee({ view, project }: ProjectStore, { scroller, content, drawn, geometry }: ShownStrip, press: Pick<PointerEvent, 'clientX' | 'clientY' | 'shiftKey'>): void {
  const { isVertical, breadth } = geometry;
  const baseIds = press.shiftKey ? view.getState().selectedSpreadIds : [];
  const start = pointInContent(press);
  const listening = new AbortController();
  let pointer: Pick<PointerEvent, 'clientX' | 'clientY'> = press;
  let scrolling = 0;

  function follow(event: PointerEvent): void {
    pointer = event;
    const isFar = Math.hypot(event.clientX - press.clientX, event.clientY - press.clientY) >= smallestPx;
    if (!scrolling && !isFar) return;
    scrolling ||= requestAnimationFrame(scrollAtEnds);
    show();
  }

  function show(): void {
    const end = pointInContent(pointer);
    const [from, to] = [Math.min(start.along, end.along), Math.max(start.along, end.along)];
    const [near, far] = [Math.min(start.across, end.across), Math.max(start.across, end.across)];
    const touched = near <= breadth && far >= 0 ? indexesWithin(from, to, geometry, project.spreads.length) : [];
    const selected = [...new Set([...baseIds, ...touched.map(index => project.spreads[index]!.id)])];
    if (selected.join() !== view.getState().selectedSpreadIds.join()) view.setState({ selectedSpreadIds: selected });
    const [left, top, width, height] = isVertical ? [near, from, far - near, to - from] : [from, near, to - from, far - near];
    Object.assign(drawn.style, { display: 'block', left: `${left}px`, top: `${top}px`, width: `${width}px`, height: `${height}px` });
  }

  function scrollAtEnds(): void {
    const { left, top, width, height } = scroller.getBoundingClientRect();
    const [at, length] = isVertical ? [pointer.clientY - top, height] : [pointer.clientX - left, width];
    const [beforeStart, beyondEnd] = [edgePx - at, at - (length - edgePx)];
    const step = (depth: number): number => scrollStepPx * clamp(depth / edgePx, 0.3, 1);
    const by = beforeStart > 0 ? -step(beforeStart) : beyondEnd > 0 ? step(beyondEnd) : 0;
    if (by !== 0) {
      scroller.scrollBy(isVertical ? { top: by } : { left: by });
      show();
    }
    scrolling = requestAnimationFrame(scrollAtEnds);
  }

  /** Limited to the content, which the rectangle would otherwise stretch. */
  function pointInContent({ clientX, clientY }: Pick<PointerEvent, 'clientX' | 'clientY'>) {
    const { left, top, width, height } = content.getBoundingClientRect();
    const [x, y] = [clamp(clientX - left, 0, width), clamp(clientY - top, 0, height)];
    return isVertical ? { along: y, across: x } : { along: x, across: y };
  }

  function end(): void {
    listening.abort();
    cancelAnimationFrame(scrolling);
    drawn.style.display = 'none';
  }

  const { signal } = listening;
  addEventListener('pointermove', follow, { signal });
  for (const type of ['pointerup', 'pointercancel', 'blur'] as const) addEventListener(type, end, { signal });
}
