import { setTimeout as wait } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { createWorkQueue } from './workQueue';

test('a task that waits for a silent drive gives its turn to one other, and still ends', async () => {
  const inTurn = createWorkQueue(1, 20);
  const begun: string[] = [];
  let answer = (_text: string): void => undefined;
  const silent = inTurn(() => new Promise<string>(resolve => (answer = resolve)));
  const last = ['b', 'c'].map(name => inTurn(() => wait(5, begun.push(name)))).at(-1);
  await last;
  answer('there after all');
  expect(await silent).toBe('there after all');
  const running = ['d', 'e'].map(name => inTurn(() => wait(5, begun.push(name)))); // its turn was over long ago
  await wait(0);
  expect(begun).toEqual(['b', 'c', 'd']);
  await Promise.all(running);
});

test('a drive that is only slow gets no more to do with each task that takes long', async () => {
  const inTurn = createWorkQueue(2, 10);
  let [running, most] = [0, 0];
  const slow = async (): Promise<void> => {
    most = Math.max(most, ++running);
    await wait(100);
    running--;
  };
  await Promise.all(Array.from({ length: 10 }, () => inTurn(slow)));
  expect(most).toBe(4);
});
