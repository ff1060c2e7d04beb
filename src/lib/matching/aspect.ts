import type { AspectClassification } from '../../types/photos';
import type { PlaceholderRect } from '../../types/templates';

/** How far from 1 a square's width / height may lie. */
const squareBand = 0.15;

export interface PhotoSize {
  id: string;
  /** Pixels. */
  naturalWidth?: number;
  naturalHeight?: number;
}

export interface WithAspect {
  aspectRatio: AspectClassification;
}

/** The shape class of a photo (pixels) or a slot (any one unit). Without a usable size it is a square of no confidence. */
export function classifyAspectRatio(width: number | undefined, height: number | undefined): AspectClassification {
  if (!width || !height || width < 0 || height < 0) {
    return { ratio: 1, category: 'square', confidence: 0, isPortrait: false, isLandscape: false, isSquare: true };
  }
  const ratio = width / height;
  const fromSquare = Math.abs(ratio - 1);
  const isSquare = fromSquare <= squareBand;
  const flags = { isPortrait: ratio < 0.85, isLandscape: ratio > 1.15, isSquare };
  if (isSquare) return { ratio, category: 'square', confidence: 1 - fromSquare / squareBand, ...flags };
  if (ratio > 1) return { ratio, category: 'horizontal', confidence: Math.min(1, fromSquare / 2), ...flags };
  return { ratio, category: 'vertical', confidence: Math.min(1, fromSquare / 0.5), ...flags };
}

/** How well a photo suits a slot, 0.1..1. */
export function scoreAspectMatch(photo: WithAspect, slot: WithAspect): number {
  const { category, ratio } = photo.aspectRatio;
  const other = slot.aspectRatio;
  const difference = Math.abs(ratio - other.ratio);
  if (category === other.category) return 0.7 + 0.3 * Math.max(0, 1 - difference / 2);
  if (category === 'square' || other.category === 'square') return 0.5;
  return Math.max(0.1, 0.3 - difference / 10);
}

export function withImageAspects<Photo extends PhotoSize>(photos: readonly Photo[]): (Photo & WithAspect)[] {
  return photos.map(photo => ({ ...photo, aspectRatio: classifyAspectRatio(photo.naturalWidth, photo.naturalHeight) }));
}

/** Slots with the shape they have on a spread (or page) of the given width / height. */
export function withSlotAspects(slots: readonly PlaceholderRect[], spreadAspect = 1): (PlaceholderRect & WithAspect)[] {
  return slots.map(slot => ({ ...slot, aspectRatio: classifyAspectRatio(slot.width * spreadAspect, slot.height) }));
}
