import type { Canvas2D } from './canvas2d';

/** Draws a picture into a rectangle, mirrored left to right when flipped. */
export function drawImageFlippable(
  context: Canvas2D,
  image: CanvasImageSource,
  x: number,
  y: number,
  width: number,
  height: number,
  isFlipped: boolean | undefined,
): void {
  if (!isFlipped) {
    context.drawImage(image, x, y, width, height);
    return;
  }
  context.save();
  context.translate(x + width, y);
  context.scale(-1, 1);
  context.drawImage(image, 0, 0, width, height);
  context.restore();
}

/** The rotation as it is seen on a mirrored photo; applied twice it is the first one again. */
export function flipAdjustedRotation(rotation = 0, isFlipped = false): number {
  return isFlipped ? -rotation : rotation;
}

export function imageTransformCss(rotation = 0, isFlipped = false): string {
  return `${isFlipped ? 'scaleX(-1) ' : ''}rotate(${rotation}deg)`;
}

/** Where a box lies after the span that holds it was mirrored. */
export function mirrorPosition(position: number, size: number, total: number): number {
  return total - position - size;
}
