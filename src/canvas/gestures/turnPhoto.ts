import { flipAdjustedRotation } from '../../lib/drawing/flippedImage';
import { turnedCrop } from '../../lib/turnedPhoto';
import { withCrop } from '../../project/changes/placements';
import { staysFilled } from '../../project/changes/crops';
import type { ImageTransform } from '../../types/spreads';
import type { GestureSurface } from '../canvas';
import { shownPhoto, type ShownPhoto } from '../shownPhoto';

export interface Turning {
  /** Degrees as they are seen on the screen. Answers false when the gesture is over. */
  to(seenDegrees: number): boolean;
  end(): void;
}

/** Turns a photo about the middle of its frame, which stays filled if the user wants that. */
export function startTurning(canvas: GestureSurface, placeholderId: string): Turning | undefined {
  const photo = shownPhoto(canvas, placeholderId);
  if (!photo) return undefined;
  const gesture = canvas.draft.begin(photo.at);
  return { to: degrees => gesture.show(turned(photo, degrees)), end: gesture.end };
}

/** As long as the key is held, it is one undo step. */
export function turnByKey(canvas: GestureSurface, placeholderId: string, seenDegrees: number): void {
  const photo = shownPhoto(canvas, placeholderId);
  if (photo) canvas.store.slide('Turn photo', project => withCrop(project, photo.at, turned(photo, seenDegrees)));
}

function turned(photo: ShownPhoto, seenDegrees: number): ImageTransform {
  const rotation = flipAdjustedRotation(seenDegrees, photo.crop.flipH);
  return staysFilled(photo.crop) ? turnedCrop(photo, rotation) : { ...photo.crop, rotation };
}
