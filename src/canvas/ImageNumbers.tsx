import { photoInFrame, isSize } from '../lib/photoInFrame';
import { mirrorPosition } from '../lib/drawing/flippedImage';
import type { FramePlace } from '../lib/spreads/framesOnSpread';
import { inReadingOrder } from '../lib/spreads/readingOrder';
import { useShowImageNumbers } from '../settings/imageNumbers';
import type { ImageFile } from '../types/photos';
import type { Placement } from '../types/spreads';
import { ImageNumberBadge } from './ImageNumberBadge';
import { interfaceScale } from './ImageQualityBadge';
import { framePercent } from './Placeholder';
import type { Surface } from './surface';

interface Frame {
  place: FramePlace;
  placement: Placement | undefined;
  photo: ImageFile | undefined;
}

/** Numbers the photos of a spread, over all frames. */
export function ImageNumbers({ surface, frames }: { surface: Surface; frames: readonly Frame[] }) {
  if (!useShowImageNumbers()) return null;
  const filled = inReadingOrder(frames.filter(({ photo }) => photo), surface.spreadWidthPt);
  return (
    <div className="pointer-events-none absolute inset-0 z-200">
      {filled.map(({ place, placement, photo }, index) => (
        <div key={place.id} className="absolute" style={framePercent(surface, place)}>
          <ImageNumberBadge imageIndex={index + 1} placeholderId={place.id} {...situation(surface, place, placement!, photo!)} />
        </div>
      ))}
    </div>
  );
}

function situation(surface: Surface, place: FramePlace, { transform, individualBorder }: Placement, file: ImageFile) {
  const { pxPerPt, borderSizePt, bleedAreaMode, bleedPx } = surface;
  const box = { width: place.widthPt * pxPerPt, height: place.heightPt * pxPerPt };
  const size = { width: file.naturalWidth ?? 0, height: file.naturalHeight ?? 0 };
  const photo = isSize(size) ? photoInFrame(size, box, transform) : { left: 0, top: 0, ...box };
  return {
    photo: transform?.flipH ? { ...photo, left: mirrorPosition(photo.left, photo.width, box.width) } : photo,
    box,
    borderPt: individualBorder?.enabled ? individualBorder.size : borderSizePt,
    bleedAreaMode,
    bleedPx,
    scale: interfaceScale(surface),
    ...(bleedPx > 0 && {
      trim: { boxLeft: place.xPt * pxPerPt, boxTop: place.yPt * pxPerPt, left: bleedPx, bottom: surface.spreadHeightPt * pxPerPt - bleedPx },
    }),
  };
}
