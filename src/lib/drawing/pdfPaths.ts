import { cornerRadiiList, fittedRadii, type CornerRadii } from './corners';
import { allBorderEdges, type EdgeFlags } from './frameEdges';

/** One operator of a PDF content stream, such as `l` with its x and y. */
export interface PdfOperator {
  name: 'q' | 'Q' | 'm' | 'l' | 'c' | 'h' | 'W' | 'n' | 'S' | 'w' | 'RG';
  operands: readonly number[];
}

interface Point {
  x: number;
  y: number;
}

/** Where the control points of a Bézier curve lie, so that it looks like a quarter of a circle. */
const bezierCircleKappa = 0.5522847498307936;

/** The outline of a frame. In PDF space y runs upwards, and (x, y) is the lower left corner. */
function roundedRectPdfPath(x: number, y: number, width: number, height: number, radius: number | CornerRadii): PdfOperator[] {
  const { tl, tr, br, bl } = fittedRadii(radius, width, height);
  const bottomLeft = { x, y };
  const bottomRight = { x: x + width, y };
  const topRight = { x: x + width, y: y + height };
  const topLeft = { x, y: y + height };
  return [
    operator('m', x + Math.max(0, bl), y),
    ...corner(bottomLeft, bottomRight, topRight, br),
    ...corner(bottomRight, topRight, topLeft, tr),
    ...corner(topRight, topLeft, bottomLeft, tl),
    ...(bl > 0 ? corner(topLeft, bottomLeft, bottomRight, bl) : []),
    operator('h'),
  ];
}

/** Clips to the outline. Save the graphics state before, and restore it after what is to be clipped. */
export function roundedRectClipOperators(x: number, y: number, width: number, height: number, radius: number | CornerRadii): PdfOperator[] {
  return [...roundedRectPdfPath(x, y, width, height, radius), operator('W'), operator('n')];
}

/** A frame's border, `size` wide, inside its outline. The colour's channels run from 0 to 1. */
export function strokeBorderPdfOperators(
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number | CornerRadii,
  size: number,
  color: { r: number; g: number; b: number },
  edges: EdgeFlags = allBorderEdges,
): PdfOperator[] {
  const sides = [edges.top, edges.right, edges.bottom, edges.left];
  if (size <= 0 || width <= 0 || height <= 0 || !sides.includes(true)) return [];
  return [
    operator('q'),
    ...roundedRectClipOperators(x, y, width, height, radius),
    operator('RG', color.r, color.g, color.b),
    operator('w', 2 * size), // the outline cuts off the outer half
    ...(sides.includes(false) ? openBorder() : roundedRectPdfPath(x, y, width, height, radius)),
    operator('S'),
    operator('Q'),
  ];

  /** Sides that follow each other are one stroke, round at the corners between them and square at its ends. */
  function openBorder(): PdfOperator[] {
    const corners = [
      { x, y: y + height },
      { x: x + width, y: y + height },
      { x: x + width, y },
      { x, y },
    ]; // clockwise from the top left
    const radii = cornerRadiiList(fittedRadii(radius, width, height));
    return sides.flatMap((isDrawn, first) => {
      if (!isDrawn || sides[(first + 3) % 4]) return [];
      const path = [operator('m', corners[first]!.x, corners[first]!.y)];
      for (let side = first; sides[side]; side = (side + 1) % 4) {
        const end = (side + 1) % 4;
        path.push(...corner(corners[side]!, corners[end]!, corners[(end + 1) % 4]!, sides[end] ? radii[end]! : 0));
      }
      return path;
    });
  }
}

/** The line towards a corner and the curve around it. `from` and `next` lie on the sides before and after it. */
function corner(from: Point, at: Point, next: Point, radius: number): PdfOperator[] {
  if (radius <= 0) return [operator('l', at.x, at.y)];
  const before = towards(at, from, radius);
  const after = towards(at, next, radius);
  const controlBefore = towards(at, from, radius * (1 - bezierCircleKappa));
  const controlAfter = towards(at, next, radius * (1 - bezierCircleKappa));
  return [operator('l', before.x, before.y), operator('c', controlBefore.x, controlBefore.y, controlAfter.x, controlAfter.y, after.x, after.y)];
}

/** The sides of a frame run along the axes. */
function towards(start: Point, target: Point, distance: number): Point {
  return { x: start.x + Math.sign(target.x - start.x) * distance, y: start.y + Math.sign(target.y - start.y) * distance };
}

function operator(name: PdfOperator['name'], ...operands: number[]): PdfOperator {
  return { name, operands };
}
