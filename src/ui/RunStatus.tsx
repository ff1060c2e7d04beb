import { clsx } from 'clsx';
import { CircleCheck, TriangleAlert, X } from 'lucide-react';
import { IconButton } from './IconButton';
import { Progress } from './Progress';
import { Spinner } from './Spinner';

export interface RunStatusProps {
  /** "flawed": it is done, but not all of it. */
  state: 'running' | 'done' | 'flawed' | 'failed';
  /** One line; what went wrong may take more. */
  text: string;
  count?: string | undefined;
  /** 0 to 100. */
  value: number;
  /** Lets the user put away what went wrong. */
  onClose?: () => void;
}

/** How far long work is: stands in a dialog's footer, left of the buttons, and stays in sight while the form scrolls. */
export function RunStatus({ state, text, count, value, onClose }: RunStatusProps) {
  const isWrong = state === 'flawed' || state === 'failed';
  return (
    <div className="mr-auto flex max-w-110 min-w-0 flex-1 flex-col justify-center gap-1.5 pr-3">
      <p role="status" className="flex items-start gap-1.5 text-sm">
        {state === 'running' && <Spinner className="mt-px size-3.5! shrink-0 text-muted" />}
        {state === 'done' && <CircleCheck className="mt-px size-3.5 shrink-0 text-success" />}
        {isWrong && <TriangleAlert className={clsx('mt-px size-3.5 shrink-0', state === 'failed' ? 'text-danger-text' : 'text-warning')} />}
        <span
          className={clsx(
            'min-w-0 flex-1 first-letter:uppercase',
            isWrong ? 'whitespace-pre-line select-text' : 'truncate',
            state === 'failed' && 'text-danger-text',
          )}
        >
          {text}
        </span>
        {count && <span className="text-muted tabular-nums">{count}</span>}
        {onClose && (
          <IconButton label="Dismiss" size="sm" className="-my-1" onClick={onClose}>
            <X />
          </IconButton>
        )}
      </p>
      {!isWrong && <Progress label={text} value={value} />}
    </div>
  );
}
