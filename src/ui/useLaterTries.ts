import { type RefObject, useEffect } from 'react';

const pauseMs = 10_000;

/** A picture that can't be loaded is asked for again: its drive may be connected later, mostly by someone who then comes back to this window. */
export function useLaterTries(place: RefObject<HTMLElement | null>, hasFailed: boolean): void {
  useEffect(() => {
    if (!hasFailed) return undefined;
    function tryAgain(): void {
      const picture = place.current?.querySelector('img');
      picture?.setAttribute('src', picture.src);
    }
    addEventListener('focus', tryAgain);
    const timer = setInterval(tryAgain, pauseMs);
    return () => {
      removeEventListener('focus', tryAgain);
      clearInterval(timer);
    };
  }, [place, hasFailed]);
}
