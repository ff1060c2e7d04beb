import { isSize } from '../lib/photoInFrame';
import { inFrame, seenPart } from './photoRequest';
import type { FrameLayer, Layer, PhotoPicture, SpreadPicture } from './picture';

/** The number by which a client names a photo, and the lower left corner of its label on the spread. */
export interface PhotoNumber {
  /** Of the frame. */
  id: string;
  text: string;
  leftPt: number;
  bottomPt: number;
}

/** How far a printed label lies from its corner: clear of a thick border. */
function printedInsetPt(borderPt: number): number {
  return 4 + (borderPt >= 4 ? Math.min(borderPt, 15) : 0);
}

/**
 * Photos are numbered over both pages: the left one first, then from top to bottom, then from left to right. The label lies in the
 * lower left corner of what is seen of the photo; `insetPt` says how far in, by the width of the photo's border.
 */
export function photoNumbers({ layers, widthPt }: SpreadPicture, insetPt = printedInsetPt): PhotoNumber[] {
  const frames = layers.filter(layer => layer.kind === 'frame').filter(hasPhoto);
  const page = ({ outline: { rect } }: FrameLayer) => (rect.left + rect.width / 2 < widthPt / 2 ? 0 : 1);
  const place = ({ outline: { rect } }: FrameLayer) => 1000 * rect.top + rect.left; // what is level but for a hair goes from left to right
  return frames
    .toSorted((a, b) => page(a) - page(b) || place(a) - place(b))
    .flatMap(({ id, outline: { rect: frame }, photo, border }, index) => {
      const seen = inFrame(frame, seenPart(photo, frame));
      const inset = insetPt(border?.sizePt ?? 0);
      return isSize(seen) ? [{ id, text: String(index + 1), leftPt: seen.left + inset, bottomPt: seen.top + seen.height - inset }] : [];
    });
}

/** Numbers lie on the photos and under the texts, which stay readable. */
export function aroundNumbers({ layers }: SpreadPicture): { under: readonly Layer[]; over: readonly Layer[] } {
  const count = layers.findLastIndex(({ kind }) => kind === 'frame') + 1;
  return { under: layers.slice(0, count), over: layers.slice(count) };
}

type PhotoFrame = FrameLayer & { photo: PhotoPicture };

function hasPhoto(frame: FrameLayer): frame is PhotoFrame {
  return frame.photo !== undefined;
}
