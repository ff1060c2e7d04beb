import { clsx } from 'clsx';
import type { ComponentProps } from 'react';

export interface ColorBarProps extends ComponentProps<'button'> {
  color: string;
}

/** The button that opens a colour picker: it is filled with the colour but for a margin in which the exact tone can be judged. */
export function ColorBar({ color, className, ...button }: ColorBarProps) {
  return (
    <button
      type="button"
      aria-label="Open color picker"
      className={clsx('focus-ring h-7 rounded-md border border-edge bg-control p-[3px] enabled:hover:bg-control-hover disabled:opacity-40', className)}
      {...button}
    >
      <span className="block size-full rounded-[4px] shadow-[inset_0_0_0_1px_rgb(0_0_0/0.12)]" style={{ background: color }} />
    </button>
  );
}
