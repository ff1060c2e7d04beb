import type { ImageFile } from '../../types/photos';

/** The point of a photo that crops keep in view: its subject, else its middle. */
export function getFocalPointForImage(photo: Pick<ImageFile, 'faceData'> | undefined): { focalX: number; focalY: number } {
  const { focalX, focalY } = photo?.faceData ?? {};
  return focalX === undefined || focalY === undefined ? { focalX: 0.5, focalY: 0.5 } : { focalX, focalY };
}
