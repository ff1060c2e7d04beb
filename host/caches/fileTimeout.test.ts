import { expect, test } from 'vitest';
import { askDrive } from './fileTimeout';

test('a drive that is away is asked once, until it answers', async () => {
  let asked = 0;
  let answer = (): void => undefined;
  const ask = (path: string) => askDrive(path, () => new Promise<void>(resolve => (asked++, (answer = resolve))), 10);
  await expect(ask('/Volumes/Archive/2026/Smith/a.jpg')).rejects.toThrow('too long');
  await expect(ask('/Volumes/Archive/2026/Jones/b.jpg')).rejects.toThrow('too long');
  expect(asked).toBe(1);
  answer();
  await new Promise(resolve => setTimeout(resolve));
  void ask('/Volumes/Archive/2026/Jones/b.jpg').catch(() => undefined);
  expect(asked).toBe(2);
});
