import { useLayoutEffect, useRef, type RefObject } from 'react';
import type { FramePlace } from '../lib/spreads/framesOnSpread';
import { useProject } from '../project/useProject';
import type { Surface } from './surface';

interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Glide {
  from: Rect;
  to: Rect;
  startMs: number;
  animations: Animation[];
}

const glideMs = 200;
const steps = 16;
/** Frames that jump further glide over the last part of their way. */
const longestWayPx = 100;

/**
 * After a change of the layout, frames glide from where they were to where they are. Those that were dragged there are `isSettled`,
 * and the image gap has a slider that they follow at once.
 */
export function useLayoutGlide(layer: RefObject<HTMLElement | null>, places: readonly FramePlace[], { spreadId, pxPerPt }: Surface, isSettled: boolean): void {
  const last = useRef<{ spreadId: string; pxPerPt: number; imageGap: number; rects: ReadonlyMap<string, Rect> }>(undefined);
  const glides = useRef(new Map<string, Glide>());
  const imageGap = useProject(project => project.imageGap);

  useLayoutEffect(() => {
    const rects = new Map(places.map(place => [place.id, rectOf(place, pxPerPt)]));
    const before = last.current;
    last.current = { spreadId, pxPerPt, imageGap, rects };
    const wasGliding = new Map([...glides.current].map(([id, glide]) => [id, presentRect(glide)]));
    for (const { animations } of glides.current.values()) animations.forEach(animation => animation.cancel());
    glides.current.clear();
    const isSame = before?.spreadId === spreadId && before.pxPerPt === pxPerPt && before.imageGap === imageGap;
    if (isSettled || !isSame || matchMedia('(prefers-reduced-motion: reduce)').matches) return;

    for (const element of layer.current?.querySelectorAll<HTMLElement>(':scope > [data-placeholder-id]') ?? []) {
      const id = element.dataset['placeholderId']!;
      const to = rects.get(id);
      const from = wasGliding.get(id) ?? before.rects.get(id);
      if (!to || !from || to.width <= 0 || to.height <= 0 || isNear(from, to)) continue;
      const glide: Glide = { from: nearer(from, to), to, startMs: performance.now(), animations: [] };
      glide.animations = animate(element, glide);
      glide.animations[0]!.onfinish = () => glides.current.get(id) === glide && glides.current.delete(id);
      glides.current.set(id, glide);
    }
  }, [layer, places, spreadId, pxPerPt, imageGap, isSettled]);
}

function rectOf({ xPt, yPt, widthPt, heightPt }: FramePlace, pxPerPt: number): Rect {
  return { x: xPt * pxPerPt, y: yPt * pxPerPt, width: widthPt * pxPerPt, height: heightPt * pxPerPt };
}

function isNear(from: Rect, to: Rect): boolean {
  return (['x', 'y', 'width', 'height'] as const).every(side => Math.abs(from[side] - to[side]) < 0.5);
}

function nearer(from: Rect, to: Rect): Rect {
  const across = from.x + from.width / 2 - (to.x + to.width / 2);
  const down = from.y + from.height / 2 - (to.y + to.height / 2);
  const back = 1 - Math.min(1, longestWayPx / Math.hypot(across, down));
  return { ...from, x: from.x - across * back, y: from.y - down * back };
}

/** Where a frame has got to when the next change comes. */
function presentRect({ from, to, startMs }: Glide): Rect {
  const progress = easeInOut(Math.min(1, (performance.now() - startMs) / glideMs));
  const between = (side: keyof Rect) => from[side] + (to[side] - from[side]) * progress;
  return { x: between('x'), y: between('y'), width: between('width'), height: between('height') };
}

const restOfWay = Array.from({ length: steps + 1 }, (_, step) => 1 - easeInOut(step / steps));

/** The frame changes its shape, and its content is scaled against it, so that photos are never distorted. */
function animate(element: HTMLElement, { from, to }: Glide): Animation[] {
  const frames = restOfWay.map(rest => ({
    x: (from.x - to.x) * rest,
    y: (from.y - to.y) * rest,
    scaleX: 1 + (from.width / to.width - 1) * rest,
    scaleY: 1 + (from.height / to.height - 1) * rest,
  }));
  const frame = frames.map(({ x, y, scaleX, scaleY }) => ({ transformOrigin: '0 0', transform: `translate(${x}px, ${y}px) scale(${scaleX}, ${scaleY})` }));
  const content = frames.map(({ scaleX, scaleY }) => {
    const scale = Math.max(scaleX, scaleY);
    return { transform: `scale(${scale / scaleX}, ${scale / scaleY})` };
  });
  return [element.animate(frame, glideMs), ...[...element.children].map(child => child.animate(content, glideMs))];
}

/** Slow at both ends: the cubic curve through (0.42, 0) and (0.58, 1). */
function easeInOut(progress: number): number {
  const curve = (t: number, first: number, second: number) => 3 * (1 - t) ** 2 * t * first + 3 * (1 - t) * t ** 2 * second + t ** 3;
  let [low, high] = [0, 1];
  for (let round = 0; round < 20; round++) {
    const middle = (low + high) / 2;
    if (curve(middle, 0.42, 0.58) < progress) low = middle;
    else high = middle;
  }
  return curve(high, 0, 1);
}
