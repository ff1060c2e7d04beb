/**
 * Runs tasks in the order in which they come, never more than `limit` at the same time. One that takes longer than `patienceMs`
 * may wait for a drive that has gone silent: it goes on, and the next begins beside it. No more than `limit` do so, as the drive may
 * also be slow, and then each further photo makes all others slower.
 */
export function createWorkQueue(limit: number, patienceMs?: number): <T>(task: () => Promise<T>) => Promise<T> {
  const waiting: (() => void)[] = [];
  let running = 0;
  let late = 0;

  function endTurn(): void {
    const startNext = waiting.shift();
    if (startNext) startNext();
    else running--;
  }

  return async task => {
    if (running < limit) running++;
    else await new Promise<void>(start => waiting.push(start)); // takes over the place of the one that ends
    let isLate = false;
    const giveWay = (): void => {
      if (isLate || late === limit) return;
      isLate = true;
      late++;
      endTurn();
    };
    const timer = patienceMs === undefined ? undefined : setInterval(giveWay, patienceMs);
    try {
      return await task();
    } finally {
      clearInterval(timer);
      if (isLate) late--;
      else endTurn();
    }
  };
}
