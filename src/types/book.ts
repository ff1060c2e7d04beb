import type { BookDimension } from './templates';

export type LengthUnit = 'in' | 'cm' | 'mm';

/** The size of one page of the book, as the project file keeps it. */
export interface BookSize {
  id: string;
  title: string;
  /** Custom sizes: "3:2"; catalogue sizes: empty. */
  ratio: string;
  /** One page in inches, as text: `11.455 × 8.39`, or `12" × 8"` for custom sizes. */
  dimensions: string;
  widthPt: number;
  heightPt: number;
  /** Inches, as text. */
  bleed: string;
  safetyMargin: string;
  dpi: number;
  vendor: string;
  category?: BookDimension;
  isSocialCarousel?: boolean;
  /** Custom sizes: the numbers as typed, in their unit. */
  sizeEntry?: { units: LengthUnit; width: number; height: number };
}

/** One size that a print lab or platform offers. Texts are in inches. */
export interface SizePreset {
  /** Unique in the whole catalogue and kept for good: project files name it. */
  id: string;
  category: BookDimension;
  title: string;
  /** One page as the file is delivered, width × height. */
  dimensions: string;
  bleed?: string;
  safetyMargin?: string;
  /** 300 when missing. */
  dpi?: number;
  /** Each page is a picture of its own in a carousel. */
  isSocialCarousel?: true;
  /** Both pages together are one picture. */
  exportAsSpread?: true;
  /** Size of the delivered picture, `1080 × 1350`. */
  pixelDimensions?: string;
  /** What the hardcover's binding takes away at the fold. */
  innerBleedTotal?: string;
}

export interface VendorEntry {
  name: string;
  /** A social platform and not a print lab. */
  isDigital?: true;
  /** Not offered any more; existing projects still find their size. */
  discontinued?: true;
  sizes: readonly SizePreset[];
}
