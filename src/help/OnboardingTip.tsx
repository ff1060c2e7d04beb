import { createPortal } from 'react-dom';
import { TipBox } from './TipBox';

interface OnboardingTipProps {
  show: boolean;
  /** The placeholder that it points at; with `targetSelector` only a name. */
  targetId: string;
  targetSelector?: string;
  message?: string;
  position?: 'above' | 'below';
  onDismiss: () => void;
  /** The user ticked "Don't show again"; `onDismiss` follows. */
  onSetDontShowAgainGlobally: () => void;
}

const canvasMessage = 'Tip: Drag from the top of an image to move images between placeholders. Drag in the main area to pan.';

/** Points at something the first time it is met. When to show it, and what was dismissed, is the caller's. */
export function OnboardingTip({
  show,
  targetId,
  targetSelector = `[data-placeholder-id="${CSS.escape(targetId)}"]`,
  message = canvasMessage,
  position = 'above',
  onDismiss,
  onSetDontShowAgainGlobally,
}: OnboardingTipProps) {
  if (!show) return null;
  return createPortal(
    <TipBox
      anchor={targetSelector}
      side={position}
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
