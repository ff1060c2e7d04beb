import { fitSize, isSize, type Size } from '../../lib/photoInFrame';
import { pictureAddress } from '../../lib/pictureAddress';
import { useProject } from '../../project/useProject';
import type { ImageTransform, Spread } from '../../types/spreads';

/** The pictures behind a spread's photos: the project's, and over it the spread's own. */
export function SpreadBackground({ spread }: { spread: Spread }) {
  const usual = useProject(project => project.defaultSpreadBackground);
  const own = spread.spreadBackgroundData ?? (spread.isCover ? null : usual);
  return (
    <>
      <ProjectBackground />
      {own?.imagePath && <Picture stored={own.previewUrl || own.imagePath} size={own} crop={own.transform} opacity={own.opacity} />}
    </>
  );
}

function ProjectBackground() {
  const path = useProject(({ background }) => background.imagePath);
  const photo = useProject(({ images }) => (path ? images.find(({ originalPath }) => originalPath === path) : undefined));
  const scale = useProject(({ background }) => background.zoom);
  const focalX = useProject(({ background }) => background.panX / 100);
  const focalY = useProject(({ background }) => background.panY / 100);
  const opacity = useProject(({ background }) => background.opacity);
  return path && <Picture stored={photo?.thumbnailUrl || path} size={photo} crop={{ scale, focalX, focalY }} opacity={opacity} />;
}

interface PictureProps {
  /** A stored address, or a bare path. */
  stored: string;
  size: { naturalWidth?: number; naturalHeight?: number } | undefined;
  crop: ImageTransform | undefined;
  opacity: number | undefined;
}

/** Covers the spread at zoom 1. Unlike a photo in its frame it may be moved until an edge of it shows. */
function Picture({ stored, size, crop, opacity = 1 }: PictureProps) {
  const { widthPt: width, heightPt: height } = useProject(project => project.bookSize);
  const natural = { width: size?.naturalWidth ?? 0, height: size?.naturalHeight ?? 0 };
  return (
    <div className="pointer-events-none absolute inset-0" style={{ opacity, transform: `rotate(${crop?.rotation ?? 0}deg)` }}>
      <img
        src={pictureAddress(/^[a-z-]{2,}:/i.test(stored) ? stored : `safe-file://${stored}`)}
        alt=""
        draggable={false}
        decoding="async"
        className="absolute max-w-none"
        style={isSize(natural) ? placeOf(natural, { width: 2 * width, height }, crop) : { width: '100%', height: '100%', objectFit: 'cover' }}
      />
    </div>
  );
}

/** In percent of the spread. */
function placeOf(picture: Size, spread: Size, { scale = 1, focalX = 0.5, focalY = 0.5 }: Partial<ImageTransform> = {}) {
  const whole = fitSize(picture, spread, 'cover');
  const width = (100 * scale * whole.width) / spread.width;
  const height = (100 * scale * whole.height) / spread.height;
  return { left: `${50 - width * focalX}%`, top: `${50 - height * focalY}%`, width: `${width}%`, height: `${height}%` };
}
