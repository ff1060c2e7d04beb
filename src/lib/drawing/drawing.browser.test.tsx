import { expect, test } from 'vitest';
import { fillBorderBars, strokeBorderOnCanvas } from './borders';
import { colorFillCanvas } from './paintColorFill';
import { drawImageFlippable } from './flippedImage';
import { allBorderEdges, type EdgeFlags } from './frameEdges';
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

test('a border on the top and right sides is round only between them, and as wide as asked', () => {
  const context = whiteCanvas(100, 80);
  const edges: EdgeFlags = { top: true, right: true, bottom: false, left: false };
  context.beginPath();
  context.roundRect(10, 10, 80, 60, [0, 20, 0, 0]);
  context.clip();
  strokeBorderOnCanvas(context, 10, 10, 80, 60, { tl: 0, tr: 20, br: 0, bl: 0 }, 6, '#ff0000', edges);
  expect(pixel(context, 11, 15)).toEqual(red); // the square end at the top left
  expect(pixel(context, 50, 17)).toEqual(white);
  expect(pixel(context, 88, 12)).toEqual(white); // outside the round corner
  expect(pixel(context, 82, 18)).toEqual(red); // on it
  expect(pixel(context, 85, 68)).toEqual(red);
  expect(pixel(context, 50, 68)).toEqual(white);
  expect(pixel(context, 11, 40)).toEqual(white);
});

test('the bars of a border are at most half as thick as the frame', () => {
  const edges: EdgeFlags = { top: true, right: false, bottom: true, left: true };
  const context = whiteCanvas(40, 30);
  fillBorderBars(context, 0, 0, 40, 10, 12, '#ff0000', edges);
  expect([pixel(context, 20, 4), pixel(context, 20, 9), pixel(context, 20, 10)]).toEqual([red, red, white]);
});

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

test.each<{ name: string; edges: EdgeFlags }>([
  { name: 'all sides', edges: allBorderEdges },
  { name: 'three sides', edges: { top: true, right: true, bottom: false, left: true } },
  { name: 'two sides apart', edges: { top: false, right: true, bottom: false, left: true } },
])('a PDF border on $name looks like the one on a canvas', ({ edges }) => {
  const radii = { tl: 12, tr: 25, br: 0, bl: 18 };
  const printed = whiteCanvas(120, 90);
  printed.transform(1, 0, 0, -1, 0, 90); // PDF space runs upwards
  replay(printed, strokeBorderPdfOperators(10, 8, 100, 70, radii, 7, { r: 1, g: 0, b: 0 }, edges));

  const drawn = whiteCanvas(120, 90);
  drawn.beginPath();
  drawn.roundRect(10, 12, 100, 70, [12, 25, 0, 18]);
  drawn.clip();
  strokeBorderOnCanvas(drawn, 10, 12, 100, 70, radii, 7, '#ff0000', edges);

  const [a, b] = [printed, drawn].map(context => context.getImageData(0, 0, 120, 90).data);
  const differing = a!.filter((value, index) => Math.abs(value - b![index]!) > 60).length;
  expect(differing).toBeLessThan(30); // smoothed edges alone
  expect(a!.filter((value, index) => index % 4 === 1 && value === 0).length).toBeGreaterThan(700);
});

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
