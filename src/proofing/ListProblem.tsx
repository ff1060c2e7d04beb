import { clsx } from 'clsx';
import { openAuthDialog } from '../account/account';
import type { Problem } from '../types/results';
import { Button } from '../ui/Button';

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
      <Button onClick={needsSignIn ? () => openAuthDialog() : onRetry}>{needsSignIn ? 'Sign In' : 'Retry'}</Button>
    </div>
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
