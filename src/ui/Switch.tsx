import { clsx } from 'clsx';
import { Switch as Radix } from 'radix-ui';
import type { ReactNode } from 'react';

export interface SwitchProps {
  checked: boolean;
  onCheckedChange: (checked: boolean) => void;
  disabled?: boolean | undefined;
  className?: string;
  'aria-label'?: string;
  /** The text, at the left; the switch stands at the right end of the row. */
  children?: ReactNode;
  /** A line of explanation below the text. */
  hint?: ReactNode;
}

/** For settings that take effect at once; a `Checkbox` is for forms and questions. */
export function Switch({ checked, onCheckedChange, disabled = false, className, children, hint, ...names }: SwitchProps) {
  return (
    <label className={clsx('flex justify-between gap-3', hint ? 'items-start' : 'items-center', disabled && 'opacity-40', className)}>
      {children && (
        <span className="min-w-0">
          {children}
          {hint && <span className="block text-sm text-muted">{hint}</span>}
        </span>
      )}
      <Radix.Root
        checked={checked}
        onCheckedChange={onCheckedChange}
        disabled={disabled}
        className={clsx(
          "focus-ring relative h-4 w-7 shrink-0 rounded-full bg-edge p-0.5 transition-colors before:absolute before:-inset-1 before:content-[''] data-[state=checked]:bg-accent",
          hint && 'mt-px', // in the middle of the first line
        )}
        {...names}
      >
        <Radix.Thumb className="block size-3 rounded-full bg-white transition-transform data-[state=checked]:translate-x-3" />
      </Radix.Root>
    </label>
  );
}
