import { type RefObject, useLayoutEffect, useState } from 'react';

/** The size of an element that scrolls, and the width of its scrollbar, which the system may change at any time. */
export function useInnerSize(element: RefObject<HTMLElement | null>) {
  const [size, setSize] = useState({ widthPx: 0, heightPx: 0, scrollbarPx: 0 });
  useLayoutEffect(() => {
    const { current } = element;
    if (!current) return;
    const measure = (): void => {
      const { offsetWidth: widthPx, offsetHeight: heightPx, clientWidth } = current;
      const scrollbarPx = widthPx - clientWidth;
      setSize(size => (size.widthPx === widthPx && size.heightPx === heightPx && size.scrollbarPx === scrollbarPx ? size : { widthPx, heightPx, scrollbarPx }));
    };
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(current);
    return () => observer.disconnect();
  }, [element]);
  return size;
}
