import { clsx } from 'clsx';
import { openAuthDialog } from '../account/account';
import type { Problem } from '../types/results';
import { Button, type ControlSize } from '../ui/Button';

interface ListProblemProps {
  problem: Problem;
  onRetry: () => void;
  /** Said instead when signing in would help. */
  signInText?: string;
}

/** Stands in the place of a list that couldn't be had, with the one button that helps. */
export function ListProblem({ problem, onRetry, signInText }: ListProblemProps) {
  const needsSignIn = problem.code === 'signedOut';
  return (
    <div className="flex h-full flex-col items-center justify-center gap-3 p-4 text-center">
      <p className={clsx('text-pretty select-text', !needsSignIn && 'text-danger-text')}>{(needsSignIn && signInText) || problem.error}</p>
      <ProblemButton problem={problem} onRetry={onRetry} />
    </div>
  );
}

/** Above a list that was there before: there may be more by now. */
export function ListOutdated({ problem, onRetry }: Pick<ListProblemProps, 'problem' | 'onRetry'>) {
  return (
    <div role="status" className="flex items-center gap-2 border-b border-line px-3 py-1.5 text-sm">
      <span className="flex-1 text-pretty">{problem.error}</span>
      <ProblemButton size="sm" problem={problem} onRetry={onRetry} />
    </div>
  );
}

function ProblemButton({ problem, onRetry, size = 'md' }: Pick<ListProblemProps, 'problem' | 'onRetry'> & { size?: ControlSize }) {
  const needsSignIn = problem.code === 'signedOut';
  return (
    <Button size={size} onClick={needsSignIn ? () => openAuthDialog() : onRetry}>
      {needsSignIn ? 'Sign In' : 'Retry'}
    </Button>
  );
}

export function ListPlaceholder({ rows }: { rows: number }) {
  return (
    <div aria-busy="true" className="flex flex-col gap-2 p-3">
      {Array.from({ length: rows }, (_, index) => (
        <div key={index} className="h-9 animate-pulse rounded-md bg-hover" />
      ))}
    </div>
  );
}
