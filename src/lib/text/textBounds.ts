import type { Rect } from '../photoInFrame';
import type { TextLayout } from './textLayout';

interface Point {
  x: number;
  y: number;
}

/** How far letters reach above and below their baseline, in font sizes. */
const [ascent, descent] = [0.75, 0.22];

/** The upright box, in points of the spread, about the box of a text as it stands there and is turned. */
export function boxBounds(layout: TextLayout): Rect {
  const [right, bottom] = [layout.blockWidthPt / 2, layout.blockHeightPt / 2];
  return boundsOf(
    layout,
    [-right, right].flatMap(x => [-bottom, bottom].map(y => ({ x, y }))),
  );
}

/** The same about its letters alone. */
export function letterBounds(layout: TextLayout): Rect {
  const corners = layout.lines.flatMap(({ relXPt, widthPt, relBaselineYPt, segments }) => {
    const sizePt = Math.max(0, ...segments.map(({ fontSizePt }) => fontSizePt));
    return [relXPt, relXPt + widthPt].flatMap(x => [relBaselineYPt - ascent * sizePt, relBaselineYPt + descent * sizePt].map(y => ({ x, y })));
  });
  return boundsOf(layout, corners);
}

/** Points count from the middle of the text. */
function boundsOf({ centerXPt, centerYPt, rotationDeg }: TextLayout, points: readonly Point[]): Rect {
  const angle = (rotationDeg * Math.PI) / 180;
  const [cosine, sine] = [Math.cos(angle), Math.sin(angle)];
  const xs = points.map(({ x, y }) => centerXPt + x * cosine - y * sine);
  const ys = points.map(({ x, y }) => centerYPt + x * sine + y * cosine);
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  return { left, top, width: Math.max(...xs) - left, height: Math.max(...ys) - top };
}
