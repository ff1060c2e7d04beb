import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { becomeOnlyInstance, type SecondStart } from './instance';

test('of several starts at once one stays, hears of the others, and makes room when it ends', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'kestrolia-instance-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  writeFileSync(join(folder, 'running.json'), JSON.stringify({ port: 1, key: 'of a program that was killed', pid: 1 }));

  const heard: SecondStart[] = [];
  let isEnding = false;
  const start = (file: string) =>
    becomeOnlyInstance(folder, { file }, another => {
      heard.push(another);
      return !isEnding;
    });
  const places = await Promise.all(['a.ks', 'b.ks', 'c.ks'].map(start));
  const [place, ...more] = places.filter(found => found !== undefined);
  expect(more).toEqual([]);
  expect(heard).toHaveLength(2);

  isEnding = true;
  const next = start('d.ks');
  await vi.waitFor(() => expect(heard).toHaveLength(3));
  place?.();
  const freed = await next;
  expect(freed).toBeDefined();
  freed?.();
});
