import type { ColorFill } from '../../types/spreads';
import type { Canvas2D } from './canvas2d';
import { colorFillAngle } from './colorFill';

/** Looks like `colorFillCss` on an element of the same size. */
export function paintColorFill(context: Canvas2D, x: number, y: number, width: number, height: number, fill: ColorFill): void {
  if (width <= 0 || height <= 0) return;
  context.fillStyle = fill.type === 'linear' && fill.color2 ? gradient(fill.color2) : fill.color;
  context.fillRect(x, y, width, height);

  function gradient(endColor: string): CanvasGradient {
    const angle = (colorFillAngle(fill) * Math.PI) / 180;
    const halfLength = (Math.abs(width * Math.sin(angle)) + Math.abs(height * Math.cos(angle))) / 2;
    const [alongX, alongY] = [Math.sin(angle) * halfLength, -Math.cos(angle) * halfLength];
    const [centreX, centreY] = [x + width / 2, y + height / 2];
    const colors = context.createLinearGradient(centreX - alongX, centreY - alongY, centreX + alongX, centreY + alongY);
    colors.addColorStop(0, fill.color);
    colors.addColorStop(1, endColor);
    return colors;
  }
}

/** A canvas of its own, in whole pixels, painted with the fill. */
export function colorFillCanvas(width: number, height: number, fill: ColorFill): OffscreenCanvas {
  const canvas = new OffscreenCanvas(Math.max(1, Math.round(width)), Math.max(1, Math.round(height)));
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (context) paintColorFill(context, 0, 0, canvas.width, canvas.height, fill);
  return canvas;
}
