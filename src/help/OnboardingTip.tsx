import { X } from 'lucide-react';
import { useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { Checkbox } from '../ui/Checkbox';
import { placeTip, type TipPlace } from './placeTip';

interface OnboardingTipProps extends Partial<TipPlace> {
  show: boolean;
  /** The placeholder that it points at; with `targetSelector` only a name. */
  targetId: string;
  targetSelector?: string;
  message?: string;
  onDismiss: () => void;
  /** The user ticked "Don't show again"; `onDismiss` follows. */
  onSetDontShowAgainGlobally: () => void;
}

const canvasMessage = 'Tip: Drag from the top of an image to move images between placeholders. Drag in the main area to pan.';

/** Points at something the first time it is met. When to show it, and what was dismissed, is the caller's. */
export function OnboardingTip({ show, ...tip }: OnboardingTipProps) {
  return show && <ShownTip {...tip} />;
}

function ShownTip({
  targetId,
  targetSelector = `[data-placeholder-id="${CSS.escape(targetId)}"]`,
  message = canvasMessage,
  onDismiss,
  onSetDontShowAgainGlobally,
  position = 'above',
  offsetTop = -120,
  offsetLeft = 0,
}: Omit<OnboardingTipProps, 'show'>) {
  const [place, setPlace] = useState<{ top: number; left: number }>();

  useEffect(() => {
    const observer = new ResizeObserver(() => {
      let element = document.querySelector(targetSelector);
      while (element?.getClientRects().length === 0) element = element.parentElement; // small windows hide some tools of a toolbar
      const target = element?.getBoundingClientRect();
      setPlace(target && placeTip(target, { position, offsetTop, offsetLeft }));
    });
    // the element may appear in the same moment as the tip
    const frame = requestAnimationFrame(() => {
      const target = document.querySelector(targetSelector);
      for (const watched of [document.documentElement, target]) if (watched) observer.observe(watched);
    });
    return () => {
      cancelAnimationFrame(frame);
      observer.disconnect();
    };
  }, [targetSelector, position, offsetTop, offsetLeft]);

  if (!place) return null;
  return createPortal(
    <div
      role="note"
      className="fixed z-45 w-64 -translate-x-1/2 animate-appear rounded-lg bg-tip p-3 pr-8 text-sm text-tip-ink shadow-(--floating-shadow) in-[body:has([data-tray-tip])]:hidden" // one tip at a time
      style={place}
    >
      <button type="button" aria-label="Dismiss tip" className="absolute top-2 right-2 opacity-60 hover:opacity-100" onClick={onDismiss}>
        <X className="size-4" />
      </button>
      <p className="mb-2">{message}</p>
      <Checkbox
        checked={false}
        onCheckedChange={() => {
          onSetDontShowAgainGlobally();
          onDismiss();
        }}
      >
        Don't show again
      </Checkbox>
    </div>,
    document.body,
  );
}
