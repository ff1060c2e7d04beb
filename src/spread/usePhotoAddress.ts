import { useEffect, useState } from 'react';
import { photoAddress } from '../lib/photoAddress';
import { pictureAddress } from '../lib/pictureAddress';
import type { PhotoPicture, PictureFile } from './picture';

/** The copy of a photo that suits its size on the screen: small drawings never load the preview of a photo that has a thumbnail. */
export type PhotoCopy = 'thumbnail' | 'preview';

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
  const best = copy === 'preview' ? photoAddress(file) : undefined;
  const [decoded, setDecoded] = useState<string>();

  useEffect(() => {
    if (best === undefined) return undefined;
    let isWanted = true;
    const picture = Object.assign(new Image(), { src: best });
    picture.decode().then(
      () => isWanted && setDecoded(best),
      () => undefined, // the thumbnail stays
    );
    return () => {
      isWanted = false;
    };
  }, [best]);

  return best !== undefined && (decoded === best || !file.thumbnailUrl) ? best : small ? pictureAddress(small) : undefined;
}
