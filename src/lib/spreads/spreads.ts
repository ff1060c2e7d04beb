import type { ImageTransform, Placement, Spread, SpreadBackgroundData } from '../../types/spreads';
import { timeId } from '../timeId';

export const blankTemplateId = '__blank__';

/** The crop of a photo that nobody has touched. */
export const resetTransform: ImageTransform = { scale: 1, focalX: 0.5, focalY: 0.5, rotation: 0 };

interface BlankSpread {
  id?: string;
  background?: SpreadBackgroundData | null;
  isSocialCarousel?: boolean | undefined;
}

export function blankSpread({ id = `spread-${timeId()}`, background = null, isSocialCarousel = false }: BlankSpread = {}): Spread {
  return {
    id,
    templateId: blankTemplateId,
    images: [],
    spreadBackgroundData: background && { ...background },
    ...(isSocialCarousel && { gutterGapRemoved: true }),
  };
}

/** Page numbers come and go by themselves. */
export function hasOwnText({ texts = [] }: Pick<Spread, 'texts'>): boolean {
  return texts.some(({ autoPageNumber }) => !autoPageNumber);
}

export function spreadBackgroundColor(spread: Spread, projectColor: string): string {
  return spread.isCover ? projectColor : spread.backgroundColor || projectColor;
}

export function isGrayscale(spread: Spread, placement: Placement): boolean {
  return Boolean(spread.allImagesGrayscale || placement.grayscale);
}

const styleFields = ['colorFill', 'individualBorder', 'cornerRadiusPt', 'exposure', 'grayscale', 'noImageGap'] as const;
export type PlacementStyle = Pick<Placement, (typeof styleFields)[number]>;

/** Everything about a frame but its photo and crop. A photo that moves on alone leaves the fill: use `withoutColorFill`. */
export function copyPlacementStyle(placement: Placement | undefined): PlacementStyle {
  return Object.fromEntries(styleFields.filter(field => placement?.[field] !== undefined).map(field => [field, placement?.[field]]));
}

export function withoutColorFill<Styled extends PlacementStyle>({ colorFill: _fill, ...rest }: Styled): Omit<Styled, 'colorFill'> {
  return rest;
}
