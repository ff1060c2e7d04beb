import type { ReactNode } from 'react';

interface TrayHeadProps {
  icon: ReactNode;
  title: string;
  /** At the right end: what concerns the whole tray. */
  children?: ReactNode;
}

export function TrayHead({ icon, title, children }: TrayHeadProps) {
  return (
    <header className="flex h-8 shrink-0 items-center gap-2 border-b border-line pr-1.5 pl-3">
      <span className="shrink-0 text-muted @max-[220px]:hidden [&_svg]:size-4">{icon}</span>
      <h2 className="truncate font-medium">{title}</h2>
      <div className="ml-auto flex shrink-0 items-center gap-2">{children}</div>
    </header>
  );
}
