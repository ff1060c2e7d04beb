import { clsx } from 'clsx';
import type { ComponentProps } from 'react';
import { Tooltip } from '../../ui/Tooltip';

interface PhotoButtonProps extends Omit<ComponentProps<'button'>, 'aria-label'> {
  label: string;
  tooltip?: string;
  /** What it stands for is in effect. */
  marked?: boolean;
}

/** A small button on a photo, readable on any picture. */
export function PhotoButton({ label, tooltip = label, marked = false, className, ...button }: PhotoButtonProps) {
  return (
    <Tooltip text={tooltip} delay={0} side="top">
      <button
        type="button"
        aria-label={label}
        className={clsx(
          'focus-ring flex size-6 shrink-0 items-center justify-center rounded-md text-white transition-colors [&_svg]:size-3.5',
          marked ? 'bg-accent hover:bg-accent-hover' : 'hover:bg-white/20',
          className,
        )}
        {...button}
      />
    </Tooltip>
  );
}
