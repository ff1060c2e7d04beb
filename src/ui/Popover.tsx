import { clsx } from 'clsx';
import { Popover as Radix } from 'radix-ui';
import type { ComponentProps, ReactElement } from 'react';
import { useReturnFocus } from './useReturnFocus';

/** In page pixels, as pointer events give it. */
export interface Point {
  x: number;
  y: number;
}

export interface PopoverProps extends ComponentProps<typeof Radix.Content> {
  /** The button that opens it; or leave it out and say with `at` where the popover points. */
  trigger?: ReactElement;
  at?: Point | undefined;
  /** Only where the page itself decides when it is open. */
  open?: boolean;
  onOpenChange?: (open: boolean) => void;
}

/** A small panel beside a button or a point of the window. */
export function Popover({ trigger, at, open, onOpenChange, className, children, ...content }: PopoverProps) {
  const returnFocus = useReturnFocus();
  return (
    <Radix.Root {...(open === undefined ? {} : { open })} {...(onOpenChange ? { onOpenChange } : {})}>
      {trigger && <Radix.Trigger asChild>{trigger}</Radix.Trigger>}
      {at && <Radix.Anchor className="pointer-events-none fixed size-0" style={{ left: at.x, top: at.y }} />}
      <Radix.Portal>
        <Radix.Content
          sideOffset={6}
          collisionPadding={8}
          className={clsx('floating animate-appear p-3', className)}
          {...(trigger ? {} : returnFocus)}
          {...content}
        >
          {children}
        </Radix.Content>
      </Radix.Portal>
    </Radix.Root>
  );
}
