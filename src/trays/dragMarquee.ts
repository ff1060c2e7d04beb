import { followPointer } from '../ui/followPointer';

export type Pointer = Pick<PointerEvent, 'clientX' | 'clientY'>;

interface Marquee {
  /** The rectangle on screen. */
  drawn: HTMLElement;
  /** Draws the rectangle from the press to the pointer, and selects what it touches. */
  show(pointer: Pointer): void;
  /** Scrolls the tray when the pointer is near its edge; asked with every picture. Answers whether it moved. */
  scroll(pointer: Pointer): boolean;
}

/** Below this the pointer has only trembled. */
const smallestPx = 5;

/** Draws a rectangle over a tray that scrolls, for as long as the pointer is held. */
export function dragMarquee(press: Pointer, { drawn, show, scroll }: Marquee): void {
  let pointer = press;
  let scrolling = 0;

  function scrollOn(): void {
    if (scroll(pointer)) show(pointer);
    scrolling = requestAnimationFrame(scrollOn);
  }

  function follow(event: PointerEvent): void {
    pointer = event;
    if (!scrolling && Math.hypot(event.clientX - press.clientX, event.clientY - press.clientY) < smallestPx) return;
    scrolling ||= requestAnimationFrame(scrollOn);
    show(pointer);
  }

  followPointer(follow, () => {
    cancelAnimationFrame(scrolling);
    drawn.style.display = 'none';
  });
}
