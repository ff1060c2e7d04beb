import { clsx } from 'clsx';
import { LoaderCircle } from 'lucide-react';

/** Something is going on, and nobody knows how long. As large as an icon, unless told otherwise. */
export function Spinner({ className }: { className?: string }) {
  return <LoaderCircle role="status" aria-label="Loading" className={clsx('size-4 animate-spin', className)} />;
}
