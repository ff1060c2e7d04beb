import { useLayoutEffect, useRef } from 'react';
import type { Size } from '../../lib/photoInFrame';
import type { Paint } from './material';

interface PaintedCanvasProps {
  /** Is handed the size in device pixels. What it answers paints at once, or later; then the picture before stays in sight. */
  prepare: (size: Size) => Paint | Promise<Paint>;
}

/**
 * A canvas that fills the element around it and is painted in that element's very pixels, however it grows. It takes no events.
 * When the graphics card starts anew, as it may after sleep, canvases are empty and are painted again.
 */
export function PaintedCanvas({ prepare }: PaintedCanvasProps) {
  const canvas = useRef<HTMLCanvasElement>(null);

  useLayoutEffect(() => {
    const element = canvas.current!;
    let isOver = false;
    let isPreparing = false;
    let next: Size | undefined;

    /** One at a time: while a window is drawn larger, only the last size counts. */
    function paint(size: Size): void {
      if (size.width < 2 || size.height < 2) return;
      if (isPreparing) {
        next = size;
        return;
      }
      const painter = prepare(size);
      if (!(painter instanceof Promise)) return show(painter, size);
      isPreparing = true;
      void painter.then(ready => {
        isPreparing = false;
        if (isOver) return;
        show(ready, size);
        const latest = next;
        next = undefined;
        if (latest) paint(latest);
      });
    }

    function show(painter: Paint, { width, height }: Size): void {
      const context = element.getContext('2d')!;
      if (element.width === width && element.height === height) context.clearRect(0, 0, width, height);
      else Object.assign(element, { width, height }); // clears it too
      painter(context);
      element.dataset['painted'] = 'true';
    }

    const observer = new ResizeObserver(([entry]) => {
      const [{ inlineSize: width, blockSize: height }] = entry!.devicePixelContentBoxSize as unknown as [ResizeObserverSize];
      if (isPreparing || width !== element.width || height !== element.height) paint({ width, height });
    });
    // a canvas that was painted before has its size already; a new one hears of it from the observer
    if (element.dataset['painted']) paint({ width: element.width, height: element.height });
    observer.observe(element, { box: 'device-pixel-content-box' });
    const paintAgain = (): void => paint({ width: element.width, height: element.height });
    element.addEventListener('contextrestored', paintAgain);
    return () => {
      isOver = true;
      observer.disconnect();
      element.removeEventListener('contextrestored', paintAgain);
    };
  }, [prepare]);

  return <canvas ref={canvas} aria-hidden className="pointer-events-none absolute inset-0 size-full" />;
}
