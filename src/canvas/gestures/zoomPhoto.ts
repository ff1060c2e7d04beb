import { isSameCrop, photoInFrame } from '../../lib/photoInFrame';
import { mirrorPosition } from '../../lib/drawing/flippedImage';
import { clamp } from '../../lib/records';
import { cropLimits, largestZoom } from '../../lib/turnedPhoto';
import { staysFilled } from '../../project/changes/crops';
import type { ImageTransform } from '../../types/spreads';
import type { GestureSurface } from '../canvas';
import type { CropGesture } from '../cropDraft';
import { shownPhoto, type ShownPhoto } from '../shownPhoto';

/** A point of the frame in pixels, and the point of the photo (0..1) that stays under it. */
interface Anchor {
  x: number;
  y: number;
  photoX: number;
  photoY: number;
}

interface Zooming {
  gesture: CropGesture;
  photo: ShownPhoto;
  scale: number;
  target: number;
  anchor: Anchor | undefined;
  /** A slider is held: the gesture goes on, even if the photo has come to rest. */
  isHeld: boolean;
}

/** So much of the way is left after each of these moments, however many pictures are drawn meanwhile. */
const restShare = 0.8;
const momentMs = 1000 / 60;
const near = 0.001;

/** Zooms a photo, in a short glide that further turns of the wheel lengthen. */
export function createZoom(canvas: GestureSurface) {
  let zooming: Zooming | undefined;
  let pendingFrame = 0;
  let drawnMs = 0;

  /** `by` is a factor; `at` a point of the frame in pixels from its top left corner. */
  function zoomBy(placeholderId: string, by: number, at: { x: number; y: number }): void {
    const running = runningFor(placeholderId);
    const photo = running?.photo ?? shownPhoto(canvas, placeholderId);
    if (photo) glideTo(photo, (running?.target ?? photo.crop.scale) * by, at);
  }

  /** About the middle of the frame, as a slider moves. All until `letGo` is one gesture. */
  function slideTo(placeholderId: string, scale: number): void {
    const photo = runningFor(placeholderId)?.photo ?? shownPhoto(canvas, placeholderId);
    if (photo) glideTo(photo, scale);
  }

  function letGo(): void {
    if (!zooming) return;
    zooming.isHeld = false;
    if (!pendingFrame) glide();
  }

  function glideTo(photo: ShownPhoto, wanted: number, at?: { x: number; y: number }): void {
    const running = runningFor(photo.at.placeholderId);
    const target = clamp(wanted, limitsOf(photo).lowestZoom, largestZoom);
    const isWithinLimits = running !== undefined || isSameCrop(cropAt({ photo, anchor: undefined }, photo.crop.scale), photo.crop);
    if (isWithinLimits && Math.abs(target - (running?.target ?? photo.crop.scale)) < 0.0001) return;
    const crop = running ? cropAt(running, running.scale) : photo.crop;
    const now = { ...photo, crop: { ...photo.crop, ...crop } };
    const next: Zooming = {
      gesture: running?.gesture ?? canvas.draft.begin(photo.at),
      photo: now,
      scale: now.crop.scale,
      target,
      anchor: at && now.crop.rotation === 0 ? anchorAt(now, at) : undefined,
      isHeld: !at,
    };
    zooming = next;
    next.gesture.show(crop, cropAt(next, target));
    if (pendingFrame) return;
    drawnMs = performance.now();
    pendingFrame = requestAnimationFrame(glide);
  }

  function glide(): void {
    pendingFrame = 0;
    if (!zooming) return;
    const nowMs = performance.now();
    zooming.scale = zooming.target - (zooming.target - zooming.scale) * restShare ** ((nowMs - drawnMs) / momentMs);
    drawnMs = nowMs;
    const isThere = Math.abs(zooming.target - zooming.scale) < near;
    const final = cropAt(zooming, zooming.target);
    const isOn = zooming.gesture.show(isThere ? final : cropAt(zooming, zooming.scale), final);
    if (isOn && !isThere) pendingFrame = requestAnimationFrame(glide);
    if (isOn && (!isThere || zooming.isHeld)) return;
    const { gesture } = zooming;
    zooming = undefined;
    gesture.end();
  }

  function runningFor(placeholderId: string): Zooming | undefined {
    const draft = canvas.draft.state.getState().draft;
    return zooming && draft?.at === zooming.photo.at && draft.at.placeholderId === placeholderId ? zooming : undefined;
  }

  return { zoomBy, slideTo, letGo };
}

function limitsOf(photo: ShownPhoto): ReturnType<typeof cropLimits> {
  return cropLimits(photo, staysFilled(photo.crop));
}

function anchorAt({ photo, frame, crop }: ShownPhoto, { x, y }: { x: number; y: number }): Anchor {
  const { left, top, width, height } = photoInFrame(photo, frame, crop);
  const seenLeft = crop.flipH ? mirrorPosition(left, width, frame.width) : left;
  return { x, y, photoX: (x - seenLeft) / width, photoY: (y - top) / height };
}

/** The crop at a zoom: the anchored point of the photo has stayed where it was, or else the middle of the frame. */
function cropAt({ photo, anchor }: Pick<Zooming, 'photo' | 'anchor'>, scale: number): ImageTransform {
  const { frame, base, crop } = photo;
  const zoomed = { ...crop, scale, ...(anchor && focalUnder(anchor)) };
  // its subject may lie further out than it can go at this zoom
  const isDrawnWithinLimits = crop.fit === 'cover' && !(crop.rotation !== 0 && staysFilled(crop));
  return isDrawnWithinLimits ? zoomed : { ...zoomed, ...limitsOf(photo).focalPoint(zoomed) };

  function focalUnder({ x, y, photoX, photoY }: Anchor): { focalX: number; focalY: number } {
    const [width, height] = [base.width * scale, base.height * scale];
    const seenLeft = x - photoX * width;
    const left = crop.flipH ? mirrorPosition(seenLeft, width, frame.width) : seenLeft;
    return { focalX: clamp((frame.width / 2 - left) / width, 0, 1), focalY: clamp((frame.height / 2 - (y - photoY * height)) / height, 0, 1) };
  }
}
