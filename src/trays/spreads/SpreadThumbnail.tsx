import { clsx } from 'clsx';
import { Image } from 'lucide-react';
import { memo } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { resolvePlaceholderBorder } from '../../lib/drawing/borders';
import { colorFillCss, isValidColorFill } from '../../lib/drawing/colorFill';
import { hexColorPattern, hexToRgba, parseRgbaColor } from '../../lib/drawing/colors';
import { computeCornerRadii, cornerRadiiCss, scaleCornerRadii, toCornerRadii } from '../../lib/drawing/corners';
import { borderEdges, type FrameOnSpread } from '../../lib/drawing/frameEdges';
import { getImageFilter } from '../../lib/drawing/imageFilter';
import { borderCss, clipPathCss, type FramedPhoto, photoOutline, roundBorderCss } from '../../lib/drawing/photoOutline';
import { isSize, photoStyle } from '../../lib/photoInFrame';
import { pictureAddress } from '../../lib/pictureAddress';
import type { FramePlace } from '../../lib/spreads/framesOnSpread';
import { spreadBackgroundColor } from '../../lib/spreads/spreads';
import { photoOf } from '../../project/derived';
import { framePlaces } from '../../project/spreadLayouts';
import { type Paper, paperOf, radiusPtOf } from '../../project/spreadPaper';
import { useProject } from '../../project/useProject';
import type { ImageFile } from '../../types/photos';
import type { Placement, Spread } from '../../types/spreads';
import { SpreadBackground } from './SpreadBackground';

interface SpreadThumbnailProps {
  spread: Spread;
  /** Pixels. */
  width: number;
  height: number;
}

/** A spread drawn small from the project alone. It is drawn again when the spread changes, or what all spreads have in common. */
export const SpreadThumbnail = memo(function SpreadThumbnail({ spread, width, height }: SpreadThumbnailProps) {
  const places = useProject(project => framePlaces(project, spread));
  const paper = useProject(useShallow(project => paperOf(project, spread, width)));
  const color = useProject(project => spreadBackgroundColor(spread, project.backgroundColor));
  if (places.length === 0) return <BlankSpread color={spread.isCover ? undefined : spread.backgroundColor} height={height} />;

  const placements = new Map(spread.images.map(placement => [placement.placeholderId, placement]));
  return (
    <div className="flex h-full w-full items-center overflow-hidden bg-[#f9fafb] dark:bg-[#171717]">
      <div
        className="relative w-full overflow-hidden shadow-[0_0_0_1px_rgb(0_0_0/0.1)]"
        style={{ aspectRatio: paper.spreadWidthPt / paper.spreadHeightPt, background: `linear-gradient(${color}, ${color}), white` }}
      >
        <SpreadBackground spread={spread} />
        {places.map(place => (
          <ThumbnailFrame key={place.id} paper={paper} place={place} placement={placements.get(place.id)} />
        ))}
      </div>
    </div>
  );
});

interface FrameProps {
  paper: Paper;
  place: FramePlace;
  placement: Placement | undefined;
}

const ThumbnailFrame = memo(function ThumbnailFrame({ paper, place, placement }: FrameProps) {
  const photo = useProject(project => photoOf(project, placement));
  const frame: FrameOnSpread = { ...paper, ...place };
  const fill = isValidColorFill(placement?.colorFill) ? placement.colorFill : undefined;
  const radiusPt = radiusPtOf(paper, placement);
  const border = resolvePlaceholderBorder(placement, paper.borderSizePt, paper.borderColor, paper.isCover);
  const radii = photo || fill ? scaleCornerRadii(computeCornerRadii({ ...frame, radiusPt }).radii, paper.pxPerPt) : toCornerRadii(0);

  return (
    <div
      className="absolute overflow-hidden"
      style={{
        left: `${(100 * place.xPt) / paper.spreadWidthPt}%`,
        top: `${(100 * place.yPt) / paper.spreadHeightPt}%`,
        width: `${(100 * place.widthPt) / paper.spreadWidthPt}%`,
        height: `${(100 * place.heightPt) / paper.spreadHeightPt}%`,
        background: fill ? colorFillCss(fill) : photo ? 'none' : '#f8f8f8',
        borderRadius: cornerRadiiCss(radii),
      }}
    >
      {photo && placement && <Photo paper={paper} frame={frame} photo={photo} placement={placement} border={border} radiusPt={radiusPt} />}
      {!photo && fill && border && (
        <div className="absolute inset-0" style={roundBorderCss(radii, border.sizePt * paper.pxPerPt, border.color, borderEdges(frame))} />
      )}
    </div>
  );
});

interface PhotoProps extends Pick<FramedPhoto, 'frame' | 'border' | 'radiusPt'> {
  paper: Paper;
  photo: ImageFile;
  placement: Placement;
}

function Photo({ paper, frame, photo, placement, border, radiusPt }: PhotoProps) {
  const size = { width: photo.naturalWidth ?? 0, height: photo.naturalHeight ?? 0 };
  const { turned, picture } = photoStyle(size, { width: frame.widthPt, height: frame.heightPt }, placement.transform);
  const outline = isSize(size) ? photoOutline({ frame, placement, photo: size, border, radiusPt }) : {};
  const image = (
    <div style={turned}>
      {photo.thumbnailUrl && (
        <img
          src={pictureAddress(photo.thumbnailUrl)}
          alt=""
          draggable={false}
          decoding="async"
          style={{ ...picture, filter: getImageFilter(placement, paper.allImagesGrayscale) }}
        />
      )}
    </div>
  );
  return (
    <>
      {outline.clip ? <div className="absolute inset-0" style={{ clipPath: clipPathCss(outline.clip, frame, paper.pxPerPt) }}>{image}</div> : image}
      {outline.border && <div className="absolute" style={borderCss(outline.border, frame, paper.pxPerPt)} />}
    </>
  );
}

/** A spread without a layout, or the bare cover. */
function BlankSpread({ color, height }: { color: string | undefined; height: number }) {
  const iconPx = height < 60 ? 16 : height < 90 ? 20 : 24;
  return (
    <div
      className={clsx('flex h-full w-full items-center justify-center', color ? isDark(color) ? 'text-white/70' : 'text-black/50' : 'bg-control text-faint')}
      style={{ background: color }}
    >
      <Image size={iconPx} strokeWidth={1.5} />
    </div>
  );
}

function isDark(color: string): boolean {
  const { r, g, b } = parseRgbaColor(hexColorPattern.test(color) ? hexToRgba(color) : color);
  return 0.3 * r + 0.59 * g + 0.11 * b < 140;
}
