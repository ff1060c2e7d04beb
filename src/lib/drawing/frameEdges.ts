/** One flag for each side of a frame. */
export interface EdgeFlags {
  top: boolean;
  right: boolean;
  bottom: boolean;
  left: boolean;
}

/** A frame on the whole spread, in points. */
export interface FrameOnSpread {
  xPt: number;
  yPt: number;
  widthPt: number;
  heightPt: number;
  spreadWidthPt: number;
  spreadHeightPt: number;
  /** The project has a bleed. */
  bleedActive: boolean;
  /** The spread's gutter gap is removed, so frames that meet at the fold look like one. */
  suppressGutterBorders: boolean;
}

export const allBorderEdges: Readonly<EdgeFlags> = { top: true, right: true, bottom: true, left: true };

/** Sides this near to the spread's edge or the fold count as lying on it. */
const nearPt = 2;

/** The sides that may carry a border: none that runs off the printed page or meets its neighbour at the fold. */
export function borderEdges(frame: FrameOnSpread): EdgeFlags {
  const { xPt, yPt, widthPt, heightPt, spreadWidthPt, spreadHeightPt, bleedActive, suppressGutterBorders } = frame;
  const right = xPt + widthPt;
  const fold = spreadWidthPt / 2;
  const meetsFold = (x: number) => suppressGutterBorders && Math.abs(x - fold) < nearPt;
  return {
    top: !(bleedActive && yPt < nearPt),
    right: !(bleedActive && right >= spreadWidthPt - nearPt) && !meetsFold(right),
    bottom: !(bleedActive && yPt + heightPt >= spreadHeightPt - nearPt),
    left: !(bleedActive && xPt < nearPt) && !meetsFold(xPt),
  };
}
