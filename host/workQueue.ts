import { setTimeout as wait } from 'node:timers/promises';

/**
 * Runs tasks in the order in which they come, never more than `limit` at the same time. Where all share one, none may wait for a
 * drive: see `createPhotoQueue`.
 */
export function createWorkQueue(limit: number): <T>(task: () => Promise<T>) => Promise<T> {
  const waiting: (() => void)[] = [];
  let running = 0;
  return async task => {
    if (running < limit) running++;
    else await new Promise<void>(start => waiting.push(start)); // takes over the place of the one that ends
    try {
      return await task();
    } finally {
      const startNext = waiting.shift();
      if (startNext) startNext();
      else running--;
    }
  };
}

/** Until work has ended, however it does, or for so long. */
export async function forAWhile(work: Promise<unknown>, longestMs: number): Promise<void> {
  const end = new AbortController();
  const tooLong = wait(Math.max(0, longestMs), undefined, { signal: end.signal, ref: false });
  await Promise.race([work, tooLong]).catch(() => undefined);
  end.abort();
  await tooLong.catch(() => undefined);
}
