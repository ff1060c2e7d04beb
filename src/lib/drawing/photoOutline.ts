import type { Placement } from '../../types/spreads';
import { bordersFrame, photoInFrame, seenInFrame, type Rect, type Size } from '../photoInFrame';
import { borderInsetShadow, type ResolvedBorder } from './borders';
import { computeCornerRadii, cornerRadiiCss, scaleCornerRadii, type CornerRadii } from './corners';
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

/** For an element as large as the frame that holds the photo. */
export function clipPathCss(clip: PhotoOutline['clip'], { widthPt, heightPt }: Pick<FrameOnSpread, 'widthPt' | 'heightPt'>, pxPerPt: number): string {
  if (!clip) return 'none';
  const { rect, radii } = clip;
  const insets = [
    rect.top / heightPt,
    (widthPt - rect.left - rect.width) / widthPt,
    (heightPt - rect.top - rect.height) / heightPt,
    rect.left / widthPt,
  ];
  return `inset(${insets.map(percent).join(' ')} round ${cornerRadiiCss(scaleCornerRadii(radii, pxPerPt))})`;
}

/** For an element inside the frame that shows nothing but the border. */
export function borderCss(border: PhotoOutline['border'], { widthPt, heightPt }: Pick<FrameOnSpread, 'widthPt' | 'heightPt'>, pxPerPt: number) {
  const place = { left: '0%', top: '0%', width: '100%', height: '100%', ...noBorder };
  if (!border) return { ...place, display: 'none' };
  const { rect, radii, edges, sizePt, color } = border;
  return {
    ...place,
    display: 'block',
    left: percent(rect.left / widthPt),
    top: percent(rect.top / heightPt),
    width: percent(rect.width / widthPt),
    height: percent(rect.height / heightPt),
    ...roundBorderCss(scaleCornerRadii(radii, pxPerPt), sizePt * pxPerPt, color, edges),
  };
}

const noBorder = { boxShadow: 'none', borderStyle: 'solid', borderColor: 'transparent', borderWidth: '0', borderRadius: '0' };

/** A border inside an element: bars where the corners are square, else a line that follows them. */
export function roundBorderCss(radiiPx: CornerRadii, sizePx: number, color: string, edges: EdgeFlags): typeof noBorder {
  if (Math.max(radiiPx.tl, radiiPx.tr, radiiPx.br, radiiPx.bl) === 0) {
    return { ...noBorder, boxShadow: borderInsetShadow(sizePx, color, edges) ?? 'none' };
  }
  const widths = [edges.top, edges.right, edges.bottom, edges.left].map(isDrawn => (isDrawn ? `${sizePx}px` : '0'));
  return { ...noBorder, borderColor: color, borderWidth: widths.join(' '), borderRadius: cornerRadiiCss(radiiPx) };
}

function percent(share: number): string {
  return `${Number((share * 100).toFixed(4))}%`;
}
