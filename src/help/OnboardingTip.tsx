import { useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { placeTip, type TipPlace } from './placeTip';
import { TipBox } from './TipBox';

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
    <TipBox
      className="w-64 -translate-x-1/2 in-[body:has([data-tray-tip])]:hidden" // one tip at a time
      style={place}
      onDismiss={onDismiss}
      onDismissForGood={() => {
        onSetDontShowAgainGlobally();
        onDismiss();
      }}
    >
      {message}
    </TipBox>,
    document.body,
  );
}
