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

/** The cover's material, spine, creases and photo recess. Every field is optional in project files. */
export interface CoverConfig {
  texture?: CoverTexture;
  textureIntensity?: number;
  spineWidthIn?: number | null;
  spineStyle?: 'square' | 'rounded' | 'softcover' | 'auto';
  spineShadingDepth?: number;
  creaseStyle?: 'flush' | 'scored' | 'double' | 'groove' | 'auto';
  creaseWidthIn?: number;
  outerCornerRadiusPt?: number;
  imageCornerRadiusPt?: number;
  imageCutoutEffect?: boolean;
  imageCutoutDepth?: number;
  cutoutWallColor?: string;
  coverType?: 'hardcover' | 'softcover';
}
