import { clsx } from 'clsx';
import { Image } from 'lucide-react';
import { memo } from 'react';
import { resolvePlaceholderBorder } from '../lib/drawing/borders';
import { colorFillCss, isValidColorFill } from '../lib/drawing/colorFill';
import { computeCornerRadii, cornerRadiiCss, scaleCornerRadii } from '../lib/drawing/corners';
import { borderEdges } from '../lib/drawing/frameEdges';
import { roundBorderCss } from '../lib/drawing/photoOutline';
import type { FramePlace } from '../lib/spreads/framesOnSpread';
import type { ImageQualityInfo } from '../lib/printQuality';
import { useEditorView } from '../project/editorView';
import { radiusPtOf } from '../project/spreadPaper';
import { chosenFrames } from '../project/surfaceMode';
import type { ImageFile } from '../types/photos';
import type { Placement } from '../types/spreads';
import { HoverControls } from './controls/HoverControls';
import { ImageQualityBadge } from './ImageQualityBadge';
import { PlacedPhoto } from './PlacedPhoto';
import { usePressPhoto } from './pressPhoto';
import { bleedInsets, frameOnSurface, type Surface } from './surface';

interface PlaceholderProps {
  surface: Surface;
  place: FramePlace;
  placement: Placement | undefined;
  photo: ImageFile | undefined;
  quality: ImageQualityInfo | undefined;
}

/** One frame of the current spread: a photo, a colour fill, or room for a photo. */
export const Placeholder = memo(function Placeholder({ surface, place, placement, photo, quality }: PlaceholderProps) {
  const pressHandlers = usePressPhoto({ surface, place, hasPhoto: photo !== undefined });
  const fill = isValidColorFill(placement?.colorFill) ? placement.colorFill : undefined;
  const radii = photo || fill ? scaleCornerRadii(frameRadii(surface, place, placement).radii, surface.pxPerPt) : undefined;

  return (
    <div
      data-placeholder-id={place.id}
      {...pressHandlers}
      className={clsx('absolute isolate overflow-clip contain-paint', !photo && !fill && 'bg-[#f3f3f3] text-[#8c8c8c]')}
      style={{
        ...framePercent(surface, place),
        ...(fill && { background: colorFillCss(fill) }),
        ...(radii && { borderRadius: cornerRadiiCss(radii) }),
      }}
    >
      {photo && placement && <PlacedPhoto surface={surface} place={place} placement={placement} photo={photo} />}
      {!photo && fill && <FillBorder surface={surface} place={place} placement={placement} />}
      {!photo && !fill && <EmptyFrame isNarrow={place.widthPt * surface.pxPerPt < 110} />}
      <SelectionOutline surface={surface} place={place} radius={radii && cornerRadiiCss(radii)} />
      {photo && placement && (
        <>
          {quality && <ImageQualityBadge quality={quality} surface={surface} placement={placement} />}
          <HoverControls surface={surface} place={place} placement={placement} photo={photo} />
        </>
      )}
    </div>
  );
});

function frameRadii(surface: Surface, place: FramePlace, placement: Placement | undefined) {
  return computeCornerRadii({ ...frameOnSurface(surface, place), radiusPt: radiusPtOf(surface, placement) });
}

/** The frame's place in percent of the spread. At the right and lower edge it reaches a hair further, or a line of paper would show. */
export function framePercent({ spreadWidthPt, spreadHeightPt }: Surface, { xPt, yPt, widthPt, heightPt }: FramePlace) {
  const [left, width] = [(xPt / spreadWidthPt) * 100, (widthPt / spreadWidthPt) * 100];
  const [top, height] = [(yPt / spreadHeightPt) * 100, (heightPt / spreadHeightPt) * 100];
  return { left: `${left}%`, top: `${top}%`, width: `${width + hair(left + width)}%`, height: `${height + hair(top + height)}%` };
}

function hair(end: number): number {
  return Math.abs(end - 100) < 0.1 ? 0.05 : 0;
}

function FillBorder({ surface, place, placement }: Pick<PlaceholderProps, 'surface' | 'place' | 'placement'>) {
  const border = resolvePlaceholderBorder(placement, surface.borderSizePt, surface.borderColor, surface.isCover);
  if (!border) return null;
  const { radii } = frameRadii(surface, place, placement);
  const edges = borderEdges(frameOnSurface(surface, place));
  const css = roundBorderCss(scaleCornerRadii(radii, surface.pxPerPt), border.sizePt * surface.pxPerPt, border.color, edges);
  return <div className="pointer-events-none absolute inset-0" style={css} />;
}

function EmptyFrame({ isNarrow }: { isNarrow: boolean }) {
  return (
    <div className="pointer-events-none absolute inset-0 flex flex-col items-center justify-center gap-1 opacity-50">
      <Image className="size-6" strokeWidth={1.5} />
      {!isNarrow && 'Drop photo here'}
    </div>
  );
}

/** Shown for frames that were selected as a group. */
function SelectionOutline({ surface, place, radius }: { surface: Surface; place: FramePlace; radius: string | undefined }) {
  const isShown = useEditorView(view => {
    const { multiSelectMode, selectedPlaceholderIds } = chosenFrames(view);
    return multiSelectMode && selectedPlaceholderIds.includes(place.id);
  });
  if (!isShown) return null;
  const { top, right, bottom, left } = surface.bleedAreaMode === 'hide' ? bleedInsets(surface, place) : { top: 0, right: 0, bottom: 0, left: 0 };
  return (
    <div className="pointer-events-none absolute inset-0 bg-black/20">
      <div className="absolute shadow-[inset_0_0_0_4px_#0ea5e9]" style={{ top, right, bottom, left, borderRadius: radius }} />
    </div>
  );
}
