import { useCallback, useRef } from 'react';

/**
 * For the content of something that opens over the page: gives the focus back to where it was.
 * (By themselves they only know the button that opened them, and often there is none.)
 */
export function useReturnFocus() {
  const before = useRef<Element>(null);
  const ref = useCallback((content: HTMLElement | null) => {
    if (content) before.current = document.activeElement;
  }, []);
  const onCloseAutoFocus = useCallback((event: Event) => {
    event.preventDefault();
    if (before.current instanceof HTMLElement) before.current.focus({ preventScroll: true }); // what has just been scrolled to stays in sight
  }, []);
  return { ref, onCloseAutoFocus };
}
