import { clsx } from 'clsx';
import { Check } from 'lucide-react';
import { Checkbox as Radix } from 'radix-ui';
import type { KeyboardEvent, ReactNode } from 'react';

export interface CheckboxProps {
  checked: boolean;
  onCheckedChange: (checked: boolean) => void;
  disabled?: boolean | undefined;
  className?: string;
  'aria-label'?: string;
  /** The text beside the box. */
  children?: ReactNode;
}

export function Checkbox({ checked, onCheckedChange, disabled = false, className, children, ...names }: CheckboxProps) {
  return (
    <label className={clsx('inline-flex items-start gap-2', disabled && 'opacity-40', className)}>
      <Radix.Root
        checked={checked}
        onCheckedChange={next => onCheckedChange(next === true)}
        disabled={disabled}
        onKeyDown={sendFormOnEnter}
        className="focus-ring mt-0.5 flex size-3.5 shrink-0 items-center justify-center rounded-sm border border-edge bg-field data-[state=checked]:border-accent data-[state=checked]:bg-accent"
        {...names}
      >
        <Radix.Indicator className="text-accent-ink">
          <Check className="size-3" strokeWidth={3} />
        </Radix.Indicator>
      </Radix.Root>
      {children}
    </label>
  );
}

/** As browsers do it in their own boxes. */
function sendFormOnEnter({ key, currentTarget }: KeyboardEvent<HTMLButtonElement>): void {
  if (key === 'Enter') currentTarget.form?.querySelector<HTMLElement>('[type=submit]')?.click();
}
