import { dealOut, runInWorkers } from '../../lib/workerJob';
import type { PageJob, PagesDone } from './pageJob';

/** A worker paints pages more slowly than the host encodes them. */
const workerCount = 2;

/** Undefined when the signal ended it. */
export async function paintInWorkers(job: PageJob, onProgress: (current: number) => void, signal: AbortSignal): Promise<PagesDone | undefined> {
  const parts = dealOut(job.spreads, Math.min(workerCount, job.spreads.length));
  const done = parts.map(() => 0);
  const pages = await runInWorkers<number, PagesDone>(
    parts.map(spreads => ({ ...job, spreads })),
    () => new Worker(new URL('./pageWorker.ts', import.meta.url), { type: 'module' }),
    {
      signal,
      onProgress(current, part) {
        done[part] = current;
        onProgress(done.reduce((sum, count) => sum + count));
      },
    },
  );
  return (
    pages && {
      fromCopies: pages.reduce((sum, { fromCopies }) => sum + fromCopies, 0),
      missing: pages.flatMap(({ missing }) => missing).sort((a, b) => a.number - b.number),
    }
  );
}
