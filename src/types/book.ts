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
