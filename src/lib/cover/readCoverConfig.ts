import type { CoverConfig, CoverTexture } from '../../types/cover';
import { readColor } from '../drawing/readColor';
import { isFiniteNumber, isRecord, type UnknownRecord } from '../records';
import { defaultCoverTexture } from './materials';

const numbers: readonly (keyof CoverConfig)[] = [
  'textureIntensity',
  'spineWidthIn',
  'spineShadingDepth',
  'creaseWidthIn',
  'outerCornerRadiusPt',
  'imageCornerRadiusPt',
  'imageCutoutDepth',
];
const choices = {
  spineStyle: ['square', 'rounded', 'softcover', 'auto'],
  creaseStyle: ['flush', 'scored', 'double', 'groove', 'auto'],
  coverType: ['hardcover', 'softcover'],
} as const satisfies { [Field in keyof CoverConfig]?: readonly CoverConfig[Field][] };

/** The settings of a stored cover. What makes no sense counts as never set. */
export function readCoverConfig(raw: unknown): CoverConfig {
  if (!isRecord(raw)) return {};
  const config: UnknownRecord = { ...raw };
  for (const field of numbers) if (!isFiniteNumber(config[field])) delete config[field];
  for (const [field, known] of Object.entries(choices)) if (!(known as readonly unknown[]).includes(config[field])) delete config[field];
  if (typeof config['imageCutoutEffect'] !== 'boolean') delete config['imageCutoutEffect'];
  if (typeof config['cutoutWallColor'] !== 'string') delete config['cutoutWallColor'];
  const texture = readTexture(config['texture']);
  if (texture) config['texture'] = texture;
  else delete config['texture'];
  return config;
}

function readTexture(raw: unknown): CoverTexture | undefined {
  if (!isRecord(raw)) return undefined;
  const texture = raw as unknown as CoverTexture;
  if (texture.kind === 'custom') return typeof raw.imagePath === 'string' ? texture : { ...texture, imagePath: '' };
  if (texture.kind !== 'builtin' && texture.kind !== 'color') return undefined;
  const color = typeof raw.color === 'string' && readColor(raw.color) ? raw.color : defaultCoverTexture.color;
  return texture.kind === 'color' ? { ...texture, color } : { ...texture, color, textureId: String(raw.textureId) };
}
