import { useStore } from 'zustand';
import { mirrorPosition } from '../lib/drawing/flippedImage';
import { useShowImageNumbers } from '../settings/imageNumbers';
import { outlineStyle } from '../spread/pageStyles';
import { photoNumbers } from '../spread/photoNumbers';
import type { FrameLayer, SpreadPicture } from '../spread/picture';
import { useCanvas } from './canvas';
import { ImageNumberBadge } from './ImageNumberBadge';
import { interfaceScale } from './ImageQualityBadge';
import type { Surface } from './surface';

/** Numbers the photos of a spread, over all frames. While frames are dragged about they have no order. */
export function ImageNumbers({ surface, picture }: { surface: Surface; picture: SpreadPicture }) {
  const isShown = useShowImageNumbers();
  const areDragged = useStore(useCanvas().layoutDraft.state, ({ draft }) => draft !== null);
  if (!isShown || areDragged) return null;
  const frames = new Map(picture.layers.flatMap(layer => (layer.kind === 'frame' ? [[layer.id, layer]] : [])));
  return (
    <div className="pointer-events-none absolute inset-0 z-200">
      {photoNumbers(picture).map(({ id, text }) => {
        const frame = frames.get(id)!;
        return (
          <div key={id} className="absolute" style={outlineStyle(frame.outline, picture)}>
            <ImageNumberBadge imageIndex={Number(text)} placeholderId={id} {...situation(surface, frame)} />
          </div>
        );
      })}
    </div>
  );
}

function situation(surface: Surface, { outline: { rect: frame }, photo, border }: FrameLayer) {
  const { pxPerPt, bleedAreaMode, bleedPx } = surface;
  const { left, top, width, height } = photo!.rect;
  const seenLeft = photo!.crop.flipH ? mirrorPosition(left, width, frame.width) : left;
  return {
    photo: { left: seenLeft * pxPerPt, top: top * pxPerPt, width: width * pxPerPt, height: height * pxPerPt },
    box: { width: frame.width * pxPerPt, height: frame.height * pxPerPt },
    borderPt: border?.sizePt ?? 0,
    bleedAreaMode,
    bleedPx,
    scale: interfaceScale(surface),
    ...(bleedPx > 0 && {
      trim: { boxLeft: frame.left * pxPerPt, boxTop: frame.top * pxPerPt, left: bleedPx, bottom: surface.spreadHeightPt * pxPerPt - bleedPx },
    }),
  };
}
