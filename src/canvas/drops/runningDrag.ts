import { createStore } from 'zustand/vanilla';
import type { CanvasPhoto } from '../../window/dragData';
import type { DropOffer, DropTarget } from './dropOffers';

interface RunningDrag {
  /** Taken out of their frames on the surface. A drag shows what it carries only when it is dropped. */
  dragged: readonly CanvasPhoto[];
  /** What the surface offers while the drag is over it. */
  offers: readonly DropOffer[];
  /** What a drop would do now. */
  target: DropTarget | undefined;
  /** Photos are held at the edge of the surface, which lies here: the neighbouring spreads offer to take them. */
  neighboursBeside: DOMRect | null;
}

/** The drag on this page; there is one pointer. */
export const runningDrag = createStore<RunningDrag>(() => ({ dragged: [], offers: [], target: undefined, neighboursBeside: null }));

export function endOffers(): void {
  const { offers, neighboursBeside } = runningDrag.getState();
  if (offers.length > 0 || neighboursBeside) runningDrag.setState({ offers: [], target: undefined, neighboursBeside: null });
}
