import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { GridGeometry } from './gridGeometry';

/** When photos get another size, the same ones stay at the top. A tray that closes makes them small for a moment, and the list too short for its place. */
export function useSteadyPlace(scroller: RefObject<HTMLElement | null>, { columns, rowHeightPx }: GridGeometry): void {
  const top = useRef(0); // in photos, with the part of a row that is out of view
  useLayoutEffect(() => {
    const list = scroller.current!;
    if (rowHeightPx <= 0) return undefined;
    list.scrollTo({ top: (top.current / columns) * rowHeightPx, behavior: 'instant' });
    let reached: number | undefined = list.scrollTop; // less, where the list is too short
    function follow(): void {
      if (list.scrollTop === reached) return;
      reached = undefined;
      top.current = (list.scrollTop / rowHeightPx) * columns;
    }
    list.addEventListener('scroll', follow, { passive: true });
    return () => list.removeEventListener('scroll', follow);
  }, [scroller, columns, rowHeightPx]);
}
