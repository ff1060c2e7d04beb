import type { BookSize } from './book';
import type { AspectClassification, ImageFile } from './photos';
import type { Spread, SpreadBackgroundData } from './spreads';
import type { BookDimension, PlaceholderRect } from './templates';
import type { PageNumberingSettings, TextOverlay } from './text';

export interface PixelSize {
  width: number;
  height: number;
}

/** Spread id to the number that the spread had in the linked client proof. */
export type ProofSpreadMapping = Record<string, number>;
/** The same for earlier versions of the proof, by version number: their comments keep the numbers that the client saw. */
export type EarlierProofMappings = Record<number, ProofSpreadMapping>;

/** Why a spread that was converted to another book size has to be looked at again. */
export type ConversionReason =
  | 'crop-aspect-changed'
  | 'template-repicked'
  | 'page-mode-changed'
  | 'custom-cross-family'
  | 'unknown-layout'
  | 'text-on-photo'
  | 'text-too-small'
  | 'page-number-on-text';

/** What a conversion to another book size left for the user to look at. */
export interface ConversionReview {
  sourceProjectName: string;
  sourceAspectRatioId: string;
  targetAspectRatioId: string;
  sourceTitle: string;
  targetTitle: string;
  sourceFamily?: BookDimension;
  targetFamily?: BookDimension;
  totalSpreads: number;
  /** ISO time. */
  convertedAt: string;
  /** By spread id; the others are as good as they were. */
  spreads: Readonly<Record<string, { reasons: readonly ConversionReason[] }>>;
  /** The user has read it. */
  acknowledged?: true;
}

/** The spreads' own layouts by spread id; the cover's photo boxes lie under "cover". */
export type CustomLayouts = Readonly<Record<string, readonly PlaceholderRect[]>>;

/** A spread as the file keeps it: its layout and its texts lie in tables beside the spreads. */
export type StoredSpread = Omit<Spread, 'layout' | 'texts'>;

/** A photo as the file keeps it: also with its shape, which follows from its size. */
export interface StoredPhoto extends ImageFile {
  aspectRatio?: AspectClassification;
}

export interface StoredTextOverlay extends TextOverlay {
  spreadId: string;
}

/** The content of a project file, version 6, with its keys in the order in which they are written. */
export interface ProjectData {
  version: number;
  aspectRatio: BookSize;
  /** Points. */
  imageGap?: number;
  spreads: readonly StoredSpread[];
  images: readonly StoredPhoto[];
  backgroundColor?: string;
  projectBackgroundImage?: string | null;
  projectBackgroundImagePath?: string | null;
  backgroundImageZoom?: number;
  /** Percent. */
  backgroundImagePanX?: number;
  backgroundImagePanY?: number;
  projectBackgroundImageOpacity?: number;
  projectBackgroundImageOriginalDimensions?: PixelSize | null;
  textOverlays?: readonly StoredTextOverlay[];
  pageNumbering?: PageNumberingSettings;
  isEditingBackgroundForSpreadId?: string | null;
  savedCoverSpread?: StoredSpread;
  /** Inches. */
  projectBleed?: number;
  projectSafetyMargin?: number;
  /** Points. */
  imageBorderSize?: number;
  imageBorderColor?: string;
  imageCornerRadius?: number;
  customTemplates?: CustomLayouts;
  defaultSpreadBackground?: SpreadBackgroundData | null;
  conversionReview?: ConversionReview;
  proofId?: string | number;
  proofSpreadMapping?: ProofSpreadMapping;
  earlierProofMappings?: EarlierProofMappings;
}
