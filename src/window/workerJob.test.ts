import { expect, test, vi } from 'vitest';
import { runInWorker } from './workerJob';

/** A worker that does nothing by itself. */
function start() {
  const worker = Object.assign(new EventTarget(), { postMessage: () => undefined, terminate: vi.fn() });
  const control = new AbortController();
  const onProgress = vi.fn();
  const outcome = runInWorker('a', () => worker as unknown as Worker, { onProgress, signal: control.signal });
  const tell = (data: object) => worker.dispatchEvent(new MessageEvent('message', { data }));
  return { worker, outcome, onProgress, tell, end: () => control.abort() };
}

test('a worker tells how far it is, and is over with its job', async () => {
  const { worker, outcome, onProgress, tell } = start();
  tell({ kind: 'progress', progress: 3 });
  tell({ kind: 'done', outcome: 'A' });
  expect(await outcome).toBe('A');
  expect(onProgress.mock.calls).toEqual([[3]]);
  expect(worker.terminate).toHaveBeenCalled();
});

test.each([
  {
    name: 'a failure',
    happen: (run: ReturnType<typeof start>) => run.tell({ kind: 'failed', reason: 'The disk is full' }),
    expected: new Error('The disk is full'),
  },
  { name: 'the signal', happen: (run: ReturnType<typeof start>) => run.end(), expected: undefined },
])('$name ends the worker', async ({ happen, expected }) => {
  const run = start();
  happen(run);
  expect(await run.outcome.catch((cause: unknown) => cause)).toEqual(expected);
  expect(run.worker.terminate).toHaveBeenCalled();
});
