import { expect, test } from 'vitest';
import { readAhead } from './readAhead';

test('loads ahead as much as fits, gives values in their order, and takes what is too heavy alone', async () => {
  const started: number[] = [];
  const next = readAhead({ items: [3, 4, 5, 20, 1], limit: 10, weigh: weight => weight, load: async item => (started.push(item), -item) });
  expect(started).toEqual([3, 4]);
  expect(await next()).toBe(-3);
  expect(started).toEqual([3, 4, 5]);
  expect([await next(), await next()]).toEqual([-4, -5]);
  expect(started).toEqual([3, 4, 5, 20]);
  expect([await next(), await next()]).toEqual([-20, -1]);
});
