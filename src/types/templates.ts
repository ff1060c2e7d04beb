/**
 * A slot of a layout, in fractions (0..1) of the whole spread: x runs over both pages, the fold lies at 0.5.
 * Page templates use the same record in fractions of one page.
 */
export interface PlaceholderRect {
  id: string;
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A slot after the image gap was opened, in points of the frame that the caller named. */
export interface AdjustedBox {
  id: string;
  adjustedX_pt: number;
  adjustedY_pt: number;
  adjustedWidth_pt: number;
  adjustedHeight_pt: number;
}

/** The image gap in points: one number for both directions, or one for each. */
export type GapValue = number | { horizontal: number; vertical: number };

/** The book shapes that layouts are drawn for. "ALL" stands on the blank template alone. */
export type LayoutClass = 'HORIZONTAL' | 'VERTICAL' | 'SQUARE' | 'ALL';

/** The shape of a book's pages. */
export type BookDimension = 'horizontal' | 'vertical' | 'square';

export type GapFunction = (slots: readonly PlaceholderRect[], gap: GapValue, spreadWidthPt: number, spreadHeightPt: number) => AdjustedBox[];

export interface SpreadTemplate {
  id: string;
  name: string;
  images: readonly PlaceholderRect[];
  classification: readonly LayoutClass[];
  adjustForGap?: GapFunction;
}

export interface PageTemplate {
  id: string;
  name: string;
  imageCount: number;
  images: readonly PlaceholderRect[];
  classification: readonly LayoutClass[];
  sourceSpreadId: string;
}

/** A built-in page template to be edited by developers. Its boxes are fractions of one page. */
export interface PageTemplateInfo {
  id: string;
  name: string;
  imageCount: number;
  images: readonly PlaceholderRect[];
  classification: readonly string[];
  sourceSpreadId?: string;
  pageSide: PageSide;
}

export interface TemplateMetadata {
  templateId: string;
  hasGutterCrossing: boolean;
  leftImageCount: number;
  rightImageCount: number;
  pageCompatible: boolean;
}

export type PageSide = 'left' | 'right';

/** A spread layout that the user saved, kept across projects. */
export interface CustomTemplate {
  id: string;
  name: string;
  layout: readonly PlaceholderRect[];
  /** The shape of the book it was drawn for. */
  classification: LayoutClass;
  /** Width / height of that book's spreads, or of its pages for a page template. */
  authoredRatio?: number;
  /** ISO times, set by the host. */
  createdAt?: string;
  updatedAt?: string;
}

/** The same for one page, its slots in fractions of the page. */
export interface CustomPageTemplate extends CustomTemplate {
  imageCount: number;
  pageSide: PageSide;
}
