import { useEffect } from 'react';
import { photoAddress } from '../lib/photoAddress';
import { photosById } from '../project/derived';
import { useProject, useProjectState } from '../project/useProject';

/** Turning the page comes first. */
const delayMs = 400;

/** Fetches the pictures of the spreads before and after the current one, so that they are there when the user turns the page. */
export function usePicturesAhead(): void {
  const spreads = useProject(project => project.spreads);
  const photos = useProject(photosById);
  const index = useProjectState(({ project, currentSpreadId }) => project.spreads.findIndex(({ id }) => id === currentSpreadId));
  const neighbours = [spreads[index + 1], spreads[index - 1]].flatMap(spread => spread?.images ?? []);
  const next = neighbours.flatMap(({ imageId = '' }) => photos.get(imageId) ?? []);
  const addresses = [...next.map(photo => ({ ...photo, previewUrl: '' })), ...next].map(photoAddress).join('\n'); // thumbnails are shown first

  useEffect(() => {
    const pictures: HTMLImageElement[] = []; // held as long as they may be wanted
    const timer = setTimeout(() => {
      for (const address of addresses.split('\n').filter(Boolean)) pictures.push(Object.assign(new Image(), { src: address }));
    }, delayMs);
    return () => {
      clearTimeout(timer);
      pictures.length = 0;
    };
  }, [addresses]);
}
