import { clsx } from 'clsx';
import { Image } from 'lucide-react';
import { memo, type ReactNode } from 'react';
import { readColor } from '../../lib/drawing/readColor';
import { useProject } from '../../project/useProject';
import { layerKey, PageLayer } from '../../spread/PageLayer';
import { outerCorners, sheetStyle } from '../../spread/pageStyles';
import type { PaperLayer } from '../../spread/picture';
import { useSpreadPicture } from '../../spread/useSpreadPicture';
import type { Spread } from '../../types/spreads';
import { spreadAspect } from './stripGeometry';

interface SpreadThumbnailProps {
  spread: Spread;
  className?: string;
  /** What lies over the drawing, in its corners for example. */
  children?: ReactNode;
}

/** A spread drawn small, as wide as the element around it and in its true shape. */
export function SpreadThumbnail({ spread, className, children }: SpreadThumbnailProps) {
  const aspect = useProject(project => spreadAspect(project.bookSize));
  return (
    <div className={clsx('relative w-full', className)} style={{ aspectRatio: aspect }}>
      <Drawing spread={spread} />
      {children}
    </div>
  );
}

const Drawing = memo(function Drawing({ spread }: { spread: Spread }) {
  const { layers, ...sheet } = useSpreadPicture(spread);
  const [paper] = layers;
  return (
    <div className="absolute inset-0 overflow-clip rounded-[inherit]" style={{ ...sheetStyle(sheet), ...outerCorners(sheet) }}>
      {layers.map(layer => (
        <PageLayer key={layerKey(layer)} layer={layer} copy="thumbnail" {...sheet} />
      ))}
      {layers.length === 1 && paper?.kind === 'paper' && <EmptySpread paper={paper} />}
    </div>
  );
});

/** Nothing but paper. */
function EmptySpread({ paper }: { paper: PaperLayer }) {
  const { r, g, b } = readColor(paper.color)!;
  const isDark = 0.3 * r + 0.59 * g + 0.11 * b < 140;
  return (
    <div className={clsx('absolute inset-0 grid place-items-center', isDark ? 'text-white/60' : 'text-black/40')}>
      <Image className="size-[min(24px,30cqw)]" strokeWidth={1.5} />
    </div>
  );
}
