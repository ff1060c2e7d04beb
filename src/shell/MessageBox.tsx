import { useRef } from 'react';
import type { MessageBoxOptions } from '../types/shell';
import { AlertDialog } from '../ui/AlertDialog';

interface MessageBoxProps {
  options: MessageBoxOptions;
  /** The index of the button. */
  onAnswer: (button: number) => void;
}

export function MessageBox({ options, onAnswer }: MessageBoxProps) {
  const { title, message, detail, buttons = ['OK'], defaultId, cancelId = 0 } = options;
  const answer = useRef(cancelId);
  const shown = buttons.map((label, index) => ({
    label,
    isDefault: index === defaultId,
    onClick: () => {
      answer.current = index;
    },
  }));
  // "Cancel" stands first in every question, so that no hand takes it for "Save"
  if (cancelId === buttons.length - 1) shown.reverse();
  return (
    <AlertDialog open onClose={() => onAnswer(answer.current)} title={title ?? message} buttons={shown}>
      {title && message && <p className="text-ink">{message}</p>}
      {detail && <p className="mt-2 first:mt-0">{detail}</p>}
    </AlertDialog>
  );
}
