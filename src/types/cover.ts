import type { PlaceholderRect } from './templates';
import type { TextOverlay } from './text';

export type CoverTexture =
  | { kind: 'builtin'; textureId: string; color: string; scale?: number }
  | { kind: 'color'; color: string }
  | {
      kind: 'custom';
      imagePath: string;
      tile?: boolean;
      tileScale?: number;
      zoom?: number;
      tint?: boolean;
      saturation?: number;
      opacity?: number;
      underlayColor?: string;
    };

export type SpineStyle = 'square' | 'rounded' | 'softcover';
/** The joint beside the spine. */
export type CreaseStyle = 'flush' | 'scored' | 'double' | 'groove';

/** The cover's material, spine, creases and photo recess. Every field is optional in project files. */
export interface CoverConfig {
  texture?: CoverTexture;
  textureIntensity?: number;
  spineWidthIn?: number | null;
  spineStyle?: SpineStyle | 'auto';
  spineShadingDepth?: number;
  creaseStyle?: CreaseStyle | 'auto';
  creaseWidthIn?: number;
  outerCornerRadiusPt?: number;
  imageCornerRadiusPt?: number;
  imageCutoutEffect?: boolean;
  imageCutoutDepth?: number;
  cutoutWallColor?: string;
  coverType?: 'hardcover' | 'softcover';
}

/** A cover design that the user saved for other projects: all but the photo. */
export interface CoverPreset {
  id: string;
  name: string;
  coverConfig: CoverConfig;
  layout: readonly PlaceholderRect[];
  textOverlays: readonly TextOverlay[];
  /** ISO times, set by the host. */
  createdAt?: string;
  updatedAt?: string;
}
