import { clsx } from 'clsx';
import type { ButtonProps, ControlSize } from './Button';
import { Button } from './Button';
import { Tooltip, type TooltipProps } from './Tooltip';

export interface IconButtonProps extends Omit<ButtonProps, 'aria-label'>, Pick<TooltipProps, 'shortcut' | 'side' | 'delay'> {
  /** What it does: the tooltip, and the name for screen readers. */
  label: string;
  /** Where the tooltip has more to say than the name. */
  tooltip?: TooltipProps['text'];
}

const squares: Record<ControlSize, string> = { sm: 'w-6', md: 'w-7', lg: 'w-9 [&_svg]:size-5' };

/** A square button that shows only an icon. */
export function IconButton({ label, tooltip = label, shortcut, side, delay, variant = 'quiet', size = 'md', className, ...button }: IconButtonProps) {
  return (
    <Tooltip text={tooltip} shortcut={shortcut} side={side} delay={delay}>
      <Button aria-label={label} variant={variant} size={size} className={clsx('px-0!', squares[size], className)} {...button} />
    </Tooltip>
  );
}
