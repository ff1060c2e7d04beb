import { expect, test } from 'vitest';
import { colorFillCanvas } from './paintColorFill';
import { drawImageFlippable } from './flippedImage';
import type { EdgeFlags } from './frameEdges';
import { strokeBorderPdfOperators, type PdfOperator } from './pdfPaths';

const white = [255, 255, 255];
const red = [255, 0, 0];

function whiteCanvas(width: number, height: number): OffscreenCanvasRenderingContext2D {
  const context = new OffscreenCanvas(width, height).getContext('2d')!;
  context.fillStyle = '#ffffff';
  context.fillRect(0, 0, width, height);
  return context;
}

function pixel(context: OffscreenCanvasRenderingContext2D, x: number, y: number): number[] {
  return Array.from(context.getImageData(x, y, 1, 1).data.subarray(0, 3));
}

test('a painted fill runs the way its angle says', () => {
  const canvas = colorFillCanvas(99.6, 40, { type: 'linear', color: '#000000', color2: '#ffffff', angle: 90 });
  expect([canvas.width, canvas.height]).toEqual([100, 40]);
  const context = canvas.getContext('2d')!;
  expect(pixel(context, 0, 20)[0]).toBeLessThan(5);
  expect(pixel(context, 25, 20)[0]).toBeCloseTo(64, -1);
  expect(pixel(context, 99, 20)[0]).toBeGreaterThan(250);
  expect([colorFillCanvas(0.2, 10.6, { type: 'solid', color: '#123456' })].map(({ width, height }) => [width, height])).toEqual([[1, 11]]);
});

test('a flipped picture is mirrored inside the same rectangle', () => {
  const picture = whiteCanvas(20, 10);
  picture.fillStyle = '#ff0000';
  picture.fillRect(0, 0, 10, 10);
  const context = whiteCanvas(60, 40);
  drawImageFlippable(context, picture.canvas, 15, 5, 20, 10, true);
  expect([17, 33, 13, 37].map(x => pixel(context, x, 8))).toEqual([white, red, white, white]);
});

const sides: (keyof EdgeFlags)[] = ['top', 'right', 'bottom', 'left'];

test.each<[(keyof EdgeFlags)[]]>([[sides], [['top', 'right', 'left']], [['top', 'right']], [['right', 'left']]])(
  'a PDF border lies on the sides %j, as wide as asked and round only between them',
  drawn => {
    const context = whiteCanvas(120, 90);
    context.transform(1, 0, 0, -1, 0, 90); // PDF space runs upwards
    const edges = Object.fromEntries(sides.map(side => [side, drawn.includes(side)])) as unknown as EdgeFlags;
    replay(context, strokeBorderPdfOperators(10, 8, 100, 70, { tl: 0, tr: 25, br: 0, bl: 0 }, 7, { r: 1, g: 0, b: 0 }, edges));

    /** The sides that are red so many pixels inside the frame. */
    function redAt(inset: number): string[] {
      const places: Record<keyof EdgeFlags, [x: number, y: number]> = {
        top: [60, 12 + inset],
        right: [109 - inset, 50],
        bottom: [60, 81 - inset],
        left: [10 + inset, 50],
      };
      return sides.filter(side => pixel(context, ...places[side])[1] === 0);
    }
    expect([0, 6, 7].map(redAt)).toEqual([drawn, drawn, []]);
    expect(pixel(context, 107, 15)).toEqual(white); // beside the round corner
    expect(pixel(context, 100, 22)).toEqual(drawn.includes('top') ? red : white); // on it
  },
);

/** Draws what a PDF reader would. */
function replay(context: OffscreenCanvasRenderingContext2D, operators: readonly PdfOperator[]): void {
  const actions: Record<PdfOperator['name'], (...operands: number[]) => void> = {
    q: () => context.save(),
    Q: () => context.restore(),
    m: (x, y) => context.moveTo(x!, y!),
    l: (x, y) => context.lineTo(x!, y!),
    c: (...curve) => context.bezierCurveTo(...(curve as [number, number, number, number, number, number])),
    h: () => context.closePath(),
    W: () => context.clip(),
    n: () => context.beginPath(),
    S: () => context.stroke(),
    w: width => (context.lineWidth = width!),
    RG: (r, g, b) => (context.strokeStyle = `rgb(${r! * 255} ${g! * 255} ${b! * 255})`),
  };
  context.beginPath();
  for (const { name, operands } of operators) actions[name](...operands);
}
