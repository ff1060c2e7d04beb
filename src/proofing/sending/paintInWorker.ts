import { runInWorker } from '../../window/workerJob';
import type { PageJob, PagesDone } from './pageJob';

/** Undefined when the signal ended it. */
export async function paintInWorker(job: PageJob, onProgress: (current: number) => void, signal: AbortSignal): Promise<PagesDone | undefined> {
  return runInWorker(job, () => new Worker(new URL('./pageWorker.ts', import.meta.url), { type: 'module' }), { onProgress, signal });
}
