import type { PageJob, PagesDone, PageWorkerMessage } from './pageJob';

type Progress = (current: number) => void;

/** A worker paints pages more slowly than the host encodes them. */
const workerCount = 2;

/** Undefined when the signal ended it. */
export async function paintInWorkers(job: PageJob, onProgress: Progress, signal: AbortSignal): Promise<PagesDone | undefined> {
  const parts = Array.from({ length: workerCount }, (_, part) => job.spreads.filter((_spread, index) => index % workerCount === part)).filter(({ length }) => length > 0);
  const done = parts.map(() => 0);
  const ending = new AbortController(); // one that fails takes the other with it
  const report = (part: number): Progress => current => {
    done[part] = current;
    onProgress(done.reduce((sum, count) => sum + count));
  };
  try {
    const pages = await Promise.all(parts.map((spreads, part) => paintInWorker({ ...job, spreads }, report(part), AbortSignal.any([signal, ending.signal]))));
    if (signal.aborted) return undefined;
    return {
      fromCopies: pages.reduce((sum, part) => sum + (part?.fromCopies ?? 0), 0),
      missing: pages.flatMap(part => part?.missing ?? []).sort((a, b) => a.number - b.number),
    };
  } finally {
    ending.abort();
  }
}

function paintInWorker(job: PageJob, onProgress: Progress, signal: AbortSignal): Promise<PagesDone | undefined> {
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
