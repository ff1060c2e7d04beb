import { useEffect, useEffectEvent } from 'react';
import type { ProblemCode } from '../types/results';
import { useAuth } from './account';

/** Runs `reload` once the user has signed in, if signing in was what was missing. */
export function useReloadAfterSignIn(problem: { code?: ProblemCode | undefined } | null | undefined, reload: () => void): void {
  const canReload = useAuth(account => account.isAuthenticated && !account.showAuthDialog);
  const retry = useEffectEvent(() => {
    if (problem?.code === 'signedOut') reload();
  });
  useEffect(() => {
    if (canReload) retry();
  }, [canReload]);
}
