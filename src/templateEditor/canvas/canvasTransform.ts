import type { Box } from '../../lib/layoutEdit/boxes';
import { clamp } from '../../lib/records';
import type { BookDimension, PageSide } from '../../types/templates';
import { type Handle, templateEditorDimensions } from '../editorState';

export interface PixelPoint {
  x: number;
  y: number;
}

/** On the canvas, in pixels of the screen. */
export interface PixelBox {
  left: number;
  top: number;
  width: number;
  height: number;
}

export interface CanvasTransform {
  spread: PixelBox;
  /** What the fractions of the template refer to: the spread, or the edited page of it. */
  area: PixelBox;
}

/** Keeps the handles at the sides of the spread whole. */
const roomForHandles = 10;

const handleReach = 4;

/** The spread as large as the canvas allows, in its middle. */
export function canvasTransform(canvas: { width: number; height: number }, dimension: BookDimension, pageSide?: PageSide): CanvasTransform {
  const { width: inchesWide, height: inchesHigh } = templateEditorDimensions[dimension];
  const scale = Math.max(1, Math.min((canvas.width - 2 * roomForHandles) / inchesWide, (canvas.height - 2 * roomForHandles) / inchesHigh));
  const [width, height] = [inchesWide * scale, inchesHigh * scale];
  const spread = { left: (canvas.width - width) / 2, top: (canvas.height - height) / 2, width, height };
  if (!pageSide) return { spread, area: spread };
  return { spread, area: { ...spread, left: spread.left + (pageSide === 'right' ? width / 2 : 0), width: width / 2 } };
}

export function templateToCanvas({ area }: CanvasTransform, box: Box): PixelBox {
  return {
    left: area.left + box.x * area.width,
    top: area.top + box.y * area.height,
    width: box.width * area.width,
    height: box.height * area.height,
  };
}

/** A point beside the area becomes the nearest one in it. */
export function canvasToTemplate({ area }: CanvasTransform, { x, y }: PixelPoint): PixelPoint {
  return { x: clamp((x - area.left) / area.width, 0, 1), y: clamp((y - area.top) / area.height, 0, 1) };
}

export function handlesOf({ left, top, width, height }: PixelBox): { handle: Handle; x: number; y: number }[] {
  const [middle, right, center, bottom] = [left + width / 2, left + width, top + height / 2, top + height];
  return [
    { handle: 'resize-nw', x: left, y: top },
    { handle: 'resize-n', x: middle, y: top },
    { handle: 'resize-ne', x: right, y: top },
    { handle: 'resize-e', x: right, y: center },
    { handle: 'resize-se', x: right, y: bottom },
    { handle: 'resize-s', x: middle, y: bottom },
    { handle: 'resize-sw', x: left, y: bottom },
    { handle: 'resize-w', x: left, y: center },
  ];
}

export function hitTestHandle(point: PixelPoint, box: PixelBox): Handle | undefined {
  return handlesOf(box).find(({ x, y }) => Math.abs(x - point.x) <= handleReach && Math.abs(y - point.y) <= handleReach)?.handle;
}

export function hitTestPlaceholder({ x, y }: PixelPoint, { left, top, width, height }: PixelBox): boolean {
  return x >= left && x <= left + width && y >= top && y <= top + height;
}
