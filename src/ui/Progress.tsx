import { clsx } from 'clsx';
import { Progress as Radix } from 'radix-ui';

export interface ProgressProps {
  /** 0 to 100; undefined while the amount of work isn't known. */
  value?: number | undefined;
  /** What is going on, for screen readers. */
  label: string;
  className?: string;
}

export function Progress({ value, label, className }: ProgressProps) {
  return (
    <Radix.Root value={value ?? null} aria-label={label} className={clsx('h-1 w-full overflow-hidden rounded-full bg-pressed', className)}>
      <Radix.Indicator
        className={clsx('h-full rounded-full bg-accent', value === undefined ? 'w-1/3 animate-sweep' : 'transition-[width] duration-200')}
        style={value === undefined ? undefined : { width: `${value}%` }}
      />
    </Radix.Root>
  );
}
