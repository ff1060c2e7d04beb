import { useEffect, useEffectEvent } from 'react';
import { useAuth } from './account';

/** Recognises an error that signing in would mend. */
export const signInAgainErrorPattern = /sign in again|not[ _]authenticated|authentication expired/i;

/** Runs `reload` once the user has signed in, if signing in was what was missing. */
export function useReloadAfterSignIn(error: string | null, reload: () => void): void {
  const canReload = useAuth(account => account.isAuthenticated && !account.showAuthDialog);
  const retry = useEffectEvent(() => {
    if (error && signInAgainErrorPattern.test(error)) reload();
  });
  useEffect(() => {
    if (canReload) retry();
  }, [canReload]);
}
