import { useLayoutEffect, useRef } from 'react';
import type { Size } from '../../lib/photoInFrame';
import type { Paint } from './material';

interface PaintedCanvasProps {
  /** Is handed the size in device pixels. What it answers paints at once, or later; then the picture before stays in sight. */
  prepare: (size: Size) => Paint | Promise<Paint>;
}

/** A canvas that fills the element around it and is painted in that element's very pixels, however it grows. It takes no events. */
export function PaintedCanvas({ prepare }: PaintedCanvasProps) {
  const canvas = useRef<HTMLCanvasElement>(null);

  useLayoutEffect(() => {
    const element = canvas.current!;
    let newest = 0;

    function paint(size: Size): void {
      if (size.width < 2 || size.height < 2) return;
      const turn = ++newest;
      const show = (painter: Paint): void => {
        if (turn !== newest) return;
        const context = element.getContext('2d')!;
        if (element.width === size.width && element.height === size.height) context.clearRect(0, 0, size.width, size.height);
        else Object.assign(element, size); // clears it too
        painter(context);
        element.dataset['painted'] = 'true';
      };
      const painter = prepare(size);
      if (painter instanceof Promise) void painter.then(show);
      else show(painter);
    }

    const observer = new ResizeObserver(([entry]) => {
      const [{ inlineSize: width, blockSize: height }] = entry!.devicePixelContentBoxSize as unknown as [ResizeObserverSize];
      if (width !== element.width || height !== element.height) paint({ width, height });
    });
    // a canvas that was painted before has its size already; a new one hears of it from the observer
    if (element.dataset['painted']) paint({ width: element.width, height: element.height });
    observer.observe(element, { box: 'device-pixel-content-box' });
    return () => {
      newest = Number.NaN; // whatever comes now comes too late
      observer.disconnect();
    };
  }, [prepare]);

  return <canvas ref={canvas} aria-hidden className="pointer-events-none absolute inset-0 size-full" />;
}
