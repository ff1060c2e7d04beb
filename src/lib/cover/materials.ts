import type { CoverTexture } from '../../types/cover';
import { clamp, isFiniteNumber, numberOr, textOr } from '../records';

export interface BuiltinTexture {
  id: string;
  name: string;
  /** Its picture in `public/materials/`. */
  picture: string;
  /** Inches that the picture of a repeating material takes up, and how much of a large one a sample shows. */
  physicalIn: number;
  /** How much grain one step of intensity adds. */
  strength: number;
  defaultIntensity: number;
  /** One picture lies over the whole cover. Without it, a square picture repeats. */
  fit?: 'cover';
}

/** In the order in which they are offered. */
export const builtinTextures: readonly BuiltinTexture[] = [
  { id: 'linen', name: 'Linen', picture: 'linen.jpg', physicalIn: 2.4, strength: 0.85, defaultIntensity: 2.8 },
  { id: 'canvas', name: 'Canvas', picture: 'canvas.jpg', physicalIn: 3, strength: 0.9, defaultIntensity: 3.4 },
  { id: 'leather', name: 'Leather', picture: 'leather.jpg', physicalIn: 7, strength: 1, defaultIntensity: 3.4 },
  { id: 'leather-croc', name: 'Croc', picture: 'leatherCroc.jpg', physicalIn: 4.5, strength: 0.9, defaultIntensity: 1 },
  { id: 'matte', name: 'Matte', picture: 'matte.jpg', physicalIn: 4, strength: 0.5, defaultIntensity: 2 },
  { id: 'linen-slub', name: 'Textured Linen', picture: 'linenSlub.jpg', physicalIn: 4, strength: 0.85, defaultIntensity: 2.6, fit: 'cover' },
  { id: 'bookcloth', name: 'Bookcloth', picture: 'bookcloth.jpg', physicalIn: 2, strength: 0.85, defaultIntensity: 2.6, fit: 'cover' },
  { id: 'cotton', name: 'Cotton', picture: 'cotton.jpg', physicalIn: 3.5, strength: 0.6, defaultIntensity: 2, fit: 'cover' },
  { id: 'leather-pebble', name: 'Pebble', picture: 'leatherPebble.jpg', physicalIn: 3.5, strength: 0.95, defaultIntensity: 2, fit: 'cover' },
  { id: 'leather-distressed', name: 'Vintage', picture: 'leatherDistressed.jpg', physicalIn: 7, strength: 1, defaultIntensity: 3, fit: 'cover' },
];

/** Names that materials had in older projects. */
const textureAliases: Readonly<Record<string, string>> = { silk: 'matte', 'leather-fine': 'leather-pebble', 'leather-grain': 'leather-distressed' };

export const leatherTextureIds: ReadonlySet<string> = new Set([
  'leather',
  'leather-croc',
  'leather-grain',
  'leather-fine',
  'leather-pebble',
  'leather-distressed',
]);
export const clothTextureIds: ReadonlySet<string> = new Set(['linen', 'canvas', 'linen-slub', 'bookcloth']);

export const defaultCoverTexture = { kind: 'builtin', textureId: 'leather', color: '#4a3020' } as const satisfies CoverTexture;
/** Beneath the user's own swatch. */
const defaultUnderlayColor = '#444444';

export const maxTextureIntensity = 4;

/** A material that this program doesn't know is drawn as linen. */
export function findBuiltinTexture(id: string): BuiltinTexture {
  const name = textureAliases[id] ?? id;
  return builtinTextures.find(texture => texture.id === name) ?? builtinTextures[0]!;
}

export function getTextureIntensity(config: { textureIntensity?: number } | undefined): number {
  return clamp(numberOr(config?.textureIntensity, 1), 0, maxTextureIntensity);
}

/** The size of the grain; a material of one picture can only be enlarged. */
export function textureScale({ textureId, scale }: Extract<CoverTexture, { kind: 'builtin' }>): number {
  return clamp(numberOr(scale, 1), findBuiltinTexture(textureId).fit ? 1 : 0.25, 4);
}

/** The user's swatch, with every missing value filled in. */
export function customTextureOptions({ tile, tileScale, zoom, tint, saturation, opacity, underlayColor }: Extract<CoverTexture, { kind: 'custom' }>) {
  return {
    tile: tile === true,
    tileScale: between(tileScale, 0.25, 4),
    zoom: between(zoom, 1, 4),
    tint: tint === true,
    saturation: between(saturation, 0, 2),
    opacity: between(opacity, 0, 1),
    underlayColor: textOr(underlayColor, defaultUnderlayColor),
  };
}

function between(value: number | undefined, min: number, max: number): number {
  return isFiniteNumber(value) ? clamp(value, min, max) : 1;
}
