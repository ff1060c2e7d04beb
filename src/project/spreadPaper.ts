import { isDigitalOrSocialProject } from '../lib/bookSizes/vendorCatalog';
import { getCornerRadiusPt } from '../lib/drawing/corners';
import type { Project } from '../types/openProject';
import type { Placement, Spread } from '../types/spreads';

/** What all frames of a spread are drawn by, on the design surface and in thumbnails. */
export interface Paper {
  isCover: boolean;
  allImagesGrayscale: boolean;
  spreadWidthPt: number;
  spreadHeightPt: number;
  bleedPt: number;
  bleedActive: boolean;
  suppressGutterBorders: boolean;
  borderSizePt: number;
  borderColor: string;
  cornerRadiusPt: number;
  pxPerPt: number;
}

/** `widthPx` is the width at which the whole spread is drawn. */
export function paperOf(project: Project, spread: Spread, widthPx: number): Paper {
  const { isCover = false, allImagesGrayscale = false, gutterGapRemoved = false, coverConfig } = spread;
  const spreadWidthPt = 2 * project.bookSize.widthPt;
  const bleedPt = isCover ? 0 : 72 * project.projectBleed;
  return {
    isCover,
    allImagesGrayscale,
    spreadWidthPt,
    spreadHeightPt: project.bookSize.heightPt,
    bleedPt,
    bleedActive: bleedPt > 0,
    suppressGutterBorders: gutterGapRemoved && !isDigitalOrSocialProject(project.bookSize),
    borderSizePt: isCover ? 0 : project.imageBorderSize,
    borderColor: project.imageBorderColor,
    cornerRadiusPt: isCover ? (coverConfig?.imageCornerRadiusPt ?? 0) : project.imageCornerRadius,
    pxPerPt: widthPx > 0 && spreadWidthPt > 0 ? widthPx / spreadWidthPt : 1,
  };
}

/** The radius that a frame asks for. On the cover all have the same. */
export function radiusPtOf({ isCover, cornerRadiusPt }: Paper, placement: Placement | undefined): number {
  return isCover ? cornerRadiusPt : getCornerRadiusPt(placement, cornerRadiusPt);
}
