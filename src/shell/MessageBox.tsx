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
  return (
    <AlertDialog
      open
      onClose={() => onAnswer(answer.current)}
      title={title ?? message}
      buttons={buttons.map((label, index) => ({
        label,
        isDefault: index === defaultId,
        onClick: () => {
          answer.current = index;
        },
      }))}
    >
      {title && message && <p className="text-ink">{message}</p>}
      {detail && <p className="mt-2 first:mt-0">{detail}</p>}
    </AlertDialog>
  );
}
