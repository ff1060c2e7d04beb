import { clsx } from 'clsx';
import type { ReactNode } from 'react';

export interface EmptyStateProps {
  icon?: ReactNode;
  title: ReactNode;
  /** What to do about it. */
  children?: ReactNode;
  /** A button that does it. */
  action?: ReactNode;
  className?: string;
}

/** Stands where a list would be. */
export function EmptyState({ icon, title, children, action, className }: EmptyStateProps) {
  return (
    <div className={clsx('flex h-full flex-col items-center justify-center p-6 text-center', className)}>
      {icon && <div className="mb-3 text-faint [&_svg]:size-8 [&_svg]:stroke-[1.25]">{icon}</div>}
      <p className="font-medium">{title}</p>
      {children && <div className="mt-1 max-w-80 text-muted">{children}</div>}
      {action && <div className="mt-4">{action}</div>}
    </div>
  );
}
