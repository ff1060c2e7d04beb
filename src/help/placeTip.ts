export interface TipPlace {
  position: 'above' | 'below';
  /** Pixels from the element's upper edge, or from its lower edge for a tip below. */
  offsetTop: number;
  /** Pixels from the element's middle. */
  offsetLeft: number;
}

/** Where the middle of the tip's upper edge goes, in pixels of the window. */
export function placeTip(target: { top: number; bottom: number; left: number; width: number }, { position, offsetTop, offsetLeft }: TipPlace) {
  return {
    top: position === 'below' ? target.bottom + Math.abs(offsetTop) : target.top + offsetTop,
    left: target.left + target.width / 2 + offsetLeft,
  };
}
