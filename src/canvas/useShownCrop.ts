import { useStore } from 'zustand';
import { wholeCrop } from '../lib/photoInFrame';
import type { Placement } from '../types/spreads';
import { useCanvas } from './canvas';

/** The crop that a photo has, or is getting while a gesture runs: for controls that show its values. */
export function useShownCrop({ placeholderId, transform }: Placement) {
  const running = useStore(useCanvas().draft.state, ({ draft }) => (draft?.at.placeholderId === placeholderId ? draft.final : undefined));
  return wholeCrop(running ?? transform);
}
