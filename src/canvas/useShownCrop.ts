import { useStore } from 'zustand';
import { flipAdjustedRotation } from '../lib/drawing/flippedImage';
import { type WholeCrop, wholeCrop } from '../lib/photoInFrame';
import type { Placement } from '../types/spreads';
import { useCanvas } from './canvas';

/**
 * One value of the crop that a photo has, or is getting while a gesture runs. A control that shows the zoom is drawn again when
 * that changes, and not while the photo is panned.
 */
export function useShownCrop<Value extends string | number>({ placeholderId, transform }: Placement, select: (crop: WholeCrop) => Value): Value {
  return useStore(useCanvas().draft.state, ({ draft }) => select(wholeCrop(draft?.at.placeholderId === placeholderId ? draft.final : transform)));
}

/** In degrees, as the user sees it. */
export const seenRotation = ({ rotation, flipH }: WholeCrop): number => flipAdjustedRotation(rotation, flipH);
