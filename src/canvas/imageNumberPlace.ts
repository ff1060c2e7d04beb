/** Everything in pixels of the screen. */
export interface BadgeSituation {
  /** Where the photo is drawn inside its box. */
  photo: { left: number; top: number; width: number; height: number };
  box: { width: number; height: number };
  /** Points; the frame's own border, or the project's. */
  borderPt: number;
  bleedAreaMode: 'hide' | 'indicate' | 'ignore';
  bleedPx: number;
  /** The box's place on the spread and the trim lines that the number must stay inside. */
  trim?: { boxLeft: number; boxTop: number; left: number; bottom: number };
  /** Proof pages draw everything larger. */
  scale: number;
}

/**
 * The number's distance from the left and the bottom of its box: in the lower left corner of what is seen of the photo,
 * clear of a thick border and of what will be trimmed off. Undefined when nothing of the photo is seen.
 */
export function placeImageNumber({ photo, box, borderPt, bleedAreaMode, bleedPx, trim, scale }: BadgeSituation): { left: number; bottom: number } | undefined {
  const seenLeft = Math.max(0, photo.left);
  const seenBottom = Math.min(box.height, photo.top + photo.height);
  if (Math.min(box.width, photo.left + photo.width) <= seenLeft || seenBottom <= Math.max(0, photo.top)) return undefined;

  const inset = 4 * scale;
  const borderShare = bleedAreaMode === 'ignore' || bleedPx === 0 ? 0.6 : 0.5;
  const besideBorder = borderPt >= 8 ? Math.min(borderPt * borderShare, 15) * scale : 0;
  const left = seenLeft + inset + besideBorder;
  const bottom = box.height - seenBottom + inset + besideBorder;
  if (!trim || bleedAreaMode === 'ignore') return { left, bottom };
  return {
    left: Math.max(left, trim.left + inset - trim.boxLeft),
    bottom: Math.max(bottom, trim.boxTop + box.height - (trim.bottom - inset)),
  };
}
