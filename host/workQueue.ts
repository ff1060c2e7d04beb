/** Runs tasks in the order in which they come, never more than `limit` at the same time. */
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
