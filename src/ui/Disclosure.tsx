import { clsx } from 'clsx';
import { ChevronRight } from 'lucide-react';
import type { ReactNode } from 'react';

interface DisclosureProps {
  isOpen: boolean;
  onOpenChange: (isOpen: boolean) => void;
  /** The words that are pressed. */
  label: ReactNode;
  /** Of the button. */
  className?: string;
  /** What it shows and hides. */
  children: ReactNode;
}

/** For what few need: it unfolds below its name. */
export function Disclosure({ isOpen, onOpenChange, label, className, children }: DisclosureProps) {
  return (
    <>
      <button
        type="button"
        aria-expanded={isOpen}
        className={clsx('focus-ring -ml-1 flex items-center gap-1.5 rounded-md pr-2 text-left', className)}
        onClick={() => onOpenChange(!isOpen)}
      >
        <ChevronRight className={clsx('size-4 text-muted transition-transform', isOpen && 'rotate-90')} />
        {label}
      </button>
      {isOpen && children}
    </>
  );
}
