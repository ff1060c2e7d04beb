import { clsx } from 'clsx';

/** The mark: an open book that takes wing. */
export function LogoMark({ className }: { className?: string }) {
  return (
    <svg viewBox="0 0 32 32" fill="currentColor" aria-hidden className={className}>
      <path d="M15.5 27C13 22 8.5 19.5 2 19.5V5.5C9 7 14 11.5 15.5 18Z" />
      <path d="M16.5 27C19 22 23.5 19.5 30 19.5V5.5C23 7 18 11.5 16.5 18Z" opacity=".6" />
    </svg>
  );
}

export function Logo({ className }: { className?: string }) {
  return (
    <h1 className={clsx('flex items-center gap-3 text-[30px] leading-none font-semibold tracking-tight', className)}>
      <LogoMark className="size-11" /> Kestrolia
    </h1>
  );
}
