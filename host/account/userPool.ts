import type { CognitoUser, CognitoUserSession, ICognitoStorage } from 'amazon-cognito-identity-js';
import type { AccountTokens } from './accountStore';

/** What the program asks of the identity service. Each fails with the service's own message, which the user may read. */
export interface UserPool {
  signIn(userName: string, password: string): Promise<SignInAnswer>;
  refresh(userName: string, refreshToken: string): Promise<AccountTokens>;
  sendResetCode(userName: string): Promise<void>;
  confirmReset(userName: string, code: string, newPassword: string): Promise<void>;
}

/** A temporary password opens nothing but the way to a new one. */
export type SignInAnswer = { tokens: AccountTokens } | { userAttributes: unknown; setPassword(newPassword: string): Promise<AccountTokens> };

interface PoolSettings {
  userPoolId: string;
  clientId: string;
  endpoint?: string | undefined;
}

export function createUserPool({ userPoolId, clientId, endpoint }: PoolSettings): UserPool {
  const Storage = memoryStorage();

  /** Loads the library when somebody needs it: it would hold up every start. */
  async function open(Username: string) {
    const library = await import('amazon-cognito-identity-js');
    const Pool = new library.CognitoUserPool({ UserPoolId: userPoolId, ClientId: clientId, Storage, ...(endpoint && { endpoint }) });
    return { library, user: new library.CognitoUser({ Username, Pool, Storage }) };
  }

  return {
    async signIn(userName, password) {
      const { library, user } = await open(userName);
      return new Promise((resolve, reject) => {
        user.authenticateUser(new library.AuthenticationDetails({ Username: userName, Password: password }), {
          onSuccess: session => resolve({ tokens: tokensOf(session) }),
          onFailure: reject,
          newPasswordRequired: userAttributes => resolve({ userAttributes, setPassword: newPassword => answerChallenge(user, newPassword) }),
        });
      });
    },
    async refresh(userName, refreshToken) {
      const { library, user } = await open(userName);
      return new Promise((resolve, reject) => {
        const token = new library.CognitoRefreshToken({ RefreshToken: refreshToken });
        user.refreshSession(token, (error: Error | null, session: CognitoUserSession) => (error ? reject(error) : resolve(tokensOf(session))));
      });
    },
    async sendResetCode(userName) {
      const { user } = await open(userName);
      return new Promise((resolve, reject) => user.forgotPassword({ onSuccess: () => resolve(), onFailure: reject }));
    },
    async confirmReset(userName, code, newPassword) {
      const { user } = await open(userName);
      return new Promise((resolve, reject) => user.confirmPassword(code, newPassword, { onSuccess: () => resolve(), onFailure: reject }));
    },
  };
}

function answerChallenge(user: CognitoUser, newPassword: string): Promise<AccountTokens> {
  return new Promise((resolve, reject) => {
    user.completeNewPasswordChallenge(newPassword, {}, { onSuccess: session => resolve(tokensOf(session)), onFailure: reject });
  });
}

function tokensOf(session: CognitoUserSession): AccountTokens {
  return {
    idToken: session.getIdToken().getJwtToken(),
    accessToken: session.getAccessToken().getJwtToken(),
    refreshToken: session.getRefreshToken().getToken(),
  };
}

/** Else the library would keep tokens in a place of its own choice. */
function memoryStorage(): ICognitoStorage {
  const values = new Map<string, string>();
  return {
    getItem: key => values.get(key) ?? null,
    setItem: (key, value) => void values.set(key, value),
    removeItem: key => void values.delete(key),
    clear: () => values.clear(),
  };
}
