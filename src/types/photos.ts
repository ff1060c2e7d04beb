/** A photo's colour label as photo editors write it; a photo without one has `null`. */
export type ColorLabel = 'Red' | 'Yellow' | 'Green' | 'Blue' | 'Purple';

export const colorLabels: readonly ColorLabel[] = ['Red', 'Yellow', 'Green', 'Blue', 'Purple'];

/** The shape class of a photo or a slot, as the automatic layout matches them. */
export interface AspectClassification {
  /** width / height */
  ratio: number;
  category: 'square' | 'horizontal' | 'vertical';
  /** 0..1: how clearly the shape belongs to its category. */
  confidence: number;
  isPortrait: boolean;
  isLandscape: boolean;
  isSquare: boolean;
}

/** A box in fractions (0..1) of the analysed picture. */
export interface DetectionBox {
  xMin: number;
  yMin: number;
  width: number;
  height: number;
}

export interface FaceKeypoint {
  x: number;
  y: number;
  name?: string;
}

export interface DetectedFace {
  box: DetectionBox;
  keypoints?: FaceKeypoint[];
  score: number;
}

export interface DetectedPerson {
  box: DetectionBox;
  score: number;
}

export interface DetectedObject extends DetectedPerson {
  label: string;
}

/** What subject detection found in a photo, and the point that crops keep in view. */
export interface FaceData {
  faces: DetectedFace[];
  persons?: DetectedPerson[];
  objects?: DetectedObject[];
  faceFocalX?: number;
  faceFocalY?: number;
  personFocalX?: number;
  personFocalY?: number;
  objectFocalX?: number;
  objectFocalY?: number;
  focalX: number;
  focalY: number;
  /** Pixel size of the picture that was analysed, which is the preview or the thumbnail. */
  thumbnailWidth: number;
  thumbnailHeight: number;
}

/** A photo of the project's library. */
export interface ImageFile {
  id: string;
  name: string;
  originalPath: string;
  /** The first file and its name, before the photo was pointed at an edited version. */
  sourcePath?: string;
  sourceName?: string;
  /** `safe-file://` addresses of the 600-pixel thumbnail and the 2000-pixel preview. */
  thumbnailUrl?: string | null;
  previewUrl?: string | null;
  /** Pixels, upright: after the file's own orientation was applied. */
  naturalWidth?: number;
  naturalHeight?: number;
  /** Milliseconds since 1970. */
  dateAdded?: number;
  dateTaken?: number | null;
  dateModified?: number | null;
  /** 0..5 */
  rating?: number;
  colorLabel?: ColorLabel | null;
  isGrayscale?: boolean;
  /** Absent: not analysed yet. `null`: analysed, nothing found. */
  faceData?: FaceData | null;
}
