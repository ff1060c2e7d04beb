/** The answer of something that can go wrong in use; `error` is the sentence that the user sees. */
export type Result<T extends object = object> = ({ success: true } & T) | Failure;

export interface Failure {
  success: false;
  error: string;
}

/** `isPlaceLost`: nothing else can be written there either. */
export type WriteResult<T extends object = object> = ({ success: true } & T) | (Failure & { isPlaceLost?: boolean });

export function fail(error: string): Failure {
  return { success: false, error };
}

/** A question that the user closed without choosing. */
export interface Canceled {
  success: false;
  canceled: true;
  error?: undefined;
}
