import type { BookSize } from './book';
import type { ImageFile } from './photos';
import type { ConversionReview, CustomLayouts, PixelSize, ProofSpreadMapping } from './project';
import type { Spread, SpreadBackgroundData } from './spreads';
import type { PageNumberingSettings, TextOverlay } from './text';

/** The project while it is open: every field has its value. `ProjectData` is the same as the file keeps it. */
export interface Project {
  readonly bookSize: BookSize;
  readonly spreads: readonly Spread[];
  /** The photo library, in its own order. */
  readonly images: readonly ImageFile[];
  /** Points. */
  readonly imageGap: number;
  readonly backgroundColor: string;
  readonly projectBackgroundImagePath: string | null;
  readonly projectBackgroundImageOriginalDimensions: PixelSize | null;
  readonly backgroundImageZoom: number;
  /** Percent. */
  readonly backgroundImagePanX: number;
  readonly backgroundImagePanY: number;
  readonly projectBackgroundImageOpacity: number;
  /** Inches. */
  readonly projectBleed: number;
  readonly projectSafetyMargin: number;
  /** Points. */
  readonly imageBorderSize: number;
  readonly imageBorderColor: string;
  readonly imageCornerRadius: number;
  readonly textOverlays: readonly TextOverlay[];
  readonly pageNumbering: PageNumberingSettings;
  readonly customTemplates: CustomLayouts;
  readonly defaultSpreadBackground: SpreadBackgroundData | null;
  readonly savedCoverSpread: Spread | null;
  readonly isEditingBackgroundForSpreadId: string | null;
  readonly linkedProofId: string | number | null;
  readonly proofSpreadMapping: ProofSpreadMapping | null;
  readonly conversionReview: ConversionReview | null;
}
