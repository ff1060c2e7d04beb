import type { Canvas2D } from '../drawing/canvas2d';
import { type TextLayout, underlineOffsetFactor, underlineThicknessFactor } from './textLayout';
import { canvasFontString } from './textSegments';

/** All segments and their underlines in the colour, gradient or pattern that the canvas is set to, or each in its own colour. */
export function drawTextSegments(context: Canvas2D, { lines }: Pick<TextLayout, 'lines'>, { ownColors = false } = {}): void {
  context.textAlign = 'left';
  context.textBaseline = 'alphabetic';
  for (const { relXPt, relBaselineYPt, segments } of lines) {
    for (const { text, dxPt, widthPt, cssFamily, fontSizePt, letterSpacingPt, color, underline } of segments) {
      if (text === '') continue;
      context.font = canvasFontString(cssFamily, fontSizePt);
      context.letterSpacing = `${letterSpacingPt}px`;
      if (ownColors) context.fillStyle = color;
      context.fillText(text, relXPt + dxPt, relBaselineYPt);
      if (!underline || widthPt <= 0) continue;
      context.fillRect(relXPt + dxPt, relBaselineYPt + underlineOffsetFactor * fontSizePt, widthPt, underlineThicknessFactor * fontSizePt);
    }
  }
}
