import { useCallback } from 'react';
import { openLayer } from '../window/keyTargets';
import { useReturnFocus } from './useReturnFocus';

/** Where one begins in a dialog. Buttons that delete or leave never come first. */
const beginnings = [
  'input:not(:disabled, [aria-hidden]), textarea:not(:disabled), [role="combobox"]:not(:disabled), [role="radio"][aria-checked="true"]:not(:disabled)',
  '[data-variant="primary"]:not(:disabled)',
  '[data-dialog-body]',
];

/** The focus of a dialog that opens: its first field, else its way on, else its text, which arrow keys then scroll. */
export function focusBeginning(event: Event): void {
  event.preventDefault();
  const content = event.currentTarget as HTMLElement;
  const beginning = beginnings.map(kind => content.querySelector<HTMLElement>(kind)).find(element => element !== null) ?? content;
  beginning.focus({ preventScroll: true });
  if (beginning instanceof HTMLInputElement) beginning.select();
}

/** For the content of a dialog: the focus stays in it while it is open, and then goes back to where it was. */
export function useDialogFocus() {
  const { ref: remember, onCloseAutoFocus } = useReturnFocus();
  const ref = useCallback(
    (content: HTMLElement | null) => {
      remember(content);
      return content ? keepFocus(content) : undefined;
    },
    [remember],
  );
  return { ref, onCloseAutoFocus };
}

/** What is disabled or removed drops the focus, and so does a press beside the dialog. Keys would be dead: the dialog takes it. */
function keepFocus(content: HTMLElement): () => void {
  function takeLostFocus(): void {
    const focused = document.activeElement;
    const isLost = focused === document.body || (content.contains(focused) && focused!.matches(':disabled'));
    if (isLost && openLayer() === content) content.focus({ preventScroll: true });
  }
  content.addEventListener('focusout', () => setTimeout(takeLostFocus)); // when the next element has had its chance
  const observer = new MutationObserver(takeLostFocus);
  observer.observe(content, { childList: true, subtree: true, attributes: true, attributeFilter: ['disabled'] });
  return () => observer.disconnect();
}
