import { clsx } from 'clsx';
import type { ReactNode } from 'react';

export interface FieldProps {
  label?: ReactNode;
  /** Label and control side by side, as in panels. */
  inline?: boolean;
  hint?: ReactNode;
  /** What is wrong with the value; stands in the hint's place. */
  error?: ReactNode;
  /** For the whole field: width and margins. */
  className?: string | undefined;
}

/** The frame of a field; width and background are the control's own. */
export const fieldBox =
  'h-7 min-w-0 rounded-md border border-edge px-2 outline-none transition-colors ' +
  'focus:border-accent-text focus:ring-1 focus:ring-accent-text aria-invalid:border-danger-text aria-invalid:ring-danger-text disabled:opacity-40';

/** Label, control and a line of help, laid out alike for all fields. */
export function Field({ label, inline, hint, error, className, children }: FieldProps & { children: ReactNode }) {
  const help = error ?? hint;
  return (
    <div className={clsx('min-w-0', className)}>
      <label className={clsx('flex min-w-0', inline ? 'items-center justify-between gap-3' : 'flex-col gap-1')}>
        {label && <span className={clsx('text-sm text-muted', inline && 'shrink-0')}>{label}</span>}
        {children}
      </label>
      {help && (
        <p role={error ? 'alert' : undefined} className={clsx('mt-1 text-sm select-text', error ? 'text-danger-text' : 'text-muted')}>
          {help}
        </p>
      )}
    </div>
  );
}
