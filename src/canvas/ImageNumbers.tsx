import { useStore } from 'zustand';
import { useShowImageNumbers } from '../settings/imageNumbers';
import type { SpreadPicture } from '../spread/picture';
import { useCanvas } from './canvas';
import { placeImageNumbers } from './imageNumberPlace';
import { interfaceScale } from './ImageQualityBadge';
import type { Surface } from './surface';

/** Numbers the photos of a spread: clients name a photo by it. While frames are dragged about they have no order. */
export function ImageNumbers({ surface, picture }: { surface: Surface; picture: SpreadPicture }) {
  const isShown = useShowImageNumbers();
  const areDragged = useStore(useCanvas().layoutDraft.state, ({ draft }) => draft !== null);
  if (!isShown || areDragged) return null;
  const scale = interfaceScale(surface);
  const size = { minWidth: 24 * scale, padding: `${2 * scale}px ${8 * scale}px`, borderRadius: 6 * scale, fontSize: 12 * scale, lineHeight: `${16 * scale}px` };
  return (
    <div className="pointer-events-none absolute inset-0">
      {placeImageNumbers(picture, surface, scale).map(({ id, text, left, bottom }) => (
        <div
          key={id}
          id={`image-number-${id}`}
          data-no-print="true"
          data-proofing-overlay="true"
          className="absolute bg-black/75 text-center font-bold whitespace-nowrap text-white"
          style={{ left, bottom, ...size }}
        >
          {text}
        </div>
      ))}
    </div>
  );
}
