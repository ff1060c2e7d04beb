import { flipAdjustedRotation } from '../../lib/drawing/flippedImage';
import { effectiveFocalPoint } from '../../lib/photoInFrame';
import { minZoomToCoverRotation } from '../../lib/turnedPhoto';
import { withCrop } from '../../project/changes/placements';
import { userSetting } from '../../settings/userSettings';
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
  const floor = zoomFloor(photo);
  return { to: degrees => gesture.show(turned(photo, degrees, floor)), end: gesture.end };
}

/** As long as the key is held, it is one undo step. */
export function turnByKey(canvas: GestureSurface, placeholderId: string, seenDegrees: number): void {
  const photo = shownPhoto(canvas, placeholderId);
  if (photo) canvas.store.slide('Turn photo', project => withCrop(project, photo.at, turned(photo, seenDegrees, zoomFloor(photo))));
}

/** The crop at a rotation: zoomed just enough that the turned frame stays covered, and no further than the floor when turned back. */
function turned({ crop, frame, photo }: ShownPhoto, seenDegrees: number, floor: number | undefined): ImageTransform {
  const rotation = flipAdjustedRotation(seenDegrees, crop.flipH);
  if (floor === undefined) return { ...crop, rotation };
  const scale = minZoomToCoverRotation({ frame, photo, ...crop }, seenDegrees, floor);
  return { ...crop, scale, ...effectiveFocalPoint(photo, frame, { ...crop, scale }), fillBaseScale: floor, rotation };
}

/** The zoom from before the photo was first turned, unless the user has zoomed since. Nothing for a photo that needn't fill its frame. */
function zoomFloor({ crop, frame, photo }: ShownPhoto): number | undefined {
  const { fillBaseScale, scale, fit } = crop;
  if (!userSetting('keepFramesFilledOnRotate') || fit !== 'cover') return undefined;
  if (fillBaseScale === undefined) return scale;
  const automatic = minZoomToCoverRotation({ frame, photo, ...crop }, crop.rotation, fillBaseScale);
  return Math.abs(automatic - scale) < 0.001 ? fillBaseScale : scale;
}
