import { type RefObject, startTransition, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { gapPx, startOf, type StripGeometry } from './stripGeometry';

/** A tray that closes shrinks to nothing; its thumbnails needn't follow. */
const smallestPx = 40;

export function useShownSize(element: RefObject<HTMLElement | null>): { width: number; height: number } | undefined {
  const [size, setSize] = useState<{ width: number; height: number }>();
  useLayoutEffect(() => {
    const measure = (): void => {
      const { offsetWidth: width, offsetHeight: height } = element.current!;
      if (Math.min(width, height) >= smallestPx) setSize(before => (before?.width === width && before.height === height ? before : { width, height }));
    };
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(element.current!);
    return () => observer.disconnect();
  }, [element]);
  return size;
}

/** Thumbnails drawn before and after the visible ones. */
const spare = 2;

/** The thumbnails in view, with some to spare, and the dragged one wherever the strip has scrolled to. */
export function useIndexesInView(scroller: RefObject<HTMLElement | null>, geometry: StripGeometry, count: number, draggedIndex: number | undefined): readonly number[] {
  const [{ first, last }, setRange] = useState({ first: 0, last: 0 });
  useLayoutEffect(() => {
    const strip = scroller.current!;
    const update = (): void => {
      const [at, room] = geometry.isVertical ? [strip.scrollTop, strip.clientHeight] : [strip.scrollLeft, strip.clientWidth];
      const inView = { first: Math.floor(at / geometry.step) - spare, last: Math.floor((at + room) / geometry.step) + spare };
      setRange(before => (before.first === inView.first && before.last === inView.last ? before : inView));
    };
    update();
    const follow = (): void => startTransition(update);
    strip.addEventListener('scroll', follow, { passive: true });
    return () => strip.removeEventListener('scroll', follow);
  }, [scroller, geometry]);
  return useMemo(
    () => Array.from({ length: count }, (_, index) => index).filter(index => (index >= first && index <= last) || index === draggedIndex),
    [count, first, last, draggedIndex],
  );
}

interface Current {
  currentId: string;
  index: number;
  count: number;
  isRail: boolean;
}

/** Keeps the spread on screen in sight, and gives the strip the keyboard when it changes. */
export function useCurrentInView(scroller: RefObject<HTMLElement | null>, geometry: StripGeometry, { currentId, index, count, isRail }: Current): void {
  const shown = useRef<{ currentId: string; geometry: StripGeometry }>(undefined);
  useLayoutEffect(() => {
    const strip = scroller.current!;
    const before = shown.current;
    shown.current = { currentId, geometry };
    const { isVertical, length } = geometry;
    const start = startOf(index, geometry);
    const [at, room] = isVertical ? [strip.scrollTop, strip.clientHeight] : [strip.scrollLeft, strip.clientWidth];
    const nearest = Math.min(start - gapPx / 2, Math.max(at, start + length + gapPx / 2 - room));
    const behavior = before?.geometry === geometry && !isRail ? 'smooth' : 'instant';
    strip.scrollTo(isVertical ? { top: nearest, behavior } : { left: start - (room - length) / 2, behavior });
    if (before && before.currentId !== currentId) strip.focus({ preventScroll: true });
  }, [scroller, geometry, currentId, index, count, isRail]);
}
