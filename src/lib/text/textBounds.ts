import type { Rect } from '../photoInFrame';
import type { TextLayout } from './textLayout';

/** How far letters reach above and below their baseline, in font sizes. */
const [ascent, descent] = [0.75, 0.22];

/** The upright box about the letters of a text, as it stands and is turned on its spread. Points. */
export function textBounds({ lines, centerXPt, centerYPt, rotationDeg }: TextLayout): Rect {
  const angle = (rotationDeg * Math.PI) / 180;
  const [cosine, sine] = [Math.cos(angle), Math.sin(angle)];
  const corners = lines.flatMap(({ relXPt, widthPt, relBaselineYPt, segments }) => {
    const sizePt = Math.max(0, ...segments.map(({ fontSizePt }) => fontSizePt));
    return [relXPt, relXPt + widthPt].flatMap(x =>
      [relBaselineYPt - ascent * sizePt, relBaselineYPt + descent * sizePt].map(y => ({ x: x * cosine - y * sine, y: x * sine + y * cosine })),
    );
  });
  const [xs, ys] = [corners.map(({ x }) => centerXPt + x), corners.map(({ y }) => centerYPt + y)];
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  return { left, top, width: Math.max(...xs) - left, height: Math.max(...ys) - top };
}
