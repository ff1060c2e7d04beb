import type { CoverTexture, CreaseStyle, SpineStyle } from '../../types/cover';
import { clamp } from '../records';
import { creaseOffsetIn } from './coverGeometry';

/** All that decides how spine and creases shape the light. */
export interface SpineShadingParams {
  /** The whole cover, with the spine in its middle. */
  wrapWidthIn: number;
  spineWidthIn: number;
  style: SpineStyle;
  /** 0 is flat artwork, 1 the strongest. */
  depth: number;
  gloss: Gloss;
  creaseWidthIn: number;
  creaseStyle: CreaseStyle;
}

export interface Gloss {
  gloss: number;
  shininess: number;
}

const builtinGloss: Readonly<Record<string, Gloss>> = {
  leather: { gloss: 0.28, shininess: 42 },
  silk: { gloss: 0.38, shininess: 70 },
  linen: { gloss: 0.1, shininess: 24 },
  canvas: { gloss: 0.08, shininess: 20 },
  matte: { gloss: 0.05, shininess: 16 },
  'linen-slub': { gloss: 0.1, shininess: 24 },
  bookcloth: { gloss: 0.12, shininess: 28 },
  cotton: { gloss: 0.06, shininess: 18 },
  'leather-pebble': { gloss: 0.26, shininess: 40 },
  'leather-distressed': { gloss: 0.2, shininess: 30 },
};

export function glossOf(texture: CoverTexture): Gloss {
  if (texture.kind === 'color') return { gloss: 0.18, shininess: 40 };
  return (texture.kind === 'builtin' && builtinGloss[texture.textureId]) || { gloss: 0.15, shininess: 30 };
}

/** Heights are inches, exaggerated. */
const boardHeight = { square: 0.098, rounded: 0.098, softcover: 0.02 } satisfies Record<SpineStyle, number>;
const grooveDepth = 0.085;
const doubleDepth = 0.03;
const flushDepth = 0.012;

type Profile = Omit<SpineShadingParams, 'depth' | 'gloss'>;

/** How high the surface is at `x` inches from the cover's left edge. Nothing changes from top to bottom. */
export function spineHeightProfile(x: number, { wrapWidthIn, spineWidthIn, style, creaseWidthIn, creaseStyle }: Profile): number {
  const half = spineWidthIn / 2;
  const fromMiddle = Math.abs(x - wrapWidthIn / 2);
  const onSpine = spineShape(fromMiddle, half, style);
  const fromEdge = fromMiddle - half; // outwards onto the board
  return onSpine + creaseShape(fromEdge, creaseWidthIn, creaseStyle, style) + creaseShape(-fromMiddle - half, creaseWidthIn, creaseStyle, style);
}

function spineShape(fromMiddle: number, half: number, style: SpineStyle): number {
  const board = boardHeight[style];
  if (fromMiddle >= half) return board;
  const arch = Math.sqrt(1 - (fromMiddle / half) ** 2);
  if (style === 'softcover') return board + 0.006 * arch;
  if (style === 'rounded') return board + Math.min(0.32, 0.4 * half) * arch;
  const edge = Math.min(0.05, 0.24 * half);
  return board * (0.9 + 0.1 * smoothstep(edge, half - fromMiddle));
}

/** What the crease at one edge of the spine adds to the surface, which is mostly less than nothing. */
function creaseShape(fromEdge: number, width: number, crease: CreaseStyle, style: SpineStyle): number {
  const half = width / 2;
  const pressed = (distance: number, reach: number, depth: number): number => (distance < reach ? -depth * (1 - smoothstep(reach, distance)) : 0);
  if (crease === 'scored') return pressed(Math.abs(fromEdge), half, scoredDepth(style));
  if (crease === 'flush') return pressed(Math.abs(fromEdge), half, flushDepth);
  const fromStart = fromEdge - creaseOffsetIn;
  const fromCentre = Math.abs(fromStart - half);
  if (crease === 'groove') return fromCentre < half ? (-grooveDepth / 2) * (1 + Math.cos((Math.PI * fromCentre) / half)) : 0;
  if (fromStart < 0 || fromStart > width) return 0;
  const grooves = [0.12, 0.88].reduce((sum, at) => sum + pressed(Math.abs(fromStart - at * width), 0.18 * width, doubleDepth), 0);
  const bead = 0.3 * width;
  return grooves + (fromCentre < bead ? 0.018 * Math.sqrt(1 - (fromCentre / bead) ** 2) : 0);
}

function scoredDepth(style: SpineStyle): number {
  return style === 'softcover' ? 0.02 : 0.035;
}

function smoothstep(end: number, value: number): number {
  const t = clamp(value / end, 0, 1);
  return t * t * (3 - 2 * t);
}

/** From the left and above. */
const light = normalized(-0.38, 1);
const halfway = normalized(light.x, light.y + 1);
const ambient = 0.45;

/** One row of pixels (red, green, blue, alpha) to lay over the cover: black where light is missing, white where there is more, clear on flat boards. */
export function spineShadingRow(widthPx: number, params: SpineShadingParams): Uint8ClampedArray<ArrayBuffer> {
  const row = new Uint8ClampedArray(4 * widthPx);
  const { depth, wrapWidthIn, spineWidthIn, style, creaseStyle, gloss } = params;
  if (!(depth > 0 && wrapWidthIn > 0 && spineWidthIn > 0)) return row;
  const step = wrapWidthIn / widthPx;
  const heights = Float64Array.from({ length: widthPx + 2 }, (_, index) => spineHeightProfile((index - 0.5) * step, params));
  const deepest = { groove: grooveDepth, double: doubleDepth, flush: flushDepth, scored: style === 'softcover' ? 0.016 : 0.035 }[creaseStyle];
  const flat = boardHeight[style];
  const flatShine = halfway.y ** gloss.shininess;
  for (let pixel = 0; pixel < widthPx; pixel++) {
    const slope = (heights[pixel + 2]! - heights[pixel]!) / (2 * step);
    const normal = normalized(-slope * (0.5 + 2.4 * depth), 1);
    const lit = (ambient + (1 - ambient) * Math.max(0, dot(normal, light))) / (ambient + (1 - ambient) * light.y);
    const sunk = Math.min(1, Math.max(0, flat - heights[pixel + 1]!) / deepest);
    const shine = Math.max(0, Math.max(0, dot(normal, halfway)) ** gloss.shininess - flatShine);
    const brightness = lit * (1 - 0.75 * depth * sunk * 0.5) + gloss.gloss * shine * (0.6 + 1.2 * depth);
    if (brightness >= 1) row.fill(255, 4 * pixel, 4 * pixel + 3);
    row[4 * pixel + 3] = Math.round(255 * Math.min(1, Math.abs(brightness - 1)));
  }
  return row;
}

interface Vector {
  x: number;
  y: number;
}

function normalized(x: number, y: number): Vector {
  const length = Math.hypot(x, y);
  return { x: x / length, y: y / length };
}

function dot(a: Vector, b: Vector): number {
  return a.x * b.x + a.y * b.y;
}
