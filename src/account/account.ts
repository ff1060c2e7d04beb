import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import type { AccountUserInfo, AuthState, SignInResult } from '../types/account';
import { fail, type Result } from '../types/results';
import { hostBridge } from '../window/hostBridge';
import { notify } from '../window/notify';

export type AuthDialogMode = 'signIn' | 'forgotPassword' | 'newPassword' | 'resetCode';

interface Account {
  isAuthenticated: boolean;
  user: AccountUserInfo | null;
  /** Not known yet whether somebody is signed in. */
  isLoading: boolean;
  showAuthDialog: boolean;
  authDialogMode: AuthDialogMode;
}

const account = createStore<Account>(() => ({
  isAuthenticated: false,
  user: null,
  isLoading: false,
  showAuthDialog: false,
  authDialogMode: 'signIn',
}));

/** The account that all screens of the window share. */
export function useAuth<Selected>(select: (account: Account) => Selected): Selected {
  return useStore(account, select);
}

/** Whose proofs the service shows now; undefined while nobody is signed in. */
export function signedInUser(): string | undefined {
  return account.getState().user?.sub;
}

/** Whether somebody is signed in, as soon as that is known. */
export function isSignedIn(): Promise<boolean> {
  return new Promise(resolve => {
    const answer = ({ isLoading, isAuthenticated }: Account): boolean => !isLoading && (resolve(isAuthenticated), true);
    if (answer(account.getState())) return;
    const stop = account.subscribe(state => answer(state) && stop());
  });
}

/** Calls the listener whenever somebody else is signed in, or nobody. */
export function onUserChange(listener: () => void): () => void {
  return account.subscribe(({ user }, before) => {
    if (user?.sub !== before.user?.sub) listener();
  });
}

export function openAuthDialog(authDialogMode: AuthDialogMode = 'signIn'): void {
  account.setState({ showAuthDialog: true, authDialogMode });
}

export function setAuthDialogMode(authDialogMode: AuthDialogMode): void {
  account.setState({ authDialogMode });
}

export function closeAuthDialog(): void {
  account.setState({ showAuthDialog: false, authDialogMode: 'signIn' });
}

/** Long enough to hear of a changed account, and seldom enough not to bother the service. */
const refreshEveryMs = 300_000;

/** Takes up the session of the last start, and follows it while the window is open. Builds without an account do nothing. */
export async function startAccount(): Promise<void> {
  const host = hostBridge();
  if (!(await host.getProofingFeatureEnabled())) return;
  account.setState({ isLoading: true });
  host.onAuthStateChange(setUser);
  let lastRefresh = 0;
  addEventListener('focus', () => {
    if (Date.now() - lastRefresh < refreshEveryMs) return;
    lastRefresh = Date.now();
    void refreshAccount();
  });
  try {
    const answer = await host.authRestoreSession();
    if (answer.success) setUser({ isAuthenticated: true, user: answer.user });
  } catch (cause) {
    console.error('[Auth] Failed to restore session:', cause);
  }
  account.setState({ isLoading: false });
}

function setUser({ isAuthenticated, user = null }: AuthState | { isAuthenticated: true; user: AccountUserInfo | null }): void {
  account.setState({ isAuthenticated, user });
}

/** Brings the session up to date. One that was out of reach when the program started is found again here. Answers why there is none. */
export async function refreshAccount(): Promise<{ problem?: 'signedOut' | 'offline'; error?: string }> {
  try {
    const answer = await hostBridge().authForceRefreshToken();
    if (answer.success) {
      setUser({ isAuthenticated: true, user: answer.user });
      return {};
    }
    return { problem: answer.isOffline ? 'offline' : 'signedOut', ...(answer.error && { error: answer.error }) };
  } catch (cause) {
    console.warn('[Auth] Token refresh failed:', cause);
    return { problem: 'signedOut' };
  }
}

export async function signIn(email: string, password: string): Promise<SignInResult> {
  const answer = await orElse(hostBridge().authSignIn(email, password), 'Signing in failed. Please try again.');
  if (answer.success) welcome(answer.user);
  return answer;
}

export async function completeNewPassword(newPassword: string): Promise<Result> {
  const answer = await orElse(hostBridge().authCompleteNewPassword(newPassword), 'Failed to set new password');
  if (answer.success) welcome(answer.user);
  return answer;
}

export function forgotPassword(email: string): Promise<Result> {
  return orElse(hostBridge().authForgotPassword(email), 'Failed to send reset email');
}

export function confirmForgotPassword(code: string, newPassword: string, email: string): Promise<Result> {
  return orElse(hostBridge().authConfirmForgotPassword(code, newPassword, email), 'Failed to reset password');
}

export async function signOut(): Promise<void> {
  try {
    await hostBridge().authSignOut();
    setUser({ isAuthenticated: false });
  } catch (cause) {
    console.error('[Auth] Sign out error:', cause);
  }
}

function welcome(user: AccountUserInfo): void {
  setUser({ isAuthenticated: true, user });
  closeAuthDialog();
  notify('success', `You are signed in as ${user.email}.`, { durationMs: 6000 });
}

async function orElse<Answer extends object>(asked: Promise<Answer>, error: string): Promise<Answer | ReturnType<typeof fail>> {
  try {
    return await asked;
  } catch (cause) {
    console.error('[Auth]', error, cause);
    return fail(error);
  }
}
