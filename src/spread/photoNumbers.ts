import type { FrameLayer, PhotoPicture, SpreadPicture } from './picture';

/** The number by which a client names a photo, and the lower left corner of its label on the spread. */
export interface PhotoNumber {
  /** Of the frame. */
  id: string;
  text: string;
  leftPt: number;
  bottomPt: number;
}

const insetPt = 4;
const thickBorderPt = 4;
const widestBorderPt = 15;

/**
 * Photos are numbered over both pages: the left one first, then from top to bottom, then from left to right. The label lies in the
 * corner of what is seen of the photo, clear of a thick border.
 */
export function photoNumbers({ layers, widthPt }: SpreadPicture): PhotoNumber[] {
  const frames = layers.filter(layer => layer.kind === 'frame').filter(hasPhoto);
  const page = ({ outline: { rect } }: FrameLayer) => (rect.left + rect.width / 2 < widthPt / 2 ? 0 : 1);
  const place = ({ outline: { rect } }: FrameLayer) => 1000 * rect.top + rect.left; // what is level but for a hair goes from left to right
  return frames
    .toSorted((a, b) => page(a) - page(b) || place(a) - place(b))
    .flatMap((frame, index) => {
      const corner = cornerOf(frame);
      return corner ? [{ id: frame.id, text: String(index + 1), ...corner }] : [];
    });
}

/** Nothing when nothing of the photo is seen. */
function cornerOf({ outline: { rect: frame }, photo, border }: PhotoFrame): Pick<PhotoNumber, 'leftPt' | 'bottomPt'> | undefined {
  const { rect, crop } = photo;
  const photoLeft = crop.flipH ? frame.width - rect.left - rect.width : rect.left;
  const [left, bottom] = [Math.max(0, photoLeft), Math.min(frame.height, rect.top + rect.height)];
  if (Math.min(frame.width, photoLeft + rect.width) <= left || bottom <= Math.max(0, rect.top)) return undefined;
  const borderPt = border && border.sizePt >= thickBorderPt ? Math.min(border.sizePt, widestBorderPt) : 0;
  return { leftPt: frame.left + left + insetPt + borderPt, bottomPt: frame.top + bottom - insetPt - borderPt };
}

type PhotoFrame = FrameLayer & { photo: PhotoPicture };

function hasPhoto(frame: FrameLayer): frame is PhotoFrame {
  return frame.photo !== undefined;
}
