import { drawOpenBorder, hasAllEdges, hasNoEdge, type Point } from './borderPath';
import { fittedRadii, type CornerRadii } from './corners';
import { allBorderEdges, type EdgeFlags } from './frameEdges';

/** One operator of a PDF content stream, such as `l` with its x and y. */
export interface PdfOperator {
  name: 'q' | 'Q' | 'm' | 'l' | 'c' | 'h' | 'W' | 'n' | 'S' | 'w' | 'RG';
  operands: readonly number[];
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
  if (size <= 0 || width <= 0 || height <= 0 || hasNoEdge(edges)) return [];
  return [
    operator('q'),
    ...roundedRectClipOperators(x, y, width, height, radius),
    operator('RG', color.r, color.g, color.b),
    operator('w', 2 * size), // the outline cuts off the outer half
    ...(hasAllEdges(edges) ? roundedRectPdfPath(x, y, width, height, radius) : openBorder()),
    operator('S'),
    operator('Q'),
  ];

  function openBorder(): PdfOperator[] {
    const corners = [{ x, y: y + height }, { x: x + width, y: y + height }, { x: x + width, y }, { x, y }];
    const path: PdfOperator[] = [];
    let from: Point = corners[0]!;
    drawOpenBorder(corners, fittedRadii(radius, width, height), edges, {
      moveTo: point => {
        path.push(operator('m', point.x, point.y));
        from = point;
      },
      lineTo: point => {
        path.push(operator('l', point.x, point.y));
        from = point;
      },
      turn: (point, next, turnRadius) => {
        path.push(...corner(from, point, next, turnRadius));
        from = point;
      },
    });
    return path;
  }
}

/** The line towards a corner and the curve around it. `from` and `next` lie on the sides before and after it. */
function corner(from: Point, at: Point, next: Point, radius: number): PdfOperator[] {
  if (radius <= 0) return [operator('l', at.x, at.y)];
  const before = towards(at, from, radius);
  const after = towards(at, next, radius);
  const controlBefore = towards(at, from, radius * (1 - bezierCircleKappa));
  const controlAfter = towards(at, next, radius * (1 - bezierCircleKappa));
  return [
    operator('l', before.x, before.y),
    operator('c', controlBefore.x, controlBefore.y, controlAfter.x, controlAfter.y, after.x, after.y),
  ];
}

/** The sides of a frame run along the axes. */
function towards(start: Point, target: Point, distance: number): Point {
  return { x: start.x + Math.sign(target.x - start.x) * distance, y: start.y + Math.sign(target.y - start.y) * distance };
}

function operator(name: PdfOperator['name'], ...operands: number[]): PdfOperator {
  return { name, operands };
}
