import { expect, test } from 'vitest';
import { createWorkBeside } from './workBeside';

test('work begins at once while it is light, later when it is heavy, and no more once a piece has failed', async () => {
  const { begin, end } = createWorkBeside(10);
  const begun: number[] = [];
  const ends = new Map<number, { resolve: () => void; reject: (cause: Error) => void }>();
  const give = (weight: number) =>
    begin(weight, () => {
      begun.push(weight);
      return new Promise((resolve, reject) => void ends.set(weight, { resolve, reject }));
    });
  await give(4);
  await give(5);
  const [heavy, last] = [give(12), end()];
  await Promise.resolve();
  expect(begun).toEqual([4, 5]);
  ends.get(4)!.resolve();
  ends.get(5)!.resolve();
  await Promise.all([heavy, last]);
  expect(begun).toEqual([4, 5, 12]);

  ends.get(12)!.reject(new Error('The disk is full.'));
  await expect(end()).rejects.toThrow('The disk is full.');
  await expect(give(1)).rejects.toThrow('The disk is full.');
  expect(begun).toEqual([4, 5, 12]);
});
