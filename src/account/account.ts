import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';

/** The signed-in photographer as pages know them; they never see a token. */
export interface AccountUserInfo {
  email: string;
  emailVerified: boolean;
  /** The identity service's permanent id of the user. */
  sub: string;
}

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

export function openAuthDialog(authDialogMode: AuthDialogMode = 'signIn'): void {
  account.setState({ showAuthDialog: true, authDialogMode });
}

export function closeAuthDialog(): void {
  account.setState({ showAuthDialog: false });
}
