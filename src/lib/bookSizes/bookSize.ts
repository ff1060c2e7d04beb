import type { BookSize, LengthUnit } from '../../types/book';
import type { BookDimension } from '../../types/templates';
import { formatDimensions, formatDimensionsInUnit, formatUnitNumber } from '../units';

/** Inches and dots per inch of sizes that don't state their own. */
export const usualSizeTexts = { bleed: '0.125', safetyMargin: '0.6' };
export const usualDpi = 300;

const pointsPerInch = 72;

/** Reads `11.455 × 8.39` and `12" × 8"`. */
export function parseInchDimensions(text: string): { width: number; height: number } | undefined {
  const parts = text
    .replace(/["″\s]/g, '')
    .replace(/×/g, 'x')
    .toLowerCase()
    .split('x')
    .map(Number.parseFloat);
  const [width = 0, height = 0] = parts;
  return parts.length === 2 && width > 0 && height > 0 ? { width, height } : undefined;
}

/** Works out the page in points where a size lacks them. A size whose text can't be read comes back as it was. */
export function withPageSizePt(size: BookSize): BookSize {
  if (size.widthPt > 0 && size.heightPt > 0) return size;
  const inches = parseInchDimensions(size.dimensions);
  return inches ? { ...size, widthPt: inches.width * pointsPerInch, heightPt: inches.height * pointsPerInch } : size;
}

/** A page of 37.5 × 30 cm is a hair wider than 5:4 once it was turned into inches. */
const rounding = 5e-5;

export function familyFromRatio(aspect: number): BookDimension {
  if (aspect > 1.25 + rounding) return 'horizontal';
  return aspect >= 0.833 - rounding ? 'square' : 'vertical';
}

/** The shape of a book's pages. A vendor's own category counts more than the numbers: labs list 10 × 8 as horizontal. */
export function sizeFamily(size: Partial<BookSize>): BookDimension {
  if (size.category) return size.category;
  const [across = 0, down = 0] = (size.ratio ?? '').split(':').map(Number);
  if (across > 0 && down > 0) return familyFromRatio(across / down);
  const page = pageInches(size);
  return page ? familyFromRatio(page.width / page.height) : 'square';
}

type Page = Pick<BookSize, 'widthPt' | 'heightPt'>;

/** Whether a layout looks the same on both pages, as on A4 and A5. Their families may differ all the same: labs list as horizontal what is square by its numbers. */
export function isSameShape(page: Page, other: Page): boolean {
  return Math.abs((page.widthPt * other.heightPt) / (page.heightPt * other.widthPt) - 1) < 0.01;
}

export const sizeFamilyLabels: Readonly<Record<BookDimension, string>> = { square: 'Square', horizontal: 'Horizontal', vertical: 'Vertical' };

/** As the user knows the size: by the vendor's name for it, or by its measures. */
export function bookSizeLabel(size: BookSize, unit: LengthUnit): string {
  return size.id.startsWith('custom-') ? customSizeLabel(size, unit) : size.title || size.dimensions;
}

/** "Custom 12″ × 8″": the numbers as typed when they were typed in the asked unit. */
export function customSizeLabel(size: Partial<BookSize>, unit: LengthUnit): string {
  const typed = size.sizeEntry;
  if (typed?.units === unit) return `Custom ${formatDimensions(formatUnitNumber(typed.width, unit), formatUnitNumber(typed.height, unit), unit)}`;
  const page = pageInches(size);
  return page ? `Custom ${formatDimensionsInUnit(page.width, page.height, unit)}` : 'Custom size';
}

function pageInches({ widthPt = 0, heightPt = 0, dimensions = '' }: Partial<BookSize>): { width: number; height: number } | undefined {
  if (widthPt > 0 && heightPt > 0) return { width: widthPt / pointsPerInch, height: heightPt / pointsPerInch };
  return parseInchDimensions(dimensions);
}
