/** The signed-in photographer as pages know them; they never see a token. */
export interface AccountUserInfo {
  email: string;
  emailVerified: boolean;
  /** The identity service's permanent id of the user. */
  sub: string;
}

export type SignInResult =
  | { success: true; user: AccountUserInfo }
  /** A temporary password has to be replaced first. */
  | { success: false; needsNewPassword: true; userAttributes: unknown; error?: undefined }
  | { success: false; error: string; needsNewPassword?: undefined; userAttributes?: undefined };

/** `isOffline`: the identity service wasn't reached, so nobody knows whether a new sign-in is needed. */
export type SessionResult = { success: true; user: AccountUserInfo } | { success: false; error?: string; isOffline?: true };

export type AuthState = { isAuthenticated: true; user: AccountUserInfo } | { isAuthenticated: false; user?: undefined };
