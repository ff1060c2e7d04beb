import { useMemo } from 'react';
import { isDigitalOrSocialProject } from '../lib/bookSizes/vendorCatalog';
import { getCornerRadiusPt } from '../lib/drawing/corners';
import type { FrameOnSpread } from '../lib/drawing/frameEdges';
import type { FramePlace } from '../lib/spreads/framesOnSpread';
import { useProject } from '../project/useProject';
import { useUserSetting } from '../settings/userSettings';
import type { Placement, Spread } from '../types/spreads';
import { useCanvasState } from './canvas';

/** What all frames of a spread are drawn by. The same record comes back until something in it changed. */
export interface Surface {
  spreadId: string;
  isCover: boolean;
  allImagesGrayscale: boolean;
  spreadWidthPt: number;
  spreadHeightPt: number;
  bleedActive: boolean;
  suppressGutterBorders: boolean;
  borderSizePt: number;
  borderColor: string;
  cornerRadiusPt: number;
  pxPerPt: number;
  bleedAreaMode: 'hide' | 'indicate' | 'ignore';
  bleedPx: number;
}

export function useSurface({ id: spreadId, isCover = false, coverConfig, allImagesGrayscale = false, gutterGapRemoved = false }: Spread): Surface {
  const bookSize = useProject(project => project.bookSize);
  const borderSizePt = useProject(project => (isCover ? 0 : project.imageBorderSize));
  const borderColor = useProject(project => project.imageBorderColor);
  const cornerRadiusPt = useProject(project => (isCover ? (coverConfig?.imageCornerRadiusPt ?? 0) : project.imageCornerRadius));
  const bleedPt = useProject(project => (isCover ? 0 : project.projectBleed * 72));
  const mode = useUserSetting('bleedAreaMode');
  const bleedAreaMode = isCover ? 'ignore' : mode;
  const widthPx = useCanvasState(state => state.widthPx);
  return useMemo(() => {
    const spreadWidthPt = 2 * bookSize.widthPt;
    const pxPerPt = widthPx > 0 && spreadWidthPt > 0 ? widthPx / spreadWidthPt : 1;
    return {
      spreadId, isCover, allImagesGrayscale, spreadWidthPt, borderSizePt, borderColor, cornerRadiusPt, pxPerPt, bleedAreaMode,
      spreadHeightPt: bookSize.heightPt,
      bleedActive: bleedPt > 0,
      suppressGutterBorders: gutterGapRemoved && !isDigitalOrSocialProject(bookSize),
      bleedPx: bleedPt * pxPerPt,
    };
  }, [spreadId, isCover, allImagesGrayscale, gutterGapRemoved, bookSize, borderSizePt, borderColor, cornerRadiusPt, bleedPt, bleedAreaMode, widthPx]);
}

/** The radius that a frame asks for. On the cover all have the same. */
export function radiusPtOf({ isCover, cornerRadiusPt }: Surface, placement: Placement | undefined): number {
  return isCover ? cornerRadiusPt : getCornerRadiusPt(placement, cornerRadiusPt);
}

export function frameOnSurface({ spreadWidthPt, spreadHeightPt, bleedActive, suppressGutterBorders }: Surface, place: FramePlace): FrameOnSpread {
  return { ...place, spreadWidthPt, spreadHeightPt, bleedActive, suppressGutterBorders };
}

const edgePt = 2;

/** How far controls keep away from the sides of a frame, so that the bleed doesn't cover them. */
export function bleedInsets({ bleedAreaMode, bleedPx, spreadWidthPt, spreadHeightPt }: Surface, { xPt, yPt, widthPt, heightPt }: FramePlace) {
  const inset = bleedAreaMode === 'ignore' ? 0 : Math.ceil(bleedPx);
  return {
    top: yPt < edgePt ? inset : 0,
    right: xPt + widthPt >= spreadWidthPt - 2 * edgePt ? inset : 0,
    bottom: yPt + heightPt >= spreadHeightPt - edgePt ? inset : 0,
    left: xPt < 2 * edgePt ? inset : 0,
  };
}

/** Below this a frame has no room for its controls: one button opens them beside it. */
const compactPx = 175;

export function isCompact({ pxPerPt }: Pick<Surface, 'pxPerPt'>, { widthPt, heightPt }: FramePlace): boolean {
  return Math.min(widthPt, heightPt) * pxPerPt < compactPx;
}
