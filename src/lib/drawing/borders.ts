import type { Placement } from '../../types/spreads';
import { drawOpenBorder, hasAllEdges, hasNoEdge } from './borderPath';
import type { Canvas2D } from './canvas2d';
import { cornerRadiiList, fittedRadii, type CornerRadii } from './corners';
import { allBorderEdges, type EdgeFlags } from './frameEdges';

export interface ResolvedBorder {
  sizePt: number;
  color: string;
}

/** The border of one frame. An individual border decides alone, also when its size is 0; the project's never reaches the cover. */
export function resolvePlaceholderBorder(
  placement: Pick<Placement, 'individualBorder'> | null | undefined,
  projectSizePt: number | undefined,
  projectColor: string | undefined,
  isCover: boolean,
): ResolvedBorder | undefined {
  const own = placement?.individualBorder;
  if (own?.enabled) return borderOf(own.size, own.color);
  return isCover ? undefined : borderOf(projectSizePt, projectColor);
}

function borderOf(sizePt: number | undefined, color: string | undefined): ResolvedBorder | undefined {
  return sizePt && sizePt > 0 && color ? { sizePt, color } : undefined;
}

/** The border of a frame with square corners, on a canvas. */
export function fillBorderBars(
  context: Canvas2D,
  x: number,
  y: number,
  width: number,
  height: number,
  size: number,
  color: string,
  edges: EdgeFlags = allBorderEdges,
): void {
  if (size <= 0 || width <= 0 || height <= 0) return;
  const bar = Math.min(size, width / 2, height / 2);
  context.fillStyle = color;
  if (edges.top) context.fillRect(x, y, width, bar);
  if (edges.bottom) context.fillRect(x, y + height - bar, width, bar);
  if (edges.left) context.fillRect(x, y, bar, height);
  if (edges.right) context.fillRect(x + width - bar, y, bar, height);
}

/**
 * The border of a frame with round corners, on a canvas. Clip to the frame's outline first:
 * the line is twice as wide as the border, and only its inner half may show.
 */
export function strokeBorderOnCanvas(
  context: Canvas2D,
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number | CornerRadii,
  size: number,
  color: string,
  edges: EdgeFlags = allBorderEdges,
): void {
  if (size <= 0 || width <= 0 || height <= 0 || hasNoEdge(edges)) return;
  const radii = fittedRadii(radius, width, height);
  context.strokeStyle = color;
  context.lineWidth = 2 * size;
  context.beginPath();
  if (hasAllEdges(edges)) {
    context.roundRect(x, y, width, height, cornerRadiiList(radii));
  } else {
    const corners = [{ x, y }, { x: x + width, y }, { x: x + width, y: y + height }, { x, y: y + height }];
    drawOpenBorder(corners, radii, edges, {
      moveTo: point => context.moveTo(point.x, point.y),
      lineTo: point => context.lineTo(point.x, point.y),
      turn: (corner, next, turnRadius) => context.arcTo(corner.x, corner.y, next.x, next.y, turnRadius),
    });
  }
  context.stroke();
}
