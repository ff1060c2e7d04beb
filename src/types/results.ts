/** The answer of something that can go wrong in use; `error` is the sentence that the user sees. */
export type Result<T extends object = object> = ({ success: true } & T) | Failure;

/** What went wrong: `error` is for the user alone, and its words may change. Whoever has to decide something reads the `code`. */
export interface Problem {
  error: string;
  code?: ProblemCode;
}

/** `signedOut`: signing in would mend it. `pageDropped`: a page of a proof has to be painted again. `passes`: it may work later, when a full disk has room. */
export type ProblemCode = 'signedOut' | 'pageDropped' | 'folderExists' | 'folderNotEmpty' | 'passes';

export interface Failure extends Problem {
  success: false;
}

/** `isPlaceLost`: nothing else can be written there either. */
export type WriteResult<T extends object = object> = ({ success: true } & T) | (Failure & { isPlaceLost?: boolean });

export function fail(error: string, code?: ProblemCode): Failure {
  return { success: false, error, ...(code && { code }) };
}

/** A question that the user closed without choosing. */
export interface Canceled {
  success: false;
  canceled: true;
  error?: undefined;
}
