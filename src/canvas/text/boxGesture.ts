import { nearestSnapTarget } from '../../lib/drawing/snapping';
import { clamp } from '../../lib/records';
import { pageNumberPosition } from '../../lib/text/pageNumbers';
import type { PageSide } from '../../types/templates';
import type { TextStyle } from '../../types/text';

export type BoxGestureKind = 'move' | 'rotate' | 'resize-e' | 'resize-w' | 'scale-nw' | 'scale-ne' | 'scale-sw' | 'scale-se';

export interface Pixels {
  x: number;
  y: number;
}

/** A press on a text box or one of its handles, and what the box may stick to. */
export interface BoxPress {
  kind: BoxGestureKind;
  /** How the text was, its middle and width as they are seen: a page number may be wider than its box. */
  style: TextStyle;
  /** The spread on screen. */
  spread: { left: number; top: number; width: number; height: number };
  pointer: Pixels;
  /** In percent of the spread. */
  snapTo: { x: readonly number[]; y: readonly number[] };
  /** For a page number, which slides along the diagonal of its corner. */
  corner?: { side: PageSide; insetPt: number; spreadWidthPt: number; pageHeightPt: number };
}

export interface BoxChange {
  change: Partial<TextStyle>;
  /** Lines that the box sticks to, in percent. */
  guides: { x?: number; y?: number };
}

const snapPx = 8;
const snapDegrees = 4;
const leastScaleDistancePx = 4;

/** What a gesture on a text box makes of it. Shift sets it free of what it sticks to, Alt a page number of its corner. */
export function boxAfter(press: BoxPress, pointer: Pixels, keys: { shiftKey: boolean; altKey: boolean }): BoxChange {
  const { change, guides } = afterGesture(press, pointer, keys);
  const { x, y, width } = press.style;
  return { change: press.corner ? { x, y, width, ...change } : change, guides };
}

function afterGesture(press: BoxPress, pointer: Pixels, keys: { shiftKey: boolean; altKey: boolean }): BoxChange {
  const { kind, style, spread } = press;
  const travel = { x: pointer.x - press.pointer.x, y: pointer.y - press.pointer.y };
  const middle = { x: spread.left + (style.x / 100) * spread.width, y: spread.top + (style.y / 100) * spread.height };
  if (kind === 'move') return press.corner && !keys.altKey ? slid(press.corner, style, travel, spread) : moved(press, travel, keys.shiftKey);
  if (kind === 'rotate') return { change: { rotation: turned(middle, pointer, keys.shiftKey) }, guides: {} };
  return { change: kind.startsWith('resize') ? resized(press, travel) : scaled(style, middle, press.pointer, pointer), guides: {} };
}

function moved({ style, spread, snapTo }: BoxPress, travel: Pixels, isFree: boolean): BoxChange {
  const free = { x: style.x + (travel.x / spread.width) * 100, y: style.y + (travel.y / spread.height) * 100 };
  const snapped = isFree
    ? {}
    : { x: nearestSnapTarget(free.x, snapTo.x, (snapPx / spread.width) * 100), y: nearestSnapTarget(free.y, snapTo.y, (snapPx / spread.height) * 100) };
  return {
    change: { x: clamp(snapped.x ?? free.x, -10, 110), y: clamp(snapped.y ?? free.y, -10, 110) },
    guides: { ...(snapped.x !== undefined && { x: snapped.x }), ...(snapped.y !== undefined && { y: snapped.y }) },
  };
}

/** A page number stays equally far from both edges of its page. */
function slid(
  { side, insetPt, spreadWidthPt, pageHeightPt }: NonNullable<BoxPress['corner']>,
  style: TextStyle,
  travel: Pixels,
  spread: { width: number },
): BoxChange {
  const inwards = side === 'left' ? 1 : -1;
  const outerEdgePt = ((style.x - (inwards * style.width) / 2) / 100) * spreadWidthPt;
  const fromSidePt = side === 'left' ? outerEdgePt : spreadWidthPt - outerEdgePt;
  const fromBottomPt = pageHeightPt * (1 - (style.y + (style.fontSize * style.lineHeight) / 2) / 100);
  const travelPt = ((inwards * travel.x - travel.y) / spread.width) * spreadWidthPt;
  const offsetPt = (fromSidePt + fromBottomPt + travelPt) / 2 - insetPt;
  const place = { side, insetPt, spreadWidthPt, pageHeightPt, offsetPt, widthPct: style.width, fontSizePct: style.fontSize, lineHeight: style.lineHeight };
  return { change: pageNumberPosition(place), guides: {} };
}

/** The handle hangs below the box: straight down is 0 degrees. */
function turned(middle: Pixels, pointer: Pixels, isFree: boolean): number {
  const angle = (Math.atan2(middle.x - pointer.x, pointer.y - middle.y) * 180) / Math.PI;
  const step = 45 * Math.round(angle / 45);
  const degrees = !isFree && Math.abs(angle - step) <= snapDegrees ? step : Math.round(angle * 10) / 10;
  return degrees === -180 ? 180 : degrees + 0; // no "-0"
}

/** The opposite edge stays where it is. */
function resized({ kind, style, spread }: BoxPress, travel: Pixels): Partial<TextStyle> {
  const direction = kind === 'resize-e' ? 1 : -1;
  const angle = (style.rotation * Math.PI) / 180;
  const along = travel.x * Math.cos(angle) + travel.y * Math.sin(angle);
  const width = Math.max(2, style.width + ((direction * along) / spread.width) * 100);
  const shift = (direction * (width - style.width)) / 2;
  return {
    width,
    x: style.x + shift * Math.cos(angle),
    y: style.y + shift * Math.sin(angle) * (spread.width / spread.height),
    autoWidth: false,
  };
}

function scaled(style: TextStyle, middle: Pixels, from: Pixels, to: Pixels): Partial<TextStyle> {
  const distance = (point: Pixels): number => Math.hypot(point.x - middle.x, point.y - middle.y);
  if (distance(from) < leastScaleDistancePx) return {};
  const fontSize = clamp((style.fontSize * distance(to)) / distance(from), 0.4, 100);
  return { fontSize, width: Math.max(1, (style.width * fontSize) / style.fontSize) };
}
