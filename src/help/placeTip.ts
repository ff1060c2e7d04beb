export interface TipPlace {
  position: 'above' | 'below';
  /** Pixels from the element's upper edge, or from its lower edge for a tip below. */
  offsetTop: number;
  /** Pixels from the element's middle. */
  offsetLeft: number;
}

/** To the window's upper edge, where there is no room above the element. */
const marginPx = 8;

/** Where the middle of the tip's upper edge goes, in pixels of the window. */
export function placeTip(target: { top: number; bottom: number; left: number; width: number }, { position, offsetTop, offsetLeft }: TipPlace) {
  return {
    top: position === 'below' ? target.bottom + Math.abs(offsetTop) : Math.max(marginPx, target.top + offsetTop),
    left: target.left + target.width / 2 + offsetLeft,
  };
}
