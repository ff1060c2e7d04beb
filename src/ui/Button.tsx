import { clsx } from 'clsx';
import type { ComponentProps } from 'react';

export type ControlSize = 'sm' | 'md' | 'lg';

export interface ButtonProps extends ComponentProps<'button'> {
  /** One primary button a dialog or panel; quiet ones stand in toolbars. */
  variant?: 'primary' | 'secondary' | 'quiet' | 'danger';
  size?: ControlSize;
  /** For a button that stays down, such as the tool in use. */
  pressed?: boolean | undefined;
}

const variants = {
  primary: 'border-transparent bg-accent text-accent-ink enabled:hover:bg-accent-hover',
  secondary: 'border-line-strong bg-control enabled:hover:bg-control-hover',
  quiet: 'border-transparent enabled:hover:bg-hover enabled:active:bg-pressed data-[state=open]:bg-pressed',
  danger: 'border-transparent bg-danger text-white enabled:hover:bg-danger-hover',
};

const sizes = { sm: 'h-6 px-2 text-sm', md: 'h-7 px-3', lg: 'h-9 px-4 text-[14px]' };

/** A button with words, and an icon before them if wanted. */
export function Button({ variant = 'secondary', size = 'md', pressed, className, ...button }: ButtonProps) {
  return (
    <button
      type="button"
      aria-pressed={pressed}
      data-variant={variant}
      className={clsx(
        'focus-ring inline-flex shrink-0 items-center justify-center gap-1.5 rounded-md border font-medium whitespace-nowrap transition-colors',
        'disabled:opacity-40 [&_svg]:size-4 [&_svg]:shrink-0',
        sizes[size],
        pressed ? 'border-transparent bg-accent-soft text-accent-text' : variants[variant],
        className,
      )}
      {...button}
    />
  );
}
