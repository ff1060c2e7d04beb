import { useCallback } from 'react';
import { freePlace } from '../lib/freePlace';

const marginPx = 8;

/**
 * For the content of a popover that changes something on the page: moves it, from where it would open, to where it hides least of that.
 * `changed` is a selector of what the user wants to see meanwhile.
 */
export function useFreePlace(changed: string | undefined) {
  return useCallback(
    (content: HTMLElement | null) => {
      const wrapper = content?.parentElement; // the library places it by its transform, and leaves `translate` to us
      if (!wrapper || changed === undefined) return undefined;
      let placedAt = '';
      const place = (): void => {
        wrapper.style.translate = '';
        const wanted = wrapper.getBoundingClientRect();
        const avoid = [...document.querySelectorAll(changed)].map(element => element.getBoundingClientRect());
        const { left, top } = freePlace({ wanted, within: { left: 0, top: 0, width: innerWidth, height: innerHeight }, avoid, marginPx });
        wrapper.style.translate = `${left - wanted.left}px ${top - wanted.top}px`;
        placedAt = wrapper.style.transform;
      };
      const sizes = new ResizeObserver(place);
      const moves = new MutationObserver(() => wrapper.style.transform !== placedAt && place()); // the library follows a new size later
      sizes.observe(content);
      moves.observe(wrapper, { attributeFilter: ['style'] });
      return () => {
        sizes.disconnect();
        moves.disconnect();
      };
    },
    [changed],
  );
}
