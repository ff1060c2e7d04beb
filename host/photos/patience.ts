import { isNoAnswer, LONG_SILENCE_MS, SHORT_SILENCE_MS, unlessSilentFor } from '../files/drives';

export type Patiently = <T>(work: () => Promise<T>) => Promise<T>;

/**
 * For files that are looked at one after the other. The first that is late is waited for as long as a drive needs to wake, the others
 * are not: in a cloud each would take long.
 */
export function createPatience(): Patiently {
  let hasWaited = false;
  return async work => {
    try {
      return await unlessSilentFor(SHORT_SILENCE_MS, work);
    } catch (cause) {
      if (!isNoAnswer(cause) || hasWaited) throw cause;
      hasWaited = true;
      return unlessSilentFor(LONG_SILENCE_MS, work);
    }
  };
}
