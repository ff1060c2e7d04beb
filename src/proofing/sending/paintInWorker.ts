import type { PageJob, PagesDone, PageWorkerMessage } from './pageJob';

/** Undefined when the signal ended it. */
export function paintInWorker(job: PageJob, onProgress: (current: number) => void, signal: AbortSignal): Promise<PagesDone | undefined> {
  if (signal.aborted) return Promise.resolve(undefined);
  const worker = new Worker(new URL('./pageWorker.ts', import.meta.url), { type: 'module' });
  return new Promise<PagesDone | undefined>((resolve, reject) => {
    signal.addEventListener('abort', () => resolve(undefined), { once: true });
    worker.addEventListener('error', ({ message }) => reject(new Error(message || 'The pages could not be painted.')));
    worker.addEventListener('message', ({ data }: MessageEvent<PageWorkerMessage>) => {
      if (data.kind === 'progress') onProgress(data.current);
      else if (data.kind === 'done') resolve(data.pages);
      else reject(new Error(data.reason));
    });
    worker.postMessage(job);
  }).finally(() => worker.terminate());
}
