import { useShowImageNumbers } from '../settings/imageNumbers';
import { placeImageNumber, type BadgeSituation } from './imageNumberPlace';

interface ImageNumberBadgeProps extends BadgeSituation {
  imageIndex: number;
  placeholderId: string;
}

/** The number of a photo box, by which clients name a photo in their comments. */
export function ImageNumberBadge({ imageIndex, placeholderId, ...situation }: ImageNumberBadgeProps) {
  const place = useShowImageNumbers() && placeImageNumber(situation);
  if (!place) return null;
  const { scale } = situation;
  return (
    <div
      id={`image-number-${placeholderId}`}
      data-no-print="true"
      data-proofing-overlay="true"
      className="pointer-events-none absolute z-10 bg-black/75 text-center font-bold whitespace-nowrap text-white"
      style={{
        ...place,
        minWidth: 24 * scale,
        padding: `${2 * scale}px ${8 * scale}px`,
        borderRadius: 6 * scale,
        fontSize: 12 * scale,
        lineHeight: `${16 * scale}px`,
      }}
    >
      {imageIndex}
    </div>
  );
}
