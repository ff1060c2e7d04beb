import { ImageOff } from 'lucide-react';
import { memo, useLayoutEffect, useRef, useState } from 'react';
import { resolvePlaceholderBorder } from '../lib/drawing/borders';
import { getImageFilterOrNone } from '../lib/drawing/imageFilter';
import { borderCss, clipPathCss, photoOutline } from '../lib/drawing/photoOutline';
import { isSize, photoStyle, type Crop } from '../lib/photoInFrame';
import type { FramePlace } from '../lib/spreads/framesOnSpread';
import { radiusPtOf } from '../project/spreadPaper';
import type { ImageFile } from '../types/photos';
import type { Placement } from '../types/spreads';
import { useCanvas } from './canvas';
import { storedCrop } from './cropDraft';
import { frameOnSurface, type Surface } from './surface';
import { usePicture } from './usePicture';

interface PlacedPhotoProps {
  surface: Surface;
  place: FramePlace;
  placement: Placement;
  photo: ImageFile;
}

/** A photo in its frame. While a gesture changes its crop it is drawn without React. */
export const PlacedPhoto = memo(function PlacedPhoto({ surface, place, placement, photo }: PlacedPhotoProps) {
  const { store, draft } = useCanvas();
  const clip = useRef<HTMLDivElement>(null);
  const turned = useRef<HTMLDivElement>(null);
  const picture = useRef<HTMLImageElement>(null);
  const border = useRef<HTMLDivElement>(null);
  const src = usePicture(photo);
  const [unreadable, setUnreadable] = useState<string>();
  const styles = layerStyles({ surface, place, placement, photo }, placement.transform);

  useLayoutEffect(() => {
    const at = { spreadId: surface.spreadId, placeholderId: place.id };
    const isOwn = (other = draft.state.getState().draft?.at) => other?.spreadId === at.spreadId && other.placeholderId === at.placeholderId;

    function draw(crop: Crop | undefined): void {
      const layers = layerStyles({ surface, place, placement, photo }, crop);
      Object.assign(clip.current!.style, layers.clip);
      Object.assign(turned.current!.style, layers.turned);
      Object.assign(picture.current!.style, layers.picture);
      Object.assign(border.current!.style, layers.border);
    }

    const running = draft.state.getState().draft;
    if (running && isOwn()) draw(running.crop);
    return draft.state.subscribe((now, before) => {
      if (now.draft && isOwn(now.draft.at)) draw(now.draft.crop);
      else if (before.draft && isOwn(before.draft.at)) draw(storedCrop(store, at));
    });
  }, [store, draft, surface, place, placement, photo]);

  return (
    <>
      <div ref={clip} className="absolute inset-0" style={styles.clip}>
        <div ref={turned} style={styles.turned}>
          <img
            key={photo.id} // another photo's picture would stay in sight, distorted
            ref={picture}
            src={src}
            onError={() => setUnreadable(src)}
            alt=""
            draggable={false}
            decoding="async"
            className="pointer-events-none"
            style={{ ...styles.picture, opacity: unreadable === src ? 0 : 1, filter: getImageFilterOrNone(placement, surface.allImagesGrayscale) }}
          />
        </div>
      </div>
      {unreadable === src && (
        <div className="pointer-events-none absolute inset-0 grid place-items-center bg-[#e4e4e4] text-[#8a8a8a]">
          <ImageOff className="size-6" aria-label={`${photo.name} can't be shown`} />
        </div>
      )}
      <div ref={border} className="pointer-events-none absolute" style={styles.border} />
    </>
  );
});

function layerStyles({ surface, place, placement, photo }: PlacedPhotoProps, crop: Crop | undefined) {
  const size = { width: photo.naturalWidth ?? 0, height: photo.naturalHeight ?? 0 };
  const frame = { width: place.widthPt, height: place.heightPt };
  const outline = isSize(size)
    ? photoOutline({
        frame: frameOnSurface(surface, place),
        placement: { ...placement, transform: { scale: 1, focalX: 0.5, focalY: 0.5, ...crop } },
        photo: size,
        border: resolvePlaceholderBorder(placement, surface.borderSizePt, surface.borderColor, surface.isCover),
        radiusPt: radiusPtOf(surface, placement),
      })
    : {};
  return {
    ...photoStyle(size, frame, crop),
    clip: { clipPath: clipPathCss(outline.clip, place, surface.pxPerPt) },
    border: borderCss(outline.border, place, surface.pxPerPt),
  };
}
