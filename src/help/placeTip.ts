import { clamp } from '../lib/records';

export interface TipPlace {
  position: 'above' | 'below';
  /** Pixels from the element's upper edge, or from its lower edge for a tip below. */
  offsetTop: number;
  /** Pixels from the element's middle. */
  offsetLeft: number;
}

/** To the window's edges. */
const marginPx = 8;
const size = { widthPx: 256, heightPx: 110 };

/** Where the middle of the tip's upper edge goes, in pixels of the window. */
export function placeTip(target: { top: number; bottom: number; left: number; width: number }, { position, offsetTop, offsetLeft }: TipPlace) {
  const above = target.top + offsetTop;
  const below = target.bottom + (position === 'below' ? Math.abs(offsetTop) : marginPx);
  const top = position === 'above' && above >= marginPx ? above : below; // without room above it would lie on the element
  const left = target.left + target.width / 2 + offsetLeft;
  const sideways = size.widthPx / 2 + marginPx;
  return {
    top: clamp(top, marginPx, innerHeight - size.heightPx - marginPx),
    left: clamp(left, sideways, innerWidth - sideways),
  };
}
