import type { Placement } from '../../types/spreads';
import { bordersFrame, photoInFrame, seenInFrame, type Rect, type Size } from '../photoInFrame';
import type { ResolvedBorder } from './borders';
import { computeCornerRadii, type CornerRadii } from './corners';
import { mirrorPosition } from './flippedImage';
import { borderEdges, type EdgeFlags, type FrameOnSpread } from './frameEdges';

/** A rectangle of a frame, in points from its top left corner. */
interface Outline {
  rect: Rect;
  radii: CornerRadii;
}

interface PhotoOutline {
  /** The photo is cut to this before anything of it shows; the frame cuts it in any case. */
  clip?: Outline;
  border?: Outline & ResolvedBorder & { edges: EdgeFlags };
}

export interface FramedPhoto {
  frame: FrameOnSpread;
  placement: Pick<Placement, 'transform' | 'individualBorder'>;
  photo: Size;
  border: ResolvedBorder | undefined;
  /** The corner radius that the placement asks for. */
  radiusPt: number;
}

/**
 * Border and round corners of a photo. One that fills its frame leaves them to the frame;
 * one that is shown whole wears them itself, and a turned one keeps the outline it had before.
 */
export function photoOutline({ frame, placement, photo, border, radiusPt }: FramedPhoto): PhotoOutline {
  const frameSize = { width: frame.widthPt, height: frame.heightPt };
  if (bordersFrame(placement)) {
    const { radii, edges } = computeCornerRadii({ ...frame, radiusPt });
    return border ? { border: { ...border, rect: { left: 0, top: 0, ...frameSize }, radii, edges } } : {};
  }

  const { transform } = placement;
  const whole = photoInFrame(photo, frameSize, transform);
  const rect = transform?.flipH ? { ...whole, left: mirrorPosition(whole.left, whole.width, frameSize.width) } : whole;
  const onSpread = { ...frame, xPt: frame.xPt + rect.left, yPt: frame.yPt + rect.top, widthPt: rect.width, heightPt: rect.height };
  const { radii, maxRadius, edges } = computeCornerRadii({ ...onSpread, radiusPt });
  const clip = maxRadius > 0 || (border && transform?.rotation) ? { clip: { rect, radii } } : {};
  if (!border) return clip;
  if (maxRadius > 0) return { ...clip, border: { ...border, rect, radii, edges } };

  const { reaches, ...seen } = seenInFrame(photo, frameSize, transform);
  const ofFrame = borderEdges(frame);
  const isDrawn = (side: keyof EdgeFlags) => ofFrame[side] || !reaches[side];
  const drawn = { top: isDrawn('top'), right: isDrawn('right'), bottom: isDrawn('bottom'), left: isDrawn('left') };
  return { ...clip, border: { ...border, rect: seen, radii, edges: drawn } };
}
