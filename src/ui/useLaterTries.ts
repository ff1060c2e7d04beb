import { type RefObject, useEffect, useEffectEvent } from 'react';

const pauseMs = 10_000;

/** What isn't there may come later: its drive is connected, mostly by someone who then comes back to this window. One look at a time, while `isMissing`. */
export function useLaterLooks(isMissing: boolean, look: () => unknown): void {
  const lookNow = useEffectEvent(look);
  useEffect(() => {
    if (!isMissing) return undefined;
    let isLooking = false;
    async function lookAgain(): Promise<void> {
      if (isLooking) return;
      isLooking = true;
      await lookNow();
      isLooking = false;
    }
    const onTime = (): void => void lookAgain();
    addEventListener('focus', onTime);
    const timer = setInterval(onTime, pauseMs);
    return () => {
      removeEventListener('focus', onTime);
      clearInterval(timer);
    };
  }, [isMissing]);
}

/** A picture that can't be loaded is asked for again. */
export function useLaterTries(place: RefObject<HTMLElement | null>, hasFailed: boolean): void {
  useLaterLooks(hasFailed, () => {
    const picture = place.current?.querySelector('img');
    picture?.setAttribute('src', picture.src);
  });
}
