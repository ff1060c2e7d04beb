import { CircleAlert, CircleCheck, Info, TriangleAlert } from 'lucide-react';
import type { CSSProperties } from 'react';
import { Toaster as Sonner } from 'sonner';
import { Spinner } from './Spinner';

const colours = {
  '--normal-bg': 'var(--color-tip)',
  '--normal-text': 'var(--color-tip-ink)',
  '--normal-border': 'transparent',
  '--border-radius': '8px',
  '--width': '340px',
} as CSSProperties;

const icons = {
  success: <CircleCheck className="size-4" />,
  info: <Info className="size-4" />,
  warning: <TriangleAlert className="size-4" />,
  error: <CircleAlert className="size-4" />,
  loading: <Spinner />,
};

/**
 * One a window. Show toasts with `toast` of sonner: `toast.success('Saved')`.
 * A toast with the `id` of one that is still there takes its place.
 */
export function Toaster() {
  return (
    <Sonner
      position="bottom-center"
      duration={1750}
      gap={8}
      style={colours}
      icons={icons}
      toastOptions={{
        classNames: {
          toast: 'gap-2.5! px-3.5! py-2.5! font-sans! text-base!',
          title: 'font-normal!',
          description: 'text-sm! text-tip-ink! opacity-70',
          actionButton: 'h-6! rounded-md! bg-white/15! text-sm! text-tip-ink!',
          cancelButton: 'h-6! rounded-md! bg-transparent! text-sm! text-tip-ink!',
        },
      }}
    />
  );
}
