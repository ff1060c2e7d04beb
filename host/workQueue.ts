/**
 * Runs tasks in the order in which they come, never more than `limit` at the same time. One that takes longer than `patienceMs`
 * waits for a drive that has gone silent, most likely: it goes on, and the next begins beside it.
 */
export function createWorkQueue(limit: number, patienceMs?: number): <T>(task: () => Promise<T>) => Promise<T> {
  const waiting: (() => void)[] = [];
  let running = 0;

  function endTurn(): void {
    const startNext = waiting.shift();
    if (startNext) startNext();
    else running--;
  }

  return async task => {
    if (running < limit) running++;
    else await new Promise<void>(start => waiting.push(start)); // takes over the place of the one that ends
    let hasTurn = true;
    const giveWay = (): void => {
      if (hasTurn) endTurn();
      hasTurn = false;
    };
    const timer = patienceMs === undefined ? undefined : setTimeout(giveWay, patienceMs);
    try {
      return await task();
    } finally {
      clearTimeout(timer);
      giveWay();
    }
  };
}
