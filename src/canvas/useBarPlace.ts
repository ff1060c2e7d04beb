import { type ComponentProps, useLayoutEffect, useState } from 'react';
import type { FloatingBar } from '../ui/FloatingBar';

/** Below this the design surface has no room for a bar. */
const leastCanvasPx = 100;

type BarPlace = Pick<ComponentProps<typeof FloatingBar>, 'anchor' | 'edge' | 'offset' | 'onOffsetChange' | 'maxWidthPx'>;

/** For a bar that lies on the lower edge of the design surface, until the user drags it elsewhere. None while there is no room for it. */
export function useBarPlace(marginPx: number, { offset, onOffsetChange }: Pick<BarPlace, 'offset' | 'onOffsetChange'>): BarPlace | undefined {
  const area = useCanvasArea();
  if (!area || area.width < leastCanvasPx || area.height < leastCanvasPx) return undefined;
  return { anchor: { x: area.left + area.width / 2, y: area.bottom - marginPx }, edge: 'bottom', offset, onOffsetChange, maxWidthPx: area.width - 16 };
}

/** Where the design surface lies in the window. */
function useCanvasArea(): DOMRect | undefined {
  const [area, setArea] = useState<DOMRect>();
  useLayoutEffect(() => {
    const canvas = document.querySelector('[data-spread-canvas]');
    if (!canvas) return undefined;
    const observer = new ResizeObserver(() => setArea(canvas.getBoundingClientRect()));
    observer.observe(canvas);
    return () => observer.disconnect();
  }, []);
  return area;
}
