import { clsx } from 'clsx';
import { memo, type ReactNode } from 'react';
import type { PlaceholderRect } from '../../types/templates';
import { Tooltip } from '../../ui/Tooltip';

interface LayoutThumbnailProps {
  slots: readonly PlaceholderRect[];
  /** Width / height of what the slots fill: a spread, or one page. */
  aspect: number;
  /** Pixels. */
  maxHeight: number;
  isActive: boolean;
  /** Shown under the pointer, for developers. */
  name?: string | undefined;
  /** What lies on the thumbnail or beside it. */
  children?: ReactNode;
}

/** A layout, drawn from its slots alone, as large as there is room. */
export const LayoutThumbnail = memo(function LayoutThumbnail({ slots, aspect, maxHeight, isActive, name, children }: LayoutThumbnailProps) {
  const picture = (
    <svg
      viewBox="0 0 1 1"
      preserveAspectRatio="none"
      data-thumbnail
      className={clsx(
        'absolute inset-0 size-full bg-field fill-[#bdbdbd] stroke-field transition-[scale] dark:fill-[#686868]',
        isActive
          ? 'scale-102 ring-2 ring-accent-text in-focus-visible:outline-3 in-focus-visible:outline-offset-2 in-focus-visible:outline-accent-text/40'
          : 'ring-1 ring-line-strong group-hover:scale-102',
      )}
    >
      <path d={slots.map(outlineOf).join('')} strokeWidth={2} vectorEffect="non-scaling-stroke" />
    </svg>
  );
  return (
    <div className="relative" style={{ aspectRatio: aspect, width: `min(100%, ${aspect * maxHeight}px)` }}>
      {name ? <Tooltip text={name}>{picture}</Tooltip> : picture}
      {children}
    </div>
  );
});

/** The line around a slot keeps it apart from its neighbours. Where it ends with the paper, the line lies outside. */
function outlineOf({ x, y, width, height }: PlaceholderRect): string {
  const left = x <= 0 ? -1 : x;
  const top = y <= 0 ? -1 : y;
  const right = x + width >= 0.999 ? 2 : x + width;
  const bottom = y + height >= 0.999 ? 2 : y + height;
  return `M${left} ${top}H${right}V${bottom}H${left}z`;
}
