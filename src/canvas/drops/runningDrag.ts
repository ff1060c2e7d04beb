import { createStore } from 'zustand/vanilla';
import type { CanvasPhoto } from '../../lib/dragData';
import type { DropOffer, DropTarget } from './dropOffers';

interface RunningDrag {
  /** Taken out of their frames on the surface. A drag shows what it carries only when it is dropped. */
  dragged: readonly CanvasPhoto[];
  /** What the surface offers while the drag is over it. */
  offers: readonly DropOffer[];
  /** What a drop would do now. */
  target: DropTarget | undefined;
}

/** The drag on this page; there is one pointer. */
export const runningDrag = createStore<RunningDrag>(() => ({ dragged: [], offers: [], target: undefined }));

export function endOffers(): void {
  if (runningDrag.getState().offers.length > 0) runningDrag.setState({ offers: [], target: undefined });
}
