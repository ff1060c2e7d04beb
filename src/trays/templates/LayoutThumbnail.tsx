import { clsx } from 'clsx';
import { memo, type ReactNode } from 'react';
import type { PlaceholderRect } from '../../types/templates';

interface LayoutThumbnailProps {
  slots: readonly PlaceholderRect[];
  /** Width / height of what the slots fill: a spread, or one page. */
  aspect: number;
  isActive: boolean;
  /** What lies on the thumbnail or beside it. */
  children?: ReactNode;
}

const boxAspect = 4 / 3;

/** A layout, drawn from its slots alone, as large as a box of 4 : 3 allows. */
export const LayoutThumbnail = memo(function LayoutThumbnail({ slots, aspect, isActive, children }: LayoutThumbnailProps) {
  return (
    <div className="mx-auto flex aspect-4/3 max-h-full w-full items-center justify-center">
      <div className="relative" style={{ aspectRatio: aspect, [aspect >= boxAspect ? 'width' : 'height']: '100%' }}>
        <div
          data-thumbnail
          className={clsx(
            'absolute inset-0 bg-field transition-[scale]',
            isActive ? 'scale-102 ring-2 ring-accent-text' : 'ring-1 ring-line-strong group-hover:scale-102',
          )}
        >
          {slots.map(({ id, x, y, width, height }) => (
            <span
              key={id}
              className={clsx(
                'absolute border-field bg-[#bdbdbd] dark:bg-[#686868]',
                x > 0 && 'border-l',
                y > 0 && 'border-t',
                x + width < 0.999 && 'border-r',
                y + height < 0.999 && 'border-b',
              )}
              style={{ left: `${100 * x}%`, top: `${100 * y}%`, width: `${100 * width}%`, height: `${100 * height}%` }}
            />
          ))}
        </div>
        {children}
      </div>
    </div>
  );
});
