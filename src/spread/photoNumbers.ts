import type { FrameLayer, PhotoPicture, SpreadPicture } from './picture';

export interface PhotoNumber {
  /** Of the frame. */
  id: string;
  number: number;
  /** The lower left corner of the number's box: in the corner of what is seen of the photo, clear of a thick border. Undefined: nothing of it is seen. */
  corner: { leftPt: number; bottomPt: number } | undefined;
}

const insetPt = 4;
const thickBorderPt = 4;
const widestBorderPt = 15;

/** The numbers by which clients name photos: the left page first, then from top to bottom, then from left to right. */
export function photoNumbers({ layers, widthPt }: SpreadPicture): PhotoNumber[] {
  const frames = layers.filter(layer => layer.kind === 'frame').filter(hasPhoto);
  const page = ({ outline: { rect } }: FrameLayer) => (rect.left + rect.width / 2 < widthPt / 2 ? 0 : 1);
  const place = ({ outline: { rect } }: FrameLayer) => 1000 * rect.top + rect.left; // what is level but for a hair goes from left to right
  return frames
    .toSorted((a, b) => page(a) - page(b) || place(a) - place(b))
    .map((frame, index) => ({ id: frame.id, number: index + 1, corner: cornerOf(frame) }));
}

function cornerOf({ outline: { rect: frame }, photo, border }: PhotoFrame): PhotoNumber['corner'] {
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
