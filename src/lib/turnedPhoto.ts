import { effectiveFocalPoint, fitSize, type Crop, type PhotoFit, type Size } from './photoInFrame';

export const largestZoom = 3;

/** A photo in its frame before it is turned; both sizes in one unit. */
export interface TurnedPhoto {
  frame: Size;
  photo: Size;
  fit: PhotoFit;
  focalX?: Crop['focalX'];
  focalY?: Crop['focalY'];
}

/** Whether a photo still covers its frame after it was turned about the frame's centre: it must cover the box around the turned frame. */
export function coversRotatedFrame({ frame, photo, fit, focalX = 0.5, focalY = 0.5 }: TurnedPhoto, scale: number, degrees: number): boolean {
  const angle = (degrees * Math.PI) / 180;
  const [cosine, sine] = [Math.abs(Math.cos(angle)), Math.abs(Math.sin(angle))];
  const needed = { width: frame.width * cosine + frame.height * sine, height: frame.width * sine + frame.height * cosine };
  const base = fitSize(photo, frame, fit);
  const focal = effectiveFocalPoint(photo, frame, { scale, focalX, focalY, fit });
  const covers = (length: number, neededLength: number, at: number) =>
    length >= neededLength + 2 * Math.abs(length * (0.5 - at)) - 1e-9 * Math.max(needed.width, needed.height);
  return covers(base.width * scale, needed.width, focal.focalX) && covers(base.height * scale, needed.height, focal.focalY);
}

/** The smallest zoom from `lowest` up at which the turned photo covers its frame, or the largest there is. */
export function minZoomToCoverRotation(photo: TurnedPhoto, degrees: number, lowest: number): number {
  if (coversRotatedFrame(photo, lowest, degrees)) return lowest;
  if (!coversRotatedFrame(photo, largestZoom, degrees)) return largestZoom;
  let [tooSmall, covering] = [lowest, largestZoom];
  for (let round = 0; round < 30; round++) {
    const middle = (tooSmall + covering) / 2;
    if (coversRotatedFrame(photo, middle, degrees)) covering = middle;
    else tooSmall = middle;
  }
  return covering;
}
