import { clsx } from 'clsx';
import type { ReactNode } from 'react';

/** A short mark behind a name: "Current", "Archived". */
export function Tag({ isAccent = false, children }: { isAccent?: boolean; children: ReactNode }) {
  return (
    <span className={clsx('shrink-0 rounded-sm border border-current/45 px-1 text-xs leading-4 font-normal', isAccent ? 'text-accent-text' : 'text-muted')}>
      {children}
    </span>
  );
}
