import { clsx } from 'clsx';
import type { ReactNode } from 'react';

export type StatusColour = keyof typeof statusDots;

export const statusDots = { green: 'bg-success', yellow: 'bg-caution', red: 'bg-danger-text' };

/** A state in words; the colour only helps to find it in a list. */
export function StatusText({ colour, children }: { colour: StatusColour; children: ReactNode }) {
  return (
    <span className="inline-flex items-center gap-2 whitespace-nowrap">
      <span className={clsx('size-2 shrink-0 rounded-full', statusDots[colour])} />
      {children}
    </span>
  );
}
