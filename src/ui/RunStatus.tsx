import { clsx } from 'clsx';
import { CircleCheck, TriangleAlert } from 'lucide-react';
import { Progress } from './Progress';
import { Spinner } from './Spinner';

export interface RunStatusProps {
  state: 'running' | 'done' | 'failed';
  /** One line; a long error may take two. */
  text: string;
  count?: string | undefined;
  /** 0 to 100. */
  value: number;
}

/** How far long work is: stands in a dialog's footer, left of the buttons, and stays in sight while the form scrolls. */
export function RunStatus({ state, text, count, value }: RunStatusProps) {
  return (
    <div className="mr-auto flex max-w-110 min-w-0 flex-1 flex-col justify-center gap-1.5 pr-3">
      <p role="status" className="flex items-start gap-1.5 text-sm">
        {state === 'running' && <Spinner className="mt-px size-3.5! shrink-0 text-muted" />}
        {state === 'done' && <CircleCheck className="mt-px size-3.5 shrink-0 text-success" />}
        {state === 'failed' && <TriangleAlert className="mt-px size-3.5 shrink-0 text-danger-text" />}
        <span className={clsx('min-w-0 flex-1 first-letter:uppercase', state === 'failed' ? 'text-danger-text select-text' : 'truncate')}>{text}</span>
        {count && <span className="text-muted tabular-nums">{count}</span>}
      </p>
      {state !== 'failed' && <Progress label={text} value={value} isLively={state === 'running'} />}
    </div>
  );
}
