import type { BookSize } from './book';
import type { ImageFile } from './photos';
import type { ConversionReview, EarlierProofMappings, PixelSize, ProofSpreadMapping } from './project';
import type { Spread, SpreadBackgroundData } from './spreads';
import type { PageNumberingSettings } from './text';

/** The photo behind all spreads. */
export interface ProjectBackground {
  /** Null: there is none. */
  readonly imagePath: string | null;
  /** A smaller copy. Made anew whenever the project is opened: the file doesn't name it. */
  readonly previewUrl?: string;
  readonly originalDimensions: PixelSize | null;
  readonly zoom: number;
  /** Percent. */
  readonly panX: number;
  readonly panY: number;
  /** 0..1 */
  readonly opacity: number;
}

/** The project while it is open: every field has its value. `ProjectData` is the same as the file keeps it. */
export interface Project {
  readonly bookSize: BookSize;
  readonly spreads: readonly Spread[];
  /** The photo library, in its own order. */
  readonly images: readonly ImageFile[];
  /** Points. */
  readonly imageGap: number;
  readonly backgroundColor: string;
  readonly background: ProjectBackground;
  /** Inches. */
  readonly projectBleed: number;
  readonly projectSafetyMargin: number;
  /** Points. */
  readonly imageBorderSize: number;
  readonly imageBorderColor: string;
  readonly imageCornerRadius: number;
  readonly pageNumbering: PageNumberingSettings;
  readonly defaultSpreadBackground: SpreadBackgroundData | null;
  /** The cover put aside while it is switched off. */
  readonly savedCoverSpread: Spread | null;
  readonly isEditingBackgroundForSpreadId: string | null;
  readonly linkedProofId: string | number | null;
  readonly proofSpreadMapping: ProofSpreadMapping | null;
  readonly earlierProofMappings: EarlierProofMappings | null;
  readonly conversionReview: ConversionReview | null;
}
