import { useEffect } from 'react';
import { photoAddress } from '../lib/photoAddress';
import { photoOf } from '../project/derived';
import type { ProjectState } from '../project/projectStore';
import { useProjectState } from '../project/useProject';

/** Turning the page comes first. */
const delayMs = 400;

/** Fetches the pictures of the spreads before and after the current one, so that they are there when the user turns the page. */
export function usePicturesAhead(): void {
  const addresses = useProjectState(addressesAhead);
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

/** One a line: as long as the text is the same, nothing is fetched again. */
function addressesAhead({ project, currentSpreadId }: ProjectState): string {
  const { spreads } = project;
  const index = spreads.findIndex(({ id }) => id === currentSpreadId);
  const placements = [spreads[index + 1], spreads[index - 1]].flatMap(spread => spread?.images ?? []);
  const photos = placements.flatMap(placement => photoOf(project, placement) ?? []);
  return [...photos.map(photo => ({ ...photo, previewUrl: '' })), ...photos].map(photoAddress).join('\n'); // thumbnails are shown first
}
