import { useLayoutEffect, useState } from 'react';

/** Below this the design surface has no room for a bar. */
export const leastCanvasPx = 100;

/** Where the design surface lies in the window. */
export function useCanvasArea(): DOMRect | undefined {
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
