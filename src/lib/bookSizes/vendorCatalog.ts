import type { BookSize, SizePreset, VendorEntry } from '../../types/book';
import type { BookDimension } from '../../types/templates';
import { familyFromRatio, parseInchDimensions, usualDpi, usualSizeTexts, withPageSizePt } from './bookSize';
import { vendorSizes } from './vendorSizes';

/** Vendors by name, in the order in which a size is searched. */
export const vendorCatalog: ReadonlyMap<string, VendorEntry> = new Map(vendorSizes.map(vendor => [vendor.name, vendor]));

export const carouselUploadNote = 'Upload them together as a carousel - each page becomes one swipeable slide.';

const offered = vendorSizes.filter(vendor => !vendor.discontinued).sort((a, b) => (a.name < b.name ? -1 : 1));
export const digitalVendors = offered.filter(vendor => vendor.isDigital);
export const printVendors = offered.filter(vendor => !vendor.isDigital);

/** The size with this id, and the vendor that offers it. */
export function findPreset(id: string): { vendor: VendorEntry; preset: SizePreset } | undefined {
  for (const vendor of vendorSizes) {
    const preset = vendor.sizes.find(size => size.id === id);
    if (preset) return { vendor, preset };
  }
  return undefined;
}

/** The shape that users know a size by. A post is two pages together: square, though each page is upright. */
export function shapeOfPreset({ category, exportAsSpread, pixelDimensions = '' }: SizePreset): BookDimension {
  const post = exportAsSpread && parseInchDimensions(pixelDimensions);
  return post ? familyFromRatio(post.width / post.height) : category;
}

export function presetToBookSize(preset: SizePreset, vendorName: string): BookSize {
  return withPageSizePt({
    id: preset.id,
    title: preset.title,
    ratio: '',
    dimensions: preset.dimensions,
    widthPt: 0,
    heightPt: 0,
    bleed: preset.bleed ?? usualSizeTexts.bleed,
    safetyMargin: preset.safetyMargin ?? usualSizeTexts.safetyMargin,
    dpi: preset.dpi ?? usualDpi,
    vendor: vendorName,
    category: preset.category,
    ...(preset.isSocialCarousel && { isSocialCarousel: true }),
  });
}

/** Whether the vendor has corrected the page of this size since the book was begun. */
export function areSpecsUpdated({ id, vendor, widthPt, heightPt, dimensions }: BookSize): boolean {
  const preset = id.startsWith('custom-') ? undefined : vendorCatalog.get(vendor)?.sizes.find(size => size.id === id);
  const now = preset && parseInchDimensions(preset.dimensions);
  const before = widthPt > 0 && heightPt > 0 ? { width: widthPt / 72, height: heightPt / 72 } : parseInchDimensions(dimensions);
  if (!now || !before) return false;
  return Math.abs(now.width - before.width) > 1e-6 || Math.abs(now.height - before.height) > 1e-6;
}

export function isDigitalOrSocialProject(size: BookSize | null | undefined): boolean {
  return Boolean(size && (size.isSocialCarousel || vendorCatalog.get(size.vendor)?.isDigital));
}

/** The resolution that a book is printed at. The catalogue decides for its own sizes, so that a corrected entry reaches old projects. */
export function resolveProjectDpi({ vendor, id, dpi }: Pick<BookSize, 'vendor' | 'id' | 'dpi'>): number {
  if (!id?.startsWith('custom-')) return vendorCatalog.get(vendor)?.sizes.find(size => size.id === id)?.dpi ?? usualDpi;
  const typed = Number(/d(\d+)$/.exec(id)?.[1]);
  if (typed > 0) return typed;
  return Number.isFinite(dpi) && dpi > 0 ? dpi : usualDpi;
}
