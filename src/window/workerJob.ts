import { messageOf } from '../lib/errors';

/** What a worker tells of its job. */
type WorkerMessage<Progress, Outcome> = { kind: 'progress'; progress: Progress } | { kind: 'done'; outcome: Outcome } | { kind: 'failed'; reason: string };

interface Run<Progress> {
  onProgress(progress: Progress): void;
  /** Ends the worker at once, whatever it is doing. */
  signal: AbortSignal;
}

/** One worker is enough for a book's pages: it paints them faster than all cores encode them. Undefined when the signal ended it. */
export async function runInWorker<Progress, Outcome>(
  job: unknown,
  startWorker: () => Worker,
  { onProgress, signal }: Run<Progress>,
): Promise<Outcome | undefined> {
  if (signal.aborted) return undefined;
  const worker = startWorker();
  const ended = new Promise<undefined>(resolve => signal.addEventListener('abort', () => resolve(undefined), { once: true }));
  try {
    return await Promise.race([outcomeOf<Progress, Outcome>(worker, job, onProgress), ended]);
  } finally {
    worker.terminate();
  }
}

function outcomeOf<Progress, Outcome>(worker: Worker, job: unknown, onProgress: (progress: Progress) => void): Promise<Outcome> {
  return new Promise((resolve, reject) => {
    worker.addEventListener('error', ({ message }) => reject(new Error(message || 'The drawing of the pages has stopped.')));
    worker.addEventListener('message', ({ data }: MessageEvent<WorkerMessage<Progress, Outcome>>) => {
      if (data.kind === 'progress') onProgress(data.progress);
      else if (data.kind === 'done') resolve(data.outcome);
      else reject(new Error(data.reason));
    });
    worker.postMessage(job);
  });
}

/** In the worker: does the job that comes, and tells how it ends. */
export function takeJob<Job, Progress, Outcome>(work: (job: Job, report: (progress: Progress) => void) => Promise<Outcome>): void {
  const send = (message: WorkerMessage<Progress, Outcome>): void => postMessage(message);
  addEventListener('message', async ({ data: job }: MessageEvent<Job>) => {
    try {
      send({ kind: 'done', outcome: await work(job, progress => send({ kind: 'progress', progress })) });
    } catch (cause) {
      console.error('[Worker]', cause);
      send({ kind: 'failed', reason: messageOf(cause) });
    }
  });
}
