import { clsx } from 'clsx';
import { Info, TriangleAlert } from 'lucide-react';
import type { ReactNode } from 'react';

export interface NoticeProps {
  kind: 'info' | 'warning';
  /** Stands in the sign's place. */
  title?: string;
  children: ReactNode;
}

/** Advice inside a form. It takes no click and doesn't go away by itself. */
export function Notice({ kind, title, children }: NoticeProps) {
  const Icon = kind === 'warning' ? TriangleAlert : Info;
  return (
    <div className="flex gap-2 rounded-md border border-line bg-panel px-3 py-2 select-text [&_b]:font-semibold">
      {!title && <Icon className={clsx('mt-px size-4 shrink-0', kind === 'warning' ? 'text-warning' : 'text-accent-text')} />}
      <div className="min-w-0 text-pretty">
        {title && <p className="font-semibold text-ink">{title}</p>}
        {children}
      </div>
    </div>
  );
}
