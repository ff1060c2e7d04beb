export type ExportColorSpace = 'srgb' | 'adobergb';

/** The crop of a photo in its frame, for the host. The photo is turned and mirrored where it is drawn. */
export interface ExportImageTransform {
  /** 1 is the size at which the photo just fills its frame ("cover") or just fits into it ("contain"). */
  scale: number;
  /** Points by which the photo's centre lies right of and below the frame's. */
  offsetX: number;
  offsetY: number;
  fit: 'cover' | 'contain';
  /** Degrees. Of a turned photo all is needed. */
  rotation?: number;
}

/** Asks for the part of a photo that its frame shows. */
export interface ExportImageRequest {
  /** The frame. */
  targetWidthPt: number;
  targetHeightPt: number;
  transform: ExportImageTransform;
  /** The pixels that the part takes up where it is drawn. */
  widthPx: number;
  heightPx: number;
}

/** For a PDF, which shows pictures as they come. */
export interface PrintImageRequest extends ExportImageRequest {
  colorSpace: ExportColorSpace;
  grayscale?: boolean;
  /** EV */
  exposure?: number;
}

export interface PrintImage {
  /** PNG when the photo may be transparent. */
  imageType: 'jpeg' | 'png';
  imageBuffer: Uint8Array;
  /** Describes the pixels; null: the profile's file is missing. */
  iccProfileBuffer: Uint8Array | null;
  width: number;
  height: number;
}

/** Red, green, blue and, where something shines through, alpha of each pixel, row by row from the top. */
export interface Pixels {
  data: Uint8Array;
  width: number;
  height: number;
}

export interface JpegOptions {
  /** 1..100 */
  quality: number;
  colorSpace: ExportColorSpace;
  /** Below 1: the picture is made smaller. */
  scale?: number;
  /** Pixels per inch. */
  dpi?: number;
}

export interface IccProfile {
  iccProfile: Uint8Array;
  components: number;
  identifier: string;
}
