import { isSamePlace } from './doubleClicks';

/** For quick work, where the first click had better not wait long. */
const quickMs = 300;

interface SecondPress {
  /** It was let go where it began: a double click. */
  onDouble(): void;
  /** It drags, and so is no half of a double click. */
  onDrag?(): void;
}

/** Tells double clicks from quick drags. The answer to a press is whether it may become the second half of a double click, and has to wait. */
export function createDoublePress(withinMs = quickMs) {
  let first: PointerEvent | undefined;
  let pressing = new AbortController();

  return (press: PointerEvent, { onDouble, onDrag }: SecondPress): boolean => {
    const isSecond = first !== undefined && press.timeStamp - first.timeStamp < withinMs && isSamePlace(press, first);
    first = undefined;
    pressing.abort(); // its release may have got lost
    pressing = new AbortController();
    const { signal } = pressing;

    function follow(move: PointerEvent): void {
      if (isSamePlace(move, press)) return;
      pressing.abort();
      if (isSecond) onDrag?.();
    }

    function release(): void {
      pressing.abort();
      if (isSecond) onDouble();
      else first = press;
    }

    addEventListener('pointermove', follow, { signal });
    addEventListener('pointerup', release, { signal });
    addEventListener('pointercancel', () => pressing.abort(), { signal });
    return isSecond;
  };
}
