import { type ComponentProps, useLayoutEffect, useState } from 'react';
import type { FloatingBar } from '../ui/FloatingBar';

/** Below this the design surface has no room for a bar. */
const leastCanvasPx = 100;

type BarPlace = Pick<ComponentProps<typeof FloatingBar>, 'anchor' | 'edge' | 'highest' | 'offset' | 'onOffsetChange' | 'maxWidthPx'>;

/**
 * For a bar that lies on the lower edge of the design surface, until the user drags it elsewhere. None while there is no room for it.
 * It begins below the spread: there it would hide what it changes, and take the second press of a double click.
 */
export function useBarPlace(marginPx: number, { offset, onOffsetChange }: Pick<BarPlace, 'offset' | 'onOffsetChange'>): BarPlace | undefined {
  const area = useSurfaceArea();
  if (!area || area.width < leastCanvasPx || area.height < leastCanvasPx) return undefined;
  const anchor = { x: area.left + area.width / 2, y: area.bottom - marginPx };
  return { anchor, edge: 'bottom', highest: area.spreadBottom + 2, offset, onOffsetChange, maxWidthPx: area.width - 16 };
}

/** Where the design surface and its spread lie in the window. */
function useSurfaceArea() {
  const [area, setArea] = useState<Record<'left' | 'width' | 'height' | 'bottom' | 'spreadBottom', number>>();
  useLayoutEffect(() => {
    const canvas = document.querySelector('[data-spread-canvas]');
    const spread = canvas?.querySelector('[data-spread-area]');
    if (!canvas || !spread) return undefined;
    const observer = new ResizeObserver(() => {
      const { left, width, height, bottom } = canvas.getBoundingClientRect();
      setArea({ left, width, height, bottom, spreadBottom: spread.getBoundingClientRect().bottom });
    });
    for (const observed of [canvas, spread]) observer.observe(observed);
    return () => observer.disconnect();
  }, []);
  return area;
}
