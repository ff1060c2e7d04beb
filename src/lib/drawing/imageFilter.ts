import type { Placement } from '../../types/spreads';

type Look = Pick<Placement, 'grayscale' | 'exposure'>;

/** The filter functions that show a photo as it is set: black and white, and brighter or darker by its exposure. */
function getImageFilterParts(placement: Look | null | undefined, spreadGrayscale: boolean | undefined): string[] {
  const parts: string[] = [];
  if (spreadGrayscale || placement?.grayscale) parts.push('grayscale(100%)');
  if (placement?.exposure) parts.push(`brightness(${(2 ** placement.exposure).toFixed(3)})`);
  return parts;
}

export function getImageFilter(placement: Look | null | undefined, spreadGrayscale: boolean | undefined): string | undefined {
  return getImageFilterParts(placement, spreadGrayscale).join(' ') || undefined;
}

export function getImageFilterOrNone(placement: Look | null | undefined, spreadGrayscale: boolean | undefined): string {
  return getImageFilter(placement, spreadGrayscale) ?? 'none';
}
