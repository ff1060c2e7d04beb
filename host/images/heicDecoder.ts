import { once } from 'node:events';
import { Worker } from 'node:worker_threads';
import { createWorkQueue } from '../workQueue';

/** Each worker needs about 200 MB while it decodes, and more of them are hardly faster. */
const decodeInTurn = createWorkQueue(4);
const idleMs = 10_000;
const idleWorkers = new Map<Worker, NodeJS.Timeout>();

/** The pixels of an iPhone photo, which the image library itself can't decode, as an uncompressed TIFF. */
export function decodeHeic(bytes: Uint8Array): Promise<Buffer> {
  return decodeInTurn(async () => {
    const worker = takeWorker();
    try {
      worker.postMessage(bytes);
      const [answer] = (await once(worker, 'message')) as [{ tiff: ArrayBuffer } | { error: string }];
      if ('error' in answer) throw new Error(answer.error);
      rest(worker);
      return Buffer.from(answer.tiff);
    } catch (cause) {
      void worker.terminate(); // a decoder that ran out of memory stays broken
      throw new Error('The file is damaged or incomplete.', { cause });
    }
  });
}

function takeWorker(): Worker {
  const [rested] = idleWorkers;
  if (!rested) {
    const worker = new Worker(new URL('./heicWorker.mjs', import.meta.url));
    worker.unref(); // the program may end while it waits for the next photo
    return worker;
  }
  const [worker, ending] = rested;
  clearTimeout(ending);
  idleWorkers.delete(worker);
  return worker;
}

/** The next photo follows at once or not for long, and a decoder gives its memory back only when it ends. */
function rest(worker: Worker): void {
  const end = (): void => {
    idleWorkers.delete(worker);
    void worker.terminate();
  };
  idleWorkers.set(worker, setTimeout(end, idleMs).unref());
}
