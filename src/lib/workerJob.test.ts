import { expect, test, vi } from 'vitest';
import { runInWorkers } from './workerJob';

/** Workers that do nothing by themselves. */
function startWorkers(jobs: readonly string[]) {
  const workers: (EventTarget & { terminate: () => void })[] = [];
  const control = new AbortController();
  const onProgress = vi.fn();
  const startWorker = () => {
    const worker = Object.assign(new EventTarget(), { postMessage: () => undefined, terminate: vi.fn() });
    workers.push(worker);
    return worker as unknown as Worker;
  };
  const outcomes = runInWorkers(jobs, startWorker, { onProgress, signal: control.signal });
  const tell = (part: number, data: object) => workers[part]!.dispatchEvent(new MessageEvent('message', { data }));
  return { workers, outcomes, onProgress, tell, end: () => control.abort() };
}

test('each worker tells of its own part, and all are over with the last', async () => {
  const { workers, outcomes, onProgress, tell } = startWorkers(['a', 'b']);
  tell(1, { kind: 'done', outcome: 'B' });
  tell(0, { kind: 'progress', progress: 3 });
  tell(0, { kind: 'done', outcome: 'A' });
  expect(await outcomes).toEqual(['A', 'B']);
  expect(onProgress.mock.calls).toEqual([[3, 0]]);
  for (const { terminate } of workers) expect(terminate).toHaveBeenCalled();
});

test.each([
  { name: 'a worker that fails', happen: (run: ReturnType<typeof startWorkers>) => run.tell(0, { kind: 'failed', reason: 'The disk is full' }), expected: new Error('The disk is full') },
  { name: 'the signal', happen: (run: ReturnType<typeof startWorkers>) => run.end(), expected: undefined },
])('$name ends all of them', async ({ happen, expected }) => {
  const run = startWorkers(['a', 'b']);
  happen(run);
  expect(await run.outcomes.catch((cause: unknown) => cause)).toEqual(expected);
  for (const { terminate } of run.workers) expect(terminate).toHaveBeenCalled();
});
