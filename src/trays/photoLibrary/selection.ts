import type { ImageFile } from '../../types/photos';

interface Click {
  photoId: string;
  shiftKey: boolean;
  /** Ctrl, or Cmd. */
  isToggle: boolean;
}

/** The photo of the last click without Shift, from which a click with Shift reaches. */
export type Anchor = string | null;

/** The selection after a click on a photo, in the order in which photos joined it. */
export function selectByClick(
  selectedIds: readonly string[],
  anchor: Anchor,
  { photoId, shiftKey, isToggle }: Click,
  visible: readonly ImageFile[],
): { selectedIds: readonly string[]; anchor: Anchor } {
  const from = shiftKey && anchor !== null ? visible.findIndex(({ id }) => id === anchor) : -1;
  if (from >= 0) {
    const to = visible.findIndex(({ id }) => id === photoId);
    const range = visible.slice(Math.min(from, to), Math.max(from, to) + 1).map(({ id }) => id);
    return { selectedIds: isToggle ? withFurther(selectedIds, range) : range, anchor };
  }
  if (!isToggle) return { selectedIds: [photoId], anchor: photoId };
  const without = selectedIds.filter(id => id !== photoId);
  return { selectedIds: without.length < selectedIds.length ? without : [...selectedIds, photoId], anchor: photoId };
}

export function withFurther(selectedIds: readonly string[], furtherIds: readonly string[]): readonly string[] {
  return [...new Set([...selectedIds, ...furtherIds])];
}
