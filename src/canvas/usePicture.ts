import { useEffect, useState } from 'react';
import { photoAddress } from '../lib/photoAddress';
import type { ImageFile } from '../types/photos';

/** The address of a photo's best picture, once that can be drawn at once. Until then it is the thumbnail's, so that no frame is blank. */
export function usePicture(photo: ImageFile): string {
  const best = photoAddress(photo);
  const [decoded, setDecoded] = useState<string>();

  useEffect(() => {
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

  return decoded === best ? best : photoAddress({ ...photo, previewUrl: '' });
}
