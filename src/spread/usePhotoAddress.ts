import { useEffect, useState } from 'react';
import { photoAddress } from '../lib/photoAddress';
import { pictureAddress } from '../lib/pictureAddress';
import type { PhotoPicture, PictureFile } from './picture';

/**
 * The copy of a photo that suits its size on the screen: small drawings never load the preview of a photo that has a thumbnail.
 * A drawing that is seen only once its pictures are there awaits the preview, with no thumbnail before it.
 */
export type PhotoCopy = 'thumbnail' | 'preview' | 'awaitedPreview';

/** The longer side of a thumbnail. */
const thumbnailPx = 600;

/** A thumbnail is all that a small photo needs. Of dozens of previews the browser would keep few ready, and show blank frames first. */
export function copyFor({ file, rect }: PhotoPicture, pxPerPt: number): PhotoCopy {
  const drawnPx = Math.max(rect.width, rect.height) * pxPerPt * devicePixelRatio;
  return file.thumbnailUrl && drawnPx <= thumbnailPx ? 'thumbnail' : 'preview';
}

/** The address of a photo's copy, once that can be drawn at once. Until then it is the thumbnail's, so that no frame is blank. */
export function usePhotoAddress(file: PictureFile, copy: PhotoCopy): string | undefined {
  const small = file.thumbnailUrl || file.previewUrl;
  const best = copy === 'thumbnail' ? undefined : photoAddress(file);
  const isAwaited = copy === 'awaitedPreview';
  const [decoded, setDecoded] = useState<string>();

  useEffect(() => {
    if (best === undefined || isAwaited) return undefined;
    let isWanted = true;
    const picture = Object.assign(new Image(), { src: best });
    picture.decode().then(
      () => isWanted && setDecoded(best),
      () => undefined, // the thumbnail stays
    );
    return () => {
      isWanted = false;
    };
  }, [best, isAwaited]);

  return best !== undefined && (isAwaited || decoded === best || !file.thumbnailUrl) ? best : small ? pictureAddress(small) : undefined;
}
