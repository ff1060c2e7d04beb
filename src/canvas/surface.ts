import { useMemo } from 'react';
import { useShallow } from 'zustand/react/shallow';
import type { FramePlace } from '../lib/spreads/framesOnSpread';
import { useProject } from '../project/useProject';
import { useUserSetting } from '../settings/userSettings';
import type { SheetSize } from '../spread/pageStyles';
import { type Paper, paperOf } from '../spread/spreadPicture';
import type { Spread } from '../types/spreads';
import { useCanvasState } from './canvas';

/** The paper, and what the surface shows around it. The same record comes back until something in it changed. */
export interface Surface extends Paper {
  spreadId: string;
  pxPerPt: number;
  bleedAreaMode: 'hide' | 'indicate' | 'ignore';
  bleedPx: number;
}

/** Whole pixels, so that all that ends at the trim line meets there; and the surface cuts off three where it hides the bleed. */
export function shownBleedPx(bleedPx: number): number {
  return bleedPx > 0 ? Math.max(3, Math.round(bleedPx)) : 0;
}

export function useSurface(spread: Spread): Surface {
  const widthPx = useCanvasState(state => state.widthPx);
  const paper = useProject(useShallow(project => paperOf(project, spread)));
  const bleedPt = useProject(project => 72 * project.projectBleed);
  const mode = useUserSetting('bleedAreaMode');
  const spreadId = spread.id;
  return useMemo(() => {
    const pxPerPt = widthPx > 0 && paper.spreadWidthPt > 0 ? widthPx / paper.spreadWidthPt : 1;
    return { ...paper, spreadId, pxPerPt, bleedAreaMode: paper.isCover ? 'ignore' : mode, bleedPx: paper.isCover ? 0 : shownBleedPx(bleedPt * pxPerPt) };
  }, [paper, bleedPt, widthPx, spreadId, mode]);
}

export function sheetOf({ spreadWidthPt, spreadHeightPt }: Surface): SheetSize {
  return { widthPt: spreadWidthPt, heightPt: spreadHeightPt };
}

const edgePt = 2;

/** How far controls keep away from the sides of a frame, so that the bleed doesn't cover them. */
export function bleedInsets({ bleedAreaMode, bleedPx, spreadWidthPt, spreadHeightPt }: Surface, { xPt, yPt, widthPt, heightPt }: FramePlace) {
  const inset = bleedAreaMode === 'ignore' ? 0 : bleedPx;
  return {
    top: yPt < edgePt ? inset : 0,
    right: xPt + widthPt >= spreadWidthPt - 2 * edgePt ? inset : 0,
    bottom: yPt + heightPt >= spreadHeightPt - edgePt ? inset : 0,
    left: xPt < 2 * edgePt ? inset : 0,
  };
}

/** Below this a frame has no room for its controls: one button opens them beside it. */
const compactPx = { width: 220, height: 175 };

export function isCompact({ pxPerPt }: Pick<Surface, 'pxPerPt'>, { widthPt, heightPt }: FramePlace): boolean {
  return widthPt * pxPerPt < compactPx.width || heightPt * pxPerPt < compactPx.height;
}
