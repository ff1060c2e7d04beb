import { useState } from 'react';

/** For what starts work: it runs once at a time, however often it is asked for. `isBusy` until the work has ended, well or badly. */
export function useBusy(): [isBusy: boolean, run: (work: () => Promise<unknown>) => Promise<void>] {
  const [isBusy, setBusy] = useState(false);

  async function run(work: () => Promise<unknown>): Promise<void> {
    if (isBusy) return;
    setBusy(true);
    try {
      await work();
    } finally {
      setBusy(false);
    }
  }

  return [isBusy, run];
}
