import { CircleAlert, CircleCheck, Info, TriangleAlert } from 'lucide-react';
import type { CSSProperties } from 'react';
import { toast, Toaster as Sonner } from 'sonner';
import type { Notice } from '../lib/notify';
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

/** Over the middle of a window's header: there it covers a title, never a tool or the work. */
const place = { top: 8 };

/** Over a slideshow nobody wants to read that the project was saved; only what went wrong is told. */
const notInShow = 'in-[body:has([aria-label=Slideshow])]:invisible!';

const usualMs = 1750;
const clocks = new Map<string, ReturnType<typeof setTimeout>>();

/** Shows a notice for its time, wherever the pointer rests. One that says the same, or has the same id, takes its place. */
export function showNotice({ kind, text, detail, id = text, durationMs = usualMs, until, onClick, action }: Notice): void {
  const message = onClick ? (
    <button type="button" className="pointer-events-auto text-left hover:underline" onClick={onClick}>
      {text}
    </button>
  ) : (
    text
  );
  toast[kind](message, { id, duration: Infinity, description: detail, action: action && { label: action.label, onClick: action.run } });
  clearTimeout(clocks.get(id));
  const clock = setTimeout(() => hideNotice(id), durationMs);
  clocks.set(id, clock);
  const isStillShown = (): boolean => clocks.get(id) === clock; // else another notice has taken its place
  until?.addEventListener('abort', () => isStillShown() && hideNotice(id), { once: true });
}

export function hideNotice(id: string): void {
  clearTimeout(clocks.get(id));
  clocks.delete(id);
  toast.dismiss(id);
}

/** One a window. The pointer reaches what lies beneath, except through a text that can be clicked. */
export function Toaster() {
  return (
    <Sonner
      position="top-center"
      offset={place}
      mobileOffset={place}
      gap={8}
      expand
      style={colours}
      icons={icons}
      toastOptions={{
        classNames: {
          toast: 'pointer-events-none! inset-x-0! mx-auto! w-fit! max-w-(--width)! justify-center! gap-2.5! min-[1200px]:min-w-75! px-3.5! py-2.5! font-sans! text-base!',
          success: notInShow,
          info: notInShow,
          loading: notInShow,
          title: 'font-normal!',
          description: 'text-sm! text-tip-ink/75!',
          actionButton: 'pointer-events-auto!',
        },
      }}
    />
  );
}
