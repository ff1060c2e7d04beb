import type { FaceData } from '../../types/photos';
import type { DetectionAnswer, DetectionRequest } from './detectionWorker';

type Detect = (address: string) => Promise<FaceData | null>;

let running: Detect | undefined;

/**
 * Finds faces, persons and other subjects in the picture at an address of this page's origin, away from the page's own work.
 * Null: there are none, or the picture can't be read. Rejects when the detector itself fails, which says nothing about the
 * picture; the next call starts it anew.
 */
export function detectFaces(address: string): Promise<FaceData | null> {
  running ??= startDetector(() => (running = undefined));
  return running(address);
}

/** Starting it loads several megabytes, so that waits for the first picture. */
function startDetector(onFailure: () => void): Detect {
  const worker = new Worker(new URL('./detectionWorker.ts', import.meta.url), { type: 'module' });
  const waiting = new Map<number, { resolve(faceData: FaceData | null): void; reject(cause: Error): void }>();
  let lastId = 0;

  function fail(reason: string): void {
    worker.terminate();
    onFailure();
    for (const { reject } of waiting.values()) reject(new Error(`Subject detection failed: ${reason}`));
    waiting.clear();
  }

  worker.addEventListener('error', event => fail(event.message || 'its program could not be loaded'));
  worker.addEventListener('message', ({ data }: MessageEvent<DetectionAnswer>) => {
    const request = waiting.get(data.id);
    if (!request) return; // it failed together with another one
    if ('failure' in data) return fail(data.failure);
    waiting.delete(data.id);
    request.resolve(data.faceData);
  });

  return address =>
    new Promise((resolve, reject) => {
      waiting.set(++lastId, { resolve, reject });
      worker.postMessage({ id: lastId, address } satisfies DetectionRequest);
    });
}
