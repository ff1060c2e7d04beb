import { cutoutRecessModel, wallRingStops } from '../../lib/cover/cutoutRecess';
import type { Canvas2D } from '../../lib/drawing/canvas2d';
import type { Rect } from '../../lib/photoInFrame';
import type { RecessPicture } from '../picture';

/**
 * Sinks a photo that is painted already into the material around it. The frame lies on whole pixels, or a dark hairline would run
 * round the photo; what is painted beyond it, and beyond its round corners, the caller cuts off.
 */
export function paintRecess(context: Canvas2D, frame: Rect, radius: number, { depth, wallColor, walls, coverHeightPt }: RecessPicture, pxPerPt: number): void {
  const model = cutoutRecessModel(depth, coverHeightPt * pxPerPt, wallColor);
  const { castX, castY, castBlur, castA, aoBlur, aoA, dimA, wall } = model;
  const size = Math.max(1, Math.round(model.bPx));
  const { left, top, width, height } = frame;
  const [right, bottom] = [left + width, top + height];
  const innerRadius = Math.max(0, radius - size);
  const isRound = radius > 0.5;
  const [onTop, onRight, onBottom, onLeft] = [walls.top, walls.right, walls.bottom, walls.left].map(has => (has ? size : 0)) as [
    number,
    number,
    number,
    number,
  ];

  context.save();
  context.fillStyle = `rgba(0, 0, 0, ${dimA})`;
  context.fillRect(left, top, width, height);

  // only the shadow of the material around the opening falls inside; where there is no wall it stays away
  const away = castBlur + castY + castX + aoBlur + size + 4;
  const opening = {
    left: walls.left ? left + size : left - away,
    top: walls.top ? top + size : top - away,
    right: walls.right ? right - size : right + away,
    bottom: walls.bottom ? bottom - size : bottom + away,
  };
  const reach = away + 8 * size;
  const around = new Path2D();
  around.rect(opening.left - reach, opening.top - reach, opening.right - opening.left + 2 * reach, opening.bottom - opening.top + 2 * reach);
  around.roundRect(
    opening.left,
    opening.top,
    opening.right - opening.left,
    opening.bottom - opening.top,
    Object.values(walls).every(Boolean) ? innerRadius : 0,
  );
  context.fillStyle = 'black';
  for (const shadow of [
    { x: castX, y: castY, blur: castBlur, alpha: castA },
    { x: 0, y: 0, blur: aoBlur, alpha: aoA },
  ]) {
    context.shadowColor = `rgba(0, 0, 0, ${shadow.alpha})`;
    context.shadowBlur = shadow.blur;
    context.shadowOffsetX = shadow.x;
    context.shadowOffsetY = shadow.y;
    context.fill(around, 'evenodd');
  }
  context.shadowColor = 'transparent';

  if (isRound) {
    const ring = context.createConicGradient(-Math.PI / 2, left + width / 2, top + height / 2);
    for (const [at, color] of wallRingStops(model)) ring.addColorStop(at, color);
    context.beginPath();
    context.rect(left, top, width, height);
    context.roundRect(left + size, top + size, Math.max(0, width - 2 * size), Math.max(0, height - 2 * size), innerRadius);
    context.fillStyle = ring;
    context.fill('evenodd');
  } else {
    fillWall(wall.top, walls.top, [left, top], [right, top], [right - onRight, top + size], [left + onLeft, top + size]);
    fillWall(wall.left, walls.left, [left, top], [left + size, top + onTop], [left + size, bottom - onBottom], [left, bottom]);
    fillWall(wall.bottom, walls.bottom, [left + onLeft, bottom - size], [right - onRight, bottom - size], [right, bottom], [left, bottom]);
    fillWall(wall.right, walls.right, [right, top], [right, bottom], [right - size, bottom - onBottom], [right - size, top + onTop]);
  }
  context.restore();

  function fillWall(color: string, isThere: boolean, ...corners: (readonly [x: number, y: number])[]): void {
    if (!isThere) return;
    context.beginPath();
    for (const [x, y] of corners) context.lineTo(x, y);
    context.closePath();
    context.fillStyle = color;
    context.fill();
  }
}
